import { memo, useMemo } from 'react'
import { Text, View, type TextStyle } from 'react-native'
import { openOutside } from '~/packages/platform/links'
import { tw } from '~/packages/theme'
import { linkPress } from '../typography/link-press'
import { SizedText } from '../typography/sized-text'
import { blocksAndParagraphs, readable } from './html-lines'
import type { HtmlElement, HtmlNode } from './html-node'
import { HtmlPicture } from './html-picture'
import { parseHtml } from './parse-html'
import { safeLink, safePicture } from './safe-address'
import { defaultBaseStyle, defaultTagsStyles, meanings, splitStyle, type TagStyles } from './tag-styles'

interface Looks {
  tagsStyles: TagStyles
  onLinkPress: (link: string) => void
}

const styleOf = (tag: string, { tagsStyles }: Looks) => splitStyle({ ...meanings[tag], ...tagsStyles[tag] })

const Words = ({ node, looks }: { node: HtmlNode; looks: Looks }) => {
  if (typeof node === 'string') return node
  if (node.tag === 'br') return '\n'

  const link = node.tag === 'a' ? safeLink(node.attributes.href) : undefined
  const words = node.children.map((child, position) => <Words key={position} node={child} looks={looks} />)
  if (node.tag === 'a' && !link) return words
  return (
    <Text style={styleOf(node.tag, looks).letters} {...(link && linkPress(() => looks.onLinkPress(link)))}>
      {words}
    </Text>
  )
}

interface BlockProps {
  element: HtmlElement
  /** How the letters around it look. */
  letters: TextStyle
  looks: Looks
}

const List = ({ element, letters, looks }: BlockProps) => {
  const first = Number(element.attributes.start ?? 1)
  const items = element.children.filter(child => typeof child !== 'string')
  return (
    <View role="list" style={styleOf(element.tag, looks).box}>
      {items.map((item, position) => (
        <View key={position} role="listitem" style={tw`flex-row`}>
          <SizedText style={letters}>{element.tag === 'ol' ? `${first + position}.` : '•'}</SizedText>
          <View style={tw`flex-1`}>
            <Block element={item} letters={letters} looks={looks} />
          </View>
        </View>
      ))}
    </View>
  )
}

const Block = ({ element, letters, looks }: BlockProps) => {
  const { tag, attributes, children } = element
  if (tag === 'ul' || tag === 'ol') return <List element={element} letters={letters} looks={looks} />
  if (tag === 'hr') return <View style={tw`my-2 border-b border-black-5`} />
  if (tag === 'img') {
    const uri = safePicture(attributes.src)
    return uri && <HtmlPicture uri={uri} alt={attributes.alt} />
  }

  const style = styleOf(tag, looks)
  const headingLevel = /^h([1-6])$/.exec(tag)?.[1]
  const place = tag === 'tr' ? tw`flex-row gap-3` : tag === 'td' || tag === 'th' ? tw`flex-1` : undefined
  return (
    <View
      style={[place, style.box]}
      accessibilityRole={headingLevel ? 'header' : undefined}
      aria-level={headingLevel && Number(headingLevel)}
    >
      <Content nodes={children} letters={{ ...letters, ...style.letters }} looks={looks} />
    </View>
  )
}

const Content = ({ nodes, letters, looks }: Omit<BlockProps, 'element'> & { nodes: HtmlNode[] }) =>
  blocksAndParagraphs(nodes).map((part, position) =>
    Array.isArray(part) ? (
      <SizedText key={position} style={letters}>
        {part.map((node, place) => (
          <Words key={place} node={node} looks={looks} />
        ))}
      </SizedText>
    ) : (
      <Block key={position} element={part} letters={letters} looks={looks} />
    ),
  )

interface Props {
  HTML: string
  /** A style replaces the kit's own for the same tag as a whole. */
  customTagsStyles?: TagStyles
  /** Laid over the kit's own, property by property. */
  customBaseStyle?: TextStyle
  /** Left out together with all that is in them. */
  ignoredDomTags?: string[]
  /** Without it a press opens the link outside the application. */
  onLinkPress?: (link: string) => void
}

const noTags: string[] = []

/** Draws a text with markup. Scripts, forms and links that would run a script are left out. */
export const HTMLRenderer = memo(function HTMLRenderer({
  HTML,
  customTagsStyles,
  customBaseStyle,
  ignoredDomTags = noTags,
  onLinkPress = openOutside,
}: Props) {
  const nodes = useMemo(() => readable(parseHtml(HTML), ignoredDomTags), [HTML, ignoredDomTags])
  const { box, letters } = splitStyle({ ...defaultBaseStyle, ...customBaseStyle })
  return (
    <View style={box}>
      <Content
        nodes={nodes}
        letters={letters}
        looks={{ tagsStyles: { ...defaultTagsStyles, ...customTagsStyles }, onLinkPress }}
      />
    </View>
  )
})
