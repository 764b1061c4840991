import type { ReactNode } from 'react'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'

/** The row of buttons. A touch between them stays here: it must not hide the row. */
export const ButtonPanel = ({ visible, children }: { visible: boolean; children: ReactNode }) =>
  visible && (
    <Fade
      testID="ButtonPanel"
      inMs={300}
      outMs={300}
      onStartShouldSetResponder={() => true}
      style={tw`${COLUMN} mb-3 h-[85px] flex-row items-start justify-evenly`}
    >
      {children}
    </Fade>
  )
