/*
 * Collects the Norwegian Bokmål text that is not tied to one feature: reusable components, the
 * video call fallback, general buttons and errors, weight input, day names and permission
 * requests. Each export matches its own top-level branch of Translations. Contact details are
 * embedded from the en_GB module when this one loads, while names in double braces are left for
 * the displaying code.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * Several lookup messages use double quotes because their link markup contains single quotes.
 * There {{url}} and {{partner}} are filled at display time, while dialog_secondary_text takes its
 * link from contacts at load time. The media limits are fixed text: 6 pictures, 1 video, 20
 * seconds and the list of file formats. The 20 seconds appear in two strings, so a changed limit
 * must be updated in both.
 */
export const components: Translations['components'] = {
  lookup: {
    dialog_animal_message:
      "Vi fant ingen forsikring for kjæledyret ditt. Logg inn hos <a href='{{url}}'>{{partner}}</a> og se om forsikringen fortsatt gjelder.",
    dialog_animal_primary_action: 'Greit',
    dialog_logout_action: 'Logg ut',
    dialog_message:
      "Sjekk det du har skrevet, og prøv igjen. Opplysningene må være de samme som i forsikringsavtalen din.<br/>Har du ikke forsikring ennå, eller vet du ikke hvilke opplysninger som står i avtalen, kan du kontakte <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Vi fant ingen kjæledyr',
    dialog_primary_action: 'Prøv igjen',
    dialog_resync_message:
      "Vi fant ingen kjæledyr. Vent litt og prøv igjen, eller logg inn hos <a href='{{url}}'>[{{partner}}]</a> og se om forsikringen fortsatt gjelder.",
    dialog_secondary_action: 'Gå til forsikringsselskapet',
    dialog_secondary_text: `Vil du snakke med en veterinær og betale selv? Bruk <a href='${contacts.website}'>Quilmar-appen</a>.`,
    dialog_title: 'Vi fant ingen forsikring',
  },
  media: {
    add_files_tip: 'Legg til bilder eller en video som kan være til hjelp.',
    add_media_button: 'Legg til bilder eller video',
    add_media_button_description: 'maks. 6 bilder og 1 video',
    choose_from_library_button: 'Velg fra galleriet',
    got_it_button: 'Greit',
    no_files_yet: 'Ingen filer ennå',
    record_new_video_button: 'Ta opp en video',
    take_new_photo_button: 'Ta et nytt bilde',
    upload_invalid_file_type_caption: 'Du kan bare laste opp filer i disse formatene: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'Filformatet støttes ikke',
    upload_media_failure_caption: 'Beklager, noe gikk galt under opplastingen av filen. Prøv igjen.',
    upload_media_failure_title: 'Opplastingen mislyktes',
    upload_photo_file_too_large_caption: 'Filen er for stor til å lastes opp. Velg en mindre fil.',
    upload_photo_file_too_large_title: 'Filen er for stor',
    upload_video_file_too_long_caption:
      'Videoen kan ikke være lengre enn 20 sekunder. Gjør den kortere, eller velg en annen.',
    upload_video_file_too_long_title: 'Videoen er for lang',
    video_max_duration: '(maks. 20 sekunder)',
  },
}

/**
 * The two messages suit different recoveries: message_retry asks the owner to wait while the vet
 * restarts the call, and message_with_browser sends them to the browser instead. Both use {{vet}}
 * and mention a phone call as the last resort. The \n puts that sentence on a line of its own.
 */
export const consultation: Translations['consultation'] = {
  video_fallback: {
    continue_in_browser: 'Fortsett i nettleseren',
    message_retry:
      'Vent litt, {{vet}} starter konsultasjonen på nytt. Bli med i samtalen så snart du kan.\nOm nødvendig ringer {{vet}} til mobilen din.',
    message_with_browser:
      'Heldigvis finnes det en annen løsning. Bli med i samtalen i nettleseren i stedet.\nOm nødvendig ringer {{vet}} til mobilen din.',
    title: 'Vi klarte ikke å starte videosamtalen',
  },
}

/**
 * Tells the owner that a prescription is ready; the action text leads to the pharmacy, not to the
 * prescription itself.
 */
export const content_cards: Translations['content_cards'] = {
  prescription: {
    call_to_action: 'Gå til apoteket',
    description: 'Bestill medisinen på apoteket vårt',
    title: 'Resepten din er klar',
  },
}

/**
 * Unlike its neighbours this is a bare string, not an object, and its value is a note to
 * maintainers, so it stays in English and needs no translation.
 */
export const flavour_anchor: Translations['flavour_anchor'] =
  'DO NOT REMOVE - this key/value is here to ensure flavours are always exported'

/**
 * second and second_plural form a pair in the older i18next plural style, where the count picks
 * the key: 1 gives "1 sekund" and 5 gives "5 sekunder". Renaming either would break the pairing.
 * i18n_currency holds no words, only a value followed by a format name. In error, the offline
 * texts point to the user's own connection and the server_unreachable texts to the service. The
 * support address appears twice in error_message_with_support, once as mailto target and once as
 * visible text, both from the same contacts field so they cannot drift apart.
 */
