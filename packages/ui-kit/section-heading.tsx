import { BASE_CLASSES, TEXT_COLOR, Typography } from './atoms'

/** Names a part of a screen: as quiet as its rows, but a heading for who listens. */
export const SectionHeading = ({ text, testID }: { text: string; testID?: string }) => (
  <Typography
    testID={testID}
    type="h3"
    text={text}
    extraStyle={`shrink ${BASE_CLASSES.primary} ${TEXT_COLOR.primary.default}`}
  />
)
