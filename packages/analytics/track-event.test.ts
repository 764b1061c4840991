/*
 * Sends events through the tracker and reads what the development record kept for each service.
 * The record is global, so tests that count events must clear it first.
 */
import { initializeMixpanel } from './product-analytics'
import { EventType, handleEventTracker, sendEventUnknownData } from './track-event'

test('both services learn of an event; product analytics alone gets ids as texts', async () => {
  await initializeMixpanel('token')
  handleEventTracker('booking_cancelled', { appointment_id: 12, pets: ['Bo'], reason: undefined })
  const properties = { eventName: 'booking_cancelled', appointment_id: 12, pets: '["Bo"]' }
  expect(globalThis.developmentRecord).toMatchObject({
    appAnalytics: [{ name: 'booking_cancelled', properties }],
    productAnalytics: [{ name: 'booking_cancelled', properties: { ...properties, appointment_id: '12' } }],
  })
})

const namesOfEvents = () => globalThis.developmentRecord?.appAnalytics?.map(({ name }) => name) ?? []

// In "VIPOffer2Pets" a break goes in after "2" and before "Offer", giving "vip_offer2_pets" plus
// the suffix of the event type. A name that is not a text records nothing.
test.each([
  ['AppointmentReminder', ['appointment_reminder_receive']],
  ['VIPOffer2Pets', ['vip_offer2_pets_receive']],
  [5, []],
])('a push message that names %p is recorded as %p', (eventName, names) => {
  globalThis.developmentRecord = undefined
  sendEventUnknownData({ eventName }, EventType.RECEIVE)
  expect(namesOfEvents()).toEqual(names)
})
