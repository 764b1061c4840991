import { act, render, screen, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { BasicFramedList } from './basic-framed-list'
import { FramedList } from './framed-list/framed-list'

const row = (name: string) => <Text key={name}>{name}</Text>

test.each<[string, ReactNode, object, number]>([
  ['between each two rows', [row('a'), row('b'), row('c')], {}, 2],
  ['none for a row that a condition leaves out', [row('a'), false, null, row('b')], {}, 1],
  ['between rows that stand in a fragment', [row('a'), <>{[row('b'), row('c')]}</>], {}, 2],
  ['none without a border', [row('a'), row('b')], { withBorder: false }, 0],
  ['none for a single row', row('a'), {}, 0],
])('dividers: %s', (_name, children, props, count) => {
  render(<BasicFramedList {...props}>{children}</BasicFramedList>)
  expect(screen.queryAllByTestId('ListItemDivider')).toHaveLength(count)
})

test('a framed list shows that it loads until that has ended, also when it has failed', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  let fail = (_error: Error) => {}
  const onRefresh = () => new Promise((_resolve, reject) => (fail = reject))
  render(<FramedList data={['a']} renderItem={({ item }) => row(item)} onRefresh={onRefresh} />)
  const refresh = screen.getByTestId('RefreshButton')

  act(() => refresh.click())
  expect(refresh.getAttribute('aria-busy')).toBe('true')
  fail(new Error('offline'))
  await waitFor(() => expect(refresh.getAttribute('aria-busy')).toBe('false'))
})
