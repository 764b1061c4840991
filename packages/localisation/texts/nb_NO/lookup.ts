/*
 * Provides the Norwegian Bokmål text for linking a pet to its insurance, from choosing an insurer
 * and establishing who holds the policy, through BankID, email or phone confirmation, to picking
 * the right animal and showing what is covered. Many steps also have wording for postponing,
 * retrying or going on without insurance. Two kinds of substitution meet here: ${contacts...} is
 * resolved once when the module loads, using the contact values shared with en_GB, while names in
 * double braces stay in the string for the displaying code to replace.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

export const lookup: Translations['features']['lookup'] = {
  animal_holder: {
    other_title: 'Nei, forsikringen står i en annens navn',
    owner_title: 'Ja, forsikringen står i mitt navn',
    skip: 'Gjør det senere',
    title: 'Er det du som har tegnet forsikringen for {{ animalName }} hos {{ insuranceName }}?',
  },
  animal_validation: {
    cant_connect_button: 'Prøv igjen senere',
    cant_connect_secondary_button: 'Fortsett uten forsikring',
    cant_connect_subtitle:
      'Vent noen minutter og prøv igjen. Hvis det haster å få time, kan du også fortsette uten forsikring.',
    cant_connect_title: 'Vi får ikke kontakt med forsikringsselskapet',
    insurance_removed: 'Forsikringen er fjernet',
    something_wrong: 'Noe gikk galt',
    unable_validate_button: 'Legg til forsikringen på nytt',
    unable_validate_button_no_valid_policy: 'Endre kjæledyr og forsikring',
    unable_validate_secondary_button: 'Fortsett uten forsikring',
    unable_validate_subtitle:
      'Pass på at du velger riktig forsikringsselskap, og legg til opplysningene på nytt. Hvis du ikke lenger er forsikret, kan du også fortsette uten forsikring.',
    unable_validate_subtitle_no_valid_policy:
      'Vi fikk kontakt med forsikringsselskapet ditt, men fant ingen gyldig forsikring for den valgte dyrearten.\nPass på at du velger riktig forsikringsselskap, og legg til opplysningene på nytt. Hvis du ikke lenger er forsikret, kan du også fortsette uten forsikring.',
    unable_validate_title: 'Forsikringen kunne ikke bekreftes',
    without_insurance_button: 'Fortsett',
    without_insurance_cancel: 'Avbryt',
    without_insurance_subtitle:
      'Vær oppmerksom på at du betaler for konsultasjonen selv. Forsikringsselskapet ditt kan ikke refundere beløpet.',
    without_insurance_title: 'Vil du fortsette uten forsikring?',
  },
  authenticate_bankid: {
    close_message: 'Ok',
    failed_qr: {
      subtitle: `Åpne BankID-appen og skann QR-koden. Sørg for at appen er oppdatert. Hvis du ikke har appen, kan du installere den og få BankID fra banken din: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'QR-koden kunne ikke skannes',
    },
    irrelevant_qr: {
      subtitle: 'Det skjedde noe uventet. Vent noen minutter og prøv igjen.',
      title: 'QR-koden kan ikke brukes',
    },
    skip: 'Bekreft forsikringen senere',
    step1: 'Åpne BankID-appen på telefon eller nettbrett.',
    step2: 'Trykk på QR-kodeknappen i appen.',
    step3: 'Rett kameraet mot QR-koden nedenfor.',
    title: 'Forsikringstakeren må følge disse trinnene',
  },
  bank_id: {
    button: 'Fortsett',
    info: 'Vi bruker fødselsnummeret til forsikringstakeren for å hente opplysninger om kjæledyret fra {{ insuranceName }}',
    other_info:
      '{{ insuranceName }} krever at forsikringstakeren bekrefter med BankID. Følg veiledningen på neste side.',
    skip: 'Gjør det senere',
    title: 'Bekreft med BankID',
  },
  continue: 'Fortsett',
  email_verification: {
    failed_message: 'Noe gikk galt',
    failed_title: 'Bekreftelsen mislyktes',
    info: 'Vi har sendt en e-post til {{ emailAddress }}, så vi kan bekrefte at det er adressen din.',
    other_info: 'Se i innboksen og eventuelt i søppelposten. Følg lenken i e-posten for å fortsette.',
    resend_message: 'Vi har sendt e-posten på nytt',
    resend_title: 'Sendt på nytt',
    send_again: 'Send e-posten på nytt',
    title: 'Sjekk innboksen din',
    verify_later: 'Bekreft e-postadressen senere',
  },
  error_dialog_confirm: 'Ok',
  error_dialog_title: 'Noe gikk galt',
  insurance: {
    button: 'Gjør det senere',
    no_insurance_companies: 'Vi fant ingen forsikringsselskaper.',
    success_message: 'Forsikringen er lagt til',
    title: 'Velg forsikringsselskapet ditt',
    verifying_insurance: 'Sjekker forsikringsopplysningene\u00a0…',
  },
  insurance_lookup: {
    error: 'Vi fant ingen forsikring',
    loading: 'Kontakter forsikringsselskapet\u00a0…',
    success: 'Vi har kontakt med {{insuranceName}}',
  },
  invite_policy_holder: 'Inviter forsikringstakeren',
  invite_policy_holder_screen: {
    description:
      'Du kan ikke legge til forsikringen, fordi den står i en annens navn. Be forsikringstakeren opprette kjæledyret i Quilmar-appen og invitere deg som medeier. Har forsikringstakeren ikke en konto ennå, er første steg å laste ned appen og opprette en.',
    help_dialog_cancel_button: 'Avbryt',
    help_dialog_continue_button: 'Fortsett',
    help_dialog_description:
      'Hvis du trenger hjelp med en gang, kan du fortsette uten å legge til forsikringen. Vil du fortsette uten forsikring og betale selv?',
    help_dialog_title: 'Fortsett uten forsikring',
    help_now_button: 'Jeg trenger hjelp nå',
    share_button: 'Del appen med forsikringstakeren',
    share_message: `Hei! Kan du opprette en konto hos Quilmar og en profil for {{pet}}, så jeg kan bruke forsikringen?\n${contacts.appDownload}\n\nSlik gjør du det:\n1. Åpne lenken i invitasjonen og opprett kontoen din.\n2. Opprett en profil for {{pet}} og legg til forsikringen.\n3. Svar «Ja» når du blir spurt om kjæledyret har flere eiere, og følg veiledningen.`,
    title: 'Be forsikringstakeren legge til forsikringen',
    wait_button: 'Jeg venter på forsikringstakeren',
  },
  logout_action: 'Logg ut',
  no_integration: {
    add_policy: {
      subtitle: 'Vi kobler kjæledyret ditt til forsikringen, så du får fordelene som følger med.',
      title: 'Legg til opplysninger om forsikringen din',
    },
    button: 'Neste',
    dob_title: 'Fødselsdato',
    email_title: 'E-postadresse',
    first_name_title: 'Fornavn',
    last_name_title: 'Etternavn',
    mobile_number_title: 'Mobilnummer',
    other_holder: {
      subtitle: 'Skriv opplysningene til forsikringstakeren, så vi kan bekrefte hva kjæledyret ditt er dekket for.',
      title: 'Opplysninger om forsikringstakeren',
    },
    policy_holder: {
      subtitle: 'Skriv opplysningene slik de står i forsikringsavtalen, så du får fordelene som følger med.',
      title: 'Sjekk opplysningene om forsikringen din',
    },
    policy_number_title: 'Polisenummer',
    postal_code_title: 'Postnummer',
    skip: 'Gjør det senere',
    ssn_title: 'Fødselsnummer',
  },
  phone_verification: {
    failed_message: 'Telefonnummeret er feil',
    failed_resend_message: 'Vi klarte ikke å sende koden på nytt',
    failed_resend_title: 'Koden ble ikke sendt',
    failed_title: 'Bekreftelsen mislyktes',
    resend: 'Send PIN-koden på nytt',
    subtitle:
      'Dette er et nytt nummer som må bekreftes først. Vi har sendt en PIN-kode på 6 sifre til nummeret. Skriv PIN-koden nedenfor.',
    success_message: 'Telefonnummeret ditt er bekreftet',
    success_title: 'Det er i orden!',
    title: 'Bekreft nummeret ditt',
    wrong_otp: 'Koden er feil',
  },
  retrieve_animals: 'Henter kjæledyrene dine',
  retrieve_animals_button: 'Hent de forsikrede kjæledyrene dine',
  select_animal: {
    in_use: {
      back: 'Tilbake',
      continue: 'Fortsett',
      subtitle: 'Kjæledyret er koblet til en annen profil. Velg et annet kjæledyr, eller fortsett uten forsikring.',
      title: 'Kjæledyret har allerede en profil',
    },
    not_found: {
      continue: 'Fortsett',
      subtitle: 'Sjekk med {{insuranceName}} at forsikringen din er gyldig.',
      title: 'Vi fant ikke kjæledyret ditt',
      website_redirect: 'Gå til forsikringsselskapet',
    },
    subtitle:
      'Vi fant flere kjæledyr på forsikringen din. For sikkerhets skyld: Hvilket av dem er {{animalName}}? Du kan legge til de andre senere.',
    subtitle_alt_validation:
      'Vi fant flere forsikringer. For sikkerhets skyld: Hvilken av dem gjelder for {{animalName}}?',
    title: 'Hvilket kjæledyr vil du fortsette med?',
    title_alt_validation: 'Vi fant ikke forsikringen til {{animalName}}',
  },
  successfully_linked: {
    confirm_button: 'Greit',
    coverage_info_title: 'Forsikringen er nå koblet til {{petName}} og dekker følgende:',
    coverage_limited: '{{maxPerYear}} per år',
    coverage_unlimited: 'Ubegrenset',
    main_title: 'Forsikringen er lagt til',
  },
}
