import { pathTable } from './path-table'

type Pages = Record<string, string | { path?: string; screens?: Pages } | undefined>

const pathsOf = (pages: Pages): string[] =>
  Object.values(pages).flatMap(page => {
    if (typeof page === 'string') return page
    return [page?.path ?? [], pathsOf(page?.screens ?? {})].flat()
  })

const PARAMETER = /:\w+(\([^)]*\))?/g

/** The words before the first parameter, or a pattern where the path begins with one. */
const beginningOf = (path: string) =>
  path.startsWith(':') ? path.replace(PARAMETER, '..*') : path.slice(0, (path + ':').indexOf(':'))

/** A path without parameters is only that page: `/home-insurance` belongs to the web site. */
const asFilter = (beginning: string) => {
  if (beginning.includes('..*')) return { pathPattern: `/${beginning}` }
  return beginning.endsWith('/') ? { pathPrefix: `/${beginning}` } : { path: `/${beginning}` }
}

/** The page of a picked pet has a rule of its own beside the table. */
const paths = [...pathsOf(pathTable), 'home/selectedanimal/:animalId']

/** The paths of the web site whose links a phone gives to the application; all others stay with the browser. */
export const linkedPaths = [...new Set(paths.map(beginningOf))].map(asFilter)
