import type { Context, Hono } from 'hono'
import type { ClinicSection } from './clinic/section'
import type { Reader } from './fields'
import type { Owner } from './owners'

/** What a new owner can begin with, from a journey or a test. */
export interface Belonging {
  read: Reader<unknown>
  /** What it gives stands in the answer, so that a test knows the ids. */
  add: (owner: Owner, value: unknown) => unknown
}

export const belonging = <Value>(read: Reader<Value>, add: (owner: Owner, value: Value) => unknown): Belonging => ({
  read,
  add: (owner, value) => add(owner, value as Value),
})

/** What one feature adds to the service. */
export interface Feature {
  /** What answers, each under its whole address. */
  routes?: Hono
  /** Its part of the page on which a person plays the other side. */
  clinic?: ClinicSection[]
  /** Gives the demonstration owner something to see. What the features before it in the list gave is there. */
  demonstrate?: (owner: Owner) => void
  /** By the name under which a test asks for it: `createOwner({ animals: [{ name: 'Rex' }] })`. */
  belongings?: Record<string, Belonging>
  /** Who may listen to its realtime channels, by the beginning of their name. The record's id follows it. */
  channels?: Record<string, (context: Context, id: number) => boolean | Promise<boolean>>
}
