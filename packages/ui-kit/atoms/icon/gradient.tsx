import { useId } from 'react'
import { colors } from '~/packages/theme'
import { PictureFrame, type Picture } from './picture'

/** One shape that runs from the accent to the dark colour, whatever colour it is asked for. */
export const gradient = (viewBox: string, outline: string, ownSize: number): Picture =>
  function Gradient({ width = ownSize, height = ownSize, ...props }) {
    // In the browser a gradient is found by its id on the whole page, and counts for nothing on a hidden screen.
    const id = useId()
    const markup = `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${colors.accent}"/><stop offset="1" stop-color="${colors.dark}"/></linearGradient><path fill="url(#${id})" d="${outline}"/>`
    return <PictureFrame {...props} width={width} height={height} viewBox={viewBox} markup={markup} />
  }
