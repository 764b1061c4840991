import { Fragment, type ReactElement } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from './atoms'
import { RatingPosition } from './molecules/rating-option/rating-position'

interface Props {
  /** The options from left to right. */
  children: ReactElement[]
  leftHint?: string
  rightHint?: string
  withoutBorder?: boolean
}

/** A scale of options, with words under its ends. */
export const RatingModule = ({ children, leftHint, rightHint, withoutBorder = false }: Props) => (
  <View style={tw`pb-[10px]`}>
    <View
      role="radiogroup"
      aria-label={[leftHint, rightHint].filter(Boolean).join(' – ')}
      style={tw`w-full flex-row overflow-hidden ${withoutBorder ? '' : 'rounded-medium border border-black-3 bg-light'}`}
    >
      {children.map((option, position) => (
        <Fragment key={option.key ?? position}>
          {position > 0 && !withoutBorder && <View style={tw`h-full w-[1px] bg-black-5`} />}
          <RatingPosition value={`${position + 1}/${children.length}`}>{option}</RatingPosition>
        </Fragment>
      ))}
    </View>
    {!!(leftHint || rightHint) && (
      <View style={tw`flex-row justify-between gap-4 px-[4px] pt-[8px]`}>
        <Typography type="tertiary" text={leftHint} extraStyle="shrink" />
        <Typography type="tertiary" text={rightHint} textAlign="right" extraStyle="shrink" />
      </View>
    )}
  </View>
)
