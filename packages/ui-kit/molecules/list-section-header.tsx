import { memo } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '../atoms'

interface Props {
  text: string
  testID?: string
}

export const ListSectionHeader = memo(function ListSectionHeader({ text, testID }: Props) {
  return (
    <View style={tw`bg-light py-2`}>
      <Typography text={text} testID={testID} />
    </View>
  )
})
