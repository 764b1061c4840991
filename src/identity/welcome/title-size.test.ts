import { titleSize } from './title-size'

test.each([
  ['Welcome to your online vet', 280, { fontSize: 48, lineHeight: 52 }],
  ['Willkommen bei deinem Online-Tierarzt', 350, { fontSize: 48, lineHeight: 52 }],
  ['Tervetuloa eläinlääkärin etävastaanotolle', 280, { fontSize: 29, lineHeight: 32 }],
])('the title "%s" is as large as its longest word allows on %s points', (title, width, size) => {
  expect(titleSize(title, width, { fontSize: 48, lineHeight: 52 })).toEqual(size)
})
