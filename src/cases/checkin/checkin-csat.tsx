import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { navigate, useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { StarRating, useOneAtATime } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useRateCaseMutation } from './checkin-flow-api'
import type { CheckinFlow } from './use-checkin-flow'

type Props = Pick<CheckinFlow, 'closeWithAnimation' | 'currentStep' | 'setCurrentStep' | 'data'>

/** How the owner liked the help, now that the case is over. */
const Stars = ({ closeWithAnimation, setCurrentStep, data }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.checkin_flow.ten_day_checkin.csat' })
  const { showRequestFailure } = useGlobalDialog()
  const [rateCase, { isSuccess }] = useRateCaseMutation()
  const [chosen, setChosen] = useState(0)

  // Not with the answer itself: the owner may have closed this check-in, and begun another.
  const goOn = useEffectEvent(() => setCurrentStep('csat_submitted'))
  useEffect(() => {
    if (isSuccess) goOn()
  }, [isSuccess])

  const [rate, isSending] = useOneAtATime(async (rating: number) => {
    if (data?.caseId === undefined) return
    setChosen(rating)
    const { error } = await rateCase({ caseId: data.caseId, rating })
    if (!error) return
    setChosen(0) // filled stars would look sent
    showRequestFailure(error)
  })

  return (
    <>
      <StarRating
        leftHint={t('unsatisfied')}
        rightHint={t('satisfied')}
        chosen={chosen}
        disabled={isSending}
        onChoose={score => void rate(score)}
      />
      <Button testID="CheckinSkipRating" type="secondary" text={t('skip')} onPress={() => void closeWithAnimation()} />
    </>
  )
}

const Thanks = ({ closeWithAnimation, data }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.checkin_flow.ten_day_checkin.csat' })

  const writeFeedback = async () => {
    await closeWithAnimation()
    if (data?.caseId !== undefined) navigate('CheckinFeedbackScreen', { caseId: data.caseId })
  }

  return (
    <>
      <Button testID="CheckinShareFeedback" text={t('submitted_primary_button')} onPress={() => void writeFeedback()} />
      <Button
        testID="CheckinClose"
        type="secondary"
        text={t('close_button')}
        onPress={() => void closeWithAnimation()}
      />
    </>
  )
}

export const CheckinCSAT = (props: Props) => (
  <Fade inMs={400}>
    <View style={tw`gap-4`}>{props.currentStep === 'csat' ? <Stars {...props} /> : <Thanks {...props} />}</View>
  </Fade>
)
