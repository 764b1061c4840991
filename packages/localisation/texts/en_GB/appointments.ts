/**
 * Supplies the British English wording for the appointment list, the waiting queue and the dialogs
 * for cancelling an appointment or leaving the queue. Each dialog has a confirm part, which warns
 * that booking details will be erased, and a success part for afterwards. Double-brace names such
 * as petName, or date and veterinary in the journal title, are left for the caller to fill. The
 * cancellation notice also carries a bold tag pair around "30 minutes", so whatever renders it has
 * to understand that tag, and a translation must keep both halves. The 30-minute limit is only
 * wording; nothing here enforces it.
 */
export const appointments = {
  area_of_concern: 'Area of concern',
  cancel_appointment: 'Cancel appointment',
  cancel_information: 'Need to cancel? Do so at least <bold>30 minutes</bold> before the scheduled time.',
  cant_load: 'Your content cannot be loaded at the moment.\nTry again a bit later.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Keep appointment',
        message: 'Cancelling this appointment will erase all booking details, including your pet’s case',
        title: 'Cancel appointment?',
      },
      success: {
        message: 'Take care',
        title: 'Appointment cancelled',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Stay in queue',
        confirm_button: 'Leave queue',
        message: 'Leaving the queue will erase all booking details, including your pet’s case',
        title: 'Leave queue?',
      },
      success: {
        message: 'Take care',
        title: 'You have left the queue',
      },
    },
  },
  earlier: 'Earlier',
  empty_state_message: 'When you book a vet, you’ll find the appointment here.',
  empty_state_title: 'No appointments yet',
  error_oops: 'Oops',
  estimated_waiting_time: 'Estimated waiting time',
  expecting_vet_assign: 'The vet team will call you soon. Remember to have {{petName}} with you.',
  expecting_vet_assign_soon:
    'Our vet team is looking at your case now. We’ll call in just a moment so keep {{petName}} close by.',
  go_back: 'Go back',
  images: 'Photos',
  in_queue_title: 'In queue',
  journal: 'Journal',
  journal_title: '{{date}} with {{veterinary}}',
  leave_queue: 'Leave queue',
  not_available_yet: 'Not available yet',
  of: 'of',
  prescription: 'Prescription',
  queue_position: 'Place in queue',
  rate_appointment: 'Rate the appointment',
  screen_title: {
    list: 'Appointments',
    queued_appointment_details: 'Queueing with {{name}}',
  },
  tab_name: 'Appointments',
  upcoming: 'Upcoming',
  your_description: 'Your description',
} as const
