/*
 * Lets the clinic take free times away or give them back, if wanted for a single owner, and end
 * holds on times. The rows list the holds still standing, and the button of each sends its
 * appointment's id to the operation that ends it. The times and holds themselves are kept by the
 * modules called here.
 */
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { findOwners } from '../clinic/key'
import { choiceField, operation, ownerField, required, sent, type ClinicSection } from '../clinic/section'
import { text, wholeNumber } from '../fields'
import { vetName } from '../vets'
import { giveTimesBack, takeTimes } from './free-times'
import { endHolds, standingHolds } from './holds'

/**
 * The first of each pair reaches the operation and the second is the label. The literal types let
 * the compiler see that takeTimes never gets "usual".
 */
const choices = [
  ['next', 'Somebody takes the next one'],
  ['today', 'None are left today'],
  ['all', 'None are left at all'],
  ['usual', 'All are free again'],
] as const

export const timesSection: ClinicSection = {
  title: 'Free times',
  hint: 'What owners can book, and the times that are held for them.',
  operations: [
    operation({
      name: 'times',
      label: 'Do it',
      fields: { what: required(choiceField('What happens', choices)), key: ownerField('Only for') },
      run: ({ what, key }) => {
        if (what === 'usual') giveTimesBack(key)
        // Without a time to name, the note falls back to "Done."
        const time = what === 'usual' ? undefined : takeTimes({ what, key })
        return { note: time ? `${vetName(time.vet)} is no longer free at ${time.startsAt.toISOString()}.` : 'Done.' }
      },
    }),
    operation({
      name: 'end-holds',
      label: 'End it',
      isForRows: true,
      fields: { appointmentId: sent(wholeNumber()), key: sent(text(5000)) },
      run: async ({ appointmentId, key }) => {
        // No key gives an empty list, so then the appointment alone decides.
        const ownerIds = key ? (await findOwners(key)).map(({ user }) => user.id) : []
        // Either match is enough: a key ends all holds of its owners, even when no appointment is
        // sent.
        endHolds(hold => hold.appointmentId === appointmentId || ownerIds.includes(hold.ownerId))
      },
    }),
  ],
  rows: () =>
    standingHolds()
      .toReversed()
      .map(({ ownerId, appointmentId, time, until }) => {
        // A hold knows its appointment but not the pet, which is therefore found through the
        // appointment.
        const animalId = appointments.find(({ id }) => id === appointmentId)?.animalId
        return {
          title: `${vetName(time.vet)}, ${time.startsAt.toISOString().slice(11, 16)}`,
          detail: `held for ${animals.find(({ id }) => id === animalId)?.name} until ${new Date(until).toISOString().slice(11, 16)}`,
          ownerId,
          buttons: [{ operation: 'end-holds', values: { appointmentId } }],
        }
      }),
}
