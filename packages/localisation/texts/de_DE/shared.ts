/*
 * Supplies German texts that belong to no single feature: shared components, global buttons and
 * errors, permission prompts and day names. Each export is a group of its own, reached by a path
 * of keys, so renaming a key breaks the lookups that use it. Two kinds of slot occur. Values from
 * contacts go in through ${} once, when the module loads, while names in double braces stay in the
 * text until it is shown. The contact details come from the British texts, so a change there
 * reaches the German wording too.
 */
import { contacts } from '../en_GB/contacts'

/**
 * Some lookup texts hold links and <br/> tags, so they need a display that reads markup; the href
 * uses single quotes, which is why those strings stand in double quotes or backticks. The media
 * texts state their limits in words: 6 pictures, 1 video, 20 seconds and six file formats. Nothing
 * ties these words to the code that enforces a limit, so both must change together. The 20 seconds
 * appear twice, in upload_video_file_too_long_caption and in video_max_duration.
 */
export const components = {
  lookup: {
    dialog_animal_message:
      "Wir haben für dein Tier keine Versicherung gefunden. Bitte melde dich bei <a href='{{url}}'>{{partner}}</a> an und prüfe, ob dein Vertrag noch gültig ist.",
    dialog_animal_primary_action: 'Verstanden',
    dialog_logout_action: 'Abmelden',
    dialog_message:
      "Bitte prüfe deine Angaben und versuche es noch einmal. Gib die Daten so ein, wie sie in deinem Versicherungsvertrag stehen.<br/>Wenn du noch keine Versicherung hast oder nicht weißt, welche Daten dort stehen, wende dich an <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Keine Tiere gefunden',
    dialog_primary_action: 'Erneut versuchen',
    dialog_resync_message:
      "Wir haben keine Tiere gefunden. Warte einen Moment und versuche es noch einmal. Oder melde dich bei <a href='{{url}}'>[{{partner}}]</a> an und prüfe, ob dein Vertrag noch gültig ist.",
    dialog_secondary_action: 'Zur Website der Versicherung',
    dialog_secondary_text: `Möchtest du mit einem Tierarzt sprechen und selbst bezahlen? Dann nutze die <a href='${contacts.website}'>Quilmar-App</a>.`,
    dialog_title: 'Keine Versicherung gefunden',
  },
  media: {
    add_files_tip: 'Bilder oder ein Video können weiterhelfen.',
    add_media_button: 'Bilder oder Video hinzufügen',
    add_media_button_description: 'max. 6 Bilder und 1 Video',
    choose_from_library_button: 'Aus der Galerie wählen',
    got_it_button: 'Verstanden',
    no_files_yet: 'Noch keine Dateien',
    record_new_video_button: 'Video aufnehmen',
    take_new_photo_button: 'Foto aufnehmen',
    upload_invalid_file_type_caption:
      'Du kannst nur Dateien in diesen Formaten hochladen: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'Dateiformat wird nicht unterstützt',
    upload_media_failure_caption: 'Beim Hochladen ist leider etwas schiefgelaufen. Bitte versuche es noch einmal.',
    upload_media_failure_title: 'Hochladen fehlgeschlagen',
    upload_photo_file_too_large_caption: 'Diese Datei ist zu groß zum Hochladen. Bitte wähle eine kleinere.',
    upload_photo_file_too_large_title: 'Die Datei ist zu groß',
    upload_video_file_too_long_caption:
      'Dein Video darf höchstens 20 Sekunden lang sein. Bitte kürze es oder wähle ein anderes.',
    upload_video_file_too_long_title: 'Das Video ist zu lang',
    video_max_duration: '(max. 20 Sekunden)',
  },
} as const

/**
 * The two messages suit different ways out of a failed call: message_retry asks the reader to wait
 * for the vet's new attempt, message_with_browser goes with the continue_in_browser choice. Both
 * break the line with \n before promising a phone call, and both need {{vet}}, which message_retry
 * uses twice.
 */
