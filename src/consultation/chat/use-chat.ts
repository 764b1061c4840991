import { useState, type RefObject } from 'react'
import { useDispatch } from 'react-redux'
import type { OpenSession } from '~/packages/platform/video'
import { useUser } from '~/packages/service-access'
import type { ChatMessage } from '../call-data'
import { sentMessage } from '../call-slice'

/** What the owner writes goes to the vet over the open session. */
export const useChat = (sessionRef: RefObject<OpenSession | null>) => {
  const dispatch = useDispatch()
  const { user } = useUser()
  const [chatError, setChatError] = useState(false)

  /** Tells whether it has gone out. Only then it stands among the messages. */
  const sendMessage = async (text: string) => {
    const session = sessionRef.current
    if (!session) return false
    setChatError(false)
    const message: ChatMessage = {
      message: text,
      timestamp: new Date().toISOString(),
      displayName: user.displayName || 'Pet owner',
      userId: user.id ?? 0,
    }
    try {
      await session.signal({ type: 'customer-chat', data: JSON.stringify(message) })
      dispatch(sentMessage(message))
      return true
    } catch {
      setChatError(true)
      return false
    }
  }

  const sendTyping = (isTyping: boolean) =>
    void sessionRef.current
      ?.signal({ type: 'customer-is-typing', data: isTyping ? 'typing' : '' })
      .catch(() => setChatError(true))

  return { userId: user.id, chatError, sendMessage, sendTyping }
}
