import { View } from 'react-native'
import type { Journal } from '~/packages/constants'
import { formatYearMonthDayHourMinute, unbroken, useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'

/** Who signed the journal, when, and with which licence. */
export const VetInfoBanner = ({ data: { user, signedBy, signedAt, license } }: { data: Journal }) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const signed =
    signedAt && t('journal_signed_date', { date: unbroken(formatYearMonthDayHourMinute(new Date(signedAt))) })
  const lines = [
    [t('vet_licensed_in'), license?.region?.name],
    [t('vet_license_number'), license?.licenseNumber],
    [t('vet_license_associated_clinic'), license?.clinic?.name],
  ].filter(([, value]) => value)

  return (
    <View testID="VetInfoBanner" style={tw`rounded-small border border-black-5 px-4 py-1`}>
      <ListItemAction
        infoMode
        image={{ source: { uri: user?.avatarUrl }, size: 'm' }}
        primaryLabel={signedBy}
        secondaryLabel={signed}
      />
      {lines.length > 0 && (
        <View style={tw`-mt-2 pb-3 pl-[78px]`}>
          {lines.map(line => (
            <Typography key={line[0]} text={line.join(' ')} />
          ))}
        </View>
      )}
    </View>
  )
}
