/*
 * Swedish texts for linking a pet to its insurance policy: choosing an insurer, identifying the
 * policy holder, fetching the animals and confirming the cover. The wording branches on who holds
 * the policy, with BankID or policy details for the holder and an invitation or a details form
 * when it is someone else. Failure texts along the way offer a retry, a later attempt or going on
 * without insurance. Two strings embed values from contacts, which is imported from the British
 * folder, so a change there also alters what Swedish users read.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * Two kinds of insertion meet here. In the backtick strings, ${contacts...} is resolved once when
 * the module loads, while {{bankid}} and {{pet}} survive as literal text to be filled in at
 * display time, so the two must not be swapped. The \n sequences in share_message shape the shared
 * message into a greeting, a link and three numbered steps. Placeholders in animal_holder.title
 * have spaces inside the braces, so a search for {{animalName}} misses that one. In select_animal,
 * subtitle is for several animals in one policy, while subtitle_alt_validation is for several
 * policies.
 */
export const lookup: Translations['features']['lookup'] = {
  animal_holder: {
    other_title: 'Nej, försäkringen står i någon annans namn',
    owner_title: 'Ja, försäkringen står i mitt namn',
    skip: 'Gör det senare',
    title: 'Är det du som har försäkringen för {{ animalName }} hos {{ insuranceName }}?',
  },
  animal_validation: {
    cant_connect_button: 'Försök igen senare',
    cant_connect_secondary_button: 'Fortsätt utan försäkring',
    cant_connect_subtitle:
      'Vänta några minuter och försök igen. Behöver du boka en tid så snart som möjligt kan du också fortsätta utan försäkring.',
    cant_connect_title: 'Vi når inte försäkringsbolaget',
    insurance_removed: 'Försäkringen är borttagen',
    something_wrong: 'Något gick fel',
    unable_validate_button: 'Lägg till försäkringen igen',
    unable_validate_button_no_valid_policy: 'Ändra djur och försäkring',
    unable_validate_secondary_button: 'Fortsätt utan försäkring',
    unable_validate_subtitle:
      'Se till att du väljer rätt försäkringsbolag och lägg till dina försäkringsuppgifter igen. Om du inte längre är försäkrad kan du fortsätta utan försäkring.',
    unable_validate_subtitle_no_valid_policy:
      'Vi fick kontakt med ditt försäkringsbolag men hittade ingen gällande försäkring för det här djurslaget.\nSe till att du väljer rätt försäkringsbolag och lägg till dina försäkringsuppgifter igen. Om du inte längre är försäkrad kan du fortsätta utan försäkring.',
    unable_validate_title: 'Försäkringen kunde inte bekräftas',
    without_insurance_button: 'Fortsätt',
    without_insurance_cancel: 'Avbryt',
    without_insurance_subtitle:
      'Tänk på att du betalar hela besöket själv. Du kan inte få pengarna tillbaka från ditt försäkringsbolag.',
    without_insurance_title: 'Vill du fortsätta utan försäkring?',
  },
  authenticate_bankid: {
    close_message: 'Ok',
    failed_qr: {
      subtitle: `Starta BankID-appen och skanna QR-koden. Se till att appen är uppdaterad. Om du saknar appen kan du installera den och skaffa ett BankID hos din bank: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'QR-koden kunde inte skannas',
    },
    irrelevant_qr: {
      subtitle: 'Något oväntat gick fel. Vänta några minuter och försök igen.',
      title: 'QR-koden går inte att använda',
    },
    skip: 'Bekräfta försäkringen senare',
    step1: 'Starta BankID-appen på telefonen eller surfplattan.',
    step2: 'Tryck på knappen för QR-kod i appen.',
    step3: 'Rikta kameran mot QR-koden här nedanför.',
    title: 'Försäkringstagaren ska göra så här',
  },
  bank_id: {
    button: 'Fortsätt',
    info: 'Vi använder försäkringstagarens personnummer för att hämta uppgifterna om djuret från försäkringsbolaget',
    other_info:
      'Försäkringsbolaget behöver Mobilt BankID för att bekräfta vem försäkringstagaren är. Följ instruktionerna i nästa steg.',
    skip: 'Gör det senare',
    title: 'Legitimera dig med BankID',
  },
  continue: 'Fortsätt',
  email_verification: {
    failed_message: 'Något gick fel',
    failed_title: 'Bekräftelsen misslyckades',
    info: 'Vi har skickat ett mejl till dig så att vi vet att adressen är din.',
    other_info: 'Titta i inkorgen och vid behov även i skräpposten. Följ länken i mejlet för att fortsätta.',
    resend_message: 'Vi har skickat mejlet igen',
    resend_title: 'Skickat igen',
    send_again: 'Skicka mejlet igen',
    title: 'Kolla din inkorg',
    verify_later: 'Bekräfta e-postadressen senare',
  },
  error_dialog_confirm: 'Ok',
  error_dialog_title: 'Något gick fel',
  insurance: {
    button: 'Gör det senare',
    no_insurance_companies: 'Vi hittade inga försäkringsbolag.',
    success_message: 'Försäkringen är tillagd',
    title: 'Välj ditt försäkringsbolag',
    verifying_insurance: 'Kontrollerar försäkringen\u00a0…',
  },
  insurance_lookup: {
    error: 'Vi hittade ingen försäkring',
    loading: 'Kontaktar försäkringsbolaget\u00a0…',
    success: 'Vi har kontakt med {{insuranceName}}',
  },
  invite_policy_holder: 'Bjud in försäkringstagaren',
  invite_policy_holder_screen: {
    description:
      'Du kan inte lägga till försäkringen eftersom den inte står i ditt namn. Be försäkringstagaren att lägga till djurets profil i Quilmar-appen och bjuda in dig som medägare. Den som inte har något konto behöver först ladda ner appen och skapa ett.',
    help_dialog_cancel_button: 'Avbryt',
    help_dialog_continue_button: 'Fortsätt',
    help_dialog_description:
      'Behöver du hjälp direkt kan du fortsätta utan att lägga till försäkringen. Vill du fortsätta utan försäkring och betala själv?',
    help_dialog_title: 'Fortsätt utan försäkring',
    help_now_button: 'Jag behöver hjälp nu',
    share_button: 'Dela appen med försäkringstagaren',
    share_message: `Hej! Kan du skapa ett konto hos Quilmar och en profil för {{pet}}, så att jag kan använda försäkringen?\n${contacts.appDownload}\n\nSå här gör du:\n1. Öppna länken och skapa ditt konto.\n2. Skapa en profil för {{pet}} och lägg till försäkringen.\n3. Svara ”Ja” på frågan om djuret har fler än en ägare och följ instruktionerna.`,
    title: 'Be försäkringstagaren att lägga till försäkringen',
    wait_button: 'Jag väntar på försäkringstagaren',
  },
  logout_action: 'Logga ut',
  no_integration: {
    add_policy: {
      subtitle: 'Vi kopplar ditt djur till försäkringen så att du får de förmåner som ingår.',
      title: 'Lägg till dina försäkringsuppgifter',
    },
    button: 'Nästa',
    dob_title: 'Födelsedatum',
    email_title: 'E-postadress',
    first_name_title: 'Förnamn',
    last_name_title: 'Efternamn',
    mobile_number_title: 'Mobilnummer',
    other_holder: {
      subtitle: 'Ange försäkringstagarens uppgifter så att vi kan bekräfta djurets försäkring.',
      title: 'Försäkringstagarens uppgifter',
    },
    policy_holder: {
      subtitle: 'Skriv uppgifterna som de står i försäkringsbrevet så att du får de förmåner som ingår.',
      title: 'Kontrollera dina försäkringsuppgifter',
    },
    policy_number_title: 'Försäkringsnummer',
    postal_code_title: 'Postnummer',
    skip: 'Gör det senare',
    ssn_title: 'Personnummer',
  },
  phone_verification: {
    failed_message: 'Telefonnumret stämmer inte',
    failed_resend_message: 'Koden kunde inte skickas igen',
    failed_resend_title: 'Koden skickades inte',
    failed_title: 'Bekräftelsen misslyckades',
    resend: 'Skicka PIN-koden igen',
    subtitle:
      'Det här är ett nytt nummer som behöver bekräftas först. Vi har skickat en sexsiffrig PIN-kod till numret. Skriv in den här nedanför.',
    success_message: 'Telefonnumret är bekräftat',
    success_title: 'Allt klart!',
    title: 'Bekräfta ditt nummer',
    wrong_otp: 'Koden stämmer inte',
  },
  retrieve_animals: 'Hämtar dina djur',
  retrieve_animals_button: 'Hämta dina försäkrade djur',
  select_animal: {
    in_use: {
      back: 'Gå tillbaka',
      continue: 'Fortsätt',
      subtitle: 'Djuret är kopplat till en annan profil. Välj ett annat djur eller fortsätt utan försäkringen.',
      title: 'Djuret har redan en profil',
    },
    not_found: {
      continue: 'Fortsätt',
      subtitle: 'Hör med {{insuranceName}} om din försäkring gäller.',
      title: 'Vi hittade inte ditt djur',
      website_redirect: 'Till försäkringsbolaget',
    },
    subtitle:
      'Vi hittade flera djur i din försäkring. För säkerhets skull, vilket av dem är {{animalName}}? Du kan lägga till de andra senare.',
    subtitle_alt_validation: 'Vi hittade flera försäkringar. För säkerhets skull, vilken av dem gäller {{animalName}}?',
    title: 'Vilket djur vill du fortsätta med?',
    title_alt_validation: 'Vi hittade inte försäkringen för {{animalName}}',
  },
  successfully_linked: {
    confirm_button: 'Jag förstår',
    coverage_info_title: 'Försäkringen är nu kopplad till {{petName}} och omfattar följande:',
    coverage_limited: '{{maxPerYear}} per år',
    coverage_unlimited: 'Obegränsat',
    main_title: 'Försäkringen är tillagd',
  },
}
