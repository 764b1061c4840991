/*
 * Collects the Finnish text that many parts of the app can draw on: common buttons, error
 * messages, media upload, video call fallback, weight checks, day names and device permissions.
 * Each export is a separate group, and callers reach a string through the group's nested keys.
 * Contact details are built into a few template literals when the module loads, whereas
 * double-brace tokens remain until display time. Several strings carry HTML links or line breaks,
 * so whatever shows them has to interpret that markup rather than print it.
 */
import { contacts } from '../en_GB/contacts'

/**
 * The lookup messages that contain links use double or backtick quotes because their href
 * attributes are written in single quotes. In most of them {{url}} and {{partner}} arrive at
 * display time, but dialog_secondary_text has its address fixed from contacts. The media texts
 * state limits without enforcing them: 6 images, 1 video, 20 seconds and a list of file types. The
 * 20-second limit appears in both upload_video_file_too_long_caption and video_max_duration, so a
 * new limit means editing both along with the check itself; otherwise users are told one limit and
 * held to another.
 */
export const components = {
  lookup: {
    dialog_animal_message:
      "Emme löytäneet lemmikillesi vakuutusta. Kirjaudu palveluun <a href='{{url}}'>{{partner}}</a> ja tarkista, että vakuutuksesi on voimassa.",
    dialog_animal_primary_action: 'Selvä',
    dialog_logout_action: 'Kirjaudu ulos',
    dialog_message:
      "Tarkista antamasi tiedot ja yritä uudelleen. Tietojen täytyy olla samat kuin vakuutuksessasi.<br/>Jos sinulla ei ole vielä vakuutusta tai et tiedä, mitä tietoja siinä on, ota yhteyttä: <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Lemmikkejä ei löytynyt',
    dialog_primary_action: 'Yritä uudelleen',
    dialog_resync_message:
      "Emme löytäneet lemmikkejä. Odota hetki ja yritä uudelleen tai kirjaudu palveluun <a href='{{url}}'>[{{partner}}]</a> ja tarkista, että vakuutuksesi on voimassa.",
    dialog_secondary_action: 'Siirry vakuutusyhtiön sivustolle',
    dialog_secondary_text: `Haluatko puhua eläinlääkärin kanssa ja maksaa itse? Käytä <a href='${contacts.website}'>Quilmar-sovellusta</a>.`,
    dialog_title: 'Vakuutusta ei löytynyt',
  },
  media: {
    add_files_tip: 'Kuvista tai videosta voi olla apua.',
    add_media_button: 'Lisää kuvia tai video',
    add_media_button_description: 'enintään 6 kuvaa ja 1 video',
    choose_from_library_button: 'Valitse galleriasta',
    got_it_button: 'Selvä',
    no_files_yet: 'Ei vielä tiedostoja',
    record_new_video_button: 'Kuvaa video',
    take_new_photo_button: 'Ota uusi kuva',
    upload_invalid_file_type_caption: 'Voit lähettää vain näitä tiedostomuotoja: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'Tiedostomuotoa ei tueta',
    upload_media_failure_caption: 'Tiedoston lähetys ei valitettavasti onnistunut. Yritä uudelleen.',
    upload_media_failure_title: 'Lähetys epäonnistui',
    upload_photo_file_too_large_caption: 'Tiedosto on liian suuri lähetettäväksi. Valitse pienempi tiedosto.',
    upload_photo_file_too_large_title: 'Tiedosto on liian suuri',
    upload_video_file_too_long_caption:
      'Videosi voi olla enintään 20 sekuntia pitkä. Lyhennä videota tai valitse toinen.',
    upload_video_file_too_long_title: 'Video on liian pitkä',
    video_max_duration: '(enintään 20 sekuntia)',
  },
} as const

/**
 * Both messages describe a failed video call but ask for different actions: message_retry tells
 * the user to wait for the vet to restart, and message_with_browser to join in the browser, which
 * fits the continue_in_browser button. {{vet}} appears as the subject of its sentence each time,
 * so a plain name or title fits without an ending. The \n puts the promise of a phone call on a
 * line of its own.
 */
