import type { TwConfig } from 'twrnc'
import type { Palette } from '../palettes/quilmar'

type Family = [name: string]

/** Each weight is a font family of its own. */
export type Fonts = {
  regular: Family
  medium: Family
  'semi-bold': Family
  bold: Family
  light?: Family
}

export interface ThemeConfig {
  theme: {
    extend: {
      colors: Palette
      /** What texts, and the grounds of texts, have in place of the palette's colours. */
      textColor?: Palette
      backgroundColor?: Partial<Palette>
      borderRadius: Record<string, string>
      fontSize: Record<string, [size: string, style: { lineHeight?: string; fontWeight?: string }]>
    }
    fontFamily: Fonts
  }
  plugins?: TwConfig['plugins']
}
