/*
 * Follows a journal through the whole application, from the list of cases to the phone's share
 * sheet, and looks into the file handed over. The appointment, an hour in the past, and its
 * journal are made in the local service before the owner's token is kept and the application is
 * drawn.
 */
import { Root } from '~/App/root'
import { app as service } from '~/local-service/app'
import { userToken } from '~/packages/service-access'
import { askedOfPhone, close, find, happen, native, open, press } from './owner-hands'

native.service = request => service.fetch(request)

const ask = async (operation: string, body: object) => {
  const answer = await service.request(`/clinic/${operation}`, { method: 'POST', body: JSON.stringify(body) })
  return (await answer.json()) as { token: string; appointments: { id: number }[] }
}

afterAll(close)

test('a journal is handed over as a PDF, to be kept or sent', async () => {
  const { token, appointments } = await ask('owners', {
    animals: [{ name: 'Rex' }],
    appointments: [{ animal: 'Rex', startsInMinutes: -60 }],
  })
  await ask('journal', { appointmentId: appointments[0]!.id, diagnosis: 'An upset stomach.' })
  await userToken.set(token)
  await open(<Root />)
  await press('TabNavigationItem_Cases')
  await press('CaseListItem')
  await press('journal')
  await find('AppointmentJournal')
  await press('SavePdfButton')
  // No view tells when the PDF is ready, so the noted asks are polled. With at least 10 ms a
  // round, 500 rounds give it five seconds or more.
  for (let tries = 0; tries < 500 && askedOfPhone('share').length === 0; tries++) await happen()

  // The empty default lets a missing share fail at the expectation below and not while unpacking.
  const [[address, content] = []] = askedOfPhone('share')
  expect(address).toMatch(/\/Journal-Rex-\d{4}-\d\d-\d\d\.pdf$/)
  // The double of the sharing adds the file's content to the address. With the `s` flag the dot
  // also matches the line breaks within the PDF.
  expect(content).toMatch(/^%PDF.*An upset stomach\./s)
})
