import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import type { CostItem } from './cost-items'

export const BookingCostsBreakdownItem = ({ id, label, value, isEmphasized, testID }: CostItem) =>
  id === 'total' ? (
    <View testID={testID} style={tw`mt-1 flex-row items-baseline justify-between gap-4`}>
      <Typography type="primary" text={label} />
      <Typography type="h2" text={value} />
    </View>
  ) : (
    <View testID={testID} style={tw`flex-row justify-between gap-4`}>
      <View style={tw`shrink`}>
        <Typography text={label} extraStyle="text-black-1" />
      </View>
      <Typography text={value} extraStyle={isEmphasized ? 'text-green-supporting' : 'text-black-1'} />
    </View>
  )
