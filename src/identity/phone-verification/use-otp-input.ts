import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { enterText, findEmptyBox, noDigits } from './code-digits'

export interface OtpInputOptions {
  /** Gives false when the code could not be checked. */
  onSubmit: (otp: string[]) => Promise<boolean>
  clearErrors: () => void
}

/** Six boxes that are typed into like one field. A complete code is handed in by itself. */
export const useOtpInput = ({ onSubmit, clearErrors }: OtpInputOptions) => {
  const [otp, setOtp] = useState(noDigits)
  const [focusIndex, setFocusIndex] = useState<number | null>(null)
  const [step, setStep] = useState<'typing' | 'checking' | 'unchecked'>('typing')
  const inputRefs = useRef<(TextInput | null)[]>([])

  const submit = async (digits: string[]) => {
    setStep('checking')
    const wasChecked = await onSubmit(digits)
    setStep(wasChecked ? 'typing' : 'unchecked')
  }

  const enter = (digits: string[]) => {
    setOtp(digits)
    setStep('typing')
    clearErrors()
    const emptyBox = findEmptyBox(digits)
    setFocusIndex(emptyBox)
    if (emptyBox === null) void submit(digits)
    else inputRefs.current[emptyBox]?.focus()
  }

  const handleChange = (text: string, index: number) => {
    if (step === 'checking') return
    // A phone moves the focus a moment after it was told to: a fast digit still lands behind the one before.
    const isAhead =
      focusIndex !== null && focusIndex !== index && text.length === 2 && text.startsWith(otp[index] || ' ')
    const digits = enterText(otp, text, isAhead ? focusIndex : index)
    if (digits === otp) return

    // After a whole code the next digit begins a new one, unless the owner has chosen the box that they want to mend.
    const isNewCode = findEmptyBox(otp) === null && !focusIndex && text.length <= 2
    enter(isNewCode ? enterText(noDigits, digits[index] ?? '', 0) : digits)
  }

  return {
    otp,
    focusIndex,
    setFocusIndex,
    inputRefs,
    isChecking: step === 'checking',
    isUnchecked: step === 'unchecked',
    handleChange,
    startAnew: () => step !== 'checking' && enter(noDigits),
    submitAgain: () => submit(otp),
  }
}
