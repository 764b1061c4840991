import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useCountry } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, TypographyWithLinks } from '~/packages/ui-kit/atoms'
import { ListItemAdditionalInformation, ListItemDivider } from '~/packages/ui-kit/molecules'
import { supportLinkOf } from './support-links'

interface Props {
  disableDivider?: boolean
  /** In a tinted box. */
  withAttention?: boolean
  testID?: string
}

/** Tells which medicine can't be prescribed. */
export const PrescriptionInformation = ({ disableDivider = false, withAttention = false, testID }: Props) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { selectedCountryId } = useCountry()

  const text = (
    <TypographyWithLinks
      text={t('features.booking.multiple_service_selection_info_area', {
        supportLink: supportLinkOf(selectedCountryId),
      })}
      textStyle="text-black-1"
      linkStyle={withAttention ? 'text-dark' : ''} // the accent is too pale on a tint
      onLinkPress={url =>
        navigation.navigate('LegalInfoWebview', { title: t('features.identity.customer_support'), url })
      }
    />
  )
  if (withAttention) return <ListItemAdditionalInformation withAttention textComponentOverride={text} />
  return (
    <>
      {!disableDivider && <ListItemDivider extraStyle="my-1" />}
      <View testID={testID} style={tw`flex-row items-center gap-3 py-2`}>
        <Icon icon="InfoIcon" size={24} fill={colors.icon.default} />
        <View style={tw`shrink`}>{text}</View>
      </View>
    </>
  )
}

/** The same while a service is chosen, where the edition has such a rule. */
export const BookingPrescriptionInformation = (props: Props) =>
  featureConfigurations.prescriptionInformation.showOnServiceSelection && <PrescriptionInformation {...props} />
