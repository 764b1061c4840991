import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import {
  bookingPromoCodeActions,
  selectAppliedPromoCodeIdentifier,
  selectPromoCodeError,
} from '../booking-promo-code-slice'
import { getSlot } from '../booking-slice'
import { useGetSlotPriceQuery } from '../slot-api'
import { useMapSelectorsToSlotPriceParams } from '../use-map-selectors-to-slot-price-params'
import { buildCostItems } from './cost-items'
import {
  getAppliedPromoCodeFromApi,
  getDataSourceForCostItems,
  getDiscardedDiscountError,
  getEffectivePriceData,
  PROMO_CODE,
} from './effective-price'

const { setAppliedPromoCodeIdentifier, setPromoCodeError, clearBookingPromoCodeState } = bookingPromoCodeActions

/** What the time that is held costs, with the promo code that the owner tries. */
export const useBookingCostsBreakdown = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const slot = useSelector(getSlot)
  const promoCode = useSelector(selectAppliedPromoCodeIdentifier)
  const promoCodeError = useSelector(selectPromoCodeError)
  const {
    data: latestPrice,
    currentData: answer,
    isError,
    isFetching,
    isLoading,
    refetch,
  } = useGetSlotPriceQuery(
    { ...useMapSelectorsToSlotPriceParams(slot), promoCodeIdentifier: promoCode },
    { skip: !Number.parseInt(slot.id, 10) },
  )
  // It counts while the next one is on its way, and after that has failed: but not the discount of a code that was removed.
  const lastPrice = promoCode || !getAppliedPromoCodeFromApi(latestPrice) ? latestPrice : undefined
  const currentPrice = answer ?? lastPrice

  useEffect(() => {
    if (!promoCode || !answer) return
    const refusal = getDiscardedDiscountError(answer, PROMO_CODE)
    if (refusal === undefined) return
    dispatch(setPromoCodeError(refusal || t('features.booking.promo_code_discarded_error', { promoCode })))
    dispatch(setAppliedPromoCodeIdentifier(undefined))
  }, [dispatch, t, answer, promoCode])

  const handleApplyPromoCode = (text: string) => {
    const code = text.trim()
    dispatch(setPromoCodeError(undefined))
    dispatch(setAppliedPromoCodeIdentifier(code))
    if (code === promoCode) void refetch() // its price could not be loaded
  }

  const shownPrice = getDataSourceForCostItems(isError, lastPrice, currentPrice)
  const effectivePriceData = getEffectivePriceData(isError, lastPrice, currentPrice)
  return {
    costItems: buildCostItems(shownPrice, slot.service.proactive_title),
    promoCodeError,
    handleApplyPromoCode,
    handleRemovePromoCode: () => void dispatch(clearBookingPromoCodeState()),
    isPriceLoading: isFetching,
    isFetchingInitialPrice: isLoading,
    currency: effectivePriceData?.currency,
    appliedPromoCodeValue: getAppliedPromoCodeFromApi(effectivePriceData),
    attemptedPromoCodeIdentifier: promoCode,
    effectivePriceData,
    askForPriceAnew: refetch,
    /** Given when no price could be loaded. */
    retryPrice: isError && !effectivePriceData ? () => void refetch() : undefined,
  }
}

export type BookingCosts = ReturnType<typeof useBookingCostsBreakdown>
