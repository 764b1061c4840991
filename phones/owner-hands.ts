import type { ReactElement } from 'react'
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer'

interface Native {
  /** What the application asked of them, by name. */
  asked: [string, ...unknown[]][]
  /** By their addresses. */
  files: Map<string, Buffer>
  /** Answers the requests; without one there is no network. */
  service?: (request: Request) => Response | Promise<Response>
  /** What the owner has said before to camera, microphone and notifications. */
  permission: 'denied' | 'granted'
  /** Whether the owner shows their face or finger when asked. */
  isConfirmed: boolean
}

/** The doubles of the phone's native parts. */
export const native = (globalThis as unknown as { native: Native }).native

export const askedOfPhone = (name: string) =>
  native.asked.filter(([asked]) => asked === name).map(([, ...given]) => given)

let phone: ReactTestRenderer | undefined

/** Does something and lets the application follow. */
export const happen = (what?: () => unknown) =>
  act(async () => {
    await what?.()
    await new Promise(resolve => setTimeout(resolve, 10))
  })

export const open = (drawn: ReactElement) => happen(() => (phone = create(drawn)))
export const close = () => act(() => phone?.unmount())

/** The phone's own views, of which all others are made. */
export const findAll = (isMeant: (view: ReactTestInstance) => boolean) =>
  phone?.root.findAll(view => typeof view.type === 'string' && isMeant(view)) ?? []

interface Uses {
  testID?: string
  accessibilityState?: { disabled?: boolean }
  onClick: (touch: object) => void
  onChangeText: (text: string) => void
}
const usesOf = ({ props }: ReactTestInstance) => props as Uses

/** The topmost view of that name, as soon as it can be used. */
export const find = async (testID: string) => {
  for (let tries = 0; tries < 500; tries++) {
    const view = findAll(view => usesOf(view).testID === testID).at(-1)
    if (view && !usesOf(view).accessibilityState?.disabled) return view
    await happen()
  }
  throw new Error(`Nothing that can be used is called ${testID}`)
}

const touch = { persist: () => {}, stopPropagation: () => {}, preventDefault: () => {}, nativeEvent: {} }

export const pressView = (view: ReactTestInstance) => happen(() => usesOf(view).onClick(touch))
export const press = async (testID: string) => pressView(await find(testID))

export const type = async (testID: string, text: string) => {
  const field = await find(testID)
  await happen(() => usesOf(field).onChangeText(text))
}
