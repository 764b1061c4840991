export interface PickedFile {
  uri: string
  /** Empty when the system doesn't tell; the same for the type. */
  name: string
  /** Such as "image/jpeg". */
  type: string
  /** 0 when unknown; the same for the duration, which photos don't have. */
  sizeBytes: number
  durationSeconds: number
}

/** The owner has to allow the photos first. */
export class PhotosNotAllowedError extends Error {}

/** The owner's camera and photos. Whoever takes nothing gives an empty list. */
export interface MediaPicker {
  /** A browser asks for its camera by itself. */
  needsCameraPermission: boolean
  openCamera(kind: 'photo' | 'video', longestSeconds: number): Promise<PickedFile[]>
  /** Fails with `PhotosNotAllowedError`. */
  openLibrary(kind: 'photo' | 'video' | 'mixed'): Promise<PickedFile[]>
  /** A new copy, no side of it longer, that doesn't tell where, when and with what the photo was taken. */
  shrinkPhoto(photo: PickedFile, longestSidePx: number): Promise<PickedFile>
  readFile(uri: string): Promise<Blob>
  /** The file as a part of a form. */
  formPart(file: Pick<PickedFile, 'uri' | 'name' | 'type'>): Promise<Blob>
  /** Deletes the application's own copy of a file. */
  discard: (uri: string) => void
}
