/*
 * Contains the Norwegian Bokmål text describing the bookable services: three steps for how each
 * one works, labels for services that are disabled, and a dialog confirming which pet a medicine
 * is for. The steps are separate numbered keys instead of an array, so a reader picks them by
 * service prefix and position.
 */
import type { Translations } from '../translations'

/**
 * The behaviour, nutrition and default services differ only in their first step; their second and
 * third steps hold identical text under separate keys, so a wording change has to be made three
 * times. The two prescription services instead describe answering questions that a vet goes
 * through. Lines in pet_details_dialog contain label and value together: with name set to Bella,
 * the name line reads "Navn: Bella". The missing_info text names birth date and sex as the
 * required details, so it must change if that requirement does.
 */
export const services: Translations['features']['services'] = {
  details: {
    behavior_counseling_first_step: 'Velg et tidspunkt og bestill en samtale med en atferdskonsulent.',
    behavior_counseling_second_step: 'Du blir oppringt på video i appen. Husk å ha kjæledyret ditt hos deg.',
    behavior_counseling_third_step: 'Etter samtalen kan du lese journalen i appen.',
    default_service_first_step: 'Velg et tidspunkt og bestill en samtale med en veterinær.',
    default_service_information:
      'Pass på at opplysningene om forsikringen din er oppdatert. Ellers kan du bli nødt til å betale for konsultasjonene selv.',
    default_service_second_step: 'Du blir oppringt på video i appen. Husk å ha kjæledyret ditt hos deg.',
    default_service_third_step: 'Etter samtalen kan du lese journalen i appen.',
    how_it_works: 'Slik fungerer det',
    insurance_not_covered: '{{insuranceCompany}} dekker ikke denne tjenesten',
    no_insurance: 'Ingen forsikring',
    nutritional_counseling_first_step: 'Velg et tidspunkt og bestill en samtale med veterinærteamet.',
    nutritional_counseling_second_step: 'Du blir oppringt på video i appen. Husk å ha kjæledyret ditt hos deg.',
    nutritional_counseling_third_step: 'Etter samtalen kan du lese journalen i appen.',
    prescription_drugs_first_step: 'Svar på noen spørsmål om kjæledyret ditt.',
    prescription_drugs_second_step: 'En veterinær går gjennom svarene dine.',
    prescription_drugs_third_step: 'Du finner resepten i appen.',
    tick_prescription_first_step: 'Svar på noen spørsmål i de neste trinnene. Du må vite hva kjæledyret ditt veier.',
    tick_prescription_second_step:
      'En veterinær går gjennom svarene dine og skriver en resept. Noen ganger kan det være nødvendig med en videosamtale.',
    tick_prescription_third_step: 'Resepten ligger klar på nett.',
  },
  disabled: {
    behavior_counseling: 'Atferdskonsulent',
    nutritional_counseling: 'Fôr og ernæring',
    prescription_drugs: 'Forebygging av flått og lopper',
    veterinary: 'Veterinær',
    veterinary_technician: 'Forebyggende helse',
  },
  pet_details_dialog: {
    cancel_button: 'Avbryt',
    confirm_button: 'Bekreft',
    confirm_text:
      'Jeg bekrefter at opplysningene om kjæledyret er riktige, og at medisinen bare gis til kjæledyret som er nevnt over',
    dob: 'Fødselsdato: {{dob}}',
    gender: 'Kjønn: {{gender}}',
    missing_info: {
      subtitle:
        'Veterinærene våre må vite fødselsdatoen og kjønnet til kjæledyret ditt før du kan bestille denne tjenesten. Legg til opplysningene i profilen til kjæledyret.',
      title: 'Opplysninger om kjæledyret mangler',
    },
    name: 'Navn: {{name}}',
    subtitle:
      'Bekreft at disse opplysningene er riktige, og at medisinen bare brukes til dette kjæledyret og ikke til andre dyr eller mennesker:',
    title: 'Medisin kun til {{pet}}',
    type: 'Dyreart: {{type}}',
  },
}
