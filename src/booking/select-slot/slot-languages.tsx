/*
 * Shows the languages of a slot's vet as small pills, once spokenLanguages has picked and ordered
 * them for the user's locale. With no names left it draws nothing, not even the label.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useUserLocale } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BASE_CLASSES, Pill, Typography } from '~/packages/ui-kit/atoms'
import type { Slot } from '../slot'
import { spokenLanguages } from './spoken-languages'

/** "font-bold" would be the serif of the headings in one edition. */
const BOLD = `${BASE_CLASSES.primary} text-xs text-black-1`

/**
 * The comparison at the end looks at the slot's id alone, so a new object for the same slot
 * doesn't cause a redraw, and neither would other languages under that id. A change in what the
 * hooks return still does, as memo holds back props only.
 */
export const SlotLanguages = memo(
  function SlotLanguages({ slot }: { slot: Slot }) {
    const { t } = useTranslation()
    const { locale } = useUserLocale()
    const names = spokenLanguages(slot.veterinarian.languages, locale)
    if (names.length === 0) return null
    return (
      <View style={tw`mt-1 flex-row flex-wrap items-center gap-1`}>
        <Typography text={t('features.booking.also_speaks')} testID="SlotLanguagesInfoText" />
        {names.map(name => (
          <Pill
            key={name}
            text={name}
            size="small"
            containerStyle="border-transparent bg-black-5 px-1.5"
            textStyle={BOLD}
            testID={`SlotLanguagesPill-${name}`}
          />
        ))}
      </View>
    )
  },
  (before, after) => before.slot.id === after.slot.id,
)
