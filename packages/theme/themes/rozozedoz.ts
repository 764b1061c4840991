import { rozozedozPalette } from '../palettes/rozozedoz'
import type { ThemeConfig } from './theme-config'

export const rozozedozTheme = {
  theme: {
    extend: {
      colors: rozozedozPalette,
      borderRadius: {
        DEFAULT: '4px',
        large: '32px',
        medium: '12px',
        small: '8px',
        btn: '4px',
        'image-m': '16px',
        'image-s': '12px',
      },
      fontSize: {
        h1: ['44px', { lineHeight: '52px', fontWeight: '600' }],
        h2: ['24px', { lineHeight: '31px', fontWeight: '600' }],
        h3: ['20px', { lineHeight: '24px', fontWeight: '600' }],
        body: ['16px', { lineHeight: '24px', fontWeight: '500' }],
        primary: ['16px', { lineHeight: '24px', fontWeight: '600' }],
        secondary: ['14px', { lineHeight: '21px', fontWeight: '500' }],
        tertiary: ['12px', { lineHeight: '18px', fontWeight: '500' }],
        button: ['16px', { lineHeight: '24px', fontWeight: '600' }],
        input: ['14px', { fontWeight: '500' }],
      },
    },
    fontFamily: {
      regular: ['Inter-Regular'],
      bold: ['Inter-Bold'],
      medium: ['Inter-Medium'],
      'semi-bold': ['Inter-SemiBold'],
    },
  },
} satisfies ThemeConfig
