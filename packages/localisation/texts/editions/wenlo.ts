/*
 * Gives the telecom edition's own wording for Canadian and American English, with the support
 * address taken from the shared contacts.
 */
import { contacts } from '../en_GB/contacts'
import type { EditionTexts } from './edition-texts'

/**
 * The three cases texts are also set in enCA with slightly different wording, such as 'Consult
 * record', so a change to one does not reach the other.
 */
export const editionTexts: EditionTexts = {
  en_CA: {
    features: {
      cases: { current_status: 'Consult Record', history: 'Booking Reason', treatment: 'Recommendation' },
      identity: {
        memberships: {
          complete_setup_caption: 'Complete setup to unlock your membership benefits and consultation discounts.',
        },
      },
    },
  },
  en_US: { features: { identity: { customer_support_email: contacts.telcoSupportEmail } } },
}
