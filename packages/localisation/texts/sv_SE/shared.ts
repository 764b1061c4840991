import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

export const components: Translations['components'] = {
  lookup: {
    dialog_animal_message:
      "Vi hittade ingen försäkring för ditt djur. Logga in hos <a href='{{url}}'>{{partner}}</a> och kontrollera att försäkringen fortfarande gäller.",
    dialog_animal_primary_action: 'Jag förstår',
    dialog_logout_action: 'Logga ut',
    dialog_message:
      "Kontrollera uppgifterna och försök igen. De måste stämma med dem i ditt försäkringsbrev.<br/>Om du inte har någon försäkring än, eller inte vet vilka uppgifter du lämnade, kontakta <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Vi hittade inga djur',
    dialog_primary_action: 'Försök igen',
    dialog_resync_message:
      "Vi hittade inga djur. Vänta en stund och försök igen, eller logga in hos <a href='{{url}}'>[{{partner}}]</a> och kontrollera att försäkringen fortfarande gäller.",
    dialog_secondary_action: 'Till försäkringsbolaget',
    dialog_secondary_text: `Vill du träffa en veterinär och betala själv? Använd <a href='${contacts.website}'>Quilmar-appen</a>.`,
    dialog_title: 'Vi hittade ingen försäkring',
  },
  media: {
    add_files_tip: 'Lägg till bilder eller en video som kan vara till hjälp.',
    add_media_button: 'Lägg till bilder eller video',
    add_media_button_description: 'högst 6 bilder och 1 video',
    choose_from_library_button: 'Välj från galleriet',
    got_it_button: 'Jag förstår',
    no_files_yet: 'Inga filer än',
    record_new_video_button: 'Spela in video',
    take_new_photo_button: 'Ta ett nytt foto',
    upload_invalid_file_type_caption:
      'Du kan bara ladda upp filer i något av formaten jpeg, png, heic, heif, mp4 och mov',
    upload_invalid_file_type_title: 'Filformatet stöds inte',
    upload_media_failure_caption: 'Tyvärr gick något fel när filen laddades upp. Försök igen.',
    upload_media_failure_title: 'Uppladdningen misslyckades',
    upload_photo_file_too_large_caption: 'Filen som du försöker ladda upp är för stor. Välj en mindre fil.',
    upload_photo_file_too_large_title: 'Filen är för stor',
    upload_video_file_too_long_caption: 'Videon får vara högst 20 sekunder lång. Korta av den eller välj en annan.',
    upload_video_file_too_long_title: 'Videon är för lång',
    video_max_duration: '(högst 20 sekunder)',
  },
}

export const consultation: Translations['consultation'] = {
  video_fallback: {
    continue_in_browser: 'Fortsätt i webbläsaren',
    message_retry:
      'Vänta lite, {{vet}} startar om samtalet. Anslut så snart du kan.\nVid behov ringer {{vet}} till din mobil.',
    message_with_browser:
      'Som tur är finns det en annan lösning. Anslut till samtalet i webbläsaren i stället.\nVid behov ringer {{vet}} till din mobil.',
    title: 'Vi kunde inte starta videosamtalet',
  },
}

export const content_cards: Translations['content_cards'] = {
  prescription: {
    call_to_action: 'Till apoteket',
    description: 'Nu kan du beställa fästingmedlet från apoteket',
    title: 'Ditt recept är klart',
  },
}

export const flavour_anchor: Translations['flavour_anchor'] =
  'DO NOT REMOVE - this key/value is here to ensure flavours are always exported'

