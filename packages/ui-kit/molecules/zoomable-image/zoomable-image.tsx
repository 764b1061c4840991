import { memo, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, LoadingSpinner } from '../../atoms'
import { ZoomablePicture } from './zoomable-picture'

/** One picture over the whole window, to be looked at closely. */
export const ZoomableImage = memo(function ZoomableImage({ uri }: { uri: string }) {
  const { t } = useTranslation()
  const [ended, setEnded] = useState<{ uri: string; hasFailed: boolean }>()
  const isLoading = ended?.uri !== uri

  return (
    <View style={tw`relative flex-1`}>
      {!isLoading && ended.hasFailed ? (
        <View style={tw`flex-1 items-center justify-center`}>
          <Icon icon="PetsIcon" size={80} fill={colors.white[3]} accessibilityLabel={t('global.images')} />
        </View>
      ) : (
        <ZoomablePicture
          uri={uri}
          accessibilityLabel={t('global.images')}
          onLoad={() => setEnded({ uri, hasFailed: false })}
          onError={() => setEnded({ uri, hasFailed: true })}
        />
      )}
      {isLoading && (
        <View pointerEvents="none" style={tw`absolute inset-0`}>
          <LoadingSpinner fullScreen fill={colors.white[2]} />
        </View>
      )}
    </View>
  )
})
