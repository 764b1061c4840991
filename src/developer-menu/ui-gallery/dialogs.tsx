/*
 * Shows a button for each sample dialog and opens that dialog on a press. Texts and looks are
 * fixed and sit in a constant, while the actions need the dialog's own close function and are
 * therefore built in the component. Both parts are joined by name when rendering.
 */
import { Dialog, useDialog, type DialogProps } from '~/packages/ui-kit'
import { Button, ListItemAction } from '~/packages/ui-kit/molecules'
import { Example } from './example'

/**
 * satisfies checks the entries against DialogProps yet keeps their exact names, on which keyof
 * typeof dialogs relies. A type annotation would widen the names to string.
 */
const dialogs = {
  Notice: { title: 'Saved' },
  'Self-closing notice': {
    title: 'Vielen Dank für deine Rückmeldung',
    message: 'Dein Tierarzt bekommt sie gleich.',
    textAlign: 'center',
    topIcon: { icon: { icon: 'SuccessIcon', size: 64 } },
  },
  Confirmation: {
    title: 'Cancel the appointment?',
    message: 'You can cancel <strong>until two hours</strong> before it begins.',
    messageType: 'html',
    secondaryInfo: 'The price is paid back within three days.',
  },
  'Long words and three buttons': {
    title: 'Krankenversicherungsbescheinigung nicht gefunden',
    message: 'Bitte überprüfe deine Angaben und versuche es erneut. '.repeat(30),
    actionDirection: 'vertical',
  },
  'Free content': { title: 'Why do you cancel?', showCloseIcon: true },
} satisfies Record<string, DialogProps>

/**
 * Every example calls useDialog for itself, so opening one dialog leaves the others closed.
 */
const DialogExample = ({ name }: { name: keyof typeof dialogs }) => {
  const { dialogVisible, openDialog, closeDialog, openSelfClosingDialog } = useDialog()
  const close = { text: 'Close', type: 'tertiary', onPress: closeDialog } as const
  // The two notices have no entry and so no button to close them, which is why they are opened by
  // openSelfClosingDialog. Adding an entry for a name also switches it to the ordinary openDialog.
  const actions: Partial<Record<typeof name, Partial<DialogProps>>> = {
    Confirmation: { primaryAction: { text: 'Cancel it', danger: true, onPress: closeDialog }, closeAction: close },
    'Long words and three buttons': {
      primaryAction: { text: 'Versicherungsangaben überprüfen', onPress: closeDialog },
      secondaryAction: { text: 'Später', onPress: closeDialog },
      closeAction: close,
    },
    'Free content': {
      closeAction: close,
      children: <ListItemAction primaryLabel="The pet is well again" onPress={closeDialog} />,
    },
  }

  // The actions are spread last and would win over a fixed property of the same name. For a notice
  // they are undefined, which spreads to nothing.
  return (
    <>
      <Button
        type="tertiary"
        text={name}
        testID={`Open ${name}`}
        onPress={() => (name in actions ? openDialog() : openSelfClosingDialog())}
      />
      <Dialog visible={dialogVisible} {...dialogs[name]} {...actions[name]} />
    </>
  )
}

export const DialogExamples = () => (
  <Example>
    {(Object.keys(dialogs) as (keyof typeof dialogs)[]).map(name => (
      <DialogExample key={name} name={name} />
    ))}
  </Example>
)
