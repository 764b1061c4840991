/**
 * Supplies the Finnish wording for a user's vet appointments: the past and upcoming lists, an
 * appointment's details, the waiting queue, and the dialogs for cancelling or leaving the queue.
 * Each dialog pairs a confirm step with a success step, and in both confirm steps cancel_button
 * holds the text that keeps the booking or the queue place, so it must not be reworded as the
 * destructive choice. Double-brace tokens such as {{petName}} and the <bold> tags belong to the
 * string format and have to survive translation unchanged. Names are inserted as they are, so
 * sentences are built to need no Finnish case ending on them.
 */
export const appointments = {
  area_of_concern: 'Yhteydenoton syy',
  cancel_appointment: 'Peru aika',
  cancel_information: 'Jos haluat perua ajan, tee se viimeistään <bold>30 minuuttia</bold> ennen vastaanoton alkua.',
  cant_load: 'Sisältöä ei voi ladata juuri nyt.\nYritä vähän myöhemmin uudelleen.',
  dialogs: {
    cancel: {
      confirm: {
        cancel_button: 'Pidä aika',
        message: 'Jos perut ajan, kaikki varauksen tiedot ja lemmikkisi tapaus poistetaan.',
        title: 'Perutaanko aika?',
      },
      success: {
        message: 'Voikaa hyvin',
        title: 'Aika peruttu',
      },
    },
    leave_queue: {
      confirm: {
        cancel_button: 'Pysy jonossa',
        confirm_button: 'Poistu jonosta',
        message: 'Jos poistut jonosta, kaikki varauksen tiedot ja lemmikkisi tapaus poistetaan.',
        title: 'Poistutaanko jonosta?',
      },
      success: {
        message: 'Voikaa hyvin',
        title: 'Olet poistunut jonosta',
      },
    },
  },
  earlier: 'Aiemmat',
  empty_state_message: 'Kun varaat ajan eläinlääkärille, löydät sen täältä.',
  empty_state_title: 'Ei vielä vastaanottoja',
  error_oops: 'Hups',
  estimated_waiting_time: 'Arvioitu odotusaika',
  expecting_vet_assign: 'Eläinlääkäritiimimme soittaa sinulle pian. Pidä {{petName}} silloin lähelläsi.',
  expecting_vet_assign_soon:
    'Eläinlääkäritiimimme tutustuu parhaillaan tapaukseesi. Soitamme aivan pian, joten pidä {{petName}} lähelläsi.',
  go_back: 'Takaisin',
  images: 'Kuvat',
  in_queue_title: 'Jonossa',
  journal: 'Potilaskertomus',
  journal_title: '{{date}}, {{veterinary}}',
  leave_queue: 'Poistu jonosta',
  not_available_yet: 'Ei vielä saatavilla',
  of: '/',
  prescription: 'Resepti',
  queue_position: 'Paikka jonossa',
  rate_appointment: 'Arvioi vastaanotto',
  screen_title: {
    list: 'Vastaanotot',
    queued_appointment_details: '{{name}} jonossa',
  },
  tab_name: 'Vastaanotot',
  upcoming: 'Tulevat',
  your_description: 'Kuvauksesi',
} as const
