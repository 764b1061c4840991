/**
 * The code of each event in the lists "sv" and "intel". These are examples: put those in their place that the attribution
 * service gave the application. An event with an empty code is not sent.
 */
const tokens: Record<string, [sv: string, intel: string]> = {
  free_appointment: ['420nmu', 'vv1f75'],
  paid_appointment: ['', ''],
  clicked_register: ['zfnpcm', 'gfmqst'],
  register: ['qkhbro', 'opdatr'],
  testEvent: ['iv2jr9', '1kkzhi'],
  enter_promo_code: ['jqgukb', '00egiu'],
  refer_friend: ['1wohd7', 'm1llfh'],
  swiped_welcome: ['sauz37', 'dkh39v'],
  clicked_join: ['aegfvq', 'ftcbmo'],
  clicked_sign_in: ['66akb7', 'iti0rg'],
  clicked_login: ['ygnpmo', 'gti9yi'],
  login: ['f25alm', 'tzgsnx'],
  change_market: ['tjgard', 'yxsz3g'],
  accept_tos: ['e4na7e', '9valrs'],
  complete_profile: ['gacnnz', 'fxs2di'],
  clicked_book_consultation: ['y9zzqa', '3f5uom'],
  selected_pet: ['s2vynd', 'wifxbh'],
  clicked_book_for_another_pet: ['4p8jsa', 'ixw7jb'],
  clicked_service_type: ['o172pz', 'y8s6sf'],
  clicked_time_slot: ['5rwi3p', '5iwu9j'],
  clicked_change_day: ['8hrc7m', 'xzn86t'],
  clicked_symptoms_next: ['4liirb', 'ekvrpu'],
  clicked_information_next: ['fjqqgi', 'te5c6c'],
  uploaded_symptoms_photos: ['44z6gi', 't690k3'],
  clicked_confirm_booking: ['274jlm', 'mshm2z'],
  clicked_change_time: ['3et8hn', 'ntn6s1'],
  add_promo_code_booking: ['jqgukb', '00egiu'],
  clicked_pay_button: ['4gx7pl', '9xsjav'],
  payment_successful: ['yjs6i6', 'el67ch'],
  clicked_add_pet: ['r0f8m2', '20cllg'],
  select_add_pet_option: ['5tkpro', 'hg9821'],
  select_add_shared_pet_option: ['vp8k6d', '2f6bsb'],
  select_partner: ['qwqt8z', 'exadlk'],
  select_pet_type: ['oe20ca', 'ny893f'],
  save_new_pet: ['s37svg', '2mjhcw'],
  clicked_share_pet: ['lmlosa', 'hdo16y'],
  clicked_edit_pet: ['rv8iud', 'af6674'],
  clicked_delete_pet: ['ljn9wi', 'jsgk9t'],
  clicked_save_pet: ['3nfhjb', 'j6wtxb'],
  clicked_ask_a_question: ['qb2aus', '43tdbc'],
  clicked_submit_question: ['fb6t0r', '3rf1eb'],
  clicked_view_journal: ['zbqa7e', 'aug51g'],
  toggle_newsletter: ['v7bahc', 'o2pwx9'],
  toggle_pet_type: ['e7hepq', '235cc3'],
  clicked_get_subscription: ['flk7n9', 'pmpsci'],
  clicked_book_for_new_pet: ['w3u25a', 'thxmsj'],
  clicked_call_notification_accept: ['7ldoql', '7c6agm'],
  clicked_call_notification_reject: ['g437ro', 'd1psvt'],
  clicked_join_consultation: ['pw51en', 'nn53uj'],
  clicked_cancel_consultation: ['38zebj', '4n6d4q'],
  clicked_invite_share_pets: ['ag63co', 'hbieoy'],
  clicked_invite_insurance_holder: ['7b9vnq', '9runo0'],
}

/**
 * Turns the table of pairs into one flat list from event name to code. Column 0 is "sv" and column
 * 1 is "intel", so `login` becomes "f25alm" in the first and "tzgsnx" in the second. The order
 * inside a pair therefore matters: swapped codes would still pass the type check and be sent for
 * the wrong list. Two events may share a code, as `enter_promo_code` and `add_promo_code_booking`
 * do in both lists.
 */
const listOf = (column: 0 | 1) =>
  Object.fromEntries(Object.entries(tokens).map(([name, codes]) => [name, codes[column]]))

/**
 * The `undefined` makes readers allow for an event that a list lacks. "wenlo" is written by hand
 * and has three events, so `login` has no code there and `sendEventAdjust` sends nothing. A row
 * added to the table above reaches "sv" and "intel" but not "wenlo", which also has its own code
 * for `clicked_confirm_booking`.
 */
type EventList = Record<string, string | undefined>

/** ADJUST_EVENT_LIST_TARGET names the one that a build uses. */
export const eventLists: Record<string, EventList | undefined> = {
  sv: listOf(0),
  intel: listOf(1),
  wenlo: { register: 'dq8a7p', book_consultation_complete: '2v0uxf', clicked_confirm_booking: 'fz4lri' },
}
