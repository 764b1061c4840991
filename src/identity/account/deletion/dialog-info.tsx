import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'

const READABLE = 'text-body text-black-1'

const BulletPoints = ({ texts }: { texts: string[] }) => (
  <View style={tw`gap-2`}>
    {texts.map(text => (
      <View key={text} style={tw`flex-row`}>
        <Typography text="•" extraStyle={`${READABLE} mr-2`} />
        <Typography text={text} extraStyle={`${READABLE} flex-1`} />
      </View>
    ))}
  </View>
)

export interface DialogInfoProps {
  subtitle: string
  bulletPoints?: string[]
  extraText?: string
  extraBulletPoints?: string[]
}

/** What an owner loses, and what else is good to know. */
export const DialogInfo = ({ subtitle, bulletPoints, extraText, extraBulletPoints }: DialogInfoProps) => (
  <View style={tw`gap-3`}>
    <Typography text={subtitle} extraStyle={READABLE} />
    {bulletPoints && <BulletPoints texts={bulletPoints} />}
    {!!extraText && <Typography text={extraText} extraStyle={`${READABLE} mt-3`} />}
    {extraBulletPoints && <BulletPoints texts={extraBulletPoints} />}
  </View>
)
