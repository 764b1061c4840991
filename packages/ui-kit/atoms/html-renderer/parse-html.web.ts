import type { HtmlNode } from './html-node'

const read = (node: Node): HtmlNode[] => {
  if (node instanceof Text) return [node.data]
  if (!(node instanceof Element)) return []
  const attributes = Object.fromEntries([...node.attributes].map(({ name, value }) => [name, value]))
  return [{ tag: node.localName, attributes, children: [...node.childNodes].flatMap(read) }]
}

/** A document that is only parsed runs no scripts and loads nothing. */
export const parseHtml = (html: string) =>
  [...new DOMParser().parseFromString(html, 'text/html').body.childNodes].flatMap(read)
