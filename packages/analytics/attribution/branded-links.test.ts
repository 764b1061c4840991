/*
 * Runs `handleCustomDeeplink` over a table of links, each with the answer that the stubbed service
 * gives and the path expected, if any.
 */
import { attribution } from '~/packages/platform/attribution'
import { handleCustomDeeplink } from './branded-links'

/**
 * As an answer to itself, this link stands for one that was not resolved.
 */
const short = 'https://quilmar.go.link/abc'

test.each([
  ['the path that it carries', 'https://quilmar.go.link/abc?qm_dl=%22/appointments/12%22', short, '/appointments/12'],
  ['the path behind it', short, 'https://quilmar.go.link/home?caseId=3', '/home?caseId=3'],
  ['the path behind it, with two that it carries', `${short}?qm_dl=/a&qm_dl=/b`, 'https://quilmar.go.link/c', '/c'],
  ['nothing without a path', short, 'https://quilmar.go.link/?adjust=1', undefined],
  ['nothing that was not resolved', short, short, undefined],
  ['nothing on another host', 'https://go.link.example/abc?qm_dl=/home', short, undefined],
  ['nothing without the secure scheme', 'http://quilmar.go.link/abc?qm_dl=/home', short, undefined],
])('a branded link leads to %s', async (_name, link, resolved, path) => {
  jest.spyOn(attribution, 'resolveLink').mockResolvedValue(resolved)
  const paths: string[] = []
  await handleCustomDeeplink(link, found => paths.push(found))
  // Comparing the whole list also catches a second call, or a call where none is expected.
  expect(paths).toEqual(path ? [path] : [])
})
