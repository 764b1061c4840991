export interface LaunchScreen {
  /** Called while the application loads: the picture stays until `hide`. */
  keep(): void
  /** Fades it out. */
  hide(): void
}
