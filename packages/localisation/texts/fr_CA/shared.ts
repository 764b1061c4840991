/*
 * Canadian French texts that are not tied to a single feature: shared components, the video call
 * fallback, content cards, general buttons and errors, input checks, day names and device
 * permissions. Here the exports are typed by top-level branches of Translations rather than by
 * branches under features. Most are nested objects with strings at the ends, the shape that
 * mergeTexts walks key by key. Apostrophes in the French are the typographic ’, so they need no
 * escaping inside single quotes.
 */
import type { Translations } from '../translations'

/**
 * Two messages in lookup, and the one for a resync, carry HTML: a link built from {{url}} and
 * {{partner}}, and in dialog_message also a <br/>. They need a renderer that understands this
 * markup, and the tags and placeholders must survive any rewording. These strings use double
 * quotes because the href attributes inside are in single quotes. In media, the limits are written
 * into the words: 6 photos, 1 video, 20 seconds and the list of file formats. The 20 seconds stand
 * both in upload_video_file_too_long_caption and in video_max_duration, so the two have to change
 * together.
 */
export const components: Translations['components'] = {
  lookup: {
    dialog_animal_message:
      "Nous n’avons trouvé aucune police d’assurance pour votre animal. Connectez-vous à votre compte <a href='{{url}}'>{{partner}}</a> et vérifiez si votre police est toujours valide.",
    dialog_animal_primary_action: 'Je comprends',
    dialog_logout_action: 'Déconnexion',
    dialog_message:
      "Vérifiez vos renseignements et réessayez. Ils doivent être les mêmes que dans votre police d’assurance.<br/>Si vous n’avez pas encore d’assurance ou si vous ne savez pas quels renseignements vous avez fournis, communiquez avec <a href='{{url}}'>{{partner}}</a>.",
    dialog_partner_title: 'Aucun animal trouvé',
    dialog_primary_action: 'Réessayer',
    dialog_resync_message:
      "Nous n’avons trouvé aucun animal. Attendez un instant et réessayez, ou connectez-vous à votre compte <a href='{{url}}'>[{{partner}}]</a> et vérifiez si votre police est toujours valide.",
    dialog_secondary_action: 'Aller au site de l’assureur',
    dialog_secondary_text:
      'Vous aimeriez consulter un vétérinaire à vos frais? Vous pouvez utiliser l’application Quilmar.',
    dialog_title: 'Aucune police d’assurance trouvée',
  },
  media: {
    add_files_tip: 'Ajoutez des photos ou une vidéo qui pourraient être utiles.',
    add_media_button: 'Ajouter des photos ou une vidéo',
    add_media_button_description: 'max. 6 photos et 1 vidéo',
    choose_from_library_button: 'Choisir dans la galerie',
    got_it_button: 'Compris',
    no_files_yet: 'Aucun fichier pour le moment',
    record_new_video_button: 'Filmer une vidéo',
    take_new_photo_button: 'Prendre une photo',
    upload_invalid_file_type_caption:
      'Vous pouvez seulement téléverser des fichiers dans ces formats\u00a0: jpeg, png, heic, heif, mp4, mov',
    upload_invalid_file_type_title: 'Format de fichier non accepté',
    upload_media_failure_caption: 'Désolés, un problème est survenu pendant le téléversement. Veuillez réessayer.',
    upload_media_failure_title: 'Échec du téléversement',
    upload_photo_file_too_large_caption:
      'Le fichier que vous essayez de téléverser est trop volumineux. Choisissez-en un plus petit.',
    upload_photo_file_too_large_title: 'Fichier trop volumineux',
    upload_video_file_too_long_caption:
      'Votre vidéo ne peut pas dépasser 20 secondes. Raccourcissez-la ou choisissez-en une autre.',
    upload_video_file_too_long_title: 'Vidéo trop longue',
    video_max_duration: '(max. 20 secondes)',
  },
}

