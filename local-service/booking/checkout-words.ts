/*
 * Holds the texts of the checkout pages in seven languages, each with the same eleven keys. A page
 * fetches the set for its language once, with `wordsFor`, and puts the words into its markup. They
 * are plain text: `html` escapes them, so a tag written here would show as characters.
 */
import type { Words } from '../languages'

/**
 * `paid`, `refused` and `lapsed` each serve as the title of a page and as its heading, and `pay`
 * as the title of the form and the text of its button, so each has to make sense alone. `paidInfo`
 * and `lapsedInfo` stand below their headings as a second sentence.
 */
type Key =
  | 'back'
  | 'cardNumber'
  | 'expires'
  | 'lapsed'
  | 'lapsedInfo'
  | 'nameOnCard'
  | 'paid'
  | 'paidInfo'
  | 'pay'
  | 'refused'
  | 'securityCode'

/**
 * `{price}` has to stay as it is in each `pay`, since `drawCardForm` replaces exactly that text,
 * and only where it first occurs. It may stand wherever the language wants it: with a price of
 * £49.00, English gives "Pay £49.00" and German "£49.00 bezahlen". `lapsedInfo` can say that
 * nothing was paid because the routes look for a payment before they draw the lapsed page.
 */
export const checkoutWords: Words<Key> = {
  en: {
    back: 'Back to your booking',
    cardNumber: 'Card number',
    expires: 'Expires',
    lapsed: 'This time is no longer held for you',
    lapsedInfo: 'You have not paid anything.',
    nameOnCard: 'Name on card',
    paid: 'Thank you, you have paid',
    paidInfo: 'Please wait a moment.',
    pay: 'Pay {price}',
    refused: 'The card was refused',
    securityCode: 'Security code',
  },
  da: {
    back: 'Tilbage til din booking',
    cardNumber: 'Kortnummer',
    expires: 'Udløber',
    lapsed: 'Denne tid er ikke længere reserveret til dig',
    lapsedInfo: 'Du har ikke betalt noget.',
    nameOnCard: 'Navn på kortet',
    paid: 'Tak, du har betalt',
    paidInfo: 'Vent et øjeblik.',
    pay: 'Betal {price}',
    refused: 'Kortet blev afvist',
    securityCode: 'Sikkerhedskode',
  },
  de: {
    back: 'Zurück zur Buchung',
    cardNumber: 'Kartennummer',
    expires: 'Gültig bis',
    lapsed: 'Dieser Termin ist nicht mehr für dich reserviert',
    lapsedInfo: 'Du hast nichts bezahlt.',
    nameOnCard: 'Name auf der Karte',
    paid: 'Danke, du hast bezahlt',
    paidInfo: 'Einen Moment bitte.',
    pay: '{price} bezahlen',
    refused: 'Die Karte wurde abgelehnt',
    securityCode: 'Prüfnummer',
  },
  fi: {
    back: 'Takaisin varaukseen',
    cardNumber: 'Kortin numero',
    expires: 'Voimassa',
    lapsed: 'Aika ei ole enää varattuna sinulle',
    lapsedInfo: 'Et ole maksanut mitään.',
    nameOnCard: 'Nimi kortissa',
    paid: 'Kiitos, maksu on suoritettu',
    paidInfo: 'Odota hetki.',
    pay: 'Maksa {price}',
    refused: 'Kortti hylättiin',
    securityCode: 'Turvakoodi',
  },
  fr: {
    back: 'Retour à votre réservation',
    cardNumber: 'Numéro de carte',
    expires: 'Expire',
    lapsed: 'Cette heure ne vous est plus réservée',
    lapsedInfo: 'Vous n’avez rien payé.',
    nameOnCard: 'Nom sur la carte',
    paid: 'Merci, vous avez payé',
    paidInfo: 'Un instant, s’il vous plaît.',
    pay: 'Payer {price}',
    refused: 'La carte a été refusée',
    securityCode: 'Code de sécurité',
  },
  nb: {
    back: 'Tilbake til bestillingen',
    cardNumber: 'Kortnummer',
    expires: 'Utløper',
    lapsed: 'Denne tiden er ikke lenger holdt av til deg',
    lapsedInfo: 'Du har ikke betalt noe.',
    nameOnCard: 'Navn på kortet',
    paid: 'Takk, du har betalt',
    paidInfo: 'Vent litt.',
    pay: 'Betal {price}',
    refused: 'Kortet ble avvist',
    securityCode: 'Sikkerhetskode',
  },
  sv: {
    back: 'Tillbaka till bokningen',
    cardNumber: 'Kortnummer',
    expires: 'Giltigt till',
    lapsed: 'Den här tiden är inte längre reserverad för dig',
    lapsedInfo: 'Du har inte betalat något.',
    nameOnCard: 'Namn på kortet',
    paid: 'Tack, du har betalat',
    paidInfo: 'Vänta ett ögonblick.',
    pay: 'Betala {price}',
    refused: 'Kortet nekades',
    securityCode: 'Säkerhetskod',
  },
}
