import { Hono, type Context } from 'hono'
import { receiveAsAsked } from '../clinic/uploads'
import { flag, pathNumber, readBody, readFields, text } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import { createTable, nextId } from '../tables'
import { expectFile, fileUrl, hasArrived, removeFile, storeFile } from '../uploads'
import { findAppointmentOf } from './appointments'

interface Medium {
  id: number
  ownerId: number
  appointmentId: number
  kind: 'image' | 'video'
  name: string
  /** Where the file lies. */
  secret: string
  uploadedAt: string
  /** Of a video; photos have none. */
  durationSeconds?: number
  /** A video counts once its upload was reported. */
  isComplete: boolean
}

const media = createTable<Medium>()

/** What was shown for one appointment goes on with another. */
export const moveMedia = (fromAppointmentId: number, toAppointmentId: number) => {
  for (const medium of media) if (medium.appointmentId === fromAppointmentId) medium.appointmentId = toAppointmentId
}

export const hasMedium = (appointmentId: number, mediumId: number) =>
  media.some(medium => medium.id === mediumId && medium.appointmentId === appointmentId && medium.isComplete)

const most = { image: 6, video: 1 }
const mostPhotoBytes = 10 * 1024 * 1024

const mediaOf = (context: Context<SignedIn>, kind: Medium['kind']) => {
  const { id } = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
  return media.filter(medium => medium.appointmentId === id && medium.kind === kind && medium.isComplete)
}

const show = ({ id, name, secret, uploadedAt, durationSeconds }: Medium, context: Context) => ({
  id,
  name,
  url: fileUrl(context, secret),
  uploaded_at: uploadedAt,
  ...(durationSeconds !== undefined && { attributes: { duration: durationSeconds } }),
})

const add = (context: Context<SignedIn>, medium: Pick<Medium, 'kind' | 'name' | 'secret' | 'isComplete'>) => {
  const { id: appointmentId, ownerId } = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
  const added: Medium = { id: nextId(), ownerId, appointmentId, uploadedAt: new Date().toISOString(), ...medium }
  media.push(added)
  return added
}

const refuseMore = (context: Context<SignedIn>, kind: Medium['kind']) => {
  if (mediaOf(context, kind).length >= most[kind])
    throw new Refusal(409, 'TOO_MANY_FILES', 'This appointment has as many files as it can hold.')
}

const find = (context: Context<SignedIn>) => {
  const { id: appointmentId } = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
  const medium = media.find(
    ({ id, ...its }) => id === pathNumber(context, 'file') && its.appointmentId === appointmentId,
  )
  if (!medium) throw notFound('file')
  return medium
}

const remove = (context: Context<SignedIn>) => {
  const medium = find(context)
  media.splice(media.indexOf(medium), 1)
  removeFile(medium.secret)
  return context.json({ data: null })
}

/** What the owner shows the vet. Photos come with the request, a video goes to an address of its own. */
export const mediaRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/:id/images', context => context.json({ data: mediaOf(context, 'image').map(image => show(image, context)) }))
  .post('/:id/images', async context => {
    refuseMore(context, 'image')
    await receiveAsAsked(context, context.get('owner').user.id)
    const { image } = await context.req.parseBody()
    if (!(image instanceof File) || image.size === 0 || image.size > mostPhotoBytes)
      throw new Refusal(422, 'PHOTO_REFUSED', 'The photo is missing or too large.')
    const secret = storeFile(context.get('owner').user.id, image, await image.arrayBuffer())
    return context.json(
      { data: show(add(context, { kind: 'image', name: image.name, secret, isComplete: true }), context) },
      201,
    )
  })
  .delete('/:id/images/:file', remove)
  .get('/:id/videos', context => context.json({ data: mediaOf(context, 'video').map(video => show(video, context)) }))
  .post('/:id/videos/upload/url', async context => {
    refuseMore(context, 'video')
    const { attributes } = readFields(await readBody(context), {
      attributes: value =>
        readFields(value, { duration: seconds => (typeof seconds === 'number' ? seconds : undefined) }),
    })
    const { mimeType = '' } = readFields(context.req.query(), { mimeType: text() })
    const secret = expectFile(context.get('owner').user.id, mimeType)
    const video = add(context, { kind: 'video', name: 'video', secret, isComplete: false })
    video.durationSeconds = attributes?.duration ?? 0
    return context.json({ id: video.id, url: fileUrl(context, secret) }, 201)
  })
  .put('/:id/videos/:file/status', async context => {
    const { success } = readFields(await readBody(context), { success: flag }, ['success'])
    if (!success) return remove(context)
    const video = find(context)
    if (!hasArrived(video.secret)) throw new Refusal(409, 'FILE_MISSING', 'The video has not arrived.')
    video.isComplete = true
    return context.json({ data: null })
  })
  .delete('/:id/videos/:file', remove)
