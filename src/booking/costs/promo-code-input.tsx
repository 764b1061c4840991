import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { FIELD_FRAME, LoadingSpinner, SizedTextInput, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction } from '~/packages/ui-kit/molecules'

interface AppliedProps {
  /** What the discount is called. */
  appliedPromoCode: string
  onRemove: () => void
  isLoading: boolean
}

const AppliedPromoCode = ({ appliedPromoCode, onRemove, isLoading }: AppliedProps) => {
  const { t } = useTranslation()
  const { dialogVisible, openDialog, closeDialog } = useDialog()

  const remove = () => {
    closeDialog()
    onRemove()
  }

  return (
    <>
      <ListItemAction
        infoMode
        testID="AppliedPromoContainer"
        primaryLabel={t('features.booking.applied_promo_code')}
        secondaryLabel={appliedPromoCode}
        secondaryLabelExtraStyle="text-black-1"
        disabled={isLoading}
        icon={{ icon: 'DeleteIcon', size: 24, fill: colors.icon.default, testID: 'RemovePromoCodeButton' }}
        iconOnRight
        onIconPress={openDialog}
      />
      <Dialog
        visible={dialogVisible}
        testID="RemovePromoCodeDialog"
        title={t('features.booking.remove_promo_code.title')}
        message={t('features.booking.remove_promo_code.message')}
        primaryAction={{ text: t('global.yes'), testID: 'RemovePromoCodeDialogConfirmButton', onPress: remove }}
        secondaryAction={{
          text: t('global.cancel'),
          testID: 'RemovePromoCodeDialogCancelButton',
          onPress: closeDialog,
        }}
        onEscape={closeDialog}
      />
    </>
  )
}

interface Props extends AppliedProps {
  promoCode: string
  setPromoCode: (text: string) => void
  onApply: () => void
  /** In the service's own words. */
  error?: string
}

/** Takes a promo code, and shows the one that is applied in its place. */
export const PromoCodeInput = ({ promoCode, setPromoCode, onApply, error, ...applied }: Props) => {
  const { t } = useTranslation()
  const { isLoading } = applied
  if (applied.appliedPromoCode) return <AppliedPromoCode {...applied} />

  const canApply = promoCode.trim() !== '' && !isLoading
  return (
    <View style={tw`gap-2 py-3`}>
      <Typography type="primary" text={t('features.booking.promo_code_input_label')} />
      <View style={tw`flex-row items-center gap-2`}>
        <SizedTextInput
          testID="PromoCodeInput"
          value={promoCode}
          onChangeText={setPromoCode}
          onSubmitEditing={() => canApply && onApply()}
          placeholder={t('features.booking.promo_code_placeholder')}
          aria-label={t('features.booking.promo_code_input_label')}
          aria-invalid={!!error}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          maxLength={50}
          editable={!isLoading}
          style={tw`${FIELD_FRAME} min-w-0 flex-1 px-3 font-regular text-base text-black-1 ${error ? 'border-warning' : ''}`}
        />
        <View style={tw`-mr-4`}>
          <View aria-hidden={isLoading} style={tw`${isLoading ? 'opacity-0' : ''}`}>
            <Button
              type="tertiary"
              text={t('global.apply')}
              disabled={!canApply}
              onPress={onApply}
              testID="ApplyPromoCodeButton"
            />
          </View>
          {isLoading && (
            <View testID="PromoCodeLoadingSpinner" style={tw`absolute inset-0 items-center justify-center`}>
              <LoadingSpinner size={24} />
            </View>
          )}
        </View>
      </View>
      {!!error && (
        <View role="alert">
          <Typography text={error} warning testID="PromoCodeError" />
        </View>
      )}
    </View>
  )
}
