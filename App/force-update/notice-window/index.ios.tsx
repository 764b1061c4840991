import { FullWindowOverlay } from 'react-native-screens'
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import type { NoticeWindowProps } from './types'

/** On iOS a `Modal` doesn't open while a dialog is open. */
export const NoticeWindow = ({ children, title, isVisible }: NoticeWindowProps) => (
  <FullWindowOverlay>
    {isVisible && (
      <Fade accessibilityViewIsModal accessibilityLabel={title} style={tw`flex-1`}>
        {children}
      </Fade>
    )}
  </FullWindowOverlay>
)
