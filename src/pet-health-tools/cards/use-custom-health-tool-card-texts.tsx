/*
 * Works out what a tool's card says and which picture it carries. A tool never used gets its own
 * inviting words; one that was used gets its last result, the date of it and a button text that
 * depends on the expiry. The expiry is returned beside the texts, since the collapsed card needs
 * it for its pill.
 */
import type { ReactElement } from 'react'
import type { HealthToolKey, HealthToolRecord } from '~/packages/constants'
import { formatLongDate, useTranslation } from '~/packages/localisation'
import { useWeightMeasurementUnit } from '~/packages/measurements'
import type { Animal } from '~/packages/service-access'
import { formatLastResult } from '../get-health-tool-info'
import { ScaleIllustration } from '../illustrations/scale-illustration'
import { ToothIllustration } from '../illustrations/tooth-illustration'
import { WeightIllustration } from '../illustrations/weight-illustration'
import { isHealthToolExpired } from '../is-health-tool-expired'

export interface HealthToolCardTexts {
  /** As the service calls the tool. */
  originalTitle: string
  typeText: string
  /** Asks before the first use, and tells the result afterwards. */
  title: string
  /**
   * Explains the tool before the first use, and afterwards tells when the result was obtained.
   */
  description: string
  /** Once the result has expired. */
  extraDescription?: string
  cta: string
  illustration: ReactElement
}

/**
 * As wide as the w-40 column that holds the picture in the expanded card: 40 steps of 4 make 160.
 */
const SIZE = 160

/**
 * The keys also serve as the list of known tools, which the hook checks before it builds any text.
 */
const illustrations: Record<HealthToolKey, ReactElement> = {
  body_condition: <ScaleIllustration size={SIZE} />,
  dental_assessment_dog: <ToothIllustration size={SIZE} />,
  dental_assessment_cat: <ToothIllustration size={SIZE} />,
  weight_tracker: <WeightIllustration size={SIZE} />,
}

/** The weight tracker has no words of its own for this. */
const dateLineOf = (tool: HealthToolKey) => (tool === 'weight_tracker' ? 'body_condition' : tool)

interface Card {
  card: HealthToolRecord
  animal?: Animal
}

/** What a tool's card says. A tool that isn't known says nothing. */
export const useCustomHealthToolCardTexts = ({ card, animal }: Card) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  const { measurementSystem } = useWeightMeasurementUnit()
  const { tool, title: originalTitle, lastPerformedAt } = card
  const isToolExpired = isHealthToolExpired(card)
  const petName = animal?.name ?? ''

  const getTexts = (): HealthToolCardTexts => {
    const typeText = t(`${tool}.home_card.assessment_type`)
    const always = { originalTitle, typeText, illustration: illustrations[tool] }
    if (!lastPerformedAt)
      return {
        ...always,
        title: t(`${tool}.home_card.title`, { petName }),
        description: t(`${tool}.home_card.description`, { petName }),
        cta: t(`${tool}.home_card.cta`),
      }

    // A weight tracker with a date but no result reads as 0 grams. Without this the title would be
    // empty, because formatLastResult returns no text for null, while the string '0' counts as a
    // result.
    const lastResult = card.lastResult ?? (tool === 'weight_tracker' ? '0' : null)
    return {
      ...always,
      title: formatLastResult({ ...card, lastResult }, measurementSystem, animal),
      description: t(`${dateLineOf(tool)}.evaluation.headers.result_with_last_performed_at`, {
        date: formatLongDate(lastPerformedAt),
      }),
      ...(isToolExpired
        ? {
            extraDescription: t(`${tool}.home_card.update_result_description`, { petName }),
            cta: t('animal_health_assessments_section.check_again'),
          }
        : { cta: t('animal_health_assessments_section.review_result') }),
    }
  }
  // The check comes before getTexts runs, so no translation is looked up under the name of an
  // unknown tool.
  return { texts: tool in illustrations ? getTexts() : undefined, isToolExpired }
}
