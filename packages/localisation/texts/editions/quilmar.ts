/*
 * Lists the few texts per language that this edition words differently from the common catalogs.
 * grelland.ts spreads the same object, so a language added here turns up there too unless that
 * module names it itself.
 */
import type { EditionTexts } from './edition-texts'

/**
 * One object serves en_GB and en_US alike; give each its own copy before wording them differently.
 */
const english = {
  features: {
    identity: { authentication_button: 'Sign in', welcome_preamble: 'Next video appointment: {{time}}' },
    login: { title: 'Login Quilmar!' },
  },
}

/**
 * A language may be left out, since EditionTexts is partial; it then has no changes of its own.
 */
export const editionTexts: EditionTexts = {
  da_DK: {
    features: {
      identity: { authentication_button: 'Log ind', welcome_preamble: 'Næste videokonsultation: {{time}}' },
    },
  },
  de_DE: { features: { identity: { welcome_preamble: 'Nächster Videotermin: {{time}}' } } },
  en_GB: english,
  en_US: english,
  fi_FI: { features: { identity: { welcome_preamble: 'Seuraava vapaa aika: {{time}}' } } },
  nb_NO: { features: { identity: { welcome_preamble: 'Neste videokonsultasjon: {{time}}' } } },
  sv_SE: {
    features: { cases: { book_follow_up: 'Boka tid för uppföljning' }, login: { title: 'Logga in på Quilmar' } },
  },
}
