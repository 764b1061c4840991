import { featureConfigurations, fonts } from '~/packages/theme'
import type { CustomFontTypes } from './chart-types'

/** The medium and the bold face. All are loaded at start. */
const faces: Record<CustomFontTypes, [medium?: string, bold?: string]> = {
  Maison: [fonts.medium[0], fonts.bold[0]],
  Hn: [fonts.medium[0], fonts.bold[0]],
  Inter: [fonts.medium[0], fonts['semi-bold'][0]],
}

interface Font {
  fontSize?: number
  extraStyle?: { fontWeight?: 'normal' | 'bold' }
}

/** The font of the chart's texts. */
export const useGetFont = ({ fontSize = 13, extraStyle }: Font = {}) => {
  const [medium, bold] = faces[featureConfigurations.charts.font]
  return { fontFamily: extraStyle?.fontWeight === 'bold' ? bold : medium, fontSize }
}
