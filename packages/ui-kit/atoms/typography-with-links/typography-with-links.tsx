import { memo } from 'react'
import { openOutside } from '~/packages/platform/links'
import { SizedText } from '../typography/sized-text'
import { Typography } from '../typography/typography'
import { getTextsArrayByProps, type TextPart } from './text-parts'

interface Props {
  /** May hold `<a href="…">` elements. */
  text?: string
  /** Ready-made parts in place of a text. */
  texts?: TextPart[]
  textStyle?: string
  linkStyle?: string
  /** Without it a press opens the link outside the application. */
  onLinkPress?: (link: string) => void
}

/** One paragraph in which the links are underlined and can be pressed. */
export const TypographyWithLinks = memo(function TypographyWithLinks({
  textStyle = '',
  linkStyle = '',
  onLinkPress = openOutside,
  ...props
}: Props) {
  const parts = getTextsArrayByProps(props)
  if (parts.length === 0) return null

  return (
    <SizedText>
      {parts.map(({ text, link }, position) =>
        link ? (
          <Typography
            key={`${position}-${text}`}
            text={text}
            extraStyle={`${textStyle} text-accent-secondary underline ${linkStyle}`}
            onPress={() => onLinkPress(link)}
          />
        ) : (
          <Typography key={`${position}-${text}`} text={text} extraStyle={textStyle} />
        ),
      )}
    </SizedText>
  )
})
