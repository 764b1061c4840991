/*
 * Collects the Danish text that is not tied to one feature: shared components, the video call
 * fallback, content cards, general buttons and errors, weight input, weekday names and permission
 * prompts. Each group is a separate export, and the locale's index re-exports them at its top
 * level, whereas the feature texts are gathered under a features namespace. Renaming an export
 * here therefore changes the key path callers use. The contacts values are read while the module
 * loads and become fixed parts of the strings.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * Several lookup messages carry HTML: anchors with single-quoted href values, which is why those
 * strings use double quotes, and a <br/> in dialog_message. They need a display that renders
 * markup, or the tags show up as text. {{url}} and {{partner}} are filled per call, while
 * dialog_secondary_text gets its address from contacts at load time. The media limits here are
 * wording, not checks: 6 pictures, 1 video and 20 seconds. The 20 seconds stand in both
 * upload_video_file_too_long_caption and video_max_duration, so a new limit has to be changed in
 * both and in the code that enforces it.
 */
export const components: Translations['components'] = {
  lookup: {
    dialog_animal_message:
      "Vi kunne ikke finde en forsikring til dit kæledyr. Log ind hos <a href='{{url}}'>{{partner}}</a>, og se, om din forsikring stadig gælder.",
    dialog_animal_primary_action: 'Forstået',
    dialog_logout_action: 'Log ud',
    dialog_message:
      "Tjek det, du har skrevet, og prøv igen. Oplysningerne skal være de samme som i din forsikringspolice.<br/>Har du ikke en forsikring endnu, eller ved du ikke, hvilke oplysninger der står i policen, så kontakt <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Vi fandt ingen kæledyr',
    dialog_primary_action: 'Prøv igen',
    dialog_resync_message:
      "Vi kunne ikke finde nogen kæledyr. Vent lidt, og prøv igen, eller log ind hos <a href='{{url}}'>[{{partner}}]</a>, og se, om din forsikring stadig gælder.",
    dialog_secondary_action: 'Gå til forsikringsselskabet',
    dialog_secondary_text: `Vil du tale med en dyrlæge og selv betale? Så brug <a href='${contacts.website}'>Quilmar-appen</a>.`,
    dialog_title: 'Vi fandt ingen forsikring',
  },
  media: {
    add_files_tip: 'Tilføj billeder eller en video, der kan hjælpe dyrlægen.',
    add_media_button: 'Tilføj billeder eller video',
    add_media_button_description: 'højst 6 billeder og 1 video',
    choose_from_library_button: 'Vælg fra galleriet',
    got_it_button: 'Forstået',
    no_files_yet: 'Ingen filer endnu',
    record_new_video_button: 'Optag en video',
    take_new_photo_button: 'Tag et nyt billede',
    upload_invalid_file_type_caption: 'Du kan kun sende filer i disse formater: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'Filtypen kan ikke bruges',
    upload_media_failure_caption: 'Beklager, noget gik galt, da filen skulle sendes. Prøv igen.',
    upload_media_failure_title: 'Filen blev ikke sendt',
    upload_photo_file_too_large_caption: 'Filen fylder for meget til at blive sendt. Vælg en mindre fil.',
    upload_photo_file_too_large_title: 'Filen er for stor',
    upload_video_file_too_long_caption: 'Din video må højst vare 20 sekunder. Gør den kortere, eller vælg en anden.',
    upload_video_file_too_long_title: 'Videoen er for lang',
    video_max_duration: '(højst 20 sekunder)',
  },
}

/**
 * Two messages cover a video call that did not start. message_retry asks the user to wait while
 * the vet starts again, and message_with_browser goes with continue_in_browser, which moves the
 * call to the browser. Both promise a phone call as a last resort and break the line before it
 * with \n. {{vet}} appears twice in message_retry, and one supplied value fills both places.
 */
export const consultation: Translations['consultation'] = {
  video_fallback: {
    continue_in_browser: 'Fortsæt i browseren',
    message_retry:
      'Vent lidt, {{vet}} starter konsultationen igen. Deltag i opkaldet, så snart du kan.\nHvis det bliver nødvendigt, ringer {{vet}} til din mobil.',
    message_with_browser:
      'Heldigvis er der en anden løsning. Deltag i opkaldet i din browser i stedet.\nHvis det bliver nødvendigt, ringer {{vet}} til din mobil.',
    title: 'Vi kunne ikke starte dit videoopkald',
  },
}

/**
 * Text for a card that tells the owner a prescription is ready; the button label leads to the
 * pharmacy, where the medicine is ordered.
 */
export const content_cards: Translations['content_cards'] = {
  prescription: {
    call_to_action: 'Gå til apoteket',
    description: 'Bestil medicinen på vores apotek',
    title: 'Din recept er klar',
  },
}

/**
 * This value is a marker and not display text, so it stays in English and needs no translation. It
 * leaves the module by the same star export as the groups around it.
 */
export const flavour_anchor: Translations['flavour_anchor'] =
  'DO NOT REMOVE - this key/value is here to ensure flavours are always exported'

/**
 * second and second_plural form a pair in i18next's plural naming: the caller asks for "second"
 * with a count, and the suffix selects the form. A count of 1 gives "1 sekund" and 20 gives "20
 * sekunder". Renaming one of the two, or the count token, breaks that choice. i18n_currency uses
 * the same library's format syntax: the part after the comma names a formatter that is applied to
 * value, so it is not a second token.
 */
