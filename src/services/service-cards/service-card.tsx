import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { SERVICE_ICONS } from '../service-tables'
import { PriceSection } from './price-section'

interface Props {
  title: string
  highlighted?: boolean
  onPress?: () => void
  /** Formatted; empty where there is none. */
  price?: string
  loading?: boolean
  isFreeService?: boolean
  /** The service's key. */
  iconKey: string
  /** The card's place in the list. */
  index?: number
  disabled?: boolean
}

const { highlight, type } = featureConfigurations.serviceCard

const isDarkCard = ({ highlighted }: Props) => !!highlighted && highlight === 'background'

const CardWithIcon = ({ children, ...props }: Props & { children: ReactNode }) => {
  const { title, highlighted, onPress, iconKey, disabled } = props
  const isDark = isDarkCard(props)
  const icon = SERVICE_ICONS[iconKey]
  // The thicker border takes its room from the padding, so that all icons stand in one line.
  const frame = highlighted && !isDark ? 'border-2 border-dark px-[15px] py-[11px]' : 'px-4 py-3'

  return (
    <CardWrapper
      testID="ServiceCardVerticalContainer"
      disabled={disabled}
      onPress={disabled ? undefined : onPress}
      backgroundColorOverride={isDark ? 'bg-dark' : 'bg-light'}
      additionalStyles={`${frame} ${disabled ? 'opacity-50' : ''}`}
    >
      <View testID={`ServiceCardContent-${iconKey}`} style={tw`flex-row items-center gap-3`}>
        {icon && (
          <View style={tw`-ml-1`}>
            <Icon testID="ServiceCardIcon" icon={icon} size={40} fill={isDark ? colors.white[1] : colors.accent} />
          </View>
        )}
        {/* Beside a long word in large letters there is no room for the price. */}
        <View style={tw`min-h-10 flex-1 flex-row flex-wrap content-center items-center justify-end gap-x-3`}>
          <Typography
            testID="ServiceCardTitle"
            type="primary"
            text={title}
            inverted={isDark}
            extraStyle="max-w-full flex-1"
          />
          {children}
        </View>
      </View>
    </CardWrapper>
  )
}

const ServiceCardBaseWithLabelsAndPrice = (props: Props) => {
  const { price = '', isFreeService, loading, index } = props
  return (
    <CardWithIcon {...props}>
      <PriceSection
        price={price}
        isFreeService={isFreeService}
        loading={loading}
        highlighted={isDarkCard(props)}
        index={index}
      />
    </CardWithIcon>
  )
}

const ServiceCardWithArrow = (props: Props) => (
  <CardWithIcon {...props}>
    <Icon
      testID="ServiceCardArrow"
      icon="ChevronRightIcon"
      size={24}
      fill={isDarkCard(props) ? colors.white[1] : colors.dark}
    />
  </CardWithIcon>
)

const ServiceCardWithBookCTA = ({ title, onPress, iconKey, disabled }: Props) => {
  const { t } = useTranslation()
  return (
    <CardWrapper
      testID={`ServiceCardContent-${iconKey}`}
      disabled={disabled}
      onPress={disabled ? undefined : onPress}
      additionalStyles={`px-4 py-1 ${disabled ? 'opacity-50' : ''}`}
    >
      <ListItemAction
        primaryLabel={title}
        value={t('features.home.book')}
        valueStyle="text-right text-body text-accent"
        disabled={disabled}
      />
    </CardWrapper>
  )
}

const variants: Partial<Record<typeof type, typeof ServiceCardWithArrow>> = {
  labels_and_price: ServiceCardBaseWithLabelsAndPrice,
  book_cta: ServiceCardWithBookCTA,
}

/** One service that can be booked, in the form that the edition gives it. */
export const ServiceCard = variants[type] ?? ServiceCardWithArrow
