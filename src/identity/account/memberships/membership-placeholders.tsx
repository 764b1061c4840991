/*
 * Draws shimmering blocks in the rough shape of a screen to come: title bars, then a column of
 * blocks. Both skeletons number their blocks from 1 and derive from that number a longer fade-in
 * and a lower opacity further down.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { COLUMN, ScrollViewWithFooter } from '~/packages/ui-kit'
import { Fade, Shimmer } from '~/packages/ui-kit/atoms'

/**
 * Counts from 1, so 3 gives [1, 2, 3]. The first skeleton divides by the number, which a 0 would
 * break: its default two blocks get the opacities 1/2 and 1/4, with fade-ins of 300 and 600 ms.
 */
const numbersTo = (length: number) => Array.from({ length }, (_, index) => index + 1)

const TitleBars = () => (
  <Fade inMs={300} outMs={100} style={tw`items-center gap-3`}>
    <Shimmer width="60%" height={28} />
    <Shimmer width="90%" />
    <Shimmer width="75%" />
  </Fade>
)

/** Stands for the owner's memberships, or for one of them, while they are loaded. */
export const MembershipsManagementScreenSkeleton = ({ length = 2 }: { length?: number }) => (
  <ScrollViewWithFooter
    testID="MembershipsManagementScreenSkeleton"
    style={tw`flex-1 bg-main`}
    footerStyle="bg-main px-1"
    scrollViewProps={{ bounces: true }}
    footerContent={() => <Shimmer height={44} extraStyle="rounded-lg" />}
  >
    <View style={tw`gap-4 px-5 pb-6 pt-2`}>
      <View style={tw`mb-2`}>
        <TitleBars />
      </View>
      {numbersTo(length).map(number => (
        <Fade key={number} inMs={300 * number} outMs={100}>
          <View style={{ opacity: 1 / (2 * number) }}>
            <Shimmer height={180} extraStyle="rounded-lg" />
          </View>
        </Fade>
      ))}
    </View>
  </ScrollViewWithFooter>
)

/**
 * Keeps later rows visible: 1.3 - 0.3 * number gives 1, 0.7, 0.4 and 0.1 for the first four, but
 * -0.2 for the fifth, which is raised to this floor.
 */
const FAINTEST = 0.1

/** Stands for organisations that are being loaded. */
export const MembershipOrganisationLoadingScreen = ({ length = 5 }: { length?: number }) => (
  <View testID="AddMembershipOrganisationScreenSkeleton" style={tw`flex-1 bg-main`}>
    <View style={tw`${COLUMN} gap-4 px-5 pt-8`}>
      <View style={tw`mb-2`}>
        <TitleBars />
      </View>
      {numbersTo(length).map(number => (
        <Fade key={number} inMs={200 * number} outMs={100}>
          <View style={{ opacity: Math.max(1.3 - 0.3 * number, FAINTEST) }}>
            <Shimmer height={56} extraStyle="rounded-lg" />
          </View>
        </Fade>
      ))}
    </View>
  </View>
)
