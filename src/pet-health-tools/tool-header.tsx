import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Fade, Icon } from '~/packages/ui-kit/atoms'

interface Props {
  /** Stays in the middle, with and without the arrow. */
  children?: ReactNode
  /** Without it there is no way back. */
  onBack?: () => void
  onClose: () => void
  testID: string
  backTestID?: string
  closeTestID?: string
}

/** Back, a title and close: the header of the questions and of their result. */
export const ToolHeader = ({ children, onBack, onClose, testID, backTestID, closeTestID }: Props) => {
  const { t } = useTranslation()
  return (
    <View testID={testID} style={tw`min-h-10 flex-row items-center justify-between px-4`}>
      <View style={tw`w-8`}>
        {onBack && (
          <Fade inMs={200} outMs={200} style={tw`items-start`}>
            <Icon
              icon="ArrowBackIcon"
              size={24}
              fill={colors.icon.default}
              accessibilityLabel={t('global.error_boundary.go_back')}
              handlePress={onBack}
              testID={backTestID}
            />
          </Fade>
        )}
      </View>
      <View style={tw`shrink`}>{children}</View>
      <Fade inMs={200} outMs={200} style={tw`w-8 items-end`}>
        <Icon
          icon="CancelIcon"
          size={24}
          fill={colors.icon.default}
          accessibilityLabel={t('global.close')}
          handlePress={onClose}
          testID={closeTestID}
        />
      </Fade>
    </View>
  )
}
