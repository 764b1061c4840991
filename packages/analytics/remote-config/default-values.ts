/** A key that begins so is an experiment. */
export const EXPERIMENT_PREFIX = '__experiment_'

/** The values in force until the service sends others. */
export const REMOTE_CONFIG_DEFAULT_VALUES = {
  __experiment_10_24_service_detail_screen: 'service_details_screen',
  __experiment_10_24_shop_nav_browser_type: 'in-app-browser',
  __experiment_11_24_horizontal_service_cards: 'service_list_default',
  __experiment_03_25_shop_destination: 'shop_destination_default',
  __experiment_04_25_healthy_pet_question: 'healthy_pet_question_default',
  __experiment_05_25_follow_up_same_vet: 'follow_up_same_vet_disabled',
  __experiment_06_13_check_in_pill: 'check_in_pill_enabled_default',
}

export type RemoteConfigKey = keyof typeof REMOTE_CONFIG_DEFAULT_VALUES
