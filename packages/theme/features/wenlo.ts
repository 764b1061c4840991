import { CA_COUNTRY_ID, COUNTRY_DETAILS } from '~/packages/constants'
import type { FeatureConfiguration } from './feature-configuration'

/** The application for the telecom firm's customers. */
export const wenloFeatures: FeatureConfiguration = {
  ui: {
    button: {
      type: 'type_2',
    },
    typography: {
      font: 'variant_3',
    },
    tabNavigationItem: {
      boldText: false,
      color: 'black-3',
      activeColor: 'dark',
    },
    dialog: {
      frame: 'rounded',
    },
    cardWrapper: {
      frame: 'border',
    },
    loadingSpinner: {
      corner: 'rounded',
    },
    logo: {
      shape: 'square',
    },
  },
  serviceCard: {
    highlight: 'border',
    type: 'none',
  },
  brazeCardHighlight: 'border',
  brazeLeftCornerBadge: 'dalbry',
  homeScreen: {
    addPetIconColor: 'dark',
    cardSectionOrder: ['SpecialOffers', 'HealthCheck', 'VetTips'],
  },
  checkIn: {
    feedbackPositiveStep: {
      type: 'type_2',
    },
  },
  charts: {
    font: 'Hn',
  },
  setPermissionsScreen: {
    notificationIcon: 'InfoIcon',
  },
  countrySelectEnabled: false,
  marketConfig: { type: 'single-country', defaultCountry: COUNTRY_DETAILS.CA },
  defaultLanguage: 'ca',
  languageSelectorEnabled: true,
  placesSdk: {
    enabled: true,
    countries: ['CA'],
  },
  welcomeScreen: {
    backgroundTone: 'light',
    type: 'type_2',
    actionButtons: 'signin-signup',
  },
  showWelcomePreambleSlotText: false,
  onboardingFlow: 'flow_2',
  routerAfterSignUp: 'TabNavigator',
  allowUnverifiedPhoneUpdate: true,
  authenticationScreen: {
    showNativeBackButton: {
      enabled: true,
      urlContains: 'identity.wenlo.example/u/reset-password/request',
    },
  },
  biometrics: {
    enabled: false,
  },
  membershipsOnboardingEnabledMarkets: [CA_COUNTRY_ID],
  editAccountScreen: {
    editEmailAction: {
      type: 'contact_support',
    },
    addressField: true,
    readonlyFields: false,
    deleteAccountDialogType: 'default',
  },
  accountScreen: {
    customerSupport: {
      type: 'mail_support',
    },
    faq: {
      enabled: false,
      url: '',
    },
    cookiesPolicy: {
      enabled: false,
    },
    tos: {
      screen: 'LegalInfoHtml',
    },
    privacyPolicy: {
      screen: 'LegalInfoHtml',
    },
    accessibilityStatement: {
      enabledMarkets: [],
    },
    membershipsManagement: true,
  },
  subscriptionEnabled: false,
  serviceDetailsScreen: {
    isVisible: true,
    showServiceImage: false,
    showMembershipField: true,
    showCareDisclaimer: true,
    hideInsuranceIfNotAvailable: true,
    showDiscountDescription: true,
    headerColor: 'light',
  },
  booking: {
    showCostsBreakdown: true,
    showBookingTaxesBreakdown: true,
    showNetPrice: true,
  },
  bookedSlotDetails: {
    showPriceDetails: true,
    showRecordingInformation: true,
  },
  prescriptionInformation: {
    showOnServiceSelection: false,
    showOnBookedSlotDetails: false,
    showOnPrescriptionDetails: false,
  },
  appointments: {
    queueEnabled: false,
    cancellationLimitMinutes: 720,
  },
  services: {
    canBeRegionLocked: true,
    multipleBookingsPerPet: true,
  },
  completedPetProfileScreen: true,
  showWelcomeDialog: false,
  shopEnabled: false,
  addAnimalEnabled: true,
  animalManagementEnabled: true,
  hideInsurancePartners: true,
  animals: {
    familyVetEnabled: true,
    furColorEnabled: true,
    selectableWeightMeasurementUnit: true,
    sharedPetsEnabled: false,
    showSecondaryTypes: false,
    showTypeIcons: false,
    petSelectorVariant: 'photo',
    petIllustrationFallbackIcon: 'GradientPaw',
    animalListItemType: 'text-and-image',
  },
  partnerLookup: {
    failureDialog: {
      showLink: 'none',
    },
  },
  weightTracking: {
    enabled: false,
  },
  healthyPetFlow: {
    enabled: false,
  },
  healthTools: {
    supportedHealthTools: ['body_condition'],
    bodyConditionScore: {
      type: 'type_2',
      guideLinksFilter: 'by_locale',
    },
    animalHealthAssessmentsSection: {
      bodyConditionScore: {
        icon: 'SpeedIcon',
      },
    },
    questionnaireRecommendationScreen: {
      showIcon: false,
    },
    questionnaireProgressBarOpacity: 1,
  },
  triage: {
    rollbackRecoverEnabled: false,
  },
  inVideoChatEnabled: true,
  videoCallWebFallbackEnabled: false,
  adjust: {
    trackingEnabled: true,
  },
  sttDomain: ['https://store.wenlo.example', 'https://store-dev.wenlo.example'],
}
