import { grellandPalette } from '../palettes/grelland'
import { readableColors } from './readable-colors'
import type { ThemeConfig } from './theme-config'

export const grellandTheme = {
  theme: {
    extend: {
      colors: grellandPalette,
      ...readableColors(grellandPalette),
      borderRadius: {
        DEFAULT: '4px',
        large: '32px',
        medium: '12px',
        small: '8px',
        btn: '4px',
        'image-m': '0px',
        'image-s': '0px',
      },
      fontSize: {
        h1: ['44px', { lineHeight: '48.4px', fontWeight: '700' }],
        h2: ['24px', { lineHeight: '26.4px', fontWeight: '700' }],
        h3: ['20px', { lineHeight: '24px', fontWeight: '600' }],
        body: ['16px', { lineHeight: '24px', fontWeight: '400' }],
        primary: ['16px', { lineHeight: '24px', fontWeight: '600' }],
        secondary: ['14px', { lineHeight: '21px', fontWeight: '400' }],
        tertiary: ['12px', { lineHeight: '18px', fontWeight: '400' }],
        button: ['16px', { lineHeight: '24px', fontWeight: '400' }],
        input: ['14px', { fontWeight: '400' }],
      },
    },
    fontFamily: {
      regular: ['Inter-Regular'],
      bold: ['Gelasio-Bold'],
      medium: ['Inter-Medium'],
      'semi-bold': ['Inter-SemiBold'],
      light: ['Inter-Light'],
    },
  },
} satisfies ThemeConfig
