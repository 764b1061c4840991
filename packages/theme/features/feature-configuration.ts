import type { Country, HealthToolKey } from '~/packages/constants'

export type MarketConfig =
  | { type: 'single-country'; defaultCountry: Country }
  /** In the order in which they are offered. */
  | { type: 'multi-country'; countriesOnList: Country[] }

export type HomeCardSection = 'HealthCheck' | 'SpecialOffers' | 'VetTips'

/** The switches and variants of an edition. Features read these and never ask which edition runs. */
export interface FeatureConfiguration {
  ui: {
    button: {
      type: 'type_1' | 'type_2' | 'type_3'
    }
    typography: {
      font?: 'variant_1' | 'variant_2' | 'variant_3'
    }
    tabNavigationItem: {
      boldText: boolean
      color: 'black-2' | 'black-3'
      activeColor: 'accent' | 'dark'
    }
    dialog: {
      frame: 'rounded' | 'square'
    }
    cardWrapper: {
      frame: 'shadow' | 'border'
    }
    loadingSpinner: {
      corner: 'rounded' | 'square'
    }
    logo: {
      shape: 'rectangle' | 'square'
    }
  }
  serviceCard: {
    highlight: 'background' | 'border'
    type: 'labels_and_price' | 'book_cta' | 'none'
  }
  brazeCardHighlight: 'background' | 'border'
  brazeLeftCornerBadge: 'default' | 'dalbry'
  homeScreen: {
    addPetIconColor: 'black-2' | 'dark'
    cardSectionOrder: HomeCardSection[]
  }
  checkIn: {
    feedbackPositiveStep: {
      type: 'type_1' | 'type_2'
    }
  }
  charts: {
    font: 'Maison' | 'Hn' | 'Inter'
  }
  setPermissionsScreen: {
    notificationIcon: 'AttentionIcon' | 'InfoIcon'
  }
  countrySelectEnabled: boolean
  /** The markets of the edition. */
  marketConfig: MarketConfig
  /** The market whose language is shown while none is chosen. */
  defaultLanguage: string
  languageSelectorEnabled: boolean
  placesSdk: {
    enabled: boolean
    countries?: string[]
  }
  welcomeScreen: {
    backgroundTone: 'light' | 'dark'
    type: 'type_1' | 'type_2' | 'type_3'
    actionButtons: 'base' | 'signin-signup'
  }
  /** The welcome screen names the next free time with a vet. */
  showWelcomePreambleSlotText: boolean
  /** The road of a signed-in owner through names, phone, address or insurer. */
  onboardingFlow: 'flow_1' | 'flow_2' | 'flow_3'
  /** Where that road starts after a sign-up. */
  routerAfterSignUp: 'AccountCompletionScreen' | 'PartnerLookupForm' | 'TabNavigator'
  /** A new phone number is saved at once; only when that fails is a code asked for. */
  allowUnverifiedPhoneUpdate: boolean
  authenticationScreen: {
    showNativeBackButton: {
      enabled: boolean
      urlContains?: string
    }
  }
  biometrics: {
    enabled: boolean
    countries?: number[]
  }
  /** Markets in which onboarding leads on to the membership of a preselected organisation. */
  membershipsOnboardingEnabledMarkets: number[]
  editAccountScreen: {
    editEmailAction: {
      type: 'update_email' | 'contact_support'
    }
    addressField: boolean
    readonlyFields: boolean
    partnerName?: string
    partnerUrl?: string
    deleteAccountDialogType: 'default' | 'info' | 'extraInfo'
  }
  accountScreen: {
    customerSupport: {
      type: 'redirect' | 'mail_support'
    }
    faq: {
      enabled: boolean
      url?: string
    }
    cookiesPolicy: {
      enabled: boolean
    }
    tos: {
      screen: 'LegalInfoWebview' | 'LegalInfoHtml'
    }
    privacyPolicy: {
      screen: 'LegalInfoWebview' | 'LegalInfoHtml'
    }
    accessibilityStatement: {
      enabledMarkets: number[]
    }
    membershipsManagement: boolean
  }
  subscriptionEnabled: boolean
  serviceDetailsScreen: {
    isVisible: boolean
    showServiceImage: boolean
    showMembershipField: boolean
    showCareDisclaimer: boolean
    hideInsuranceIfNotAvailable: boolean
    showDiscountDescription: boolean
    headerColor: 'main' | 'light'
  }
  booking: {
    showCostsBreakdown: boolean
    showBookingTaxesBreakdown: boolean
    showNetPrice: boolean
  }
  bookedSlotDetails: {
    showPriceDetails: boolean
    showRecordingInformation: boolean
  }
  prescriptionInformation: {
    showOnServiceSelection: boolean
    showOnBookedSlotDetails: boolean
    showOnPrescriptionDetails: boolean
  }
  appointments: {
    /** Services without booked times lead to the queue or a prescription request. */
    queueEnabled: boolean
    /** A booking can be cancelled until this long before its time. */
    cancellationLimitMinutes: number
  }
  services: {
    /** The next free time depends on the state that the owner lives in. */
    canBeRegionLocked: boolean
    multipleBookingsPerPet: boolean
  }
  completedPetProfileScreen: boolean
  showWelcomeDialog: boolean
  shopEnabled: boolean
  /** Owners add their pets themselves; otherwise the insurer sends them. */
  addAnimalEnabled: boolean
  animalManagementEnabled: boolean
  /** Nothing speaks of insurers. */
  hideInsurancePartners: boolean
  animals: {
    familyVetEnabled: boolean
    furColorEnabled: boolean
    selectableWeightMeasurementUnit: boolean
    sharedPetsEnabled: boolean
    showSecondaryTypes: boolean
    showTypeIcons: boolean
    petSelectorVariant: 'icon' | 'photo' | 'pill'
    petIllustrationFallbackIcon: 'GradientPaw' | 'PetsIcon'
    animalListItemType: 'text-and-image' | 'text'
  }
  partnerLookup: {
    failureDialog: {
      showLink: 'quilmar' | 'none'
      fontWeight?: 'normal'
    }
  }
  weightTracking: {
    enabled: boolean
    restrictedCountries?: number[]
  }
  healthyPetFlow: {
    enabled: boolean
    countries?: number[]
  }
  healthTools: {
    supportedHealthTools: HealthToolKey[]
    bodyConditionScore: {
      type: 'type_1' | 'type_2'
      guideLinksFilter: 'by_country_id' | 'by_locale'
    }
    animalHealthAssessmentsSection: {
      bodyConditionScore: {
        icon: string
      }
    }
    questionnaireRecommendationScreen: {
      showIcon: boolean
    }
    /** From 0 to 1, once there is progress. */
    questionnaireProgressBarOpacity: number
  }
  triage: {
    rollbackRecoverEnabled: boolean
  }
  inVideoChatEnabled: boolean
  videoCallWebFallbackEnabled: boolean
  adjust: {
    trackingEnabled: boolean
  }
  /** Origins of the service's own web sites: they get a short-term token, so that the owner is signed in there too. */
  sttDomain: string[]
}
