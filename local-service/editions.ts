/*
 * Lists the editions and picks the one whose FLAVOUR equals the configured flavour, with quilmar
 * as the fallback when none matches.
 */
import { flavour } from '../editions/flavour'
import grelland from '../editions/grelland'
import quilmar from '../editions/quilmar'
import quilmarSE from '../editions/quilmarSE'
import rozozedoz from '../editions/rozozedoz'
import wenlo from '../editions/wenlo'

export const editions = [quilmar, quilmarSE, grelland, wenlo, rozozedoz]

/** The one that is being developed. */
export const runningEdition = editions.find(({ FLAVOUR }) => FLAVOUR === flavour) ?? quilmar
