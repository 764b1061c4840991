export interface HtmlElement {
  /** In small letters. */
  tag: string
  attributes: Partial<Record<string, string>>
  children: HtmlNode[]
}

/** An element or a piece of text. */
export type HtmlNode = HtmlElement | string
