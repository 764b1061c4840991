import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { Modal, type ModalProps } from 'react-native'

/**
 * A dialog with a screen of its own closes on an iPhone what other screens show in a `Modal`, and nobody is told. So this
 * one opens anew when its screen is back. Else nothing would be seen of it, and a dialog's empty screen would take all
 * touches.
 */
export const ReturningModal = (props: ModalProps) => {
  const navigation = useContext(NavigationContext)
  const [returns, setReturns] = useState(0)

  useEffect(() => {
    let wasCovered = false
    const ends = [
      navigation?.addListener('blur', () => {
        wasCovered = true
      }),
      navigation?.addListener('focus', () => {
        if (wasCovered) setReturns(times => times + 1)
        wasCovered = false
      }),
    ]
    return () => ends.forEach(end => end?.())
  }, [navigation])

  return <Modal key={returns} {...props} />
}
