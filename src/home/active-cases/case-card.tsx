import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import {
  ListItemAction,
  ListItemAdditionalInformation,
  ListItemDivider,
  type ListItemActionProps,
} from '~/packages/ui-kit/molecules'

interface Props extends Pick<ListItemActionProps, 'pill' | 'infoMode' | 'onPress' | 'testID'> {
  /** The place in the list. */
  index: number
  title: string
  subtitle: string
  /** What there is to know about the case, each with its value. */
  facts?: { label: string; value: string }[]
  /** What comes next. */
  note?: string
  /** There is something that the owner hasn't seen yet. */
  isNew?: boolean
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={tw`mb-2 flex-row flex-wrap items-baseline gap-x-4`}>
    <Typography text={label} extraStyle="shrink" />
    <Typography type="primary" text={value} textAlign="right" extraStyle="shrink grow" />
  </View>
)

/** An open case of the pet. The whole card leads to it. */
export const CaseCard = ({ index, title, subtitle, facts = [], note, isNew, onPress, ...row }: Props) => (
  <CardWrapper animated index={index} onPress={onPress} additionalStyles="px-4 pt-1">
    <ListItemAction primaryLabel={title} secondaryLabel={subtitle} {...row}>
      {facts.length > 0 && <ListItemDivider marginLeft="minor" marginRight="minor" extraStyle="mb-3 mt-1" />}
      {facts.map(fact => (
        <Fact key={fact.label} {...fact} />
      ))}
      {note ? (
        <ListItemAdditionalInformation
          text={note}
          withAttention
          showUpdateIndicator={isNew}
          extraStyle="mb-4 mt-1 rounded-small"
        />
      ) : (
        <View style={tw`h-1`} />
      )}
    </ListItemAction>
  </CardWrapper>
)
