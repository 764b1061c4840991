/*
 * Draws a card with an optional organisation section above rows of keys and values.
 * usePartnerDetails turns the partner and the membership into those rows and into the
 * organisation's name, description and logo; without organisation info nothing is drawn. The flags
 * and the membership's status then decide which sections and rows appear.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { Membership, MembershipPartner } from './membership-api'
import { usePartnerDetails } from './use-partner-details'

const Line = () => <ListItemDivider marginLeftOverride={0} marginRightOverride={0} extraStyle="my-0" />

interface Props {
  partner?: MembershipPartner
  membership?: Membership
  /**
   * Goes both to the wrapper and to the organisation row; without it the row is set to infoMode.
   */
  onPress?: () => void
  showOrganizationInfo?: boolean
  /**
   * Unless set, the row with the id 'identifier' is filtered out, while the others stay.
   */
  showCode?: boolean
}

/** An organisation and what its members save. */
export const MembershipCard = ({ partner, membership, onPress, showOrganizationInfo, showCode }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const { details, organizationInfo } = usePartnerDetails(partner, membership)
  // Stands after both hooks, since React needs the same hooks to run on each render.
  if (!organizationInfo) return null

  const { name, description, logoUrl } = organizationInfo
  const isExpired = membership?.status === 'expired'
  // An expired membership gets the section even where its organisation is not shown, as the pill
  // sits there; the pill then reads 'expired_full' instead of 'expired', with no labels beside it.
  const hasOrganizationSection = showOrganizationInfo || isExpired
  // Rows are filtered before they are mapped, so position counts just those drawn. After two
  // discounts a shown code is at position 2 and gets a line above it; as the sole row it is at 0
  // and gets none.
  return (
    <CardWrapper
      testID="MembershipCard"
      onPress={onPress}
      holdsButton={hasOrganizationSection}
      additionalStyles="px-4 py-1"
    >
      {hasOrganizationSection && (
        <View testID="MembershipCardOrganizationSection">
          <ListItemAction
            testID="MembershipCardOrganizationName"
            pill={
              isExpired
                ? { text: t(showOrganizationInfo ? 'expired' : 'expired_full'), variant: 'warning', size: 'small' }
                : undefined
            }
            {...(showOrganizationInfo && {
              image: logoUrl ? { source: { uri: logoUrl }, size: 'm' } : undefined,
              primaryLabel: name,
              secondaryLabel: description ?? undefined,
            })}
            onPress={onPress}
            infoMode={!onPress}
          />
          {showOrganizationInfo && details.length > 0 && <Line />}
        </View>
      )}
      {details.length > 0 && (
        <View testID="MembershipCardDetailsSection" style={tw`gap-3 py-4`}>
          {details
            .filter(({ id }) => showCode || id !== 'identifier')
            .map(({ id, key, value }, position) => (
              // By position: two discounts may be for the same service.
              <View key={position} style={tw`gap-3`}>
                {id === 'identifier' && position > 0 && <Line />}
                <View testID={`MembershipCardDetail-${id}`} style={tw`flex-row gap-4`}>
                  <Typography
                    type="body"
                    text={key}
                    extraStyle="flex-1 text-black-1"
                    testID={`MembershipCardDetailKey-${id}`}
                  />
                  <Typography
                    type="body"
                    text={value}
                    textAlign="right"
                    extraStyle="text-typography-h2"
                    testID={`MembershipCardDetailValue-${id}`}
                  />
                </View>
              </View>
            ))}
        </View>
      )}
    </CardWrapper>
  )
}
