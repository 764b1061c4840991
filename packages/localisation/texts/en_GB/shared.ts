/*
 * Holds the British English wording used across features: insurance lookup and media upload, video
 * call fallback, general buttons and errors, weight validation, day names and permission prompts.
 * Two kinds of substitution meet here. `${contacts...}` is resolved once when the module loads,
 * while `{{name}}` stays in the string until the text is displayed. Some values also carry HTML
 * links or line breaks, so they need a renderer that understands them. The American texts replace
 * some of these entries by key path, so renaming a key here affects that locale too.
 */
import { contacts } from './contacts'

/**
 * The lookup messages contain `<a href>` and `<br/>` markup, which would appear literally if shown
 * as plain text. In `dialog_secondary_text` the website is already filled in at load time, whereas
 * `{{url}}` and `{{partner}}` in the other messages still need values from the caller. The media
 * texts state limits but enforce none: 6 images, 1 video, 20 seconds and the accepted formats. The
 * 20 seconds appear both in `upload_video_file_too_long_caption` and in `video_max_duration`, so a
 * changed limit has to be edited in both places as well as wherever it is checked.
 */
export const components = {
  lookup: {
    dialog_animal_message:
      "We couldn't find any insurance policy for your pet. Please login to <a href='{{url}}'>{{partner}}</a> and check if your policy is still valid.",
    dialog_animal_primary_action: 'I understand',
    dialog_logout_action: 'Log out',
    dialog_message:
      "Please check your entries and try again. Make sure the data is the same as in your insurance policy.<br/>If you don't have insurance yet or don't know what information you provided for your policy, get in touch with <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'No pets found',
    dialog_primary_action: 'Try again',
    dialog_resync_message:
      "We couldn't find any pets. Wait a moment and try again or login to <a href='{{url}}'>[{{partner}}]</a> and check if your policy is still valid.",
    dialog_secondary_action: 'Go to insurance website',
    dialog_secondary_text: `Would you like to see a vet and pay for it yourself? Use the <a href='${contacts.website}'>Quilmar app</a>.`,
    dialog_title: 'No insurance policy found',
  },
  media: {
    add_files_tip: 'Add images or a video that might be of help.',
    add_media_button: 'Add images or video',
    add_media_button_description: 'max. 6 images and 1 video',
    choose_from_library_button: 'Choose from gallery',
    got_it_button: 'Got it',
    no_files_yet: 'No files yet',
    record_new_video_button: 'Record video',
    take_new_photo_button: 'Take new photo',
    upload_invalid_file_type_caption:
      'You can only upload files in one of these formats: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'File format not supported',
    upload_media_failure_caption: 'Sorry, something went wrong while uploading the file. Please try again.',
    upload_media_failure_title: 'Upload failed',
    upload_photo_file_too_large_caption: 'The file you are trying to upload is too big. select a smaller file.',
    upload_photo_file_too_large_title: 'File too large to upload',
    upload_video_file_too_long_caption:
      "Your video can't be longer than 20 seconds. Please shorten the video or select another.",
    upload_video_file_too_long_title: 'Video is too long',
    video_max_duration: '(max 20 seconds)',
  },
} as const

/**
 * The two messages share one title but describe different recoveries: `message_retry` asks the
 * user to wait for the vet to restart the call, and `message_with_browser` sends them to the
 * browser, matching `continue_in_browser`. `\n` is a real newline character in these strings, not
 * markup. `{{vet}}` occurs twice in `message_retry` and once in `message_with_browser`, and both
 * need the same single value.
 */
export const consultation = {
  video_fallback: {
    continue_in_browser: 'Continue in browser',
    message_retry:
      'Hang on, {{vet}} will restart the appointment. Join the call as soon as you can. \nIf needed, {{vet}} will call on your mobile device.',
    message_with_browser:
      'For times like these, there’s a backup plan. Please join the call in your browser instead.\nIf needed, {{vet}} will call on your mobile device.',
    title: 'We couldn’t start your video call',
  },
} as const

export const content_cards = {
  prescription: {
    call_to_action: 'Visit pharmacy',
    description: 'Go to our pharmacy to order',
    title: 'Your prescription is ready',
  },
} as const

/**
 * Nothing here reads the value; it is the presence of the export that matters, as its own text
 * says, so don't delete it for looking unused. `as const` keeps the literal type from widening to
 * `string` when the constant is copied into a mutable object property.
 */
export const flavour_anchor = 'DO NOT REMOVE - this key/value is here to ensure flavours are always exported' as const

/**
 * `second` and `second_plural` form a pair in the i18next suffix style: a count of 1 gives "1
 * second" and a count of 5 gives "5 seconds", so the base key and its suffix must be renamed
 * together. In `i18n_currency` the part before the comma is the variable and the part after it
 * names a format, which leaves the amount's appearance to the formatter.
 * `error_message_with_support` inserts `contacts.supportEmail` twice, as the link target and as
 * the visible text, so both follow one source. The American texts replace
 * `error_boundary.try_again` and `force_update.description` by these paths.
 */
