/*
 * Draws placeholder bars while a prescription loads: a tall block, then lines of text that start
 * slightly later, above a footer.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { ScrollViewWithFooter } from '~/packages/ui-kit'
import { Fade, Shimmer } from '~/packages/ui-kit/atoms'

const BAR = 'rounded-small bg-black-3 opacity-25'

/**
 * The short last two lines look like the end of a paragraph. Widths repeat, so the index is the
 * key, which works because the list never changes.
 */
const LINES = ['100%', '100%', '100%', '100%', '100%', '80%', '45%'] as const

const Footer = () => (
  <View style={tw`gap-4`}>
    <Shimmer width="85%" height={14} extraStyle={BAR} />
    <Shimmer height={44} extraStyle={BAR} />
  </View>
)

export const PrescriptionLoading = () => (
  <ScrollViewWithFooter
    testID="PrescriptionLoading"
    style={tw`flex-1 bg-light`}
    footerStyle="px-2"
    footerContent={Footer}
  >
    <View style={tw`gap-6 px-6 pt-2`}>
      <Fade inMs={1000}>
        <Shimmer height={128} extraStyle={BAR} />
      </Fade>
      <Fade delayMs={200} style={tw`gap-2`}>
        {LINES.map((width, line) => (
          <Shimmer key={line} width={width} height={16} extraStyle={BAR} />
        ))}
      </Fade>
    </View>
  </ScrollViewWithFooter>
)
