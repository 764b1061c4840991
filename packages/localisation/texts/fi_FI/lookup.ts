/*
 * Holds the Finnish text for linking a pet to its insurance, from choosing the insurer and saying
 * who holds the policy, through identification and email or phone verification, to picking the
 * right pet and seeing what is covered. Side paths cover a failed connection, a policy held by
 * someone else, manual entry of policy details and going on without insurance. Two kinds of value
 * are mixed in: ${contacts...} is resolved once when the module loads, while double-brace tokens
 * stay in the string and are filled in when it is displayed. The contact details come from the
 * en_GB folder, so editing them there changes these sentences too.
 */
import { contacts } from '../en_GB/contacts'

/**
 * Insurer names follow a colon or open a sentence, because an inserted name cannot take a Finnish
 * case ending: with the name ABC, bank_id.info ends in "Vakuutusyhtiö: ABC". In failed_qr.subtitle
 * the contacts value is only the visible link text, while the target comes from {{bankid}}, so
 * both must lead to the same place. The \n escapes in share_message become real line breaks that
 * set out its numbered steps, and {{pet}} occurs twice there with one value. Keys ending in
 * _no_valid_policy are for an insurer that answered but had no valid policy for that kind of pet,
 * which differs from the failed connection in the cant_connect texts.
 */
