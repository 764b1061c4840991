import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { blobToBase64 } from '~/packages/platform/blob-to-base64'
import { networkFetch } from '~/packages/platform/network-fetch'

export type FetchedImage =
  | { result: 'Loading' | 'Failed' | 'NoImage' }
  /** The ratio is that of the width to the height. */
  | { result: 'Success'; imageUriBase64: string; aspectRatio: number }

const measure = (uri: string) =>
  new Promise<number>((resolve, reject) => Image.getSize(uri, (width, height) => resolve(width / height), reject))

const fetchImage = async (url: string): Promise<FetchedImage> => {
  try {
    const blob = await (await networkFetch(url)).blob()
    const imageUriBase64 = `data:${blob.type};base64,${await blobToBase64(blob)}`
    return { result: 'Success', imageUriBase64, aspectRatio: await measure(imageUriBase64) }
  } catch {
    return { result: 'Failed' }
  }
}

/** A picture with its measures, so that it is drawn in its own shape at once. */
export const useFetchImage = (url?: string) => {
  const [image, setImage] = useState<FetchedImage>({ result: url ? 'Loading' : 'NoImage' })

  useEffect(() => {
    let isWanted = true
    const show = (fetched: FetchedImage) => isWanted && setImage(fetched)
    if (url) void fetchImage(url).then(show)
    else show({ result: 'NoImage' })
    return () => {
      isWanted = false
    }
  }, [url])
  return image
}
