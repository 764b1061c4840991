import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BasicFramedList } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { ResyncAnimals } from '~/src/lookup'

/** Where the insurer sends the pets, an owner without any can have them sent again. */
export const NoPetsSyncState = () => {
  const { t } = useTranslation()
  return (
    <Fade testID="NoPetsSyncState" style={tw`px-5`}>
      <BasicFramedList withShadow withDivider={false}>
        <View style={tw`gap-2 px-4 py-3`}>
          <Typography text={t('features.animals.empty_title')} textAlign="center" extraStyle="text-body text-black-1" />
          <ResyncAnimals />
        </View>
      </BasicFramedList>
    </Fade>
  )
}
