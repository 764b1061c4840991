import { Activity, useEffect, type ReactNode } from 'react'
import { View } from 'react-native'
import { useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'

interface Props<Data> {
  /** What is loaded, such as "Animal". */
  name: string
  screenName: string
  request: {
    /** Not `data`: for another pet, that still holds the one before. */
    currentData?: Data
    isFetching: boolean
    isError: boolean
    error?: unknown
    refetch: () => unknown
  }
  /** A background class of the theme. */
  backgroundColor?: string
  children: (data: Data) => ReactNode
}

/** Draws a screen once that is there without which it can't be drawn. */
export const WhenLoaded = <Data extends object>({
  name,
  screenName,
  request: { currentData: data, isFetching, isError, error, refetch },
  backgroundColor = 'bg-main',
  children,
}: Props<Data>) => {
  const { showRequestFailure } = useGlobalDialog()
  useEffect(() => {
    if (isError) showRequestFailure(error)
  }, [isError, error, showRequestFailure])

  if (!data && isFetching)
    return (
      <View testID={`${name}Loader`} style={tw.style('flex-1', backgroundColor)}>
        <LoadingSpinner fullScreen withFadeAnimation />
      </View>
    )
  if (!data && !isError) throw new Error(`[${screenName}] ${name} is still missing!`)
  return (
    <>
      {isError && (
        <View style={tw.style('flex-1', backgroundColor)}>
          <LoadFailed testID={`${name}Retry`} failure={error} onRetry={refetch} />
        </View>
      )}
      {/* After a failed reload the screen is hidden until the next one, with all that the owner typed. */}
      {data && <Activity mode={isError ? 'hidden' : 'visible'}>{children(data)}</Activity>}
    </>
  )
}
