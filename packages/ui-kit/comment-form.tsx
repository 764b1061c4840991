import { useEffect, useRef, useState } from 'react'
import { Keyboard, Platform, ScrollView, type TextInput } from 'react-native'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper } from './bottom-actions-wrapper'
import { ListItemTextArea } from './molecules'
import { useOneAtATime } from './use-one-at-a-time'

const LONGEST_COMMENT = 1000
/** So long the screen moves in. A keyboard that rises meanwhile would make it jump. */
const OPENING_MS = 500

interface Props {
  label: string
  /** Said where a comment is missing. Without it the owner may send none. */
  requiredMessage?: string
  sendText: string
  cancelText: string
  /** The comment can be sent again after a failure, which the caller tells of. */
  onSend: (comment: string) => Promise<void>
  onCancel: () => void
  testIDs: { field: string; send: string; cancel?: string; scroller?: string }
}

/** A page on which the owner writes a comment. */
export const CommentForm = ({ label, requiredMessage, sendText, cancelText, onSend, onCancel, testIDs }: Props) => {
  const [comment, setComment] = useState('')
  const field = useRef<TextInput>(null)
  const length = comment.trim().length
  const isValid = !requiredMessage || (length > 0 && length <= LONGEST_COMMENT)

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), OPENING_MS)
    return () => clearTimeout(timer)
  }, [])

  const [send, isSending] = useOneAtATime(async () => {
    Keyboard.dismiss()
    await onSend(comment)
  })

  return (
    <BottomActionsWrapper
      style={tw`bg-light`}
      buttonProps={{
        testID: testIDs.send,
        text: sendText,
        disabled: !isValid,
        isLoading: isSending,
        onPress: () => void send(),
      }}
      secondButtonProps={{
        testID: testIDs.cancel,
        type: 'secondary',
        text: cancelText,
        disabled: isSending,
        onPress: onCancel,
      }}
    >
      <ScrollView testID={testIDs.scroller} keyboardShouldPersistTaps="handled" contentContainerStyle={tw`px-6 py-4`}>
        <ListItemTextArea
          ref={field}
          testID={testIDs.field}
          primaryLabel={label}
          value={comment}
          maxLength={LONGEST_COMMENT}
          isRequired={requiredMessage ? { message: requiredMessage } : undefined}
          disabled={isSending}
          withBorder
          withEditIcon={false}
          accessibilityRole={Platform.OS === 'android' ? 'none' : undefined}
          onChangeText={({ value }) => setComment(value)}
        />
      </ScrollView>
    </BottomActionsWrapper>
  )
}
