import type { Context } from 'hono'
import { appointments } from '../appointments/records'
import { fitsKey } from '../clinic/key'
import type { Owner } from '../owners'
import { vets, type Vet } from '../vets'

export interface VetTime {
  /** Which quarter of an hour since 1970 it is. */
  id: number
  startsAt: Date
  vet: Vet
}

export const minutesOfTime = 15
const quarterOfAnHour = minutesOfTime * 60_000
const quartersADay = 24 * 4
const daysAhead = 10

/** The vets take turns, day and night, and rest each fourth quarter of an hour. */
const vetTime = (id: number): VetTime | undefined => {
  const vet = vets[id % vets.length]
  return vet && id % 4 !== 3 ? { id, startsAt: new Date(id * quarterOfAnHour), vet } : undefined
}

const timesFrom = (first: number) => {
  const ids = Array.from({ length: daysAhead * quartersADay }, (_, index) => first + index)
  return ids.map(vetTime).filter(time => time !== undefined)
}

const currentQuarter = () => Math.floor(Date.now() / quarterOfAnHour)

/** From the next quarter of an hour but one: the owner still has to book, and to pay. */
export const timesAhead = () => timesFrom(currentQuarter() + 2)

interface Taken {
  /** Whose times they are; nobody's key takes them from everybody. */
  key?: string
  what: 'next' | 'today' | 'all'
  /** Of the next one, when it was taken. */
  id?: number
}

let taken: Taken[] = []

export const takeTimes = ({ key, what }: Omit<Taken, 'id'>) => {
  const takenBefore = taken.filter(one => one.key === key || one.key === undefined).map(({ id }) => id)
  const next = what === 'next' ? timesAhead().find(({ id }) => !takenBefore.includes(id)) : undefined
  taken.push({ key, what, id: next?.id })
  return next
}

export const giveTimesBack = (key?: string) => {
  taken = taken.filter(one => one.key !== key)
}

/** Those that concern whoever asks. */
const takenFrom = async (context: Context) => {
  const given = [...taken]
  const fits = await Promise.all(given.map(({ key }) => fitsKey(key, context)))
  return given.filter((_, index) => fits[index])
}

/** The vets find time for whoever asks. */
export const makeTimeFor = async (context: Context) => {
  const away = await takenFrom(context)
  taken = taken.filter(one => !away.includes(one))
}

/** The day at the owner's place, which the application names. */
const dayOf = (date: Date, context: Context) => {
  const timeZone = context.req.header('X-Timezone')
  return new Intl.DateTimeFormat('en-CA', { timeZone, dateStyle: 'short' }).format(date)
}

/**
 * Those of these times that this owner can still book. Each owner has the vets alone, so that journeys run side by side; the
 * clinic page plays the others, who take times away.
 */
const stillFree = async (times: VetTime[], { user }: Owner, context: Context) => {
  const away = await takenFrom(context)
  const today = dayOf(new Date(), context)
  const isTaken = ({ id, startsAt }: VetTime) =>
    away.some(
      one => one.what === 'all' || one.id === id || (one.what === 'today' && dayOf(startsAt, context) === today),
    )
  const booked = appointments
    .filter(({ ownerId, status }) => ownerId === user.id && status === 'booked')
    .map(({ booking }) => booking?.dateTime)
  return times.filter(time => !isTaken(time) && !booked.includes(time.startsAt.toISOString()))
}

export const freeTimesFor = (owner: Owner, context: Context) => stillFree(timesAhead(), owner, context)

/** A time that stood in the list can also be had when a quarter of an hour has begun since the list was loaded. */
export const findFreeTime = async (wantedId: number, owner: Owner, context: Context) =>
  (await stillFree(timesFrom(currentQuarter() + 1), owner, context)).find(({ id }) => id === wantedId)
