/*
 * Decides what happens to an upload. The section stores each choice in a list, and
 * `receiveAsAsked` looks up the latest one that fits the owner or the request, then returns, waits
 * or throws. An upload's handler has to await it before it keeps the file, or a refusal comes too
 * late.
 */
import { setTimeout as sleep } from 'node:timers/promises'
import type { Context } from 'hono'
import { owners } from '../owners'
import { Refusal } from '../refusal'
import { findOwners } from './key'
import { choiceField, operation, ownerField, required, type ClinicSection } from './section'

/**
 * The first of each pair is stored and compared in `receiveAsAsked`, the second is what the page
 * shows. A new value needs its own step there.
 */
const choices = [
  ['usual', 'They arrive'],
  ['slow', 'They take ten seconds'],
  ['refused', 'They are refused'],
  ['failing', 'The store of files is down'],
] as const

const settings: { next: (typeof choices)[number][0]; key?: string }[] = []

/**
 * The owner comes from the id and not from the request, as `fitsKey` would have it.
 */
const settingFor = async (context: Context, ownerId: number) => {
  const owner = owners.find(({ user }) => user.id === ownerId)
  // Newest first: after "refused" for everybody and then "usual" for one owner, that owner's
  // uploads arrive and all others are refused.
  for (const { next, key } of settings.toReversed())
    if (!key || key === context.req.header('clinic-key') || (owner && (await findOwners(key)).includes(owner)))
      return next
  return 'usual'
}

/** Lets an upload take its time or fail, as the clinic page says. A video comes without a token: its address knows the owner. */
export const receiveAsAsked = async (context: Context, ownerId: number) => {
  const next = await settingFor(context, ownerId)
  // A slow upload returns normally after the wait and is then received as usual.
  if (next === 'slow') await sleep(10_000)
  if (next === 'refused') throw new Refusal(422, 'FILE_REFUSED', 'This file is refused.')
  if (next === 'failing') throw new Refusal(503, 'STORE_DOWN', 'The store of files is down.')
}

export const uploadSection: ClinicSection = {
  title: 'Photos and videos on their way',
  hint: 'What happens to them, until you change it.',
  operations: [
    operation({
      name: 'uploads',
      label: 'Save',
      fields: { next: required(choiceField('What happens', choices)), key: ownerField('Only for') },
      run: setting => {
        settings.push(setting)
        return { note: 'Saved.' }
      },
    }),
  ],
}
