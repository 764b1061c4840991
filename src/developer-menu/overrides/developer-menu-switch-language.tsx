/*
 * Lets a developer pick one of a fixed set of languages and stores the choice as an override of
 * the locale. The stored value comes back through the same hook, which marks the chosen button,
 * names the current override and enables the button that clears it. Each action also confirms
 * itself in an alert.
 */
import type { LanguageCode } from '~/packages/constants'
import { showAlert } from '~/packages/platform/system-alert'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { useMMKVOOverrideLocale } from './use-mmkvo-override-locale'

/**
 * The order here is the order of the buttons. A code serves as React key and as part of the test
 * ID, so it may appear once only.
 */
const languages: [label: string, code: LanguageCode][] = [
  ['English (US)', 'en_US'],
  ['English (UK)', 'en_GB'],
  ['Swedish', 'sv_SE'],
  ['German', 'de_DE'],
  ['Danish', 'da_DK'],
  ['Norwegian', 'nb_NO'],
  ['Finnish', 'fi_FI'],
  ['French (Canada)', 'fr_CA'],
]

/** Shows the application in another language than the market's. */
export const DeveloperMenuSwitchLanguage = () => {
  const { overrideLocale, isEmptyOverrideLocale, setOverrideLocale, deleteOverrideLocale } = useMMKVOOverrideLocale()

  const choose = (code: LanguageCode) => {
    setOverrideLocale(code)
    // Upper case is for display: sv_SE is stored as it stands and shown as SV_SE.
    showAlert('Language Set', `Language has been set to ${code.toUpperCase()}.`)
  }

  const clear = () => {
    deleteOverrideLocale()
    showAlert('Language Reset', 'Language override has been cleared.')
  }

  return (
    <DeveloperScreen contentStyle="gap-3">
      <ListItemDivider />
      {languages.map(([label, code]) => (
        <Button
          key={code}
          testID={`SwitchLanguage-${code}`}
          type={code === overrideLocale ? 'primary' : 'secondary'}
          text={label}
          onPress={() => choose(code)}
        />
      ))}
      <ListItemDivider />
      {!isEmptyOverrideLocale && (
        <Typography extraStyle="text-center" text={`Current override: ${overrideLocale.toUpperCase()}`} />
      )}
      <Button
        testID="ClearLanguageOverride"
        danger
        disabled={isEmptyOverrideLocale}
        text="Clear language override"
        onPress={clear}
      />
    </DeveloperScreen>
  )
}
