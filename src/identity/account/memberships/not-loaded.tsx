import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { FallbackComponent } from '~/packages/navigation'
import { isRefused } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper } from '~/packages/ui-kit'
import { LoadFailed } from '~/packages/ui-kit/molecules'

interface Props {
  error: unknown
  onRetry: () => void
  testID: string
  /** The button of a screen that has no way back. */
  wayOn?: ComponentProps<typeof BottomActionsWrapper>['buttonProps']
}

/** In place of an organisation or a membership. */
export const NotLoaded = ({ error, wayOn, ...retry }: Props) => {
  if (wayOn)
    return (
      <View style={tw`flex-1 bg-main`}>
        <BottomActionsWrapper buttonProps={{ ...wayOn, type: 'secondary' }}>
          <LoadFailed failure={error} {...retry} />
        </BottomActionsWrapper>
      </View>
    )
  // What the service doesn't have, another try won't bring.
  if (!error || isRefused(error))
    return <FallbackComponent allowRestart={false} background="main" resetError={() => {}} />
  return <LoadFailed failure={error} {...retry} />
}
