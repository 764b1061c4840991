import { Activity, useEffect, type ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'

/** Tells the owner once for each load that failed. */
const useShowLoadFailure = (hasFailed: boolean) => {
  const { t } = useTranslation()
  const { showConfirm } = useGlobalDialog()

  useEffect(() => {
    if (!hasFailed) return
    showConfirm({
      title: t('global.error.server_unreachable_title'),
      message: t('global.error.server_unreachable_caption'),
      buttonText: t('global.ok'),
    })
  }, [hasFailed]) // eslint-disable-line react-hooks/exhaustive-deps -- once for each failure, not for each drawing
}

interface Props<Data> {
  /** What is loaded, such as "Animal". */
  name: string
  screenName: string
  /** `currentData`, not `data`: for another pet, `data` still holds the one before. */
  request: { currentData?: Data; isFetching: boolean; isError: boolean }
  /** A background class of the theme. */
  backgroundColor?: string
  children: (data: Data) => ReactNode
}

/** Draws a screen once that is there without which it can't be drawn. */
export const WhenLoaded = <Data extends object>({
  name,
  screenName,
  request: { currentData: data, isFetching, isError },
  backgroundColor = 'bg-main',
  children,
}: Props<Data>) => {
  useShowLoadFailure(isError)

  if (!data && isFetching)
    return (
      <View testID={`${name}Loader`} style={tw.style('flex-1', backgroundColor)}>
        <LoadingSpinner fullScreen withFadeAnimation />
      </View>
    )
  if (!data && isError) return <View />
  if (!data) throw new Error(`[${screenName}] ${name} is still missing!`)
  // After a failed reload the screen is hidden until the next one, with all that the owner typed.
  return <Activity mode={isError ? 'hidden' : 'visible'}>{children(data)}</Activity>
}