export const global: Translations['global'] = {
  apply: 'Bruk',
  cancel: 'Avbryt',
  close: 'Lukk',
  confirm: 'Bekreft',
  continue: 'Fortsett',
  delete: 'Slett',
  done: 'Ferdig',
  error: {
    checkin_failed_caption:
      'Vi klarte ikke å hente spørsmålene om hvordan det går med kjæledyret ditt. Det kan skyldes et kortvarig problem med forbindelsen. Vil du prøve igjen?',
    checkin_failed_title: 'Spørsmålene kunne ikke hentes',
    offline_caption: 'Det ser ut til å være et problem med forbindelsen din. Sjekk nettverket og prøv igjen.',
    offline_title: 'Du er frakoblet',
    server_unreachable_caption:
      'Det ser ut til å være et problem med serveren vår. Vent noen minutter og prøv igjen.\n\nKontakt kundeservice hvis problemet fortsetter.',
    server_unreachable_title: 'Vi får ikke kontakt med serveren',
    unauthorized_button: 'Logg inn',
    unauthorized_caption: 'Du er blitt logget ut. Logg inn på nytt for å fortsette.',
    unauthorized_title: 'Logg inn på nytt',
  },
  error_boundary: {
    caption: 'Prøv igjen.',
    error_message_with_support: `Beklager, noe gikk galt. Prøv igjen. Hvis problemet fortsetter, kan du starte appen på nytt eller skrive til kundeservice på <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a> (på norsk: ${contacts.norwegianSupportEmail})`,
    go_back: 'Tilbake',
    header: 'Noe gikk galt.',
    restart: 'Start appen på nytt',
    try_again: 'Prøv igjen',
  },
  force_update: {
    call_to_action: 'Oppdater nå',
    call_to_action_later: 'Oppdater senere',
    description:
      'En ny versjon av Quilmar-appen er tilgjengelig i App Store eller Google Play. Oppdater nå, så fungerer appen bedre.',
    title: 'Oppdater til nyeste versjon',
  },
  from: 'Fra',
  got_it: 'Greit',
  i18n_currency: '{{value, currency}}',
  images: 'Bilder',
  length: 'Varighet',
  media: 'Bilder og video',
  modify: 'Endre',
  new: 'Ny',
  no: 'Nei',
  no_grelland_insurance: 'Ikke forsikret hos Grelland',
  no_insurance: 'Ingen forsikring',
  ok: 'Ok',
  optional: 'Valgfritt',
  payment: 'Betaling',
  pet: 'Kjæledyr',
  remove: 'Fjern',
  retry: 'Prøv igjen',
  save: 'Lagre',
  second: '{{count}} sekund',
  second_plural: '{{count}} sekunder',
  service: 'Tjeneste',
  skip_for_now: 'Gjør det senere',
  time_and_date: 'Dato og tid',
  time_min_short: '{{time}} min',
  update: 'Oppdater',
  veterinarian_short: 'Veterinær',
  yes: 'Ja',
}

/**
 * Separate from global above despite the similar name; the two fill different branches of
 * Translations, so their keys are not interchangeable.
 */
export const globals: Translations['globals'] = {
  and: 'og',
}

/**
 * The weight messages distinguish input that is not a usable weight, is below zero, is too low or
 * has too many digits. too_heavy is phrased as a question asking the owner to confirm, not as a
 * refusal.
 */
export const ui: Translations['ui'] = {
  organisms: {
    weight_input: {
      invalid_weight: 'Skriv en gyldig vekt',
      negative_weight: 'Vekten kan ikke være under null. Skriv et positivt tall.',
      that_is_too_long: 'Tallet er for langt',
      that_is_too_low: 'Vekten er for lav',
      too_heavy: 'Er du sikker på at kjæledyret ditt veier så mye?',
    },
  },
}

/**
 * Day names are sorted by key, not by calendar, so they must be looked up by name and never by
 * position. They are capitalised, although Norwegian writes weekdays in lower case within a
 * sentence, which suits them to standing alone or first. Under permissions,
 * enable_access_camera_message concerns the camera only, while the more general
 * enable_access_message covers camera and microphone for video calls. These messages send the user
 * to the device settings, and open_settings labels that step.
 */
export const utilities: Translations['utilities'] = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'Fredag',
      monday: 'Mandag',
      saturday: 'Lørdag',
      sunday: 'Søndag',
      thursday: 'Torsdag',
      today: 'I dag',
      tomorrow: 'I morgen',
      tuesday: 'Tirsdag',
      wednesday: 'Onsdag',
    },
  },
  permissions: {
    cancel: 'Avbryt',
    enable_access_camera_message:
      'Gå til innstillingene på enheten og gi appen tilgang til kameraet, så du kan bruke det.',
    enable_access_camera_title: 'Gi tilgang til kameraet',
    enable_access_media_caption:
      'Vi trenger tilgang til bildene dine for at du skal kunne laste opp bilder og videoer. Gå til innstillingene på enheten og gi tilgang til bilder.',
    enable_access_media_title: 'Gi tilgang til bilder',
    enable_access_message:
      'Gå til innstillingene på enheten og gi appen tilgang til kamera og mikrofon, så du kan bruke videosamtaler.',
    enable_access_push_notification_message:
      'Gå til innstillingene på enheten og tillat varsler fra appen, så du ikke går glipp av samtalen med veterinæren.',
    enable_access_push_notification_title: 'Slå på varsler',
    enable_access_title: 'Gi tilgang',
    open_settings: 'Gå til innstillinger',
    pre_permission_screen: {
      step_1: 'Få beskjed når videosamtalen starter',
      step_2: 'Få nytt om saken din',
      step_3: 'Få gode råd og tilbud',
      subtitle: 'Slå på varsler, så går du ikke glipp av noe:',
    },
  },
}
