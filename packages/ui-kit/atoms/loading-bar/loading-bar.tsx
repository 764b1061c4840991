import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { RunningLine } from './running-line'
import { COMPLETION_MS } from './timing'

interface Props {
  isLoading?: boolean
  testID?: string
}

/** A thin line across the top of a list that runs while the list loads again. */
export const LoadingBar = ({ isLoading = false, testID = 'LoadingBar' }: Props) => {
  const [isShown, setIsShown] = useState(true)
  if (isLoading && !isShown) setIsShown(true)

  useEffect(() => {
    if (isLoading) return
    const hiding = setTimeout(() => setIsShown(false), COMPLETION_MS + 1)
    return () => clearTimeout(hiding)
  }, [isLoading])

  // The place stays, so that the list doesn't move.
  if (!isShown) return <View testID="EmptyLoadingBarContainer" style={tw`h-px`} />
  return (
    <View testID="LoadingBarContainer" style={tw`h-px`}>
      <RunningLine isLoading={isLoading} testID={testID} style={tw`h-px w-full bg-attention`} />
    </View>
  )
}