export const lookup = {
  animal_holder: {
    other_title: 'Ei, vakuutus on jonkun muun nimissä',
    owner_title: 'Kyllä, vakuutus on minun nimissäni',
    skip: 'Ohita toistaiseksi',
    title: 'Onko {{ animalName }} vakuutettu sinun nimissäsi? Vakuutusyhtiö: {{ insuranceName }}',
  },
  animal_validation: {
    cant_connect_button: 'Yritä myöhemmin uudelleen',
    cant_connect_secondary_button: 'Jatka ilman vakuutusta',
    cant_connect_subtitle:
      'Odota muutama minuutti ja yritä uudelleen. Jos tarvitset ajan heti, voit myös jatkaa ilman vakuutusta.',
    cant_connect_title: 'Vakuutusyhtiöön ei saada yhteyttä',
    insurance_removed: 'Vakuutus poistettu',
    something_wrong: 'Jokin meni pieleen',
    unable_validate_button: 'Lisää vakuutus uudelleen',
    unable_validate_button_no_valid_policy: 'Muokkaa lemmikin tietoja',
    unable_validate_secondary_button: 'Jatka ilman vakuutusta',
    unable_validate_subtitle:
      'Tarkista, että valitsit oikean vakuutusyhtiön, ja lisää vakuutuksen tiedot uudelleen. Jos vakuutus ei ole enää voimassa, voit myös jatkaa ilman vakuutusta.',
    unable_validate_subtitle_no_valid_policy:
      'Saimme yhteyden vakuutusyhtiöösi, mutta emme löytäneet voimassa olevaa vakuutusta tämän lajin lemmikille.\nTarkista, että valitsit oikean vakuutusyhtiön, ja lisää vakuutuksen tiedot uudelleen. Jos vakuutus ei ole enää voimassa, voit myös jatkaa ilman vakuutusta.',
    unable_validate_title: 'Vakuutusta ei voitu vahvistaa',
    without_insurance_button: 'Jatka',
    without_insurance_cancel: 'Peruuta',
    without_insurance_subtitle: 'Maksat silloin vastaanoton itse. Vakuutusyhtiösi ei voi korvata sitä jälkikäteen.',
    without_insurance_title: 'Jatketaanko ilman vakuutusta?',
  },
  authenticate_bankid: {
    close_message: 'Ok',
    failed_qr: {
      subtitle: `Avaa BankID-sovellus ja skannaa QR-koodi. Varmista, että sovellus on ajan tasalla. Jos sinulla ei ole sovellusta, asenna se ja hanki BankID pankistasi: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'QR-koodin skannaus epäonnistui',
    },
    irrelevant_qr: {
      subtitle: 'Jotain odottamatonta tapahtui. Odota muutama minuutti ja yritä uudelleen.',
      title: 'QR-koodi ei kelpaa',
    },
    skip: 'Vahvista vakuutus myöhemmin',
    step1: 'Avaa BankID-sovellus puhelimessa tai tabletissa.',
    step2: 'Napauta sovelluksen QR-koodipainiketta.',
    step3: 'Kohdista kamera alla olevaan QR-koodiin.',
    title: 'Vakuutuksenottaja toimii näin',
  },
  bank_id: {
    button: 'Jatka',
    info: 'Haemme lemmikin tiedot vakuutuksenottajan henkilötunnuksella. Vakuutusyhtiö: {{ insuranceName }}',
    other_info:
      '{{ insuranceName }} vahvistaa vakuutuksenottajan henkilöllisyyden pankkitunnuksilla. Noudata seuraavan näkymän ohjeita.',
    skip: 'Ohita toistaiseksi',
    title: 'Tunnistaudu pankkitunnuksilla',
  },
  continue: 'Jatka',
  email_verification: {
    failed_message: 'Jokin meni pieleen',
    failed_title: 'Vahvistus epäonnistui',
    info: 'Lähetimme viestin osoitteeseen {{ emailAddress }} varmistaaksemme, että osoite on sinun.',
    other_info:
      'Tarkista sähköpostisi ja tarvittaessa myös roskapostikansio. Jatka avaamalla viestissä oleva vahvistuslinkki.',
    resend_message: 'Vahvistusviesti on lähetetty uudelleen',
    resend_title: 'Lähetetty uudelleen',
    send_again: 'Lähetä vahvistusviesti uudelleen',
    title: 'Tarkista sähköpostisi',
    verify_later: 'Vahvista osoite myöhemmin',
  },
  error_dialog_confirm: 'Ok',
  error_dialog_title: 'Jokin meni pieleen',
  insurance: {
    button: 'Ohita toistaiseksi',
    no_insurance_companies: 'Vakuutusyhtiöitä ei löytynyt.',
    success_message: 'Vakuutus on lisätty',
    title: 'Valitse vakuutusyhtiösi',
    verifying_insurance: 'Vahvistetaan vakuutuksen tietoja…',
  },
  insurance_lookup: {
    error: 'Vakuutusta ei löytynyt',
    loading: 'Yhdistetään vakuutusyhtiöösi…',
    success: 'Yhteys muodostettu: {{insuranceName}}',
  },
  invite_policy_holder: 'Kutsu vakuutuksenottaja',
  invite_policy_holder_screen: {
    description:
      'Et voi lisätä tätä vakuutusta, koska et ole vakuutuksenottaja. Pyydä vakuutuksenottajaa lisäämään lemmikin profiili Quilmar-sovellukseen ja kutsumaan sinut toiseksi huoltajaksi. Jos hänellä ei ole vielä tiliä, hänen täytyy ensin ladata sovellus ja rekisteröityä.',
    help_dialog_cancel_button: 'Peruuta',
    help_dialog_continue_button: 'Jatka',
    help_dialog_description:
      'Jos tarvitset apua heti, voit jatkaa lisäämättä vakuutusta. Haluatko jatkaa ilman vakuutusta ja maksaa itse?',
    help_dialog_title: 'Jatka ilman vakuutusta',
    help_now_button: 'Tarvitsen apua nyt',
    share_button: 'Jaa sovellus',
    share_message: `Hei! Voisitko luoda Quilmar-tilin ja lemmikkiprofiilin ({{pet}}), jotta voin käyttää vakuutusta?\n${contacts.appDownload}\n\nToimi näin:\n1. Avaa kutsulinkki ja luo tilisi.\n2. Lisää lemmikkiprofiili ({{pet}}) ja vakuutus.\n3. Vastaa ”Kyllä”, kun sinulta kysytään, onko lemmikillä useampi kuin yksi huoltaja, ja noudata ohjeita.`,
    title: 'Pyydä vakuutuksenottajaa lisäämään tämä vakuutus',
    wait_button: 'Odotan vakuutuksenottajaa',
  },
  logout_action: 'Kirjaudu ulos',
  no_integration: {
    add_policy: {
      subtitle: 'Liitämme lemmikkisi vakuutukseen, jotta saat varmasti siihen kuuluvat edut.',
      title: 'Lisää vakuutuksesi tiedot',
    },
    button: 'Seuraava',
    dob_title: 'Syntymäaika',
    email_title: 'Sähköpostiosoite',
    first_name_title: 'Etunimi',
    last_name_title: 'Sukunimi',
    mobile_number_title: 'Matkapuhelinnumero',
    other_holder: {
      subtitle: 'Anna vakuutuksenottajan tiedot, jotta voimme tarkistaa lemmikkisi vakuutusturvan.',
      title: 'Vakuutuksenottajan tiedot',
    },
    policy_holder: {
      subtitle: 'Anna tiedot niin kuin ne ovat vakuutuksessasi, jotta saat varmasti siihen kuuluvat edut.',
      title: 'Tarkista vakuutuksesi tiedot',
    },
    policy_number_title: 'Vakuutusnumero',
    postal_code_title: 'Postinumero',
    skip: 'Ohita toistaiseksi',
    ssn_title: 'Henkilötunnus',
  },
  phone_verification: {
    failed_message: 'Annoit väärän puhelinnumeron',
    failed_resend_message: 'Koodia ei voitu lähettää uudelleen',
    failed_resend_title: 'Lähetys epäonnistui',
    failed_title: 'Vahvistus epäonnistui',
    resend: 'Lähetä koodi uudelleen',
    subtitle:
      'Tämä on uusi numero, joka täytyy ensin vahvistaa. Lähetimme siihen tekstiviestillä 6-numeroisen koodin. Kirjoita koodi alle.',
    success_message: 'Puhelinnumero on vahvistettu',
    success_title: 'Kaikki kunnossa!',
    title: 'Vahvista numerosi',
    wrong_otp: 'Annoit väärän vahvistuskoodin',
  },
  retrieve_animals: 'Lemmikkejäsi haetaan',
  retrieve_animals_button: 'Hae vakuutetut lemmikkisi',
  select_animal: {
    in_use: {
      back: 'Takaisin',
      continue: 'Jatka',
      subtitle: 'Lemmikki on liitetty toiseen profiiliin. Valitse toinen lemmikki tai jatka ilman vakuutusta.',
      title: 'Tämä lemmikki on jo liitetty',
    },
    not_found: {
      continue: 'Jatka',
      subtitle: 'Tarkista vakuutusyhtiöstäsi, että vakuutuksesi on voimassa: {{insuranceName}}',
      title: 'Emme löytäneet lemmikkiäsi',
      website_redirect: 'Siirry vakuutusyhtiön sivustolle',
    },
    subtitle:
      'Löysimme vakuutuksestasi useita lemmikkejä. Varmistetaan vielä: mikä niistä on {{animalName}}? Voit lisätä muut lemmikit myöhemmin.',
    subtitle_alt_validation: 'Löysimme useita vakuutuksia. Varmistetaan vielä: missä niistä on {{animalName}}?',
    title: 'Minkä lemmikin kanssa haluat jatkaa?',
    title_alt_validation: 'Emme löytäneet vakuutusta, jossa olisi {{animalName}}',
  },
  successfully_linked: {
    confirm_button: 'Selvä',
    coverage_info_title: '{{petName}} on nyt liitetty vakuutukseen. Siihen sisältyy:',
    coverage_limited: '{{maxPerYear}} vuodessa',
    coverage_unlimited: 'Rajattomasti',
    main_title: 'Vakuutus lisätty',
  },
} as const