export const global: Translations['global'] = {
  apply: 'Brug',
  cancel: 'Annuller',
  close: 'Luk',
  confirm: 'Bekræft',
  continue: 'Fortsæt',
  delete: 'Slet',
  done: 'Færdig',
  error: {
    checkin_failed_caption:
      'Vi kunne ikke hente spørgsmålene om, hvordan det går med dit kæledyr. Det kan skyldes en kortvarig fejl på forbindelsen. Vil du prøve igen?',
    checkin_failed_title: 'Spørgsmålene kunne ikke hentes',
    offline_caption: 'Det ser ud til, at der er et problem med din forbindelse. Tjek dit netværk, og prøv igen.',
    offline_title: 'Du er offline',
    server_unreachable_caption:
      'Det ser ud til, at der er et problem med vores server. Vent et par minutter, og prøv igen.\n\nKontakt kundeservice, hvis problemet fortsætter.',
    server_unreachable_title: 'Ingen forbindelse til serveren',
    unauthorized_button: 'Log ind',
    unauthorized_caption: 'Du er blevet logget ud. Log ind igen for at fortsætte.',
    unauthorized_title: 'Log ind igen',
  },
  error_boundary: {
    caption: 'Prøv igen.',
    error_message_with_support: `Beklager, noget gik galt. Prøv igen. Hvis problemet fortsætter, så genstart appen, eller skriv til vores kundeservice på <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a>`,
    go_back: 'Tilbage',
    header: 'Noget gik galt.',
    restart: 'Genstart appen',
    try_again: 'Prøv igen',
  },
  force_update: {
    call_to_action: 'Opdater nu',
    call_to_action_later: 'Opdater senere',
    description: 'Der er en ny version af Quilmar-appen. Opdater nu, så appen kører bedre.',
    title: 'Opdater til den nyeste version',
  },
  from: 'Fra',
  got_it: 'Forstået',
  i18n_currency: '{{value, currency}}',
  images: 'Billeder',
  length: 'Varighed',
  media: 'Billeder og video',
  modify: 'Ændr',
  new: 'Ny',
  no: 'Nej',
  no_grelland_insurance: 'Ikke forsikret hos Grelland',
  no_insurance: 'Ingen forsikring',
  ok: 'Ok',
  optional: 'Valgfrit',
  payment: 'Betaling',
  pet: 'Kæledyr',
  remove: 'Fjern',
  retry: 'Prøv igen',
  save: 'Gem',
  second: '{{count}} sekund',
  second_plural: '{{count}} sekunder',
  service: 'Ydelse',
  skip_for_now: 'Gør det senere',
  time_and_date: 'Dato og tid',
  time_min_short: '{{time}} min.',
  update: 'Opdater',
  veterinarian_short: 'Dyrlæge',
  yes: 'Ja',
}

/**
 * A joining word for use between two items. This group is named globals and is separate from
 * global above, so the two key paths are easy to mix up.
 */
export const globals: Translations['globals'] = {
  and: 'og',
}

/**
 * Messages for a typed weight, split by reason: not valid, below zero, too many digits, too low or
 * surprisingly high. too_heavy is worded as a question asking the user to be sure, unlike
 * negative_weight, which says outright that the value cannot be used.
 */
export const ui: Translations['ui'] = {
  organisms: {
    weight_input: {
      invalid_weight: 'Skriv en gyldig vægt',
      negative_weight: 'Vægten kan ikke være under nul. Skriv et positivt tal.',
      that_is_too_long: 'Tallet er for langt',
      that_is_too_low: 'Vægten er for lav',
      too_heavy: 'Er du sikker på, at dit kæledyr vejer så meget?',
    },
  },
}

/**
 * getPrettifiedDay has a name for each of the seven weekdays, plus "today" and "tomorrow" for the
 * nearest dates. The names start with a capital although Danish writes weekdays in lower case
 * within a sentence, so they suit a label standing alone or first in a line.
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
    cancel: 'Annuller',
    enable_access_camera_message:
      'Gå til indstillingerne på din enhed, og giv appen adgang til kameraet, så du kan bruge det.',
    enable_access_camera_title: 'Giv adgang til kameraet',
    enable_access_media_caption:
      'Vi skal have adgang til dine billeder, før du kan sende billeder og videoer. Gå til indstillingerne på din enhed, og giv appen adgang til billeder.',
    enable_access_media_title: 'Giv adgang til billeder',
    enable_access_message:
      'Gå til indstillingerne på din enhed, og giv appen adgang til kamera og mikrofon, så du kan bruge videoopkald.',
    enable_access_push_notification_message:
      'Gå til indstillingerne på din enhed, og tillad notifikationer fra appen, så du ikke går glip af dyrlægens opkald.',
    enable_access_push_notification_title: 'Slå notifikationer til',
    enable_access_title: 'Giv adgang',
    open_settings: 'Gå til indstillinger',
    pre_permission_screen: {
      step_1: 'Få besked, når dit videoopkald starter',
      step_2: 'Få nyt om din sag',
      step_3: 'Få gode råd og tilbud',
      subtitle: 'Slå notifikationer til, så går du ikke glip af noget:',
    },
  },
}
