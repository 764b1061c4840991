import { COUNTRY_DETAILS } from '~/packages/constants'
import type { FeatureConfiguration } from './feature-configuration'

/** The application for the insurer's policy holders. */
export const grellandFeatures: FeatureConfiguration = {
  ui: {
    button: {
      type: 'type_3',
    },
    typography: {
      font: 'variant_2',
    },
    tabNavigationItem: {
      boldText: false,
      color: 'black-2',
      activeColor: 'accent',
    },
    dialog: {
      frame: 'square',
    },
    cardWrapper: {
      frame: 'border',
    },
    loadingSpinner: {
      corner: 'square',
    },
    logo: {
      shape: 'rectangle',
    },
  },
  serviceCard: {
    highlight: 'background',
    type: 'book_cta',
  },
  brazeCardHighlight: 'background',
  brazeLeftCornerBadge: 'default',
  homeScreen: {
    addPetIconColor: 'black-2',
    cardSectionOrder: ['HealthCheck', 'SpecialOffers', 'VetTips'],
  },
  checkIn: {
    feedbackPositiveStep: {
      type: 'type_1',
    },
  },
  charts: {
    font: 'Inter',
  },
  setPermissionsScreen: {
    notificationIcon: 'AttentionIcon',
  },
  countrySelectEnabled: false,
  marketConfig: { type: 'single-country', defaultCountry: COUNTRY_DETAILS.US },
  defaultLanguage: 'en',
  languageSelectorEnabled: false,
  placesSdk: {
    enabled: false,
  },
  welcomeScreen: {
    backgroundTone: 'dark',
    type: 'type_2',
    actionButtons: 'base',
  },
  showWelcomePreambleSlotText: true,
  onboardingFlow: 'flow_3',
  routerAfterSignUp: 'PartnerLookupForm',
  allowUnverifiedPhoneUpdate: false,
  authenticationScreen: {
    showNativeBackButton: {
      enabled: false,
    },
  },
  biometrics: {
    enabled: false,
  },
  membershipsOnboardingEnabledMarkets: [],
  editAccountScreen: {
    editEmailAction: {
      type: 'update_email',
    },
    addressField: false,
    readonlyFields: true,
    partnerName: 'my.grelland.example',
    partnerUrl: 'https://my.grelland.example',
    deleteAccountDialogType: 'extraInfo',
  },
  accountScreen: {
    customerSupport: {
      type: 'redirect',
    },
    faq: {
      enabled: false,
    },
    cookiesPolicy: {
      enabled: true,
    },
    tos: {
      screen: 'LegalInfoWebview',
    },
    privacyPolicy: {
      screen: 'LegalInfoWebview',
    },
    accessibilityStatement: {
      enabledMarkets: [],
    },
    membershipsManagement: false,
  },
  subscriptionEnabled: false,
  serviceDetailsScreen: {
    isVisible: false,
    showServiceImage: false,
    showMembershipField: false,
    showCareDisclaimer: false,
    hideInsuranceIfNotAvailable: false,
    showDiscountDescription: true,
    headerColor: 'main',
  },
  booking: {
    showCostsBreakdown: false,
    showBookingTaxesBreakdown: false,
    showNetPrice: false,
  },
  bookedSlotDetails: {
    showPriceDetails: false,
    showRecordingInformation: false,
  },
  prescriptionInformation: {
    showOnServiceSelection: false,
    showOnBookedSlotDetails: true,
    showOnPrescriptionDetails: false,
  },
  appointments: {
    queueEnabled: true,
    cancellationLimitMinutes: 30,
  },
  services: {
    canBeRegionLocked: false,
    multipleBookingsPerPet: false,
  },
  completedPetProfileScreen: false,
  showWelcomeDialog: true,
  shopEnabled: false,
  addAnimalEnabled: false,
  animalManagementEnabled: false,
  hideInsurancePartners: false,
  animals: {
    familyVetEnabled: false,
    furColorEnabled: false,
    selectableWeightMeasurementUnit: false,
    sharedPetsEnabled: false,
    showSecondaryTypes: true,
    showTypeIcons: true,
    petSelectorVariant: 'pill',
    petIllustrationFallbackIcon: 'PetsIcon',
    animalListItemType: 'text',
  },
  partnerLookup: {
    failureDialog: {
      showLink: 'quilmar',
      fontWeight: 'normal',
    },
  },
  weightTracking: {
    enabled: false,
  },
  healthyPetFlow: {
    enabled: false,
  },
  healthTools: {
    supportedHealthTools: [],
    bodyConditionScore: {
      type: 'type_2',
      guideLinksFilter: 'by_country_id',
    },
    animalHealthAssessmentsSection: {
      bodyConditionScore: {
        icon: 'DashboardIcon',
      },
    },
    questionnaireRecommendationScreen: {
      showIcon: false,
    },
    questionnaireProgressBarOpacity: 1,
  },
  triage: {
    rollbackRecoverEnabled: true,
  },
  inVideoChatEnabled: true,
  videoCallWebFallbackEnabled: false,
  adjust: {
    trackingEnabled: false,
  },
  sttDomain: [],
}
