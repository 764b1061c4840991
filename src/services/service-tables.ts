import type { PlainTextKey } from '~/packages/localisation'

/** The icon of a service's card, by the service's key. */
export const SERVICE_ICONS: Record<string, string | undefined> = {
  veterinary: 'VetIcon',
  behavior_counseling: 'BehaviouralServiceServiceIcon',
  prescription_drugs: 'TickServiceIcon',
  nutritional_counseling: 'DietNutritionServiceIcon',
  free_nutrition: 'FreeNutritionServiceIcon',
  veterinary_technician: 'VetTechIcon',
  form_based_tick_prescription: 'TickServiceIcon',
}

type Steps = Record<'step_1' | 'step_2' | 'step_3', PlainTextKey>

const defaultSteps: Steps = {
  step_1: 'features.services.details.default_service_first_step',
  step_2: 'features.services.details.default_service_second_step',
  step_3: 'features.services.details.default_service_third_step',
}

const behaviourSteps: Steps = {
  step_1: 'features.services.details.behavior_counseling_first_step',
  step_2: 'features.services.details.behavior_counseling_second_step',
  step_3: 'features.services.details.behavior_counseling_third_step',
}

const nutritionSteps: Steps = {
  step_1: 'features.services.details.nutritional_counseling_first_step',
  step_2: 'features.services.details.nutritional_counseling_second_step',
  step_3: 'features.services.details.nutritional_counseling_third_step',
}

const tickPrescriptionSteps: Steps = {
  step_1: 'features.services.details.tick_prescription_first_step',
  step_2: 'features.services.details.tick_prescription_second_step',
  step_3: 'features.services.details.tick_prescription_third_step',
}

/** Services that are shown like a consultation with a vet. */
const plainServices = [
  'veterinary',
  'free_nutrition',
  'veterinary_technician',
  'dizirozu',
  'dentistry',
  'rehabilitation_wellness',
  'prescription_drugs_deruzozi_tidlosan',
  'journal_member',
  'veterinary_farm_and_animal_health',
  'veterinary_others',
  'deworming_for_horse',
  'veterinary_chat',
  'quilmar_frisk',
  'health_control',
  'free_welcome_call',
  'healthy_pet_check',
  'default',
]

const forPlainServices = <Value>(value: Value) => Object.fromEntries(plainServices.map(key => [key, value]))

/** The picture at the top of a service's page, by the service's key. */
export const SERVICE_DETAILS_ICONS: Record<string, string | undefined> = {
  ...forPlainServices('ServiceDefaultVetIcon'),
  behavior_counseling: 'ServiceBehaviouralIcon',
  prescription_drugs: 'ServicePrescriptionDrugsIcon',
  nutritional_counseling: 'ServiceNutritionalIcon',
  form_based_tick_prescription: 'ServicePrescriptionDrugsIcon',
}

/** How a service works, in three steps, by the service's key; "default" stands for those that aren't listed. */
export const SERVICE_DETAILS_DIALOG_INFORMATION: Record<string, { steps: Steps[] } | undefined> = {
  ...forPlainServices({ steps: [defaultSteps] }),
  behavior_counseling: { steps: [behaviourSteps] },
  prescription_drugs: { steps: [tickPrescriptionSteps] },
  nutritional_counseling: { steps: [nutritionSteps] },
  form_based_tick_prescription: { steps: [tickPrescriptionSteps] },
}