/**
 * Two ways on when the video call did not start: message_retry asks the user to wait for {{vet}}
 * to start it again, while message_with_browser sends the user to the browser, matching the
 * continue_in_browser button. The \n is a real line break that puts the promise of a phone call on
 * its own line. {{vet}} occurs twice in message_retry and once in message_with_browser.
 */
export const consultation: Translations['consultation'] = {
  video_fallback: {
    continue_in_browser: 'Continuer dans le navigateur',
    message_retry:
      'Un instant, {{vet}} va relancer la consultation. Joignez-vous à l’appel dès que possible.\nAu besoin, {{vet}} vous appellera sur votre cellulaire.',
    message_with_browser:
      'Nous avons un plan B pour ce genre de situation. Joignez-vous plutôt à l’appel dans votre navigateur.\nAu besoin, {{vet}} vous appellera sur votre cellulaire.',
    title: 'Votre appel vidéo n’a pas pu démarrer',
  },
}

/**
 * Card that tells the user a prescription is ready and leads on to the pharmacy, where the order
 * is placed.
 */
export const content_cards: Translations['content_cards'] = {
  prescription: {
    call_to_action: 'Aller à la pharmacie',
    description: 'Passez votre commande à notre pharmacie',
    title: 'Votre ordonnance est prête',
  },
}

/**
 * A single string rather than an object of texts. Its value is a note to developers, so it stays
 * in English here.
 */
export const flavour_anchor: Translations['flavour_anchor'] =
  'DO NOT REMOVE - this key/value is here to ensure flavours are always exported'

/**
 * Short words and messages for general use. second and second_plural are a pair chosen by
 * {{count}}: 1 gives "1 seconde", 20 gives "20 secondes", so both keys must stay. In
 * i18n_currency, the word after the comma names a format and is not a text to translate. error
 * holds messages for known causes (offline, server unreachable, session expired), while
 * error_boundary holds general wording for a failure with no stated cause. The \n\n in
 * server_unreachable_caption sets the advice to contact support apart as its own paragraph.
 * force_update also has a label for updating later.
 */
export const global: Translations['global'] = {
  apply: 'Appliquer',
  cancel: 'Annuler',
  close: 'Fermer',
  confirm: 'Confirmer',
  continue: 'Continuer',
  delete: 'Supprimer',
  done: 'Terminé',
  error: {
    checkin_failed_caption:
      'Nous n’avons pas pu charger les questions sur l’état de votre animal. Il s’agit peut-être d’un problème de connexion temporaire. Voulez-vous réessayer?',
    checkin_failed_title: 'Chargement impossible',
    offline_caption: 'Il semble y avoir un problème avec votre connexion. Vérifiez votre réseau et réessayez.',
    offline_title: 'Vous êtes hors ligne',
    server_unreachable_caption:
      'Il semble y avoir un problème avec notre serveur. Attendez quelques minutes et réessayez.\n\nSi le problème persiste, communiquez avec le service à la clientèle.',
    server_unreachable_title: 'Serveur inaccessible',
    unauthorized_button: 'Se connecter',
    unauthorized_caption: 'Votre session a expiré. Veuillez vous reconnecter.',
    unauthorized_title: 'Reconnectez-vous',
  },
  error_boundary: {
    caption: 'Veuillez réessayer.',
    error_message_with_support:
      'Désolés, un problème est survenu. Veuillez réessayer. Si le problème persiste, redémarrez l’application ou communiquez avec notre service à la clientèle.',
    go_back: 'Retour',
    header: 'Un problème est survenu.',
    restart: 'Redémarrer l’application',
    try_again: 'Réessayer',
  },
  force_update: {
    call_to_action: 'Mettre à jour',
    call_to_action_later: 'Mettre à jour plus tard',
    description:
      'Une nouvelle version de l’application Sorvane est offerte. Faites la mise à jour dès maintenant pour que tout fonctionne mieux.',
    title: 'Passez à la dernière version',
  },
  from: 'À partir de',
  got_it: 'Compris',
  i18n_currency: '{{value, currency}}',
  images: 'Photos',
  length: 'Durée',
  media: 'Photos et vidéos',
  modify: 'Modifier',
  new: 'Nouveau',
  no: 'Non',
  no_grelland_insurance: 'Non assuré par Grelland',
  no_insurance: 'Aucune assurance',
  ok: 'OK',
  optional: 'Facultatif',
  payment: 'Détails du paiement',
  pet: 'Animal',
  remove: 'Retirer',
  retry: 'Réessayer',
  save: 'Enregistrer',
  second: '{{count}} seconde',
  second_plural: '{{count}} secondes',
  service: 'Service',
  skip_for_now: 'Plus tard',
  time_and_date: 'Date et heure',
  time_min_short: '{{time}}\u00a0min',
  update: 'Mettre à jour',
  veterinarian_short: 'Praticien',
  yes: 'Oui',
}

