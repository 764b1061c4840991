import type { Words } from '../languages'

export const promoCodeWords: Words<'half' | 'free' | 'wrong'> = {
  en: { half: 'Half the price', free: 'A free consultation', wrong: 'This code is not valid.' },
  da: { half: 'Halv pris', free: 'En gratis konsultation', wrong: 'Koden er ikke gyldig.' },
  de: { half: 'Halber Preis', free: 'Ein kostenloser Termin', wrong: 'Dieser Code ist nicht gültig.' },
  fi: { half: 'Puoleen hintaan', free: 'Maksuton vastaanotto', wrong: 'Koodi ei kelpaa.' },
  fr: { half: 'Moitié prix', free: 'Une consultation gratuite', wrong: 'Ce code n’est pas valide.' },
  nb: { half: 'Halv pris', free: 'En gratis konsultasjon', wrong: 'Koden er ikke gyldig.' },
  sv: { half: 'Halva priset', free: 'Ett kostnadsfritt besök', wrong: 'Koden är inte giltig.' },
}
