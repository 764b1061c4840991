/*
 * Puts one picked photo through `shrinkPhoto` twice, once with a manipulator that renders and once
 * with one that rejects. The doubles replace the drawing and the reading of files, while
 * `native.files` stands for the phone's disk, so the test can see whether the picked file is still
 * there.
 */
import { mediaPicker } from '~/packages/platform/media-picker'
import { native } from './owner-hands'

const mockRender = jest.fn()
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: { manipulate: () => ({ renderAsync: mockRender }) },
}))
jest.mock('~/packages/platform/media-picker/read-file', () => ({ readFile: () => Promise.resolve({ size: 1 }) }))

const picked = 'file:///ImagePicker/with-place.jpg'
const photo = { uri: picked, name: 'Rex.jpg', type: 'image/jpeg', sizeBytes: 2, durationSeconds: 0 }

const clean = 'file:///ImageManipulator/clean.jpg'
const picture = { width: 9, height: 9, saveAsync: () => Promise.resolve({ uri: clean }) }

test.each([
  ['written anew', () => Promise.resolve(picture), { uri: clean, name: 'Rex.jpg' }],
  ['that is broken', () => Promise.reject(new Error('Broken')), { name: '', type: '' }],
])("of a photo %s the picker's copy, which tells its place, doesn't stay", async (_name, render, result) => {
  mockRender.mockImplementation(render)
  native.files.set(picked, Buffer.from('place'))
  expect(await mediaPicker.shrinkPhoto(photo, 1024)).toMatchObject(result)
  // Holds for both rows: when rendering rejects, the name and type come back empty, and the copy
  // has to be gone all the same.
  expect(native.files.has(picked)).toBe(false)
})
