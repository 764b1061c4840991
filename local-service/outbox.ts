import { nextId } from './tables'

interface Message {
  id: number
  /** A phone number or an e-mail address. */
  to: string
  text: string
  /** Where the button of an e-mail leads. */
  link?: string
  /** What a text message asks to be typed. In an e-mail it stands in the link, with the reference. */
  code?: string
  verificationRef?: string
}

let sent: Message[] = []

/** Nothing leaves this machine: the clinic page shows what owners would find on their phone and in their inbox. */
export const sendMessage = (message: Omit<Message, 'id'>) => void sent.unshift({ id: nextId(), ...message })

/** The newest first. */
export const listMessages = (to?: string) => (to ? sent.filter(message => message.to === to) : sent)

/** The link of an email works once. */
export const removeMessages = (verificationRef: string) => {
  sent = sent.filter(message => message.verificationRef !== verificationRef)
}
