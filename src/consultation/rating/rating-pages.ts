/** One chunk, fetched with the first star. */
export { BottomSheetRatingReasonScreen } from './rating-reason-screen'
export { BottomSheetRatingScreen } from './rating-screen'
export { BottomSheetThankYouScreen } from './thank-you-screen'
