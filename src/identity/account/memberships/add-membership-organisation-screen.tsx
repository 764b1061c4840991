import { useNavigation, useRoute } from '@react-navigation/native'
import { useForm, useWatch } from 'react-hook-form'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { useUser } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { BasicFramedList, COLUMN, KeyboardAvoiding, StepIntro } from '~/packages/ui-kit'
import { ListItemAction, ListItemDivider, LookupField } from '~/packages/ui-kit/molecules'
import { findPartners, titleOfPartner } from './find-partners'
import { useFetchPartnersQuery, type MembershipPartner } from './membership-api'
import { MembershipOrganisationLoadingScreen } from './membership-placeholders'
import { NotLoaded } from './not-loaded'

const SearchScreen = ({ partners }: { partners: MembershipPartner[] }) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { flow = 'simple', canNavigateToAccountCompleted = false } =
    useRoute<ScreenRoute<'AddMembershipOrganisationScreen'>>().params ?? {}
  const { control, setValue } = useForm({ defaultValues: { membership: '' } })
  const typed = useWatch({ control, name: 'membership' })
  const found = findPartners(partners, typed)

  const askForCode = ({ id, codeType }: MembershipPartner) =>
    navigation.navigate('AddMembershipCodeScreen', {
      flow,
      partnerId: id,
      codeType: codeType || 'code',
      canNavigateToAccountCompleted,
    })

  return (
    <KeyboardAvoiding style={tw`flex-1 bg-main`}>
      <ScrollView
        testID="AddMembershipOrganisationScreen"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[tw`${COLUMN} px-6 pt-2`, { paddingBottom: bottom + 16 }]}
      >
        <StepIntro title={t('select_organisation')} text={t('select_organisation_subtitle')} />
        <View style={tw`mb-2 mt-4`}>
          <LookupField
            control={control}
            name="membership"
            testID="MembershipOrganisationSearchInput"
            placeholder={t('search_organisation_placeholder')}
            accessibilityLabel={t('select_organisation')}
            autoCorrect={false}
            enableCancel={typed !== ''}
            onCancelPress={() => setValue('membership', '')}
          />
        </View>
        {found.length > 0 && (
          <BasicFramedList
            yMarginActive={false}
            DividerComponent={<ListItemDivider marginLeftOverride={72} marginRightOverride={0} extraStyle="my-0" />}
          >
            {found.map(partner => (
              <View key={partner.id} style={tw`px-4`}>
                <ListItemAction
                  testID={`PartnerItem-${partner.id}`}
                  image={{ source: { uri: partner.logoUrl }, size: 's' }}
                  primaryLabel={titleOfPartner(partner)}
                  onPress={() => askForCode(partner)}
                />
              </View>
            ))}
          </BasicFramedList>
        )}
      </ScrollView>
    </KeyboardAvoiding>
  )
}

/** Each organisation has codes of its own, so its members choose it first. */
export const AddMembershipOrganisationScreen = () => {
  const { countryId } = useUser().user
  const { currentData: partners, error, isFetching, isUninitialized, refetch } = useFetchPartnersQuery({ countryId })

  if (partners?.length) return <SearchScreen partners={partners} />
  if (isFetching || isUninitialized) return <MembershipOrganisationLoadingScreen />
  return <NotLoaded testID="MembershipOrganisationsRetry" error={error} onRetry={refetch} />
}
