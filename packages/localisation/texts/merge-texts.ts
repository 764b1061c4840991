import type { Translations } from './translations'

/** Texts under their keys' segments, as the catalogs, their changes and the downloaded files hold them. */
export interface TextTree {
  readonly [segment: string]: string | TextTree
}

type Changes<Tree> = {
  readonly [Segment in keyof Tree]?: Tree[Segment] extends string ? string : Changes<Tree[Segment]>
}

/** The few texts in which an edition or a variant of a language differs. */
export type TextChanges = Changes<Translations>

/**
 * The texts with the changes in place. Branches without a change are shared, and the given texts stay as they are. An
 * empty text changes nothing: downloaded files hold them for what nobody has translated yet. A text never takes the
 * place of a branch, nor a branch that of a text.
 */
export const mergeTexts = <Tree extends TextTree>(texts: Tree, changes: TextTree): Tree => {
  const result: Record<string, string | TextTree> = { ...texts }
  for (const [segment, change] of Object.entries(changes)) {
    const old = Object.hasOwn(texts, segment) ? texts[segment] : undefined
    if (typeof old === 'object' && typeof change === 'object') result[segment] = mergeTexts(old, change)
    else if (change && (old === undefined || typeof old === typeof change)) result[segment] = change
  }
  return result as Tree
}
