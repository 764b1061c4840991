import { memo, type ComponentProps } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Button } from '../molecules'
import { testIDs } from './dialog-style'

export type DialogAction = ComponentProps<typeof Button>

export interface Actions {
  primaryAction?: DialogAction
  secondaryAction?: DialogAction
  closeAction?: DialogAction
  /** Side by side there is room for two buttons. */
  actionDirection?: 'horizontal' | 'vertical'
}

export const DialogActions = memo(function DialogActions({
  primaryAction,
  secondaryAction,
  closeAction,
  actionDirection,
}: Actions) {
  const isVertical = actionDirection === 'vertical'
  const isBusy = !!primaryAction?.isLoading
  const draw = (key: string, action: DialogAction) => (
    <Button
      key={key}
      {...action}
      disabled={action.disabled || (isBusy && key !== 'primary')}
      // Side by side all are as high as the one with the longest text.
      extraContainerStyle={`${isVertical ? '' : 'grow'} ${action.extraContainerStyle ?? ''}`}
    />
  )
  const buttons = [
    closeAction && draw('close', { testID: testIDs.primaryButton, ...closeAction }),
    secondaryAction && draw('secondary', { type: 'secondary', testID: testIDs.secondaryButton, ...secondaryAction }),
    primaryAction && draw('primary', { testID: testIDs.primaryButton, ...primaryAction }),
  ].filter(button => !!button)

  return (
    <View style={tw`mt-6 gap-4 ${isVertical ? '' : 'flex-row'}`}>
      {/* The main button stands at the right or at the top. */}
      {(isVertical ? buttons.reverse() : buttons).map(button => (
        <View key={button.key} style={tw`${isVertical ? '' : 'shrink grow basis-0'}`}>
          {button}
        </View>
      ))}
    </View>
  )
})
