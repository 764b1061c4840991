/*
 * Provides the menu row that starts the check-in flow with made-up data. A press first asks for
 * confirmation; on OK the sample record goes into the store in developer mode, the modal is
 * activated and the dialog is opened.
 */
import { navigate } from '~/packages/navigation'
import { showAlert } from '~/packages/platform/system-alert'
import { activateModal, resetState, type CheckinRecord } from '~/src/cases'
import { SAMPLE_PAGE_URL, samplePictureUrl } from '../samples'
import type { DeveloperMenuItem } from './developer-menu-item'

/** Without ids: a case that doesn't exist can't be opened. */
const sampleCheckin = (): Partial<CheckinRecord> => ({
  animalName: 'Test animal',
  veterinaryDisplayName: 'Test vet',
  bookingDatetime: new Date().toISOString(),
  outcomes: {
    cards: {
      articles: { url: SAMPLE_PAGE_URL },
      offer: { url: SAMPLE_PAGE_URL },
      food: { discount: '20%', url: SAMPLE_PAGE_URL, imageUrl: samplePictureUrl('food-dog') },
    },
    outcomeBranches: {
      symptoms_improved: ['food', 'articles', 'offer'],
      symptoms_present: {
        assistance_book_follow_up: ['articles', 'food'],
        assistance_remind_me: ['articles', 'offer'],
        assistance_wait_and_see: ['articles'],
      },
      symptoms_worsened: {
        assistance_book_follow_up: ['articles', 'food', 'offer'],
        assistance_remind_me: ['articles', 'food'],
        assistance_wait_and_see: ['articles', 'offer'],
      },
    },
  },
})

export const showCheckinFlow: DeveloperMenuItem = {
  title: '🐾 Test check-in flow',
  // Nothing is dispatched before OK, so Cancel leaves the store as it was.
  onPress: ({ dispatch }) =>
    showAlert(
      'Check-in flow',
      'In test mode you will not be navigated to booking or case screens, no data will be saved either',
      [
        { text: 'Cancel', style: 'cancel' },
        {
          text: 'OK',
          // The record is in the store before the dialog is navigated to, so the dialog never
          // opens on the data of an earlier flow.
          onPress: () => {
            // Built anew at each press, which makes the booking time the moment of the press. The
            // cast is needed because the sample is only a partial record.
            dispatch(resetState({ isDevMode: true, data: sampleCheckin() as CheckinRecord }))
            dispatch(activateModal())
            navigate('CheckinFlowDialog')
          },
        },
      ],
    ),
}
