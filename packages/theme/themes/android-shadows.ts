import { Platform } from 'react-native'
import { plugin } from 'twrnc'

/** Android draws a shadow from the elevation; a colour alone would show none. */
export const androidShadows = plugin(utilities => {
  if (Platform.OS !== 'android') return
  utilities.addUtilities({
    'shadow-shade-m': { elevation: 8, shadowColor: '#110f0e5c' },
    'shadow-shade-lg': { elevation: 8, shadowColor: '#110f0ec2' },
  })
})
