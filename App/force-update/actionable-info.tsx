/*
 * Lays out an icon, two texts and one or two buttons in a centred column that can scroll. It keeps
 * no state: the caller supplies the texts and handlers. The buttons derive their test ids from
 * `testId`, so `Notice` would give `NoticePrimaryButton` and `NoticeSecondaryButton`.
 */
import { ScrollView, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  title: string
  description: string
  callToAction: string
  iconType: string
  testId: string
  onPress: () => void
  /**
   * The second button needs both this text and `onPressSecondary`; one without the other leaves it
   * out.
   */
  callToActionSecondary?: string
  onPressSecondary?: () => void
}

/** One message that fills the screen, with what the owner can do about it. With large letters it may need more room. */
export const ActionableInfo = ({ testId, ...info }: Props) => (
  <ScrollView
    testID={testId}
    alwaysBounceVertical={false}
    contentContainerStyle={tw`grow items-center justify-center gap-4 p-5`}
  >
    <Icon icon={info.iconType} />
    <Typography type="h2" text={info.title} textAlign="center" />
    <Typography type="secondary" text={info.description} textAlign="center" />
    <View style={tw`mt-4 w-full gap-4`}>
      <Button testID={`${testId}PrimaryButton`} text={info.callToAction} onPress={info.onPress} />
      {info.callToActionSecondary && info.onPressSecondary && (
        <Button
          testID={`${testId}SecondaryButton`}
          type="tertiary"
          text={info.callToActionSecondary}
          onPress={info.onPressSecondary}
        />
      )}
    </View>
  </ScrollView>
)
