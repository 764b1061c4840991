/*
 * Serves a signed-in owner the journals of past consultations: as data, as a PDF, with recommended
 * products, and with the prescription card. Most handlers start from findJournalOf, which yields
 * the journal along with its appointment, because a journal lives inside its appointment and has
 * no table here. Reading a journal does not mark it as read; that takes the separate PUT.
 */
import { Hono } from 'hono'
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { showJournal } from '../appointments/show-appointment'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn, type Owner } from '../owners'
import { notFound } from '../refusal'
import { vetName } from '../vets'
import { prescriptions, recommendations } from './advice'
import { writePdf } from './pdf'
import { showProducts } from './products'

/**
 * Someone else's journal and one that does not exist give the same refusal. The journal is
 * returned on its own as well, so that callers need not check it for null again.
 */
const findJournalOf = ({ user }: Owner, journalId: number) => {
  const appointment = appointments.find(({ ownerId, journal }) => ownerId === user.id && journal?.id === journalId)
  if (!appointment?.journal) throw notFound('journal')
  return { appointment, journal: appointment.journal }
}

export const journalRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/:id', context => {
    const { journal, appointment } = findJournalOf(context.get('owner'), pathNumber(context, 'id'))
    return context.json({ data: showJournal(journal, appointment, context) })
  })
  .get('/:id/download', context => {
    const { journal, appointment } = findJournalOf(context.get('owner'), pathNumber(context, 'id'))
    // The first two lines form the heading and the texts follow in reading order. The prescription
    // is not among them.
    const lines = [
      `Journal of ${animals.find(({ id }) => id === appointment.animalId)?.name}`,
      `Signed by ${vetName(journal.vet)} on ${journal.signedAt.slice(0, 10)}`,
      ...[journal.anamnesis, journal.currentStatus, journal.diagnosis, journal.treatment, journal.recommendation],
    ]
    // Tags become spaces, so words on both sides of a line break stay apart, and trim removes the
    // spaces left by the outer paragraph. The font could only draw the tags as plain characters.
    return context.body(writePdf(lines.map(line => line.replace(/<[^>]+>/g, ' ').trim())), 200, {
      'Content-Type': 'application/pdf',
    })
  })
  .get('/:id/products', context => {
    const { user } = context.get('owner')
    const { journal, appointment } = findJournalOf(context.get('owner'), pathNumber(context, 'id'))
    const recommendation = recommendations.find(({ journalId }) => journalId === journal.id)
    // A journal whose vet recommended nothing has no entry here, and the answer is a refusal, not
    // an empty list.
    if (!recommendation) throw notFound('recommendation')
    const { productCount } = recommendation
    const { booking } = appointment
    return context.json({ data: showProducts({ booking, productCount, countryId: user.countryId }, context) })
  })
  .get('/prescriptions/:id', context => {
    const { user } = context.get('owner')
    const id = pathNumber(context, 'id')
    // Here the id is that of the prescription, not of a journal, so the owner is checked on the
    // record itself and findJournalOf is not used.
    const prescription = prescriptions.find(known => known.id === id && known.ownerId === user.id)
    if (!prescription) throw notFound('prescription')
    const { text, signedAt } = prescription
    return context.json({
      data: { prescription: text, journal: { signedAt } },
      // Its texts are keys of the application's own.
      meta: {
        prescriptionCard: {
          id: `prescription-${id}`,
          title: 'content_cards.prescription.title',
          cardDescription: 'content_cards.prescription.description',
          domain: 'content_cards.prescription.call_to_action',
          icon: 'PrescriptionPillIcon',
          url: 'https://www.quilmar.example/pharmacy',
        },
      },
    })
  })
  .put('/:id/read', context => {
    const { journal, appointment } = findJournalOf(context.get('owner'), pathNumber(context, 'id'))
    // The unread mark is kept in two places, on the journal and among the appointment's events,
    // and both have to go. The timeline reads the first and then stops calling the journal new.
    // Repeating the request changes nothing more.
    journal.isUnread = false
    appointment.events = appointment.events.filter(event => event !== 'journal')
    return context.json({ data: null })
  })
