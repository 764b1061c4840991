/*
 * Gives components one hook for the check-in: the state of the flow from the store, the
 * recommendations worked out from it, and functions that start the flow, ask for a step or close
 * it. The flow is shared through the store, but isCheckinFetchLoading is local, so a component
 * sees it only for a start made through its own call of the hook. The functions keep their
 * identity between renders and can stand in dependency lists.
 */
import { useCallback, useMemo, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { type ContentCardFeedType, getContentCards } from '~/src/content-cards'
import { getCheckinFlow } from './checkin-flow-slice'
import type { CheckinStep } from './checkin-step'
import { askForStep, closeCheckin } from './close-checkin'
import { findRecommendations } from './further-recommendations'
import { startCheckin, type CheckinChoice, type CheckinDispatch } from './start-checkin'

interface CheckinStart extends CheckinChoice {
  /** Without it a failure counts as "there is none". */
  throwOnError?: boolean
}

/**
 * Builds a new selector on each call. That costs no extra renders, because the result is a number
 * and is compared by value.
 */
const countCards = (feed: ContentCardFeedType) => (state: Parameters<typeof getContentCards>[0]) =>
  getContentCards(state).filter(({ extras }) => extras?.['feed-type'] === feed).length

/** All that starts, shows or ends a check-in goes through it. */
export const useCheckinFlow = () => {
  const dispatch = useDispatch<CheckinDispatch>()
  const { isDevMode, isActive, previousStep, currentStep, nextStep, data, symptoms, assistance } =
    useSelector(getCheckinFlow)
  const [isCheckinFetchLoading, setIsCheckinFetchLoading] = useState(false)
  const vetTipsCount = useSelector(countCards('vet-tips'))
  const specialOffersCount = useSelector(countCards('special-offers'))
  const furtherRecommendations = useMemo(
    () => findRecommendations({ data, symptoms, assistance, vetTipsCount, specialOffersCount }),
    [data, symptoms, assistance, vetTipsCount, specialOffersCount],
  )

  const startCheckinFlow = useCallback(
    async ({ throwOnError = false, ...choice }: CheckinStart = {}) => {
      setIsCheckinFetchLoading(true)
      try {
        // The await is needed: without it a rejection would pass the catch by, and the loading
        // flag would be cleared at once.
        return await dispatch(startCheckin(choice))
      } catch (error) {
        if (throwOnError) throw error
        return false
      } finally {
        setIsCheckinFetchLoading(false)
      }
    },
    [dispatch],
  )

  return {
    isDevMode,
    isActive,
    previousStep,
    currentStep,
    nextStep,
    data,
    furtherRecommendations,
    isCheckinFetchLoading,
    startCheckinFlow,
    /** Asks for a step. The card on display leaves first. */
    setCurrentStep: useCallback((step: CheckinStep) => dispatch(askForStep(step)), [dispatch]),
    /** Ends once the dialog is gone. */
    closeWithAnimation: useCallback(() => dispatch(closeCheckin), [dispatch]),
  }
}

/**
 * Derived from the hook, so it follows whatever the hook returns.
 */
export type CheckinFlow = ReturnType<typeof useCheckinFlow>
