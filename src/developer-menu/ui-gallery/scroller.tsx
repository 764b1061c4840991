/*
 * Shows a horizontal row of cards that snaps, with the kit's Scroller put in place of the list's
 * own scroll component.
 */
import { FlatList, View } from 'react-native'
import { tw } from '~/packages/theme'
import { CardWrapper, Scroller } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'

/**
 * Cell width, snap interval and item layout must all use this one number. The gap of pr-4 lies
 * inside it, so index 2 starts at 2 * 260 = 520. Were they to differ, the row would come to rest
 * between cards.
 */
const STEP = 260
const cards = ['Ticks', 'Teeth', 'Weight', 'Heat', 'Fireworks']

/** Opens at the third card, and comes to rest at one. */
export const ScrollerExamples = () => (
  <FlatList
    testID="CardRow"
    horizontal
    showsHorizontalScrollIndicator={false}
    data={cards}
    initialScrollIndex={2}
    getItemLayout={(_cards, index) => ({ length: STEP, offset: index * STEP, index })}
    snapToInterval={STEP}
    renderScrollComponent={props => <Scroller {...props} />}
    renderItem={({ item }) => (
      <View style={{ ...tw`py-1 pr-4`, width: STEP }}>
        <CardWrapper onPress={() => undefined} additionalStyles="p-4">
          <Typography type="primary" text={item} />
        </CardWrapper>
      </View>
    )}
  />
)