export const consultation = {
  video_fallback: {
    continue_in_browser: 'Jatka selaimessa',
    message_retry:
      'Odota hetki, {{vet}} aloittaa vastaanoton uudelleen. Liity puheluun heti, kun voit.\nTarvittaessa {{vet}} soittaa matkapuhelimeesi.',
    message_with_browser:
      'Tällaisia tilanteita varten on varasuunnitelma: liity puheluun selaimessasi.\nTarvittaessa {{vet}} soittaa matkapuhelimeesi.',
    title: 'Videopuhelua ei voitu aloittaa',
  },
} as const

/**
 * The card has no placeholders, so it can be shown without knowing the pet or the medicine. Its
 * button leads to the pharmacy, not to the prescription itself, and the description prepares the
 * user for that.
 */
export const content_cards = {
  prescription: {
    call_to_action: 'Siirry apteekkiin',
    description: 'Tilaa lääke apteekistamme',
    title: 'Reseptisi on valmis',
  },
} as const

/**
 * The value is a note to developers in English rather than text for users, so it should be neither
 * translated nor tidied away along with unused strings. The as const gives it its exact literal
 * type.
 */
export const flavour_anchor = 'DO NOT REMOVE - this key/value is here to ensure flavours are always exported' as const

/**
 * The second and second_plural pair follows the i18next plural convention, where {{count}} selects
 * the form: 1 gives "1 sekunti" and 20 gives "20 sekuntia". The suffix is therefore part of the
 * lookup and cannot be renamed freely. In i18n_currency the part before the comma is the variable
 * and the part after it names a format, so neither is translatable. The support address is
 * inserted twice in error_message_with_support, as the mailto target and as the visible text,
 * which keeps the two equal. The offline and server_unreachable texts separate a fault in the
 * user's connection from one on the server.
 */
export const global = {
  apply: 'Käytä',
  cancel: 'Peruuta',
  close: 'Sulje',
  confirm: 'Vahvista',
  continue: 'Jatka',
  delete: 'Poista',
  done: 'Valmis',
  error: {
    checkin_failed_caption:
      'Haluaisimme kuulla, miten lemmikkisi voi, mutta kysely ei lataudu. Syynä voi olla tilapäinen yhteysongelma. Haluatko yrittää uudelleen?',
    checkin_failed_title: 'Vointikyselyä ei voitu ladata',
    offline_caption: 'Verkkoyhteydessäsi näyttää olevan ongelma. Tarkista yhteys ja yritä uudelleen.',
    offline_title: 'Ei verkkoyhteyttä',
    server_unreachable_caption:
      'Palvelimessamme näyttää olevan ongelma. Odota muutama minuutti ja yritä uudelleen.\n\nJos ongelma jatkuu, ota yhteyttä asiakaspalveluun.',
    server_unreachable_title: 'Palvelimeen ei saada yhteyttä',
    unauthorized_button: 'Kirjaudu sisään',
    unauthorized_caption: 'Istunto on vanhentunut. Kirjaudu uudelleen sisään.',
    unauthorized_title: 'Kirjaudu uudelleen',
  },
  error_boundary: {
    caption: 'Yritä uudelleen.',
    error_message_with_support: `Pahoittelut, jokin meni pieleen. Yritä uudelleen. Jos ongelma jatkuu, käynnistä sovellus uudelleen tai ota yhteyttä asiakaspalveluumme: <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a>`,
    go_back: 'Takaisin',
    header: 'Jokin meni pieleen.',
    restart: 'Käynnistä sovellus uudelleen',
    try_again: 'Yritä uudelleen',
  },
  force_update: {
    call_to_action: 'Päivitä nyt',
    call_to_action_later: 'Päivitä myöhemmin',
    description: 'Quilmar-sovelluksesta on saatavilla uusi versio. Päivitä nyt, niin sovellus toimii sujuvammin.',
    title: 'Päivitä uusimpaan versioon',
  },
  from: 'Alkaen',
  got_it: 'Selvä',
  i18n_currency: '{{value, currency}}',
  images: 'Kuvat',
  length: 'Kesto',
  media: 'Media',
  modify: 'Muuta',
  new: 'Uusi',
  no: 'Ei',
  no_grelland_insurance: 'Ei Grelland-vakuutusta',
  no_insurance: 'Ei vakuutusta',
  ok: 'Ok',
  optional: 'Valinnainen',
  payment: 'Maksu',
  pet: 'Lemmikki',
  remove: 'Poista',
  retry: 'Yritä uudelleen',
  save: 'Tallenna',
  second: '{{count}} sekunti',
  second_plural: '{{count}} sekuntia',
  service: 'Palvelu',
  skip_for_now: 'Ohita toistaiseksi',
  time_and_date: 'Päivä ja kellonaika',
  time_min_short: '{{time}} min',
  update: 'Päivitä',
  veterinarian_short: 'Eläinlääkäri',
  yes: 'Kyllä',
} as const

