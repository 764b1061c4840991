/*
 * Runs the import plugin on one line of code at a time and compares the whole output. The line is
 * translated as if it stood in App/example.ts, so relative paths are resolved from there. The
 * plugin reads the repository's own indexes, so moving what one of them names changes the expected
 * path.
 */
import { transformSync } from '@babel/core'

const translate = (code: string) =>
  transformSync(code, {
    babelrc: false,
    configFile: false,
    filename: `${process.cwd()}/App/example.ts`,
    parserOpts: { plugins: ['typescript'] },
    plugins: [require.resolve('./direct-imports')],
  })?.code

// The quotes tell the cases apart: a rewritten import is printed with double quotes, one left
// alone keeps its single ones.
test.each([
  [
    'a name',
    "import { MyAnimalsScreen } from '~/src/animals'",
    '{ MyAnimalsScreen } from "~/src/animals/animals-routes"',
  ],
  [
    'a name with another one inside',
    "import { triageSliceReducer as a } from '~/src/services'",
    '{ triageReducers as a } from "~/src/services/triage-slice"',
  ],
  ['a neighbour', "import { Dialog } from '../packages/ui-kit'", '{ Dialog } from "~/packages/ui-kit/dialog/dialog"'],
  ['types', "import { type Service } from '~/src/services'", "{ type Service } from '~/src/services'"],
  ['all that an index has', "import * as all from '~/src/animals'", "* as all from '~/src/animals'"],
  [
    'a platform folder',
    "import { share } from '~/packages/platform/share'",
    "{ share } from '~/packages/platform/share'",
  ],
])('leads an import of %s to where it is', (_, code, expected) => expect(translate(code)).toBe(`import ${expected};`))
