/*
 * Offers the components of the services to other features without loading their code up front.
 * Each export hands `fetchedLater` a function that imports a module and picks one component from
 * it. The card components share a single import, while the others name their own module. Importing
 * this module therefore costs little, as long as nobody adds a static import of those components
 * here.
 */
import { fetchedLater } from '~/packages/ui-kit/atoms'

/** What other features may draw of the services. It is fetched when it is first drawn. */
const cards = () => import('./service-cards')

/**
 * A module that was imported once is kept, so whichever card is drawn first loads the code for the
 * rest of the exports that go through `cards`.
 */
export const PriceSection = fetchedLater(async () => (await cards()).PriceSection)
export const ServiceCard = fetchedLater(async () => (await cards()).ServiceCard)
export const ServiceCardList = fetchedLater(async () => (await cards()).ServiceCardList)
export const ServiceCardListDisabled = fetchedLater(async () => (await cards()).ServiceCardListDisabled)
export const ServiceCardListLoader = fetchedLater(async () => (await cards()).ServiceCardListLoader)
export const ServiceCardWithQuery = fetchedLater(async () => (await cards()).ServiceCardWithQuery)
export const ServiceSelection = fetchedLater(async () => (await cards()).ServiceSelection)
export const VerticalServiceCardList = fetchedLater(async () => (await cards()).VerticalServiceCardList)
export const VerticalServiceCardListDisabled = fetchedLater(async () => (await cards()).VerticalServiceCardListDisabled)

/**
 * The path is written out as a literal in each call, because the bundler reads it to find what it
 * can split off.
 */
export const PetDetailsConfirmation = fetchedLater(
  async () => (await import('./service-details/pet-details-confirmation')).PetDetailsConfirmation,
)
export const PetDetailsMoreInformation = fetchedLater(
  async () => (await import('./service-details/pet-details-more-information')).PetDetailsMoreInformation,
)
export const ServiceDetailsInformation = fetchedLater(
  async () => (await import('./service-details/service-details-information')).ServiceDetailsInformation,
)
export const ServiceSelectionPrescriptionInformation = fetchedLater(
  async () =>
    (await import('./service-details/service-selection-prescription-information'))
      .ServiceSelectionPrescriptionInformation,
)
export const BookingPrescriptionInformation = fetchedLater(
  async () => (await import('./service-choice/booking-prescription-information')).BookingPrescriptionInformation,
)
/**
 * Comes from the same module as `BookingPrescriptionInformation`, so loading either one brings the
 * code of both.
 */
export const PrescriptionInformation = fetchedLater(
  async () => (await import('./service-choice/booking-prescription-information')).PrescriptionInformation,
  null,
)

/** The photos and videos of an appointment, and the way to add some. */
export const MediaUploadContainer = fetchedLater(
  async () => (await import('./media/media-upload-container')).MediaUploadContainer,
)
