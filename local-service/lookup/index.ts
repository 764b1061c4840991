/*
 * Joins the partner and BankID routes under their paths, and hands both sections for the clinic to
 * the application.
 */
import { Hono } from 'hono'
import type { Feature } from '../feature'
import { bankIdOrderRoutes, bankIdSection } from './bank-id-orders'
import { insurerSection } from './insurer-section'
import { partnerRoutes } from './partners'

export const lookup: Feature = {
  clinic: [insurerSection, bankIdSection],
  routes: new Hono().route('/api/v2/partners', partnerRoutes).route('/identity/login/bankid/qr', bankIdOrderRoutes),
}