/**
 * A separate branch from global, despite the similar name. Moving its text there would change the
 * key path by which it is found.
 */
export const globals: Translations['globals'] = {
  and: 'et',
}

/**
 * Messages for a weight that cannot be accepted or looks odd. A negative number such as -3 has its
 * own message, apart from input that is not a valid weight. that_is_too_long speaks of how the
 * number is written, that_is_too_low of the weight itself. too_heavy is a question, since a very
 * high weight may still be right.
 */
export const ui: Translations['ui'] = {
  organisms: {
    weight_input: {
      invalid_weight: 'Veuillez entrer un poids valide',
      negative_weight: 'Le poids ne peut pas être négatif. Veuillez entrer un nombre positif.',
      that_is_too_long: 'Ce nombre est trop long',
      that_is_too_low: 'Ce poids est trop bas',
      too_heavy: 'Votre animal est-il vraiment si lourd?',
    },
  },
}

/**
 * Day names are found by their English key, not by position: the keys are in alphabetical order,
 * so friday comes first and the order says nothing about the week. French writes weekdays in lower
 * case within a sentence, so these capitalised forms suit the start of a label. In permissions,
 * the enable_access_ texts send the user to the device settings, with open_settings as the
 * matching button. enable_access_message asks for camera and microphone together,
 * enable_access_camera_message for the camera alone. The pre_permission_screen subtitle ends in a
 * colon that leads into its three steps.
 */
export const utilities: Translations['utilities'] = {
  internationalization: {
    getPrettifiedDay: {
      friday: 'Vendredi',
      monday: 'Lundi',
      saturday: 'Samedi',
      sunday: 'Dimanche',
      thursday: 'Jeudi',
      today: 'Aujourd’hui',
      tomorrow: 'Demain',
      tuesday: 'Mardi',
      wednesday: 'Mercredi',
    },
  },
  permissions: {
    cancel: 'Annuler',
    enable_access_camera_message:
      'Pour utiliser la caméra, allez dans les réglages de votre appareil et autorisez l’accès pour cette application.',
    enable_access_camera_title: 'Autoriser la caméra',
    enable_access_media_caption:
      'Pour téléverser des photos et des vidéos, nous avons besoin d’accéder à vos photos. Allez dans les réglages de votre appareil et autorisez l’accès.',
    enable_access_media_title: 'Autoriser l’accès aux photos',
    enable_access_message:
      'Pour vos consultations, allez dans les réglages de votre appareil et autorisez la caméra et le micro pour cette application.',
    enable_access_push_notification_message:
      'Pour ne pas manquer votre consultation, allez dans les réglages de votre appareil et autorisez les notifications pour cette application.',
    enable_access_push_notification_title: 'Activer les notifications',
    enable_access_title: 'Autoriser l’accès',
    open_settings: 'Aller aux réglages',
    pre_permission_screen: {
      step_1: 'Recevez une alerte quand votre consultation commence',
      step_2: 'Suivez l’évolution de votre dossier',
      step_3: 'Recevez des conseils utiles et des offres spéciales',
      subtitle: 'Activez les notifications pour ne rien manquer\u00a0:',
    },
  },
}
