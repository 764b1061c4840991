import { Platform } from 'react-native'
import type { plugin } from 'twrnc'

/** Android draws a shadow from the elevation; a colour alone would show none. */
export const androidShadows: ReturnType<typeof plugin> = {
  handler: utilities => {
    if (Platform.OS !== 'android') return
    utilities.addUtilities({
      'shadow-shade-m': { elevation: 8, shadowColor: '#110f0e5c' },
      'shadow-shade-lg': { elevation: 8, shadowColor: '#110f0ec2' },
    })
  },
  config: undefined,
}
