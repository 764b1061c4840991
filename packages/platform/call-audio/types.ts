export interface AudioRoute {
  /** "Speaker", "Phone", "Bluetooth", or another name of the device's. */
  type: string
  /** Such as that of the headphones. */
  name: string
}

/** Where a call is heard. */
export interface AudioRoutes {
  getAvailableAudioRoutes(): Promise<AudioRoute[]>
  /** Asks the owner where the system wants that. What is found changes the routes. */
  findHeadsets(): Promise<void>
  getCurrentAudioRoute(): Promise<AudioRoute | undefined>
  selectAudioRoute(type: string): Promise<void>
  /** The owner plugged something in, or out. */
  onAudioRouteChanged(listener: () => void): () => void
}
