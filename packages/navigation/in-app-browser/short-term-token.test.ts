import { jwtDecode } from 'jwt-decode'
import { signHs256 } from '~/packages/platform/signatures'
import { userToken } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { withShortTermToken } from './short-term-token'

featureConfigurations.sttDomain = ['https://account.quilmar.example', 'https://www.quilmar.example', 'https://quilmar.']

const signIn = async () => {
  const claims = { sub: 'owner', iat: 100, exp: 200 }
  await userToken.set(await signHs256(claims, 'secret'))
}

const sttOf = async (link: string) => new URL(await withShortTermToken(link)).searchParams.get('stt')

test.each([
  ['https://account.quilmar.example/pets', true],
  ['https://www.quilmar.example/sv/butik?utm_source=app', true],
  ['https://quilmar.shop', false],
  ['https://www.quilmar.example:8443', false],
  ['https://account.quilmar.example.evil.example', false],
  ['https://account.quilmar.example@evil.example', false],
  ['https://evil.example/?next=https://account.quilmar.example', false],
  ['http://account.quilmar.example', false],
])('%s gets a token: %p', async (link, getsToken) => {
  await signIn()
  expect(!!(await sttOf(link))).toBe(getsToken)
})

test('the token holds what the own one says, and a minute', async () => {
  await signIn()
  const claims = jwtDecode<Record<string, number>>((await sttOf('https://account.quilmar.example')) ?? '')
  expect(claims).toMatchObject({ sub: 'owner', quilmarIat: 100, quilmarExp: 200 })
  expect(Number(claims.exp) - Number(claims.iat)).toBe(60)
})

test('a link to a bare host has no slash before the token; a visitor gets none', async () => {
  await signIn()
  expect(await withShortTermToken('https://account.quilmar.example/')).toMatch(
    /^https:\/\/account\.quilmar\.example\?stt=/,
  )
  await userToken.reset()
  expect(await withShortTermToken('https://account.quilmar.example/')).toBe('https://account.quilmar.example/')
})
