import type { HealthToolRecord } from '~/packages/constants'

export interface NormalizedHealthTool {
  tool: HealthToolRecord
  /** A tool that was never used invites to it with a large card. */
  layout: 'collapsed' | 'expanded'
}

const usedAt = ({ lastPerformedAt }: HealthToolRecord) => (lastPerformedAt ? Date.parse(lastPerformedAt) : -Infinity)

/** The tool that was used last comes first; those never used stand at the end, as they came. */
export const normalizeHealthTools = (tools: HealthToolRecord[]) => {
  const normalizedHealthTools = tools
    .toSorted((one, other) => (usedAt(one) === usedAt(other) ? 0 : usedAt(other) - usedAt(one)))
    .map((tool): NormalizedHealthTool => ({ tool, layout: tool.lastPerformedAt ? 'collapsed' : 'expanded' }))
  const performed = normalizedHealthTools.filter(({ layout }) => layout === 'collapsed').length
  return {
    normalizedHealthTools,
    lastPerformedToolIndex: performed - 1,
    hasPerformedTools: performed > 0,
    hasNotPerformedTools: performed < tools.length,
  }
}
