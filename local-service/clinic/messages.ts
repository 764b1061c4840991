/*
 * Shows the messages of the outbox as rows of the clinic page. A message with a `verificationRef`
 * gets a button that confirms it with its code, while any other shows its code for typing.
 */
import { text } from '../fields'
import { confirmByEmail } from '../identity/verification'
import { listMessages } from '../outbox'
import { owners } from '../owners'
import { operation, required, sent, type ClinicSection } from './section'

export const messageSection: ClinicSection = {
  title: 'Codes and emails',
  hint: 'What owners find on their phone and in their inbox.',
  operations: [
    operation({
      name: 'confirm-email',
      label: 'Confirm',
      isForRows: true,
      fields: { verificationRef: required(sent(text())), otp: required(sent(text())) },
      run: ({ verificationRef, otp }) => confirmByEmail(verificationRef, otp),
    }),
  ],
  // The receiver may be an e-mail address or a phone number, so both are compared. Without a match
  // `ownerId` stays undefined, and the row is then shown whichever owner the page has chosen.
  rows: () =>
    listMessages().map(({ to, text: title, code, link, verificationRef }) => ({
      title,
      detail: `To ${to}`,
      link,
      code: verificationRef ? undefined : code,
      ownerId: owners.find(({ user }) => user.email === to || user.phone === to)?.user.id,
      buttons: verificationRef ? [{ operation: 'confirm-email', values: { verificationRef, otp: code } }] : [],
    })),
}
