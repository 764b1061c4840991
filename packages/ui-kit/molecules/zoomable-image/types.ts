export interface ZoomablePictureProps {
  uri: string
  accessibilityLabel: string
  onLoad: () => void
  onError: () => void
}
