import type { HtmlElement, HtmlNode } from './html-node'

const setOf = (tags: string) => new Set(tags.split(' '))

const neverShown = setOf(
  'button embed form head iframe input math noscript object script select style svg template textarea title',
)
const blocks = setOf(
  'article blockquote div figcaption figure footer h1 h2 h3 h4 h5 h6 header hr img li main ol p pre section table tbody td th thead tr ul',
)

/** Leaves out what is never shown, and the line breaks and indentation of the source. */
export const readable = (nodes: HtmlNode[], ignoredTags: string[]): HtmlNode[] =>
  nodes.flatMap(node => {
    if (typeof node === 'string') return node.replace(/[ \t\r\n]+/g, ' ')
    if (neverShown.has(node.tag) || ignoredTags.includes(node.tag)) return []
    return node.tag === 'pre' ? node : { ...node, children: readable(node.children, ignoredTags) }
  })

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (blocks.has(node.tag) || node.children.some(isBlock))

const hasWords = (node: HtmlNode): boolean =>
  typeof node === 'string' ? node.trim() !== '' : node.children.some(hasWords)

const isLineBreak = (node?: HtmlNode) => node !== undefined && typeof node !== 'string' && node.tag === 'br'

const withoutBlankAtStart = (node: HtmlNode, position: number, paragraph: HtmlNode[]) =>
  typeof node === 'string' && (position === 0 || isLineBreak(paragraph[position - 1])) ? node.replace(/^ /, '') : node

/** Blocks stand below one another; what stands between two of them is one paragraph. */
export const blocksAndParagraphs = (nodes: HtmlNode[]) => {
  const found: (HtmlElement | HtmlNode[])[] = []
  for (const node of nodes) {
    const last = found.at(-1)
    if (isBlock(node)) found.push(node)
    else if (Array.isArray(last)) last.push(node)
    else if (hasWords(node)) found.push([node])
  }
  return found.map(part => (Array.isArray(part) ? part.map(withoutBlankAtStart) : part))
}