export const global: Translations['global'] = {
  apply: 'Använd',
  cancel: 'Avbryt',
  close: 'Stäng',
  confirm: 'Bekräfta',
  continue: 'Fortsätt',
  delete: 'Radera',
  done: 'Klar',
  error: {
    checkin_failed_caption:
      'Vi kunde inte hämta frågorna om hur ditt djur mår. Det kan bero på ett tillfälligt problem med anslutningen. Vill du försöka igen?',
    checkin_failed_title: 'Frågorna kunde inte hämtas',
    offline_caption: 'Det verkar vara något fel på din anslutning. Kontrollera nätverket och försök igen.',
    offline_title: 'Du är offline',
    server_unreachable_caption:
      'Det verkar vara något fel på vår server. Vänta några minuter och försök igen.\n\nKontakta kundtjänst om problemet kvarstår.',
    server_unreachable_title: 'Vi når inte servern',
    unauthorized_button: 'Logga in',
    unauthorized_caption: 'Du har blivit utloggad. Logga in igen.',
    unauthorized_title: 'Logga in igen',
  },
  error_boundary: {
    caption: 'Försök igen.',
    error_message_with_support: `Tyvärr gick något fel. Försök igen. Om problemet kvarstår kan du starta om appen eller kontakta vår kundtjänst på <a href='mailto:${contacts.supportEmail}'>${contacts.supportEmail}</a>`,
    go_back: 'Gå tillbaka',
    header: 'Något gick fel.',
    restart: 'Starta om appen',
    try_again: 'Försök igen',
  },
  force_update: {
    call_to_action: 'Uppdatera nu',
    call_to_action_later: 'Uppdatera senare',
    description: 'Det finns en ny version av Quilmar-appen. Uppdatera nu så fungerar appen ännu bättre.',
    title: 'Uppdatera till den senaste versionen',
  },
  from: 'Från',
  got_it: 'Jag förstår',
  i18n_currency: '{{value, currency}}',
  images: 'Bilder',
  length: 'Längd',
  media: 'Bilder och video',
  modify: 'Ändra',
  new: 'Ny',
  no: 'Nej',
  no_grelland_insurance: 'Inte försäkrad hos Grelland',
  no_insurance: 'Ingen försäkring',
  ok: 'Ok',
  optional: 'Valfritt',
  payment: 'Betalning',
  pet: 'Djur',
  remove: 'Ta bort',
  retry: 'Försök igen',
  save: 'Spara',
  second: '{{count}} sekund',
  second_plural: '{{count}} sekunder',
  service: 'Tjänst',
  skip_for_now: 'Gör det senare',
  time_and_date: 'Datum och tid',
  time_min_short: '{{time}} min',
  update: 'Uppdatera',
  veterinarian_short: 'Veterinär',
  yes: 'Ja',
}

export const globals: Translations['globals'] = {
  and: 'och',
}

export const ui: Translations['ui'] = {
  organisms: {
    weight_input: {
      invalid_weight: 'Ange en giltig vikt',
      negative_weight: 'Vikten kan inte vara negativ. Ange ett positivt tal.',
      that_is_too_long: 'Talet är för långt',
      that_is_too_low: 'Vikten är för låg',
      too_heavy: 'Väger ditt djur verkligen så mycket?',
    },
  },
}

export const utilities: Translations['utilities'] = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'Fredag',
      monday: 'Måndag',
      saturday: 'Lördag',
      sunday: 'Söndag',
      thursday: 'Torsdag',
      today: 'I dag',
      tomorrow: 'I morgon',
      tuesday: 'Tisdag',
      wednesday: 'Onsdag',
    },
  },
  permissions: {
    cancel: 'Avbryt',
    enable_access_camera_message:
      'Gå till telefonens inställningar och ge appen tillgång till kameran så att du kan använda den.',
    enable_access_camera_title: 'Ge tillgång till kameran',
    enable_access_media_caption:
      'För att du ska kunna ladda upp bilder och videor behöver vi tillgång till dina foton. Gå till telefonens inställningar och tillåt det.',
    enable_access_media_title: 'Tillåt åtkomst till foton',
    enable_access_message:
      'Gå till telefonens inställningar och ge appen tillgång till kamera och mikrofon så att du kan ha videosamtal.',
    enable_access_push_notification_message:
      'Gå till telefonens inställningar och tillåt notiser från appen så att du inte missar veterinärens samtal.',
    enable_access_push_notification_title: 'Slå på notiser',
    enable_access_title: 'Tillåt åtkomst',
    open_settings: 'Gå till inställningar',
    pre_permission_screen: {
      step_1: 'Få en notis när ditt videosamtal börjar',
      step_2: 'Få veta när något händer i ditt ärende',
      step_3: 'Få bra tips och erbjudanden',
      subtitle: 'Slå på notiser så missar du ingenting:',
    },
  },
}
