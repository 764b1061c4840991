import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { SectionHeading } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

export interface SectionProps {
  /** Gets the outermost view, by which Home tells whether the section is in sight. */
  ref?: Ref<View>
  isLoading: boolean
}

interface Props extends SectionProps {
  title: string
  showAll?: { text: string; onPress: () => void; testID: string }
  children: ReactNode
  headerTestID: string
  testID: string
}

/** A title of its own, the way to all cards, and what the section shows of them. */
export const ContentCardsSection = ({ ref, title, showAll, isLoading, children, headerTestID, testID }: Props) => (
  <View ref={ref} testID={testID} collapsable={false}>
    {!isLoading && (
      <Fade delayMs={500} style={tw`mb-2 min-h-11 flex-row flex-wrap content-center items-center gap-x-4 px-5`}>
        {/* As wide as its longest word at least: large letters send the button below. */}
        <View style={[tw`max-w-full flex-1`, { minWidth: 'auto' }]}>
          <SectionHeading testID={headerTestID} text={title} />
        </View>
        {showAll && (
          <Button
            testID={showAll.testID}
            type="tertiary"
            text={showAll.text}
            onPress={showAll.onPress}
            extraContainerStyle="-mr-4 ml-auto"
          />
        )}
      </Fade>
    )}
    {children}
  </View>
)