export const consultation = {
  video_fallback: {
    continue_in_browser: 'Im Browser weiter',
    message_retry:
      'Einen Moment, {{vet}} startet das Gespräch neu. Komm dazu, sobald du kannst.\nWenn nötig, ruft {{vet}} dich auf dem Handy an.',
    message_with_browser:
      'Für solche Fälle gibt es einen Plan B: Führ das Gespräch einfach im Browser.\nWenn nötig, ruft {{vet}} dich auf dem Handy an.',
    title: 'Der Videoanruf ließ sich nicht starten',
  },
} as const

/**
 * The insurer's edition sets its own German call_to_action under this same path, so a new wording
 * here has to be made there as well if both should change.
 */
export const content_cards = {
  prescription: {
    call_to_action: 'Zur Apotheke',
    description: 'Bestelle dein Medikament in unserer Apotheke',
    title: 'Dein Rezept ist fertig',
  },
} as const

/**
 * A plain string among groups of texts, so code that walks these exports meets a string here and
 * not an object. It is a marker and not wording for readers, which is why it stays in English and
 * needs no translation.
 */
export const flavour_anchor = 'DO NOT REMOVE - this key/value is here to ensure flavours are always exported' as const

/**
 * The pair second and second_plural is chosen by count: 1 gives "1 Sekunde", 5 gives "5 Sekunden",
 * so the two must keep the same name apart from the suffix. i18n_currency is nothing but a slot:
 * the word after the comma names a format, so it must not be translated.
 * error_message_with_support uses the support address twice, as the mailto target and as the
 * visible link text. The \n\n in server_unreachable_caption sets the advice to contact support
 * apart as its own paragraph.
 */
export const global = {
  apply: 'Einlösen',
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  continue: 'Weiter',
  delete: 'Löschen',
  done: 'Fertig',
  error: {
    checkin_failed_caption:
      'Wir möchten wissen, wie es deinem Tier geht, aber die Fragen lassen sich gerade nicht laden. Vielleicht ist die Verbindung kurz gestört. Möchtest du es noch einmal versuchen?',
    checkin_failed_title: 'Fragen konnten nicht geladen werden',
    offline_caption:
      'Anscheinend gibt es ein Problem mit deiner Internetverbindung. Bitte prüfe sie und versuche es noch einmal.',
    offline_title: 'Du bist offline',
    server_unreachable_caption:
      'Anscheinend gibt es ein Problem mit unserem Server. Bitte warte ein paar Minuten und versuche es noch einmal.\n\nWenn es dann immer noch nicht klappt, wende dich bitte an den Kundenservice.',
    server_unreachable_title: 'Server nicht erreichbar',
    unauthorized_button: 'Anmelden',
    unauthorized_caption: 'Deine Sitzung ist abgelaufen. Bitte melde dich noch einmal an.',
    unauthorized_title: 'Bitte neu anmelden',
  },
  error_boundary: {
    caption: 'Bitte versuche es noch einmal.',
    error_message_with_support: `Tut uns leid, da ist etwas schiefgelaufen. Bitte versuche es noch einmal. Wenn es dann immer noch nicht klappt, starte die App neu oder schreib unserem Kundenservice: <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a>`,
    go_back: 'Zurück',
    header: 'Etwas ist schiefgelaufen.',
    restart: 'App neu starten',
    try_again: 'Erneut versuchen',
  },
  force_update: {
    call_to_action: 'Jetzt aktualisieren',
    call_to_action_later: 'Später aktualisieren',
    description:
      'Es gibt eine neue Version der Quilmar-App. Bitte aktualisiere sie jetzt, damit alles reibungslos läuft.',
    title: 'Neue Version verfügbar',
  },
  from: 'Ab',
  got_it: 'Verstanden',
  i18n_currency: '{{value, currency}}',
  images: 'Bilder',
  length: 'Dauer',
  media: 'Medien',
  modify: 'Ändern',
  new: 'Neu',
  no: 'Nein',
  no_grelland_insurance: 'Nicht bei Grelland versichert',
  no_insurance: 'Keine Versicherung',
  ok: 'Ok',
  optional: 'Optional',
  payment: 'Zahlung',
  pet: 'Tier',
  remove: 'Entfernen',
  retry: 'Erneut versuchen',
  save: 'Speichern',
  second: '{{count}} Sekunde',
  second_plural: '{{count}} Sekunden',
  service: 'Leistung',
  skip_for_now: 'Vorerst überspringen',
  time_and_date: 'Datum und Uhrzeit',
  time_min_short: '{{time}} Min.',
  update: 'Aktualisieren',
  veterinarian_short: 'Tierärztin/Tierarzt',
  yes: 'Ja',
} as const

