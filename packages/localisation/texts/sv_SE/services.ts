import type { Translations } from '../translations'

export const services: Translations['features']['services'] = {
  details: {
    behavior_counseling_first_step: 'Välj en tid och boka ett samtal med en beteendespecialist.',
    behavior_counseling_second_step: 'Du blir uppringd på video i appen. Kom ihåg att ha ditt djur hos dig.',
    behavior_counseling_third_step: 'Efter samtalet hittar du journalen i appen.',
    default_service_first_step: 'Välj en tid och boka ett samtal med en veterinär.',
    default_service_information:
      'Se till att dina försäkringsuppgifter är aktuella. Annars kan du behöva betala för besöken.',
    default_service_second_step: 'Du blir uppringd på video i appen. Kom ihåg att ha ditt djur hos dig.',
    default_service_third_step: 'Efter samtalet hittar du journalen i appen.',
    how_it_works: 'Så fungerar det',
    insurance_not_covered: '{{insuranceCompany}} ersätter inte den här tjänsten',
    no_insurance: 'Ingen försäkring',
    nutritional_counseling_first_step: 'Välj en tid och boka ett samtal med veterinärteamet.',
    nutritional_counseling_second_step: 'Du blir uppringd på video i appen. Kom ihåg att ha ditt djur hos dig.',
    nutritional_counseling_third_step: 'Efter samtalet hittar du journalen i appen.',
    prescription_drugs_first_step: 'Svara på några frågor om ditt djur.',
    prescription_drugs_second_step: 'En veterinär går igenom dina svar.',
    prescription_drugs_third_step: 'Du hittar receptet i appen.',
    tick_prescription_first_step: 'Svara på några frågor i nästa steg. Du behöver veta vad ditt djur väger.',
    tick_prescription_second_step:
      'En veterinär går igenom dina svar och skriver ett recept. Ibland kan ett videosamtal med en veterinär behövas.',
    tick_prescription_third_step: 'Receptet finns sedan på nätet.',
  },
  disabled: {
    behavior_counseling: 'Beteendespecialist',
    nutritional_counseling: 'Foder och näring',
    prescription_drugs: 'Skydd mot fästingar och loppor',
    veterinary: 'Veterinär',
    veterinary_technician: 'Förebyggande vård',
  },
  pet_details_dialog: {
    cancel_button: 'Avbryt',
    confirm_button: 'Bekräfta',
    confirm_text:
      'Jag intygar att uppgifterna om djuret stämmer och att läkemedlet bara ska ges till djuret som anges här ovanför',
    dob: 'Födelsedatum: {{dob}}',
    gender: 'Kön: {{gender}}',
    missing_info: {
      subtitle:
        'Våra veterinärer behöver veta djurets födelsedatum och kön innan du kan boka den här tjänsten. Lägg till uppgifterna i djurets profil.',
      title: 'Uppgifter om djuret saknas',
    },
    name: 'Namn: {{name}}',
    subtitle:
      'Bekräfta att uppgifterna stämmer och att läkemedlet bara ska användas till det här djuret och inte till något annat djur eller någon människa:',
    title: 'Läkemedel bara för {{pet}}',
    type: 'Djurslag: {{type}}',
  },
}
