/*
 * Prices appointments, opens checkouts and plays the payment provider's page. The signed-in route
 * stores a checkout with price, language and chosen outcome, and hands out an address with its
 * secret. The checkout routes find it by that secret alone and draw the page that fits. A payment
 * books the time held for the appointment, so the hold has to stand both when the checkout is
 * opened and when the card is sent.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { findAppointmentOf } from '../appointments/appointments'
import { appointments, type Appointment } from '../appointments/records'
import { pathNumber, readBody, readFields, text, wholeNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import { costOf } from '../services/cost-of'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { createTable } from '../tables'
import { drawCardForm, drawLapsed, drawPaid, drawRefused } from './checkout-page'
import { bookHeldTime, findHold, isHeld } from './holds'
import { outcomeFor, type Outcome } from './payment-section'
import { refuseUnlessPending } from './reservations'

const stripe = { key: 'stripe', name: 'Stripe' }
const kustom = { key: 'kustom', name: 'Klarna' }
/**
 * These countries get `kustom`, all other numbers `stripe`.
 */
const nordicMarkets = [208, 246, 578, 752]

interface Checkout {
  ownerId: number
  appointmentId: number
  /** Whoever knows it may pay. */
  secret: string
  /**
   * Fixed when the checkout is created, like the price and the language.
   */
  outcome: Outcome
  isPaid?: boolean
  language: string
  service: string
  amount: number
  currencyCode: string
}

const checkouts = createTable<Checkout>()

/**
 * Any checkout of the appointment counts, so one opened twice can still be paid only once.
 */
const isPaid = ({ id }: Appointment) => checkouts.some(({ appointmentId, isPaid }) => isPaid && appointmentId === id)

export const paymentRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/price', context => {
    const readers = {
      service: wholeNumber(),
      animal: wholeNumber(),
      country: wholeNumber(),
      promoCodeIdentifier: text(50),
    }
    const asked = readFields(context.req.query(), readers, ['service', 'animal', 'country'])
    const wanted = { serviceId: asked.service, animalId: asked.animal, countryId: asked.country }
    return context.json(costOf(context, wanted, asked.promoCodeIdentifier))
  })
  .get('/psp/:countryId/config', context =>
    context.json(nordicMarkets.includes(pathNumber(context, 'countryId')) ? kustom : stripe),
  )
  .post('/psp/appointment/:id/checkout', async context => {
    const owner = context.get('owner')
    const appointment = findAppointmentOf(owner, pathNumber(context, 'id'))
    const { promoCodeIdentifier } = readFields(await readBody(context), { promoCodeIdentifier: text(50) })
    refuseUnlessPending(appointment)
    // With the outcome `late` an appointment is paid but still pending for ten seconds, which the
    // check above lets through.
    if (isPaid(appointment)) throw new Refusal(409, 'APPOINTMENT_ALREADY_PAID', 'This appointment is already paid.')
    // Called for its refusal only: without a standing hold there is nothing to pay for.
    findHold(appointment)
    const { amount, currency } = costOf(context, appointment, promoCodeIdentifier)
    if (amount === 0) throw new Refusal(409, 'NOTHING_TO_PAY', 'This consultation costs nothing.')

    const outcome = await outcomeFor(context)
    const secret = randomUUID()
    const language = requestLanguage(context)
    const service = findService(appointment.serviceId)
    checkouts.push({
      ownerId: owner.user.id,
      appointmentId: appointment.id,
      secret,
      outcome,
      language,
      service: service ? showService(service, language).name : '',
      amount,
      currencyCode: currency.currency_code,
    })
    // With `no-page` the checkout is stored all the same; only its address is withheld.
    return context.json({
      checkoutUrl: outcome === 'no-page' ? null : new URL(`/checkout/${secret}`, context.req.url).href,
    })
  })

/**
 * An unknown secret and a vanished appointment get the same answer.
 */
const findCheckout = (secret: string) => {
  const checkout = checkouts.find(one => one.secret === secret)
  const appointment = appointments.find(({ id }) => id === checkout?.appointmentId)
  if (!checkout || !appointment) throw notFound('checkout')
  return { checkout, appointment }
}

/**
 * Looks at the last four characters, so spaces between the groups don't matter.
 */
const refusedCard = /0002$/
const LATE_MS = 10_000

/** The page that tells the application, also when it is loaded again: nobody pays twice. */
const showPaid = (checkout: Checkout) => {
  const complete = { type: 'PaymentComplete', payload: { appointment_id: checkout.appointmentId } }
  return drawPaid(checkout, checkout.outcome === 'untold' ? [] : [complete])
}

/** The page of the payment provider. */
export const checkoutRoutes = new Hono()
  .get('/:secret', context => {
    const { checkout, appointment } = findCheckout(context.req.param('secret'))
    // Asked before the hold, because booking ends the hold and a paid appointment would then look
    // lapsed.
    if (isPaid(appointment)) return context.html(showPaid(checkout))
    return context.html(isHeld(appointment) ? drawCardForm(checkout) : drawLapsed(checkout))
  })
  .post('/:secret', async context => {
    const { checkout, appointment } = findCheckout(context.req.param('secret'))
    const { number } = await context.req.parseBody()
    const { outcome } = checkout
    // Nothing is awaited from here on, so two requests sent at once can't both find the
    // appointment unpaid.
    if (isPaid(appointment)) return context.html(showPaid(checkout))
    if (!isHeld(appointment)) return context.html(drawLapsed(checkout))
    if (outcome === 'not-created') return context.html(drawRefused(checkout, 'PSP.GP.TRN-CREATE'))
    // A refusal leaves checkout and hold as they were, so another card can be tried while the hold
    // stands.
    if (outcome === 'refused' || (typeof number === 'string' && refusedCard.test(number)))
      return context.html(drawRefused(checkout, 'card_declined'))
    checkout.isPaid = true
    // The hold may have ended by then, and `findHold` would throw where no request is left to
    // answer, so `isHeld` is asked again. `unref` lets the process exit without waiting for the
    // timer.
    if (outcome === 'late') setTimeout(() => isHeld(appointment) && bookHeldTime(appointment), LATE_MS).unref()
    else bookHeldTime(appointment)
    return context.html(showPaid(checkout))
  })
