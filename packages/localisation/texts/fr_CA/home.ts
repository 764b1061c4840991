/*
 * Provides the Canadian French wording for the home screen: greetings, booking and appointment
 * status, check-in prompts, health checks, offers, advice and the symptom checker entry. Several
 * groups offer one text per situation, such as greeting, which varies with the number of pets and
 * with whether an appointment is under way; the reader of the object picks the key. Values that
 * change per user stay as double-brace markers, and a few strings also carry HTML-style tags that
 * the display code has to interpret. Nothing is computed here, so the module has no state and no
 * dependency beyond its type.
 */
import type { Translations } from '../translations'

export const home: Translations['features']['home'] = {
  add_a_pet_to_get_started_dialog_primary_button: 'Ajouter un animal',
  add_a_pet_to_get_started_dialog_secondary_button: 'Annuler',
  add_a_pet_to_get_started_dialog_subtitle:
    'Voici un aperçu de nos services. Ajoutez votre animal pour prendre un rendez-vous.',
  add_a_pet_to_get_started_dialog_title: 'Ajoutez un animal pour commencer',
  animal_empty_text: 'Vous n’avez pas encore ajouté d’animal',
  appointment_started: {
    did_not_receive_call: 'Vous n’avez pas reçu d’appel?',
    join_call: 'Se joindre à l’appel',
    ongoing: 'En cours',
    time_for_consultation: 'C’est l’heure de votre consultation',
    your_appointment_just_started:
      'Votre rendez-vous vient de commencer. Joignez-vous à l’appel dès maintenant pour rencontrer {{vet}}.',
  },
  book: 'Réserver',
  book_info: 'Le praticien vous appellera à l’heure du rendez-vous. N’oubliez pas d’avoir {{pet}} avec vous.',
  booked_service_secondary_label: 'Consultation vidéo',
  case_opened: 'Dossier ouvert le {{date}}',
  checkin_status: 'Comment va {{pet}}? {{vet}} nous a demandé de prendre des nouvelles. ',
  expired: 'Expiré',
  followup_status: 'Besoin d’un rendez-vous de suivi?',
  greeting: {
    multiple_pets: 'Nos praticiens sont là pour vous aider. Pour quel animal voulez-vous prendre un rendez-vous?',
    no_pets: 'Nos praticiens sont là pour vous aider. Ajoutez votre animal, puis prenez un rendez-vous.',
    ongoing_appointment: 'C’est l’heure de votre rendez-vous! Gardez {{petName}} près de vous pendant l’appel.',
    single_pet: 'Nos praticiens sont là pour vous aider. Prenez un rendez-vous quand cela vous convient.',
    vet_ready: 'Nos praticiens sont là pour vous aider.',
  },
  health_check: {
    all_health_checks_title: 'Toutes les évaluations de santé',
    card_default_cta: 'Vérifier',
    home_section_show_all_cta: 'Tout voir',
    home_section_title: 'Évaluations de santé pour {{petName}}',
    not_available: 'Rien à afficher pour le moment. Revenez bientôt',
  },
  journal_signed_status: '{{vet}} vous a transmis les notes de consultation',
  next_available_slot: 'Prochain rendez-vous disponible\u00a0:<br><b>{{time}}</b> avec <b>{{vet}}</b>',
  preparing_journal_status:
    'Les notes de votre dernière consultation sont en préparation et seront bientôt disponibles.',
  prescription_ready_status: 'Votre ordonnance est prête',
  product_recommendations_action: 'Commander avec un rabais de 15\u00a0%',
  product_recommendations_last_appointment: 'À la suite de votre dernier rendez-vous',
  product_recommendations_subtitle:
    'Recommandé par {{vet}} pendant votre consultation du {{date}}. Nombre de produits\u00a0: {{quantity}}',
  service_proactive_title: {
    behaviourist: 'Parler à un spécialiste du comportement',
    nutrition: 'Obtenir des conseils sur l’alimentation',
    veterinarian: 'Parler à un vétérinaire',
  },
  service_selection_header: 'Pouvons-nous faire autre chose pour {{animalName}}?',
  special_offers: {
    all_offers_title: 'Toutes les offres spéciales',
    main_header: 'Offres spéciales pour {{petName}}',
    not_available: 'Rien à afficher pour le moment. Revenez bientôt',
    shop_now: 'Magasiner',
    show_all: 'Tout voir',
  },
  subheader: 'Comment pouvons-nous vous aider aujourd’hui?',
  symptom_checker: {
    card_subtitle: 'Découvrez dans quel délai votre animal devrait voir un vétérinaire',
    card_title: 'Vérificateur de symptômes',
    disclaimer:
      "Le vérificateur de symptômes ne remplace pas un vétérinaire. Si l’état de votre animal vous inquiète, consultez un vétérinaire sans attendre. Lisez nos <a href='{{termsLink}}'>conditions</a>.",
    screen_title: 'Vérificateur de symptômes',
  },
  tab_name: 'Accueil',
  tick_med_pending_status:
    'Votre ordonnance contre les tiques sera bientôt disponible. Vous recevrez une notification dès qu’elle sera prête.',
  vet_booked: 'Réservé',
  vet_nurse_booked: 'En attente d’un appel',
  vet_nurse_booked_info: 'Un praticien vous appellera bientôt. N’oubliez pas d’avoir {{pet}} avec vous.',
  vet_ready: 'Nos praticiens sont là pour aider votre animal',
  vet_ready_no_pets: 'Nos praticiens sont là. Ajoutez votre animal pour commencer.',
  vet_tips: {
    see_more: 'Voir plus',
    show_all: 'Tout voir',
    vet_tips_for_pet: 'Conseils vétérinaires pour {{petName}}',
    vet_tips_title: 'Conseils vétérinaires recommandés',
  },
  video_call: 'Consultation vidéo',
  welcome: 'Bonjour {{name}},',
  welcome_dialog_button: 'OK',
  welcome_dialog_subtitle:
    'Nous avons trouvé vos animaux assurés. Votre police comprend des consultations vétérinaires gratuites. Choisissez simplement votre animal à l’écran d’accueil pour prendre un rendez-vous. ',
  welcome_dialog_title: 'Bienvenue',
  when: 'Quand',
  with: 'Avec',
}