/**
 * Easily mistaken for global, which has no "and" entry. The joining word is found only under
 * globals, so a path must carry the final s.
 */
export const globals = {
  and: 'und',
} as const

/**
 * Each message answers a different fault in the entered weight, so they are not interchangeable.
 * that_is_too_long is about the number of digits, not the weight, and too_heavy is worded as a
 * question that leaves room for a pet that really is that heavy.
 */
export const ui = {
  organisms: {
    weight_input: {
      invalid_weight: 'Bitte gib ein gültiges Gewicht ein',
      negative_weight: 'Das Gewicht kann nicht negativ sein. Bitte gib eine positive Zahl ein.',
      that_is_too_long: 'Diese Zahl ist zu lang',
      that_is_too_low: 'Dieses Gewicht ist zu niedrig',
      too_heavy: 'Ist dein Tier wirklich so schwer?',
    },
  },
} as const

/**
 * The keys of getPrettifiedDay are lower-case English weekday names plus today and tomorrow; they
 * stand in alphabetical order, so their position says nothing about the order of the week. The
 * permission texts differ by what they ask for: enable_access_message covers camera and microphone
 * together for video calls, while the longer names cover the camera alone, photos, or
 * notifications. In pre_permission_screen the subtitle ends in a colon because it leads into the
 * three steps.
 */
export const utilities = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'Freitag',
      monday: 'Montag',
      saturday: 'Samstag',
      sunday: 'Sonntag',
      thursday: 'Donnerstag',
      today: 'Heute',
      tomorrow: 'Morgen',
      tuesday: 'Dienstag',
      wednesday: 'Mittwoch',
    },
  },
  permissions: {
    cancel: 'Abbrechen',
    enable_access_camera_message:
      'Öffne die Einstellungen deines Geräts und erlaube dieser App den Zugriff auf die Kamera.',
    enable_access_camera_title: 'Kamera erlauben',
    enable_access_media_caption:
      'Damit du Bilder und Videos hochladen kannst, brauchen wir Zugriff auf deine Fotos. Du erlaubst ihn in den Einstellungen deines Geräts.',
    enable_access_media_title: 'Zugriff auf Fotos erlauben',
    enable_access_message:
      'Öffne die Einstellungen deines Geräts und erlaube dieser App den Zugriff auf Kamera und Mikrofon, damit Videoanrufe möglich sind.',
    enable_access_push_notification_message:
      'Öffne die Einstellungen deines Geräts und erlaube dieser App Benachrichtigungen, damit du den Anruf des Tierarztes nicht verpasst.',
    enable_access_push_notification_title: 'Benachrichtigungen einschalten',
    enable_access_title: 'Zugriff erlauben',
    open_settings: 'Zu den Einstellungen',
    pre_permission_screen: {
      step_1: 'Eine Nachricht, sobald dein Videoanruf beginnt',
      step_2: 'Neuigkeiten zu deinem Fall',
      step_3: 'Hilfreiche Tipps und Sonderangebote',
      subtitle: 'Schalte Benachrichtigungen ein und verpasse nichts:',
    },
  },
} as const
