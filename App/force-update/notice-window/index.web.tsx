import { useEffect, useReducer, useRef } from 'react'
import { Modal, View } from 'react-native'
import { tw } from '~/packages/theme'
import type { NoticeWindowProps } from './types'

/** Covers the whole page. In the browser the last window that opened lies on top, so it opens anew above later ones. */
export const NoticeWindow = ({ children, title, isVisible, onBack }: NoticeWindowProps) => {
  const content = useRef<View>(null)
  const [opened, openAgain] = useReducer((times: number) => times + 1, 0)

  useEffect(() => {
    if (!isVisible) return
    const stayOnTop = () => {
      const top = document.body.lastElementChild
      if (!top?.contains(content.current as unknown as Node)) openAgain()
    }
    stayOnTop() // one answer may have brought a dialog too
    const windows = new MutationObserver(stayOnTop)
    windows.observe(document.body, { childList: true })
    return () => windows.disconnect()
  }, [isVisible])

  return (
    <Modal
      key={opened}
      aria-label={title}
      visible={isVisible}
      animationType={opened ? 'none' : 'fade'}
      onRequestClose={onBack}
    >
      <View ref={content} style={tw`flex-1`}>
        {children}
      </View>
    </Modal>
  )
}
