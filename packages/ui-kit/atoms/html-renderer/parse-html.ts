import { parseDocument } from 'htmlparser2'
import type { HtmlNode } from './html-node'

type ParsedNode = ReturnType<typeof parseDocument>['children'][number]

const read = (node: ParsedNode): HtmlNode[] => {
  if ('attribs' in node) return [{ tag: node.name, attributes: node.attribs, children: node.children.flatMap(read) }]
  return 'data' in node && node.nodeType === 3 ? [node.data] : []
}

export const parseHtml = (html: string) => parseDocument(html).children.flatMap(read)
