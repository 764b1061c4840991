import { quilmarPalette } from '../palettes/quilmar'
import { androidShadows } from './android-shadows'
import { readableColors } from './readable-colors'
import type { ThemeConfig } from './theme-config'

export const quilmarTheme = {
  theme: {
    extend: {
      colors: quilmarPalette,
      ...readableColors(quilmarPalette),
      borderRadius: {
        DEFAULT: '12px',
        lg: '12px',
        large: '24px',
        medium: '12px',
        small: '8px',
        btn: '12px',
        'image-m': '16px',
        'image-s': '12px',
      },
      fontSize: {
        h1: ['48px', { lineHeight: '52px', fontWeight: '460' }],
        h2: ['26px', { lineHeight: '34px', fontWeight: '460' }],
        h3: ['22px', { lineHeight: '29px', fontWeight: '460' }],
        body: ['16px', { lineHeight: '23px', fontWeight: '500' }],
        primary: ['16px', { lineHeight: '23px', fontWeight: '600' }],
        secondary: ['14px', { lineHeight: '21px', fontWeight: '500' }],
        tertiary: ['13px', { lineHeight: '20px', fontWeight: '600' }],
        button: ['15px', { lineHeight: '23px', fontWeight: '500' }],
        input: ['14px', { fontWeight: '500' }],
      },
    },
    fontFamily: {
      regular: ['MaisonNeue-Medium'],
      bold: ['MaisonNeue-DemiBold'],
      medium: ['MaisonNeue-Medium'],
      'semi-bold': ['Obviously-NarwSemi'],
    },
  },
  plugins: [androidShadows],
} satisfies ThemeConfig
