/*
 * Builds the data of an incoming-call push message and sends it to the push tokens of the
 * appointment's owner. The appointment leads to the owner, the animal and the market, from which
 * come the language and the analytics fields. The caller starts the call first, because the
 * message carries that call's uuid.
 */
import type { Context } from 'hono'
import { animals } from '../animals/records'
import type { Appointment } from '../appointments/records'
import { countries } from '../countries'
import { wordsFor, type Words } from '../languages'
import { owners } from '../owners'
import { pictureUrl } from '../picture-url'
import { sendToPages } from '../push/pages'
import { findService } from '../services/records'
import { issueCallSecret } from '../tokens'
import { vetName, type Vet } from '../vets'

/**
 * Keyed by bare language codes, while the markets in `countries` list locales such as `da_DK`.
 */
const words: Words<'description' | 'accept' | 'decline'> = {
  en: { description: 'Incoming video call', accept: 'Answer', decline: 'Decline' },
  da: { description: 'Indgående videoopkald', accept: 'Besvar', decline: 'Afvis' },
  de: { description: 'Eingehender Videoanruf', accept: 'Annehmen', decline: 'Ablehnen' },
  fi: { description: 'Saapuva videopuhelu', accept: 'Vastaa', decline: 'Hylkää' },
  fr: { description: 'Appel vidéo entrant', accept: 'Répondre', decline: 'Refuser' },
  nb: { description: 'Innkommende videosamtale', accept: 'Svar', decline: 'Avvis' },
  sv: { description: 'Inkommande videosamtal', accept: 'Svara', decline: 'Avvisa' },
}

/** Lets every page ring that the owner is signed in on. Tells how many that were. */
export const ring = async (uuid: string, appointment: Appointment, vet: Vet, context: Context) => {
  const owner = owners.find(({ user }) => user.id === appointment.ownerId)
  const animal = animals.find(({ id }) => id === appointment.animalId)
  const market = countries.find(({ id }) => id === owner?.user.countryId)
  // `||` passes over an empty language too. An owner without one in market 578 gets `nb_NO`, the
  // first of that market's list.
  const { description, accept, decline } = wordsFor(words, owner?.language || market?.languages[0] || '')
  // Numbers and missing values go as strings: appointment 12 becomes `'12'`, and an animal that
  // isn't found gives `''`.
  const data = {
    callNotification: '1',
    uuid,
    appointmentId: String(appointment.id),
    vetDisplayName: vetName(vet),
    vetAvatar: pictureUrl(context, vet.picture),
    description,
    accept_btn: accept,
    decline_btn: decline,
    jwt: await issueCallSecret(appointment.id),
    pusherAppKey: 'local',
    pusherAuthEndpoint: '/api/v2/broadcasting/auth',
    url: '',
    analytics_pet_type: animal?.type ?? '',
    analytics_insurance_partner: animal?.insuranceCompany?.name ?? '',
    analytics_service_type: findService(appointment.serviceId)?.key ?? '',
  }
  // Without an owner the list of receivers is empty, so the call still resolves instead of
  // throwing.
  return sendToPages({ message: { data } }, owner?.pushTokens.map(({ token }) => token) ?? [])
}
