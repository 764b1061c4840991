import { useEffect, useRef, type CSSProperties } from 'react'
import type { ZoomablePictureProps } from './types'
import { watchZoom } from './watch-zoom'

export const ZoomablePicture = ({ uri, accessibilityLabel, onLoad, onError }: ZoomablePictureProps) => {
  const box = useRef<HTMLDivElement>(null)
  useEffect(() => watchZoom(box.current!), [uri])

  return (
    <div key={uri} ref={box} role="group" aria-label={accessibilityLabel} tabIndex={0} style={boxStyle}>
      <img src={uri} alt="" onLoad={onLoad} onError={onError} style={pictureStyle} />
    </div>
  )
}

const boxStyle: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  scrollbarWidth: 'none',
  touchAction: 'pan-x pan-y',
}

const pictureStyle: CSSProperties = {
  display: 'block',
  width: '100%',
  height: '100%',
  objectFit: 'scale-down',
  transformOrigin: '0 0',
}
