import {
  COUNTRY_DETAILS,
  DE_COUNTRY_ID,
  FI_COUNTRY_ID,
  NO_COUNTRY_ID,
  SE_COUNTRY_ID,
  UK_COUNTRY_ID,
  US_COUNTRY_ID,
} from '~/packages/constants'
import type { FeatureConfiguration } from './feature-configuration'

/** The account web site: production and two for development. */
export const accountSites = [
  'https://account.quilmar.example',
  'https://account-dev.quilmar.example',
  'https://account-test.quilmar.example',
]

/** Quilmar's own application; the demonstration edition shows the same features. */
export const quilmarFeatures: FeatureConfiguration = {
  ui: {
    button: {
      type: 'type_1',
    },
    typography: {},
    tabNavigationItem: {
      boldText: true,
      color: 'black-2',
      activeColor: 'accent',
    },
    dialog: {
      frame: 'rounded',
    },
    cardWrapper: {
      frame: 'shadow',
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
    type: 'labels_and_price',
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
    font: 'Maison',
  },
  setPermissionsScreen: {
    notificationIcon: 'AttentionIcon',
  },
  countrySelectEnabled: true,
  marketConfig: {
    type: 'multi-country',
    countriesOnList: [
      COUNTRY_DETAILS.DK,
      COUNTRY_DETAILS.FI,
      COUNTRY_DETAILS.DE,
      COUNTRY_DETAILS.NO,
      COUNTRY_DETAILS.UK,
      COUNTRY_DETAILS.US,
    ],
  },
  defaultLanguage: 'uk',
  languageSelectorEnabled: false,
  placesSdk: {
    enabled: false,
  },
  welcomeScreen: {
    backgroundTone: 'dark',
    type: 'type_1',
    actionButtons: 'base',
  },
  showWelcomePreambleSlotText: true,
  onboardingFlow: 'flow_1',
  routerAfterSignUp: 'AccountCompletionScreen',
  allowUnverifiedPhoneUpdate: false,
  authenticationScreen: {
    showNativeBackButton: {
      enabled: false,
    },
  },
  biometrics: {
    enabled: true,
  },
  membershipsOnboardingEnabledMarkets: [],
  editAccountScreen: {
    editEmailAction: {
      type: 'update_email',
    },
    addressField: false,
    readonlyFields: false,
    deleteAccountDialogType: 'info',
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
      enabledMarkets: [NO_COUNTRY_ID, FI_COUNTRY_ID, UK_COUNTRY_ID, SE_COUNTRY_ID, DE_COUNTRY_ID],
    },
    membershipsManagement: false,
  },
  subscriptionEnabled: true,
  serviceDetailsScreen: {
    isVisible: true,
    showServiceImage: true,
    showMembershipField: false,
    showCareDisclaimer: false,
    hideInsuranceIfNotAvailable: false,
    showDiscountDescription: true,
    headerColor: 'main',
  },
  booking: {
    showCostsBreakdown: true,
    showBookingTaxesBreakdown: false,
    showNetPrice: false,
  },
  bookedSlotDetails: {
    showPriceDetails: true,
    showRecordingInformation: false,
  },
  prescriptionInformation: {
    showOnServiceSelection: true,
    showOnBookedSlotDetails: true,
    showOnPrescriptionDetails: false,
  },
  appointments: {
    queueEnabled: true,
    cancellationLimitMinutes: 30,
  },
  services: {
    canBeRegionLocked: false,
    multipleBookingsPerPet: true,
  },
  completedPetProfileScreen: true,
  showWelcomeDialog: false,
  shopEnabled: false,
  addAnimalEnabled: true,
  animalManagementEnabled: true,
  hideInsurancePartners: false,
  animals: {
    familyVetEnabled: false,
    furColorEnabled: false,
    selectableWeightMeasurementUnit: false,
    sharedPetsEnabled: true,
    showSecondaryTypes: true,
    showTypeIcons: true,
    petSelectorVariant: 'icon',
    petIllustrationFallbackIcon: 'PetsIcon',
    animalListItemType: 'text-and-image',
  },
  partnerLookup: {
    failureDialog: {
      showLink: 'quilmar',
    },
  },
  weightTracking: {
    enabled: true,
    restrictedCountries: [US_COUNTRY_ID],
  },
  healthyPetFlow: {
    enabled: true,
  },
  healthTools: {
    supportedHealthTools: ['body_condition', 'weight_tracker', 'dental_assessment_dog', 'dental_assessment_cat'],
    bodyConditionScore: {
      type: 'type_1',
      guideLinksFilter: 'by_country_id',
    },
    animalHealthAssessmentsSection: {
      bodyConditionScore: {
        icon: 'DashboardIcon',
      },
    },
    questionnaireRecommendationScreen: {
      showIcon: true,
    },
    questionnaireProgressBarOpacity: 0.5,
  },
  triage: {
    rollbackRecoverEnabled: false,
  },
  inVideoChatEnabled: true,
  videoCallWebFallbackEnabled: true,
  adjust: {
    trackingEnabled: true,
  },
  sttDomain: accountSites,
}
