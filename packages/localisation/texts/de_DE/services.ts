/**
 * German texts for the bookable services: how each one works, the names in the disabled group and
 * a dialog confirming which animal a medicine is for. In details, a service's steps share a prefix
 * and run from first to third, so reword them as a set; the counselling and default services
 * describe a video call, whereas the prescription ones begin with questions. The dialog's title
 * takes pet but its name line takes name, so both values are needed. With gender "weiblich", the
 * gender line reads "Geschlecht: weiblich". missing_info asks for the birth date and sex, two of
 * the details the dialog lists for confirmation.
 */
export const services = {
  details: {
    behavior_counseling_first_step: 'Wähle eine Zeit und buche ein Gespräch mit unserer Verhaltensberatung.',
    behavior_counseling_second_step: 'Du bekommst einen Videoanruf in dieser App. Dein Tier sollte dann bei dir sein.',
    behavior_counseling_third_step: 'Nach dem Gespräch findest du den Behandlungsbericht in der App.',
    default_service_first_step: 'Wähle eine Zeit und buche ein Gespräch mit einem Tierarzt.',
    default_service_information:
      'Bitte halte die Angaben zu deiner Versicherung aktuell. Sonst können dir Termine berechnet werden.',
    default_service_second_step: 'Du bekommst einen Videoanruf in dieser App. Dein Tier sollte dann bei dir sein.',
    default_service_third_step: 'Nach dem Gespräch findest du den Behandlungsbericht in der App.',
    how_it_works: 'So funktioniert’s',
    insurance_not_covered: '{{insuranceCompany}} übernimmt diese Leistung nicht',
    no_insurance: 'Keine Versicherung',
    nutritional_counseling_first_step: 'Wähle eine Zeit und buche ein Gespräch mit unserem Tierarztteam.',
    nutritional_counseling_second_step:
      'Du bekommst einen Videoanruf in dieser App. Dein Tier sollte dann bei dir sein.',
    nutritional_counseling_third_step: 'Nach dem Gespräch findest du den Behandlungsbericht in der App.',
    prescription_drugs_first_step: 'Beantworte ein paar Fragen zu deinem Tier.',
    prescription_drugs_second_step: 'Ein Tierarzt prüft deine Antworten.',
    prescription_drugs_third_step: 'Das Rezept findest du in der App.',
    tick_prescription_first_step: 'Beantworte ein paar Fragen zu deinem Tier. Du solltest wissen, wie viel es wiegt.',
    tick_prescription_second_step:
      'Ein Tierarzt prüft deine Antworten und stellt ein Rezept aus. Manchmal ist dafür ein Videoanruf nötig.',
    tick_prescription_third_step: 'Das Rezept steht dann online bereit.',
  },
  disabled: {
    behavior_counseling: 'Verhaltensberatung',
    nutritional_counseling: 'Ernährungsberatung',
    prescription_drugs: 'Zecken- und Flohschutz',
    veterinary: 'Tierarzt',
    veterinary_technician: 'Vorsorge',
  },
  pet_details_dialog: {
    cancel_button: 'Abbrechen',
    confirm_button: 'Bestätigen',
    confirm_text:
      'Ich bestätige, dass die Angaben zum Tier stimmen und dass nur das oben genannte Tier dieses Medikament bekommt',
    dob: 'Geburtsdatum: {{dob}}',
    gender: 'Geschlecht: {{gender}}',
    missing_info: {
      subtitle:
        'Bevor du diese Leistung buchen kannst, braucht unser Tierarztteam das Geburtsdatum und das Geschlecht deines Tieres. Bitte ergänze sie im Tierprofil.',
      title: 'Angaben zum Tier fehlen',
    },
    name: 'Name: {{name}}',
    subtitle:
      'Bitte bestätige, dass die folgenden Angaben stimmen und dass nur dieses Tier das Medikament bekommt – kein anderes Tier und kein Mensch:',
    title: 'Das Medikament ist nur für {{pet}}',
    type: 'Tierart: {{type}}',
  },
} as const
