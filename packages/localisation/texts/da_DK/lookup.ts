/*
 * Provides the Danish text for finding a pet's insurance and linking it to the pet's profile. The
 * groups cover who holds the policy, choosing an insurer, identifying the holder, confirming an
 * e-mail address or phone number, picking the right animal and showing the resulting cover.
 * Failure texts sit beside them and mostly offer another attempt or going on without insurance.
 * The contacts import is a real runtime import, unlike the type import below it: its appDownload
 * value is built into the invitation message when this module loads.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * Two kinds of placeholder meet in share_message. The dollar-brace part is resolved once by
 * JavaScript when the module loads, while {{pet}} is ordinary text to JavaScript and stays in the
 * string for the translation step to fill. Escaping or swapping either form would leave raw markup
 * in a message sent to another person. Its \n sequences are the line breaks that set the numbered
 * steps apart. Step 3 tells the reader to answer "Ja" when asked about several owners, which
 * matches the yes_answer text in the shared_animals group, so rewording that answer affects this
 * message too.
 */
export const lookup: Translations['features']['lookup'] = {
  animal_holder: {
    other_title: 'Nej, forsikringen står i en andens navn',
    owner_title: 'Ja, forsikringen står i mit navn',
    skip: 'Gør det senere',
    title: 'Er det dig, der har tegnet forsikringen for {{ animalName }} hos {{ insuranceName }}?',
  },
  animal_validation: {
    cant_connect_button: 'Prøv igen senere',
    cant_connect_secondary_button: 'Fortsæt uden forsikring',
    cant_connect_subtitle:
      'Vent et par minutter, og prøv igen. Hvis det haster med at bestille en tid, kan du også fortsætte uden forsikring.',
    cant_connect_title: 'Vi kan ikke få fat i forsikringsselskabet',
    insurance_removed: 'Forsikringen er fjernet',
    something_wrong: 'Noget gik galt',
    unable_validate_button: 'Tilføj forsikringen igen',
    unable_validate_button_no_valid_policy: 'Rediger kæledyr og forsikring',
    unable_validate_secondary_button: 'Fortsæt uden forsikring',
    unable_validate_subtitle:
      'Sørg for at vælge det rigtige forsikringsselskab, og tilføj oplysningerne igen. Hvis du ikke længere er forsikret, kan du også fortsætte uden forsikring.',
    unable_validate_subtitle_no_valid_policy:
      'Vi fik forbindelse til dit forsikringsselskab, men kunne ikke finde en gældende forsikring til den valgte dyreart.\nSørg for at vælge det rigtige forsikringsselskab, og tilføj oplysningerne igen. Hvis du ikke længere er forsikret, kan du også fortsætte uden forsikring.',
    unable_validate_title: 'Forsikringen kunne ikke bekræftes',
    without_insurance_button: 'Fortsæt',
    without_insurance_cancel: 'Annuller',
    without_insurance_subtitle:
      'Vær opmærksom på, at du selv betaler for konsultationen. Dit forsikringsselskab kan ikke refundere beløbet.',
    without_insurance_title: 'Vil du fortsætte uden forsikring?',
  },
  authenticate_bankid: {
    close_message: 'Ok',
    failed_qr: {
      subtitle:
        'Åbn MitID-appen, og scan QR-koden. Sørg for, at appen er opdateret. Har du ikke appen, kan du hente den i App Store eller Google Play.',
      title: 'QR-koden kunne ikke scannes',
    },
    irrelevant_qr: {
      subtitle: 'Der skete noget uventet. Vent et par minutter, og prøv igen.',
      title: 'QR-koden kan ikke bruges',
    },
    skip: 'Bekræft forsikringen senere',
    step1: 'Åbn MitID-appen på en telefon eller tablet.',
    step2: 'Tryk på knappen til QR-koder i appen.',
    step3: 'Ret kameraet mod QR-koden herunder.',
    title: 'Forsikringstageren skal gøre sådan her',
  },
  bank_id: {
    button: 'Fortsæt',
    info: 'Vi bruger forsikringstagerens CPR-nummer til at hente oplysninger om kæledyret fra {{ insuranceName }}',
    other_info:
      '{{ insuranceName }} kræver, at forsikringstageren bekræfter med MitID. Følg vejledningen på næste side.',
    skip: 'Gør det senere',
    title: 'Bekræft med MitID',
  },
  continue: 'Fortsæt',
  email_verification: {
    failed_message: 'Noget gik galt',
    failed_title: 'Bekræftelsen lykkedes ikke',
    info: 'Vi har sendt en e-mail til {{ emailAddress }}, så vi kan bekræfte, at det er din adresse.',
    other_info: 'Se i din indbakke og eventuelt i din spammappe. Følg linket i e-mailen for at fortsætte.',
    resend_message: 'Vi har sendt e-mailen igen',
    resend_title: 'Sendt igen',
    send_again: 'Send e-mailen igen',
    title: 'Se i din indbakke',
    verify_later: 'Bekræft e-mailadressen senere',
  },
  error_dialog_confirm: 'Ok',
  error_dialog_title: 'Noget gik galt',
  insurance: {
    button: 'Gør det senere',
    no_insurance_companies: 'Vi fandt ingen forsikringsselskaber.',
    success_message: 'Forsikringen er tilføjet',
    title: 'Vælg dit forsikringsselskab',
    verifying_insurance: 'Tjekker dine forsikringsoplysninger\u00a0…',
  },
  insurance_lookup: {
    error: 'Vi fandt ingen forsikring',
    loading: 'Kontakter dit forsikringsselskab\u00a0…',
    success: 'Vi har forbindelse til {{insuranceName}}',
  },
  invite_policy_holder: 'Inviter forsikringstageren',
  invite_policy_holder_screen: {
    description:
      'Du kan ikke tilføje forsikringen, fordi den står i en andens navn. Bed forsikringstageren om at oprette kæledyret i Quilmar-appen og invitere dig som medejer. Har forsikringstageren ikke en konto endnu, er første skridt at hente appen og oprette en.',
    help_dialog_cancel_button: 'Annuller',
    help_dialog_continue_button: 'Fortsæt',
    help_dialog_description:
      'Hvis du har brug for hjælp med det samme, kan du fortsætte uden at tilføje din forsikring. Vil du fortsætte uden forsikring og selv betale?',
    help_dialog_title: 'Fortsæt uden forsikring',
    help_now_button: 'Jeg har brug for hjælp nu',
    share_button: 'Del appen med forsikringstageren',
    share_message: `Hej! Vil du oprette en konto hos Quilmar og en profil til {{pet}}, så jeg kan bruge forsikringen?\n${contacts.appDownload}\n\nSådan gør du:\n1. Åbn linket i invitationen, og opret din konto.\n2. Opret en profil til {{pet}}, og tilføj forsikringen.\n3. Svar ”Ja”, når du bliver spurgt, om dit kæledyr har flere ejere, og følg vejledningen.`,
    title: 'Bed forsikringstageren om at tilføje forsikringen',
    wait_button: 'Jeg venter på forsikringstageren',
  },
  logout_action: 'Log ud',
  no_integration: {
    add_policy: {
      subtitle: 'Vi knytter dit kæledyr til forsikringen, så du får de fordele, der følger med.',
      title: 'Tilføj oplysninger om din forsikring',
    },
    button: 'Næste',
    dob_title: 'Fødselsdato',
    email_title: 'E-mailadresse',
    first_name_title: 'Fornavn',
    last_name_title: 'Efternavn',
    mobile_number_title: 'Mobilnummer',
    other_holder: {
      subtitle: 'Skriv forsikringstagerens oplysninger, så vi kan se, hvad dit kæledyr er dækket for.',
      title: 'Oplysninger om forsikringstageren',
    },
    policy_holder: {
      subtitle: 'Skriv oplysningerne, som de står i din police, så du får de fordele, der følger med.',
      title: 'Tjek oplysningerne om din forsikring',
    },
    policy_number_title: 'Policenummer',
    postal_code_title: 'Postnummer',
    skip: 'Gør det senere',
    ssn_title: 'CPR-nummer',
  },
  phone_verification: {
    failed_message: 'Telefonnummeret er forkert',
    failed_resend_message: 'Vi kunne ikke sende koden igen',
    failed_resend_title: 'Koden blev ikke sendt',
    failed_title: 'Bekræftelsen lykkedes ikke',
    resend: 'Send pinkoden igen',
    subtitle:
      'Det er et nyt nummer, som først skal bekræftes. Vi har sendt en pinkode på 6 cifre til nummeret. Skriv pinkoden herunder.',
    success_message: 'Dit telefonnummer er bekræftet',
    success_title: 'Så er det klaret!',
    title: 'Bekræft dit nummer',
    wrong_otp: 'Koden er forkert',
  },
  retrieve_animals: 'Henter dine kæledyr',
  retrieve_animals_button: 'Hent dine forsikrede kæledyr',
  select_animal: {
    in_use: {
      back: 'Tilbage',
      continue: 'Fortsæt',
      subtitle: 'Kæledyret er knyttet til en anden profil. Vælg et andet kæledyr, eller fortsæt uden forsikring.',
      title: 'Kæledyret har allerede en profil',
    },
    not_found: {
      continue: 'Fortsæt',
      subtitle: 'Spørg {{insuranceName}}, om din forsikring gælder.',
      title: 'Vi kunne ikke finde dit kæledyr',
      website_redirect: 'Gå til forsikringsselskabet',
    },
    subtitle:
      'Vi har fundet flere kæledyr på din forsikring. For en sikkerheds skyld: Hvilket af dem er {{animalName}}? Du kan tilføje de andre senere.',
    subtitle_alt_validation:
      'Vi har fundet flere forsikringer. For en sikkerheds skyld: Hvilken af dem gælder for {{animalName}}?',
    title: 'Hvilket kæledyr vil du fortsætte med?',
    title_alt_validation: 'Vi kunne ikke finde forsikringen for {{animalName}}',
  },
  successfully_linked: {
    confirm_button: 'Forstået',
    coverage_info_title: 'Forsikringen er nu knyttet til {{petName}} og dækker følgende:',
    coverage_limited: '{{maxPerYear}} om året',
    coverage_unlimited: 'Ubegrænset',
    main_title: 'Forsikringen er tilføjet',
  },
}
