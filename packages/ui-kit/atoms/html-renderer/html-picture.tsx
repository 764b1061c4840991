import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { tw } from '~/packages/theme'

/** A picture as wide as the text around it. It takes room only once its proportions are known. */
export const HtmlPicture = ({ uri, alt }: { uri: string; alt?: string }) => {
  const [aspectRatio, setAspectRatio] = useState<number>()

  useEffect(() => {
    let isWanted = true
    Image.getSize(uri).then(
      ({ width, height }) => isWanted && setAspectRatio(width / height),
      () => undefined, // the text stands without the picture
    )
    return () => {
      isWanted = false
    }
  }, [uri])

  return aspectRatio ? <Image source={{ uri }} alt={alt} style={[tw`my-2 w-full`, { aspectRatio }]} /> : null
}
