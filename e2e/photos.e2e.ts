import type { Page, Route } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { pressTwice } from './press-twice'

test.use({ ownerHas: { animals: [{ name: 'Bella' }] } })

const openPhotoQuestion = async (page: Page) => {
  await page.goto('/services/1/826')
  await page.getByTestId('ServiceDetailsScreenBookButton').click()
  await page.getByTestId('TriageWelcomeScreenSubmit').click()
  await page.getByText('Limping or pain').click()
  await page.getByText('Feels warm').click()
  await page.getByTestId('MultipleChoiceScreenSubmitButton').click()
  await page.getByTestId('NumericInputScreenInput').fill('1')
  await page.getByTestId('NumericInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextInputAnswer').fill('Grass')
  await page.getByTestId('FreeTextInputScreenSubmit').click()
  await page.getByTestId('TriageFreeTextAreaAnswer').fill('It began after our walk.')
  await page.getByTestId('FreeTextAreaScreenSubmit').click()
  await expect(page.getByTestId('AddMediaButton')).toBeEnabled()
}

const PLACE = 'Exif\0\0taken at the owner’s home'

/** A photo as a phone's camera writes it: large, and with the place where it was taken. */
const takePhoto = async (page: Page, color: string) => {
  const picture = await page.evaluate(color => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 2000, height: 1500 })
    const context = canvas.getContext('2d')!
    context.fillStyle = color
    context.fillRect(0, 0, canvas.width, canvas.height)
    return canvas.toDataURL('image/jpeg').replace(/^.*,/, '')
  }, color)
  const bytes = Buffer.from(picture, 'base64')
  const place = Buffer.from(PLACE)
  const mark = Buffer.from([0xff, 0xe1, 0, place.length + 2])
  return Buffer.concat([bytes.subarray(0, 2), mark, place, bytes.subarray(2)])
}

const add = async (page: Page, name: string, mimeType: string, buffer: Buffer) => {
  await page.getByTestId('AddMediaButton').click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('MediaPickerOptionLibrary').click()
  await (await chooser).setFiles({ name, mimeType, buffer })
}

const addFilm = (page: Page) => add(page, 'film.MOV', 'video/quicktime', Buffer.from('a film'))

const cells = (page: Page) => page.getByRole('listitem')
const spinners = (page: Page) => page.getByTestId(/^MediaGridItem-.*-loading-container$/)

test('two photos go out at once, without their place, and are looked at closely', async ({
  page,
  request,
  owner: _owner,
}) => {
  await openPhotoQuestion(page)
  const held: Route[] = []
  await page.route(/\/images$/, route => (route.request().method() === 'POST' ? held.push(route) : route.continue()))

  await add(page, 'paw.jpg', 'image/jpeg', await takePhoto(page, 'tan'))
  await add(page, 'leg.jpg', 'image/jpeg', await takePhoto(page, 'teal'))
  await expect(spinners(page)).toHaveCount(2)
  await expect.poll(() => held.length).toBe(2)
  await held[1]?.continue()
  await expect(spinners(page)).toHaveCount(1)
  await expect(page.getByTestId('MediaUploadScreenNext')).toBeDisabled()
  await held[0]?.continue()
  await expect(page.getByTestId('MediaUploadScreenNext')).toBeEnabled()
  await expect(cells(page)).toHaveCount(2)
  await expectAccessible(page.getByTestId('MediaUploadScreen'))

  await page.getByRole('button', { name: 'Images 2' }).click()
  await expect(page.getByText('1 of 2')).toBeVisible() // it arrived before the other
  const pages = page.getByTestId('MediaPreviewCarousel')
  const kept = await request.get(String(await pages.locator('img').first().getAttribute('src')))
  expect((await kept.body()).subarray(0, 3).toString('hex')).toBe('ffd8ff') // a photo
  expect((await kept.body()).includes('taken at')).toBe(false)
  await pages.evaluate(element => (element.scrollLeft = element.scrollWidth))
  await expect(page.getByText('2 of 2')).toBeVisible()
  await page.goBack()

  const answered = page.waitForRequest(/triage\/next/)
  await page.getByTestId('MediaUploadScreenNext').click()
  expect((await answered).postDataJSON()).toMatchObject({ answers: [{ isImage: true }, { isImage: true }] })
  await expect(page.getByTestId('RecommendationScreenTitle')).toBeVisible()
})

test('an upload that fails is told once; a video’s expired address is replaced, and a slow one taken back', async ({
  page,
  request,
  owner: _owner,
  clinic,
  clinicKey,
}) => {
  const fail = (failure: object) => request.post(`${clinic}/failures`, { data: { ...failure, key: clinicKey } })
  await openPhotoQuestion(page)

  await fail({ kind: '422', path: '/api/v2/appointments/*', method: 'POST', times: 1 })
  await add(page, 'paw.jpg', 'image/jpeg', await takePhoto(page, 'tan'))
  await expect(page.getByRole('dialog')).toHaveText(/Upload failed/)
  await page.getByTestId('ConfirmDialogButton').click()
  await expect(cells(page)).toHaveCount(0)

  await fail({ kind: 'offline', path: '/api/v2/appointments/*', method: 'POST', times: 1 })
  await add(page, 'paw.jpg', 'image/jpeg', await takePhoto(page, 'tan'))
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByRole('dialog')).toHaveCount(0) // it was told once
  await expect(cells(page)).toHaveCount(0)

  await fail({ kind: '401', path: '/uploads/*', method: 'PUT', times: 1 })
  await addFilm(page)
  await expect(cells(page)).toHaveCount(1)
  await expect(page.getByTestId('MediaUploadScreenNext')).toBeEnabled()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('button', { name: 'Remove' }).click()
  await expect(cells(page)).toHaveCount(0)

  await fail({ kind: 'slow', seconds: 20, path: '/uploads/*', method: 'PUT', times: 1 })
  await addFilm(page)
  await expect(spinners(page)).toHaveCount(1)
  await page.getByRole('button', { name: 'Remove' }).click()
  await expect(cells(page)).toHaveCount(0)
  await expect(page.getByTestId('MediaUploadScreenNext')).toBeEnabled()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('two presses on a photo’s cross remove that photo alone, and a removal whose answer got lost holds nobody up', async ({
  page,
  owner: _owner,
}) => {
  const listed = page.waitForRequest(/\/images$/)
  await openPhotoQuestion(page)
  const photos = (await listed).url()
  for (const name of ['paw.jpg', 'leg.jpg', 'ear.jpg']) {
    await add(page, name, 'image/jpeg', await takePhoto(page, 'tan'))
    await expect(page.getByTestId('MediaUploadScreenNext')).toBeEnabled()
  }
  await expect(cells(page)).toHaveCount(3)
  const crosses = page.getByRole('button', { name: 'Remove' })
  await pressTwice(crosses.first())
  await page.waitForTimeout(1000) // what a second press removes would have gone by then
  await expect(cells(page)).toHaveCount(2)

  await page.route(
    `${photos}/*`,
    async route => {
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
  await crosses.first().click()
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(cells(page)).toHaveCount(1)
  await page.getByTestId('MediaUploadScreenNext').click()
  await expect(page.getByTestId('RecommendationScreenTitle')).toBeVisible()
})
