/*
 * Edits the stored token that overrides the user's own. Without one, a single button leads to the
 * text area; with one, the text area is open from the start and a delete button is added. Saving
 * hands the trimmed token to actAs, and deleting clears the storage, after which the screen falls
 * back to the create button.
 */
import { showAlert } from '~/packages/platform/system-alert'
import { useMMKVOverrideUserToken } from '~/packages/storage'
import { useFollowingState } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemTextArea } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { useActAs } from '../use-act-as'

/** Lets the application act as the user of another token. */
export const DeveloperMenuEditUserToken = () => {
  // The default turns a missing token into an empty text, which the comparisons below take as "no
  // override".
  const { overrideUserToken = '', deleteOverrideUserToken } = useMMKVOverrideUserToken()
  const actAs = useActAs()
  const [typed, setTyped] = useFollowingState(overrideUserToken)
  // Tied to whether a token is stored, yet the create button can also set it to true before there
  // is one.
  const [isEditing, setIsEditing] = useFollowingState(overrideUserToken !== '')
  // Checks and saving use this form: blanks alone count as empty, and " other " counts as equal to
  // a stored "other", so both keep the save button disabled.
  const token = typed.trim()

  const save = () => {
    void actAs(token)
    // Shows the token as it was saved, without the blanks around it.
    setTyped(token)
    showAlert('Token Saved', 'The token has been saved successfully.')
  }

  const remove = () => {
    deleteOverrideUserToken()
    showAlert('Token Deleted', 'The token has been reset successfully.')
  }

  return (
    <DeveloperScreen contentStyle="gap-4 pt-2">
      <Typography text="Your user token will be stored in MMKV. You can overwrite it below. A valid user token can be obtained from the API requests sent in Ferndesk." />
      {isEditing ? (
        <>
          <ListItemTextArea
            testID="UserTokenTextArea"
            withBorder
            withEditIcon={false}
            primaryLabel={overrideUserToken ? 'Current user token override:' : 'Create user token override:'}
            value={typed}
            onChangeText={({ value }) => setTyped(value)}
          />
          <Button
            testID="SaveToken"
            text="Save token"
            disabled={!token || token === overrideUserToken}
            onPress={save}
          />
          {!!overrideUserToken && (
            <Button testID="DeleteToken" type="tertiary" danger text="Delete override token" onPress={remove} />
          )}
        </>
      ) : (
        <Button testID="CreateTokenOverride" text="Create token override" onPress={() => setIsEditing(true)} />
      )}
    </DeveloperScreen>
  )
}
