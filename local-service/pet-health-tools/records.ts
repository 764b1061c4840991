/*
 * Keeps the results of health checks and weighings, and derives from them when each tool is due
 * again. Each result stores its own renewal period when it is added, so a later reminder alters
 * only the latest weighing and those to come. resultsOf reverses before its stable sort, so of two
 * results with the same timestamp the one added later comes first.
 */
import type { Animal } from '../animals/records'
import { createTable } from '../tables'
import type { Questionnaire } from './questionnaires'

export type Tool = Questionnaire | 'weight_tracker'

const DAY_MS = 24 * 60 * 60 * 1000

interface Result {
  ownerId: number
  animalId: number
  tool: Tool
  createdAt: string
  /** Of the weight tracker the grams. */
  result: string
  /** After as many days it should be renewed. */
  expiresAfterDays: number
}

interface Reminder {
  ownerId: number
  animalId: number
  days: number
}

export const tools: Tool[] = ['body_condition', 'dental_assessment_dog', 'dental_assessment_cat', 'weight_tracker']

export const results = createTable<Result>()
const reminders = createTable<Reminder>()

export const toolsFor = ({ type }: Pick<Animal, 'type'>): Tool[] => {
  if (type === 'dog') return ['body_condition', 'dental_assessment_dog', 'weight_tracker']
  if (type === 'cat') return ['body_condition', 'dental_assessment_cat', 'weight_tracker']
  return ['weight_tracker']
}

/** The newest first. */
export const resultsOf = (animalId: number, tool: Tool) =>
  results
    .filter(result => result.animalId === animalId && result.tool === tool)
    .toReversed()
    .toSorted((one, other) => other.createdAt.localeCompare(one.createdAt))

/**
 * Only weighings follow a reminder the owner chose; without one they are due after 30 days.
 */
const daysUntilRenewal = (animalId: number, tool: Tool) => {
  if (tool !== 'weight_tracker') return 180
  return reminders.find(reminder => reminder.animalId === animalId)?.days ?? 30
}

/** A weighing changes the pet's own weight too. */
export const addResult = (animal: Animal, tool: Tool, result: string, daysAgo = 0) => {
  results.push({
    ownerId: animal.ownerId,
    animalId: animal.id,
    tool,
    createdAt: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    result,
    expiresAfterDays: daysUntilRenewal(animal.id, tool),
  })
  // The result is stored as text, but the animal holds grams as a number.
  if (tool === 'weight_tracker') animal.weightInGrams = Number(result)
}

/** Holds for the last weighing and all that follow. */
export const remindAfter = ({ id, ownerId }: Animal, days: number) => {
  // This must be the stored row and not a copy, because the next line changes its period in place.
  // A pet that was never weighed has none, and only the reminder is kept.
  const [last] = resultsOf(id, 'weight_tracker')
  if (last) last.expiresAfterDays = days
  const known = reminders.find(({ animalId }) => animalId === id)
  if (known) known.days = days
  else reminders.push({ ownerId, animalId: id, days })
}

/** When a tool was last used, and with which result. */
export const stateOf = (animalId: number, tool: Tool) => {
  const [last] = resultsOf(animalId, tool)
  // A tool that was never used gives three nulls. A result made 28 days ago with a period of 30
  // expires in two days.
  return {
    lastPerformedAt: last?.createdAt ?? null,
    lastResult: last?.result ?? null,
    expiresAt: last ? new Date(Date.parse(last.createdAt) + last.expiresAfterDays * DAY_MS).toISOString() : null,
  }
}
