import { pathTable } from './path-table'

type Pages = Record<string, string | { path?: string; screens?: Pages } | undefined>

const pathsOf = (pages: Pages): string[] =>
  Object.values(pages).flatMap(page => {
    if (typeof page === 'string') return page
    return [page?.path ?? [], pathsOf(page?.screens ?? {})].flat()
  })

const PARAMETER = /:\w+(\([^)]*\))?/g

/** Phones know a path by its words before the first parameter, or as a pattern where it begins with one. */
const beginningOf = (path: string) =>
  path.startsWith(':') ? path.replace(PARAMETER, '..*') : path.slice(0, (path + ':').indexOf(':'))

/** The paths of the web site whose links a phone gives to the application; all others stay with the browser. */
export const linkedPaths = [...new Set(pathsOf(pathTable).map(beginningOf))].map(path =>
  path.includes('..*') ? { pathPattern: `/${path}` } : { pathPrefix: `/${path}` },
)
