/*
 * Holds the Danish text for the bookable services: how each one works, their names, and the dialog
 * that confirms which pet a medicine is for. The step texts follow two patterns. Counselling and
 * the default service go from booking a call, through a video call, to reading the journal; the
 * two prescription services go from answering questions, through a vet's assessment, to a
 * prescription.
 */
import type { Translations } from '../translations'

/**
 * Step keys are flat and built as service name plus _first_step, _second_step or _third_step, so a
 * new service needs its three strings under one common prefix. The default_service steps speak of
 * a vet in general terms. In pet_details_dialog the detail rows include their own label: a name of
 * Bella turns 'Navn: {{name}}' into "Navn: Bella", so a caller passes the bare value. missing_info
 * is the alternative text for a pet without the birth date and sex that must be known before
 * booking.
 */
export const services: Translations['features']['services'] = {
  details: {
    behavior_counseling_first_step: 'Vælg en tid, og bestil et opkald med en adfærdsbehandler.',
    behavior_counseling_second_step: 'Du bliver ringet op på video i appen. Husk at have dit kæledyr hos dig.',
    behavior_counseling_third_step: 'Efter opkaldet kan du læse journalen i appen.',
    default_service_first_step: 'Vælg en tid, og bestil et opkald med en dyrlæge.',
    default_service_information:
      'Sørg for, at oplysningerne om din forsikring er opdateret. Ellers kan du komme til selv at betale for konsultationerne.',
    default_service_second_step: 'Du bliver ringet op på video i appen. Husk at have dit kæledyr hos dig.',
    default_service_third_step: 'Efter opkaldet kan du læse journalen i appen.',
    how_it_works: 'Sådan fungerer det',
    insurance_not_covered: '{{insuranceCompany}} dækker ikke denne ydelse',
    no_insurance: 'Ingen forsikring',
    nutritional_counseling_first_step: 'Vælg en tid, og bestil et opkald med vores dyrlægeteam.',
    nutritional_counseling_second_step: 'Du bliver ringet op på video i appen. Husk at have dit kæledyr hos dig.',
    nutritional_counseling_third_step: 'Efter opkaldet kan du læse journalen i appen.',
    prescription_drugs_first_step: 'Svar på et par spørgsmål om dit kæledyr.',
    prescription_drugs_second_step: 'En dyrlæge gennemgår dine svar.',
    prescription_drugs_third_step: 'Du finder recepten i appen.',
    tick_prescription_first_step: 'Svar på et par spørgsmål på de næste sider. Du skal kende dit kæledyrs vægt.',
    tick_prescription_second_step:
      'En dyrlæge gennemgår dine svar og skriver en recept. Nogle gange er det nødvendigt med et videoopkald.',
    tick_prescription_third_step: 'Recepten ligger klar på nettet.',
  },
  disabled: {
    behavior_counseling: 'Adfærdsbehandler',
    nutritional_counseling: 'Foder og ernæring',
    prescription_drugs: 'Forebyggelse af flåter og lopper',
    veterinary: 'Dyrlæge',
    veterinary_technician: 'Forebyggelse',
  },
  pet_details_dialog: {
    cancel_button: 'Annuller',
    confirm_button: 'Bekræft',
    confirm_text:
      'Jeg bekræfter, at oplysningerne om kæledyret er rigtige, og at medicinen kun gives til det kæledyr, der er nævnt ovenfor',
    dob: 'Fødselsdato: {{dob}}',
    gender: 'Køn: {{gender}}',
    missing_info: {
      subtitle:
        'Vores dyrlæger skal kende dit kæledyrs fødselsdato og køn, før du kan bestille denne ydelse. Tilføj oplysningerne på dit kæledyrs profil.',
      title: 'Der mangler oplysninger om dit kæledyr',
    },
    name: 'Navn: {{name}}',
    subtitle:
      'Bekræft, at disse oplysninger er rigtige, og at medicinen kun bruges til dette kæledyr og ikke til andre dyr eller mennesker:',
    title: 'Medicin kun til {{pet}}',
    type: 'Dyreart: {{type}}',
  },
}
