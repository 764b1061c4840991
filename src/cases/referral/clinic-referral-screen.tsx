/*
 * Shows the clinic from the route's parameters as rows of label and value, most of which open a
 * link when pressed. The address and the website go through the in-app browser hook, while phone
 * and email are handed straight to the system. Opening the screen marks the event as interacted
 * with, whether or not it carries a clinic. Without one a short message takes the place of the
 * rows.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { Platform, ScrollView, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useInAppBrowser, type ScreenRoute } from '~/packages/navigation'
import { openOutside } from '~/packages/platform/links'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { useMarkEventInteractionMutation } from '../cases-api'

interface RowProps {
  label: string
  value: string
  /**
   * Decides the look as well: with it the value is drawn as an underlined link, without it as
   * plain black text, like the clinic's name.
   */
  onPress?: () => unknown
  testID: string
}

const Row = ({ label, value, onPress, testID }: RowProps) => (
  <View>
    <ListItemAction
      testID={testID}
      infoMode
      primaryLabel={label}
      value={value}
      valueStyle={onPress ? 'text-accent underline' : 'text-black-1'}
      onPress={onPress}
    />
    <ListItemDivider extraStyle="my-0" />
  </View>
)

/** The phone's own map takes it. */
const mapLink = (address: string) => `${Platform.OS === 'ios' ? 'maps://' : 'geo:0,0'}?q=${encodeURIComponent(address)}`

/** Vets often write it as they would say it: "www.elmstreet.example". */
const webAddress = (homepage: string) => (/^[a-z][a-z\d+.-]*:/i.test(homepage) ? homepage : `https://${homepage}`)

/** The clinic to which the vet has sent the pet, and the ways to reach it. */
export const ClinicReferralScreen = () => {
  const { eventId, clinic } = useRoute<ScreenRoute<'AnimalCaseClinicReferralScreen'>>().params
  const { t } = useTranslation({ keyPrefix: 'features.cases.case_clinic_referral' })
  const { openLink } = useInAppBrowser()
  const [markInteraction] = useMarkEventInteractionMutation()

  // Stands before the check for a clinic, so that a referral without one is marked too, and
  // because hooks must run in the same order on every render. The void drops the mutation's
  // promise: React would take a returned value for a cleanup function.
  useEffect(() => void markInteraction({ eventId }), [markInteraction, eventId])

  if (!clinic)
    return (
      <View style={tw`flex-1 justify-center bg-main px-6 pb-14`}>
        <Typography text={t('clinic_not_found')} textAlign="center" />
      </View>
    )
  const { name, address, phone, email, homepage } = clinic
  return (
    <ScrollView testID="ClinicReferral" style={tw`bg-main`} contentContainerStyle={tw`${COLUMN} px-6`}>
      <Row testID="ClinicReferralName" label={t('items.clinic')} value={name} />
      <Row
        testID="ClinicReferralAddress"
        label={t('items.address')}
        value={address}
        onPress={() => openLink(mapLink(address))}
      />
      <Row
        testID="ClinicReferralPhone"
        label={t('items.phone_number')}
        value={phone}
        onPress={() => openOutside(`tel:${phone}`)}
      />
      {!!email && (
        <Row
          testID="ClinicReferralEmail"
          label={t('items.email')}
          value={email}
          onPress={() => openOutside(`mailto:${email}`)}
        />
      )}
      {!!homepage && (
        <Row
          testID="ClinicReferralWebsite"
          label={t('items.website')}
          value={homepage}
          onPress={() => openLink(webAddress(homepage))}
        />
      )}
    </ScrollView>
  )
}
