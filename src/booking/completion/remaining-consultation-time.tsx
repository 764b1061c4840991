import { View } from 'react-native'
import { formatToStringHour, getRemainingTime, useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'

interface Props {
  /** ISO 8601. */
  reservedTime: string
}

const readRemainingTime = (reservedTime: string) => {
  try {
    return { ...getRemainingTime(reservedTime), clock: formatToStringHour(reservedTime) }
  } catch (error) {
    Sentry.captureException('Error in getTimeToDisplay', { extra: { reservedTime, error } })
  }
}

/** How long it is until a call that is still to come today. */
export const RemainingConsultationTime = ({ reservedTime }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.booking' })
  const left = readRemainingTime(reservedTime)
  if (!left?.today || left.hoursDiff <= 0) return null

  const text = left.hoursDiff <= 1 ? t('call_in_minute', { count: left.min }) : t('call_in_hr', { count: left.hours })
  return (
    <View style={tw`flex-row flex-wrap justify-center`}>
      <Typography text={text} textAlign="center" testID="RemainingConsultationTime" />
      <Typography text={` (${left.clock})`} />
    </View>
  )
}
