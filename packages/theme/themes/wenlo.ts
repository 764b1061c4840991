import { wenloPalette } from '../palettes/wenlo'
import { androidShadows } from './android-shadows'
import type { ThemeConfig } from './theme-config'

export const wenloTheme = {
  theme: {
    extend: {
      colors: wenloPalette,
      borderRadius: {
        DEFAULT: '6px',
        large: '24px',
        medium: '6px',
        small: '6px',
        btn: '120px',
        'image-m': '100px',
        'image-s': '8px',
      },
      fontSize: {
        h1: ['42px', { lineHeight: '46px', fontWeight: '400' }],
        h2: ['24px', { lineHeight: '31.2px', fontWeight: '400' }],
        h3: ['20px', { lineHeight: '26.6px', fontWeight: '400' }],
        body: ['16px', { lineHeight: '23px', fontWeight: '400' }],
        primary: ['16px', { lineHeight: '23px', fontWeight: '500' }],
        secondary: ['14px', { lineHeight: '21px', fontWeight: '400' }],
        tertiary: ['13px', { lineHeight: '20px', fontWeight: '400' }],
        button: ['15px', { lineHeight: '23px', fontWeight: '500' }],
        input: ['14px', { fontWeight: '500' }],
      },
    },
    fontFamily: {
      regular: ['HNforDalbry'],
      bold: ['HNforDalbry-Bd'],
      medium: ['HNforDalbry-Md'],
      'semi-bold': ['HNforDalbry-Md'],
    },
  },
  plugins: [androidShadows],
} satisfies ThemeConfig