/**
 * This group is separate from global despite the similar name, so a key added to one is not found
 * through the other. The word joins items in running text and carries no spaces, which the caller
 * has to supply.
 */
export const globals = {
  and: 'ja',
} as const

/**
 * These messages answer different faults in an entered weight, so they are not interchangeable: a
 * negative number, a weight that is too low and a number with too many digits each have their own
 * text. The too_heavy text is a question asking the user to confirm an unlikely weight, not a
 * statement that it is wrong. No limits are quoted, so the thresholds can change without touching
 * the wording.
 */
export const ui = {
  organisms: {
    weight_input: {
      invalid_weight: 'Tarkista paino',
      negative_weight: 'Paino ei voi olla negatiivinen. Anna positiivinen luku.',
      that_is_too_long: 'Luku on liian pitkä',
      that_is_too_low: 'Paino on liian pieni',
      too_heavy: 'Painaako lemmikkisi varmasti noin paljon?',
    },
  },
} as const

/**
 * Weekday names are in the Finnish form meaning "on Friday" and in lower case, so they fit inside
 * a sentence but not as calendar headings; today and tomorrow are capitalised and suit the start
 * of a text. The permission messages send the user to the device settings, and each names the
 * access it needs: camera alone, camera with microphone, photos or notifications. In
 * pre_permission_screen the subtitle ends with a colon and the step keys complete it as a list of
 * benefits, so they are not actions to carry out in order.
 */
export const utilities = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'perjantaina',
      monday: 'maanantaina',
      saturday: 'lauantaina',
      sunday: 'sunnuntaina',
      thursday: 'torstaina',
      today: 'Tänään',
      tomorrow: 'Huomenna',
      tuesday: 'tiistaina',
      wednesday: 'keskiviikkona',
    },
  },
  permissions: {
    cancel: 'Peruuta',
    enable_access_camera_message: 'Avaa laitteesi asetukset ja salli tämän sovelluksen käyttää kameraa.',
    enable_access_camera_title: 'Salli kamera',
    enable_access_media_caption:
      'Jotta voit lähettää kuvia ja videoita, tarvitsemme luvan käyttää kuviasi. Voit antaa sen laitteesi asetuksissa.',
    enable_access_media_title: 'Salli kuvien käyttö',
    enable_access_message:
      'Avaa laitteesi asetukset ja salli tämän sovelluksen käyttää kameraa ja mikrofonia, jotta videopuhelut toimivat.',
    enable_access_push_notification_message:
      'Avaa laitteesi asetukset ja salli tämän sovelluksen ilmoitukset, jotta eläinlääkärin puhelu ei jää huomaamatta.',
    enable_access_push_notification_title: 'Ota ilmoitukset käyttöön',
    enable_access_title: 'Salli käyttö',
    open_settings: 'Siirry asetuksiin',
    pre_permission_screen: {
      step_1: 'Saat tiedon, kun videopuhelusi alkaa',
      step_2: 'Kuulet, kun tapauksesi etenee',
      step_3: 'Saat hyödyllisiä vinkkejä ja tarjouksia',
      subtitle: 'Ota ilmoitukset käyttöön, niin et jää mistään paitsi:',
    },
  },
} as const
