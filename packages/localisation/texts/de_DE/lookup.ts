/*
 * German texts for linking an animal to its insurance: choosing the insurer, proving who the
 * policy holder is, picking the right animal and confirming the cover. Much of the wording handles
 * ways this can stall, such as no connection, no valid policy, a policy in another person's name
 * or an animal already linked, and several of these offer going on without insurance. Two kinds of
 * substitution meet here. Dollar-brace parts are filled from contacts once, when the module loads,
 * while double-brace names stay in the string as slots for later values. Because contacts comes
 * from the en_GB folder, an edit there also changes these German texts.
 */
import { contacts } from '../en_GB/contacts'

export const lookup = {
  animal_holder: {
    other_title: 'Nein, sie läuft auf jemand anderen',
    owner_title: 'Ja, sie läuft auf meinen Namen',
    skip: 'Vorerst überspringen',
    title: 'Läuft die Versicherung von {{ animalName }} bei {{ insuranceName }} auf deinen Namen?',
  },
  animal_validation: {
    cant_connect_button: 'Später versuchen',
    cant_connect_secondary_button: 'Ohne Versicherung fortfahren',
    cant_connect_subtitle:
      'Bitte warte ein paar Minuten und versuche es noch einmal. Wenn du dringend einen Termin brauchst, kannst du auch ohne Versicherung fortfahren.',
    cant_connect_title: 'Keine Verbindung zur Versicherung',
    insurance_removed: 'Versicherung entfernt',
    something_wrong: 'Etwas ist schiefgelaufen',
    unable_validate_button: 'Versicherung neu eingeben',
    unable_validate_button_no_valid_policy: 'Tier und Versicherung bearbeiten',
    unable_validate_secondary_button: 'Ohne Versicherung fortfahren',
    unable_validate_subtitle:
      'Bitte prüfe, ob du die richtige Versicherung ausgewählt hast, und gib deine Versicherungsdaten noch einmal ein. Wenn dein Tier nicht mehr versichert ist, kannst du auch ohne Versicherung fortfahren.',
    unable_validate_subtitle_no_valid_policy:
      'Die Verbindung zu deiner Versicherung hat geklappt, aber wir haben für diese Tierart keinen gültigen Vertrag gefunden.\nBitte prüfe, ob du die richtige Versicherung ausgewählt hast, und gib deine Versicherungsdaten noch einmal ein. Wenn dein Tier nicht mehr versichert ist, kannst du auch ohne Versicherung fortfahren.',
    unable_validate_title: 'Versicherung konnte nicht bestätigt werden',
    without_insurance_button: 'Fortfahren',
    without_insurance_cancel: 'Abbrechen',
    without_insurance_subtitle:
      'Den Termin zahlst du dann selbst. Deine Versicherung kann dir die Kosten nicht erstatten.',
    without_insurance_title: 'Ohne Versicherung fortfahren?',
  },
  authenticate_bankid: {
    close_message: 'Ok',
    failed_qr: {
      subtitle: `Öffne die BankID-App und scanne den QR-Code. Achte darauf, dass die App aktuell ist. Wenn du sie noch nicht hast, installiere sie und hol dir eine BankID bei deiner Bank: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'Der QR-Code konnte nicht gescannt werden',
    },
    irrelevant_qr: {
      subtitle: 'Da ist etwas schiefgelaufen. Bitte warte ein paar Minuten und versuche es noch einmal.',
      title: 'Dieser QR-Code passt nicht',
    },
    skip: 'Versicherung später bestätigen',
    step1: 'Öffne die BankID-App auf dem Handy oder Tablet.',
    step2: 'Tippe in der App auf das QR-Code-Symbol.',
    step3: 'Richte die Kamera auf den QR-Code unten.',
    title: 'Diese Schritte macht der Inhaber der Versicherung',
  },
  bank_id: {
    button: 'Weiter',
    info: 'Mit der persönlichen Identitätsnummer des Versicherungsnehmers holen wir die Angaben zum Tier von {{ insuranceName }}',
    other_info:
      '{{ insuranceName }} verlangt die mobile BankID, um den Versicherungsnehmer zu bestätigen. Folge den Anweisungen auf der nächsten Seite.',
    skip: 'Vorerst überspringen',
    title: 'Mit BankID ausweisen',
  },
  continue: 'Weiter',
  email_verification: {
    failed_message: 'Etwas ist schiefgelaufen',
    failed_title: 'Bestätigung fehlgeschlagen',
    info: 'Wir haben eine E-Mail an {{ emailAddress }} geschickt, um sicherzugehen, dass die Adresse dir gehört.',
    other_info:
      'Sieh in deinem Posteingang und auch im Spam-Ordner nach. Tippe auf den Link in der E-Mail, um fortzufahren.',
    resend_message: 'Wir haben dir die E-Mail noch einmal geschickt',
    resend_title: 'Noch einmal gesendet',
    send_again: 'E-Mail noch einmal senden',
    title: 'Schau in deinen Posteingang',
    verify_later: 'E-Mail-Adresse später bestätigen',
  },
  error_dialog_confirm: 'Ok',
  error_dialog_title: 'Etwas ist schiefgelaufen',
  insurance: {
    button: 'Vorerst überspringen',
    no_insurance_companies: 'Keine Versicherungen gefunden.',
    success_message: 'Versicherung hinzugefügt',
    title: 'Wähle deine Versicherung',
    verifying_insurance: 'Versicherungsdaten werden geprüft\u00a0…',
  },
  insurance_lookup: {
    error: 'Keine Versicherung gefunden',
    loading: 'Verbindung zu deiner Versicherung wird hergestellt\u00a0…',
    success: 'Erfolgreich mit {{insuranceName}} verbunden',
  },
  invite_policy_holder: 'Versicherungsnehmer einladen',
  invite_policy_holder_screen: {
    description:
      'Du kannst diese Versicherung nicht hinzufügen, weil sie auf jemand anderen läuft. Bitte diese Person, das Tierprofil in der Quilmar-App anzulegen und dich als weitere Bezugsperson einzuladen. Wenn sie noch kein Konto hat, muss sie zuerst die App herunterladen und sich registrieren.',
    help_dialog_cancel_button: 'Abbrechen',
    help_dialog_continue_button: 'Fortfahren',
    help_dialog_description:
      'Wenn du sofort Hilfe brauchst, kannst du auch ohne Versicherung fortfahren. Möchtest du das tun und die Kosten selbst tragen?',
    help_dialog_title: 'Ohne Versicherung fortfahren',
    help_now_button: 'Ich brauche jetzt Hilfe',
    share_button: 'App teilen',
    share_message: `Hallo! Könntest du ein Quilmar-Konto und ein Tierprofil für {{pet}} anlegen, damit ich die Versicherung nutzen kann?\n${contacts.appDownload}\n\nSo geht’s:\n1. Öffne den Einladungslink und leg dein Konto an.\n2. Leg ein Tierprofil für {{pet}} an und füge die Versicherung hinzu.\n3. Antworte mit „Ja“, wenn du gefragt wirst, ob das Tier mehrere Bezugspersonen hat, und folge den Anweisungen.`,
    title: 'Hier muss der Inhaber der Versicherung helfen',
    wait_button: 'Ich warte so lange',
  },
  logout_action: 'Abmelden',
  no_integration: {
    add_policy: {
      subtitle: 'Wir verknüpfen dein Tier mit der Versicherung, damit du alle enthaltenen Leistungen bekommst.',
      title: 'Ergänze die Angaben zu deiner Versicherung',
    },
    button: 'Weiter',
    dob_title: 'Geburtsdatum',
    email_title: 'E-Mail-Adresse',
    first_name_title: 'Vorname',
    last_name_title: 'Nachname',
    mobile_number_title: 'Handynummer',
    other_holder: {
      subtitle: 'Gib die Daten des Inhabers ein, damit wir den Versicherungsschutz deines Tieres prüfen können.',
      title: 'Angaben zum Inhaber der Versicherung',
    },
    policy_holder: {
      subtitle:
        'Gib die Daten so ein, wie sie in deinen Versicherungsunterlagen stehen. So bekommst du alle enthaltenen Leistungen.',
      title: 'Prüfe die Angaben zu deiner Versicherung',
    },
    policy_number_title: 'Versicherungsnummer',
    postal_code_title: 'Postleitzahl',
    skip: 'Vorerst überspringen',
    ssn_title: 'Persönliche Identitätsnummer',
  },
  phone_verification: {
    failed_message: 'Falsche Telefonnummer eingegeben',
    failed_resend_message: 'Der Code konnte nicht noch einmal gesendet werden',
    failed_resend_title: 'Senden fehlgeschlagen',
    failed_title: 'Bestätigung fehlgeschlagen',
    resend: 'Code noch einmal senden',
    subtitle:
      'Diese Nummer ist neu und muss erst bestätigt werden. Wir haben dir per SMS einen sechsstelligen Code geschickt. Gib ihn unten ein.',
    success_message: 'Deine Telefonnummer ist bestätigt',
    success_title: 'Geschafft!',
    title: 'Bestätige deine Nummer',
    wrong_otp: 'Falscher Code eingegeben',
  },
  retrieve_animals: 'Deine Tiere werden abgerufen',
  retrieve_animals_button: 'Versicherte Tiere abrufen',
  select_animal: {
    in_use: {
      back: 'Zurück',
      continue: 'Fortfahren',
      subtitle:
        'Das Tier ist mit einem anderen Profil verknüpft. Wähle ein anderes Tier oder fahre ohne Versicherung fort.',
      title: 'Dieses Tier ist schon verknüpft',
    },
    not_found: {
      continue: 'Fortfahren',
      subtitle: 'Bitte frag bei {{insuranceName}} nach, ob dein Vertrag noch gültig ist.',
      title: 'Wir haben dein Tier nicht gefunden',
      website_redirect: 'Zur Website der Versicherung',
    },
    subtitle:
      'Zu deiner Versicherung haben wir mehrere Tiere gefunden. Nur um sicherzugehen: Welches davon ist {{animalName}}? Die anderen kannst du später hinzufügen.',
    subtitle_alt_validation:
      'Wir haben mehrere Versicherungen gefunden. Nur um sicherzugehen: Welche davon gehört zu {{animalName}}?',
    title: 'Mit welchem Tier möchtest du fortfahren?',
    title_alt_validation: 'Wir konnten {{animalName}} keiner Versicherung zuordnen',
  },
  successfully_linked: {
    confirm_button: 'Verstanden',
    coverage_info_title: 'Die Versicherung ist jetzt mit dem Profil von {{petName}} verknüpft und umfasst Folgendes:',
    coverage_limited: '{{maxPerYear}} pro Jahr',
    coverage_unlimited: 'Unbegrenzt',
    main_title: 'Versicherung hinzugefügt',
  },
} as const
