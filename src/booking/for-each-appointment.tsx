import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { getAppointment } from '~/src/services'

/**
 * A booking takes its appointment from the store. When another booking has begun, a screen that is still open starts
 * anew: what was typed in it belongs to the first.
 */
export const forEachAppointment = (Screen: ComponentType) =>
  function ScreenOfAppointment() {
    const { id } = useSelector(getAppointment)
    return <Screen key={id} />
  }