export const global = {
  apply: 'Apply',
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  continue: 'Continue',
  delete: 'Delete',
  done: 'Done',
  error: {
    checkin_failed_caption:
      "We couldn't retrieve your check-in information. This might be due to a temporary connection issue. Would you like to try again?",
    checkin_failed_title: 'Unable to load check-in',
    offline_caption:
      'It seems there is a problem with your connection. Please check your network status and try again.',
    offline_title: 'You are offline',
    server_unreachable_caption:
      'It seems there is a problem with our server. Please wait a few minutes and try again.\n\nIf the issue persists please contact customer support for assistance.',
    server_unreachable_title: 'Server unreachable',
    unauthorized_button: 'Log in',
    unauthorized_caption: 'Your session has expired. Please log in again.',
    unauthorized_title: 'Log in again',
  },
  error_boundary: {
    caption: 'Please try again.',
    error_message_with_support: `We're sorry — something went wrong. Please try again. If the issue persists, please restart the app or contact our support team at <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a>`,
    go_back: 'Go back',
    header: 'Something went wrong.',
    restart: 'Restart the app',
    try_again: 'Try again',
  },
  force_update: {
    call_to_action: 'Update now',
    call_to_action_later: 'Update later',
    description:
      'A new version of the Quilmar app is available in the App Store. Please update now to get a smoother experience with your app.',
    title: 'Update to the latest version',
  },
  from: 'From',
  got_it: 'Got it',
  i18n_currency: '{{value, currency}}',
  images: 'Images',
  length: 'Length',
  media: 'Media',
  modify: 'Change',
  new: 'New',
  no: 'No',
  no_grelland_insurance: 'Not insured through Grelland',
  no_insurance: 'No insurance',
  ok: 'OK',
  optional: 'Optional',
  payment: 'Payment',
  pet: 'Pet',
  remove: 'Remove',
  retry: 'Retry',
  save: 'Save',
  second: '{{count}} second',
  second_plural: '{{count}} seconds',
  service: 'Service',
  skip_for_now: 'Skip for now',
  time_and_date: 'Date and time',
  time_min_short: '{{time}} min',
  update: 'Update',
  veterinarian_short: 'Vet',
  yes: 'Yes',
} as const

/**
 * A separate group from `global`, despite the one-letter difference: the word "and" is found at
 * `globals.and`, and `global` has no such key. Merging or renaming either group changes the key
 * paths that callers use.
 */
export const globals = {
  and: 'and',
} as const

/**
 * `too_heavy` is phrased as a question, unlike the other weight texts, because a high number can
 * still be a real weight that the user merely needs to double-check. A negative number has its own
 * message, apart from the general `invalid_weight`, so the user learns what is wrong with the
 * entry.
 */
export const ui = {
  organisms: {
    weight_input: {
      invalid_weight: 'Please enter a valid weight',
      negative_weight: 'Weight cannot be negative. Please enter a valid positive number.',
      that_is_too_long: "That's too long",
      that_is_too_low: "That's too low",
      too_heavy: 'Are you sure your pet is that heavy?',
    },
  },
} as const

/**
 * The day names are sorted alphabetically and mixed with `today` and `tomorrow`, so look them up
 * by key and never by position: the first entry is Friday, not Sunday or Monday. The keys stay
 * English identifiers whatever language the values are in. Among the permission texts,
 * `enable_access_message` asks for camera and microphone together for video calls, while
 * `enable_access_camera_message` asks for the camera alone; swapping them would send users to the
 * wrong setting. The photo text ends in `_caption` where its siblings end in `_message`, so the
 * key can't be built from a common pattern.
 */
export const utilities = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'Friday',
      monday: 'Monday',
      saturday: 'Saturday',
      sunday: 'Sunday',
      thursday: 'Thursday',
      today: 'Today',
      tomorrow: 'Tomorrow',
      tuesday: 'Tuesday',
      wednesday: 'Wednesday',
    },
  },
  permissions: {
    cancel: 'Cancel',
    enable_access_camera_message:
      'Go to your system settings and enable the camera permission for this app in order to use the camera.',
    enable_access_camera_title: 'Enable camera',
    enable_access_media_caption:
      'To upload images and videos we need access to your photos. Go to your system settings and enable photo access.',
    enable_access_media_title: 'Allow photos access',
    enable_access_message:
      'Go to your system settings and enable the camera and microphone permission for this app in order to use video calls.',
    enable_access_push_notification_message:
      'Go to your system settings and allow notifications for this app so that you don’t miss your vet’s call.',
    enable_access_push_notification_title: 'Enable push notifications',
    enable_access_title: 'Enable access',
    open_settings: 'Go to settings',
    pre_permission_screen: {
      step_1: 'Receive an alert when your video call starts',
      step_2: 'Get updates on your case',
      step_3: 'Get helpful tips and special offers',
      subtitle: 'Turn on push notifications and never miss a thing:',
    },
  },
} as const
