import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { useTriggerPostConsultation, wasAskedToRate } from '~/src/consultation'
import type { AnimalCase, CaseEvent, CaseEventsByDay } from '../case'
import { caseEventTranslationKeys, isShownEvent } from '../case-events'
import { useClientSeenCaseEvents } from '../use-client-seen-case-events'
import { CaseDetailsItem } from './case-details-item'
import { ProductRecommendationsItem } from './product-recommendations-item'

interface Props {
  caseData: AnimalCase
  sortedCaseEvents: CaseEventsByDay
  next: (event: CaseEvent) => void
}

/** Asks once how the consultation was, if the owner may still say so. Its details keep a button for that. */
const useRatingOffer = (appointmentId?: number | null) => {
  const { openPostConsultation } = useTriggerPostConsultation({ appointmentId: appointmentId ?? undefined })
  const offerRating = useEffectEvent(() => void openPostConsultation())
  useEffect(() => {
    if (typeof appointmentId === 'number' && !wasAskedToRate(appointmentId)) offerRating()
  }, [appointmentId])
}

const isDescription = ({ type }: CaseEvent) => type === 'triage' || type === 'appointment_media'

/** What the owner told first is the last of them. */
const isAdditionalDescription = (event: CaseEvent, events: CaseEvent[]) =>
  isDescription(event) && events.some(({ id }) => id === event.id) && events.findLast(isDescription)?.id !== event.id

const usePillOf = () => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { seenCaseEvents } = useClientSeenCaseEvents()
  const getText = ({ id, action }: CaseEvent) => {
    if (action === 'upcoming_appointment') return t('case_upcoming')
    return action === 'new' && !seenCaseEvents[id] ? t('case_journal_new') : undefined
  }
  return (event: CaseEvent) => {
    const text = getText(event)
    return text ? ({ text, size: 'small', variant: 'active' } as const) : undefined
  }
}

/** All that happened in a case, day by day. */
export const CaseDetails = ({ caseData, sortedCaseEvents, next }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const pillOf = usePillOf()
  useRatingOffer(caseData.latestReviewableAppointment)

  const drawEvent = (event: CaseEvent) => {
    if (!isShownEvent(event)) return null
    const item = { testID: event.type, pill: pillOf(event) }
    const open = () => next(event)
    if (event.type === 'product_recommendation')
      return <ProductRecommendationsItem key={event.id} {...item} eventableId={event.eventableId} onPress={open} />

    const { title, subtitle } = caseEventTranslationKeys[event.type]
    return (
      <CaseDetailsItem
        key={event.id}
        {...item}
        onPress={event.type === 'clinic_referral' ? undefined : open} // it doesn't say which clinic is meant
        title={t(isAdditionalDescription(event, caseData.events) ? 'additional_description_and_media' : title)}
        subtitle={
          subtitle === 'journal_comment_subtitle'
            ? t(subtitle, { vet: event.morphModel?.user?.displayName ?? '' })
            : t(subtitle)
        }
      />
    )
  }

  return (
    <View testID="CaseDetails" style={tw`px-5 pt-2`}>
      {Object.entries(sortedCaseEvents).map(([day, events]) => (
        <View key={day} style={tw`gap-3 pb-6`}>
          <Typography text={day} extraStyle="-mb-1" />
          {events.map(drawEvent)}
        </View>
      ))}
    </View>
  )
}
