import type { Context } from 'hono'
import { findOwnerByToken, findOwnerOfRequest, owners } from '../owners'

/** By e-mail address, uuid or token: what a person or a test has at hand. */
export const findOwners = async (key: string) => {
  const signedIn = await findOwnerByToken(key)
  return owners.filter(owner => owner === signedIn || [owner.user.email, owner.user.uuid].includes(key))
}

/**
 * What the clinic sets holds for everybody, or only where its key fits: what names an owner, or any text that a browser
 * sends as the header `clinic-key`. So journeys that run side by side leave each other alone.
 */
export const fitsKey = async (key: string | undefined, context: Context) => {
  if (!key || key === context.req.header('clinic-key')) return true
  const owner = await findOwnerOfRequest(context)
  return owner !== undefined && (await findOwners(key)).includes(owner)
}

/** What the clinic chooses, until it chooses again. The latest choice that concerns the owner of a request counts. */
export const createChoice = <Value>(usual: Value) => {
  const choices: { value: Value; key?: string }[] = []
  return {
    choose: (value: Value, key?: string) => void choices.push({ value, key }),
    choiceFor: async (context: Context) => {
      for (const { value, key } of choices.toReversed()) if (await fitsKey(key, context)) return value
      return usual
    },
  }
}
