import { RatingOption } from './molecules'
import { RatingModule } from './rating-module'

const scores = [1, 2, 3, 4, 5]

interface Props {
  /** 0 until the owner has chosen. */
  chosen: number
  onChoose: (score: number) => void
  disabled?: boolean
  leftHint?: string
  rightHint?: string
}

/** One to five stars. */
export const StarRating = ({ chosen, onChoose, disabled, ...hints }: Props) => (
  <RatingModule {...hints}>
    {scores.map(score => (
      <RatingOption
        key={score}
        icon={score <= chosen ? 'StarFilledIcon' : 'StarUnfilledIcon'}
        aria-checked={score === chosen}
        disabled={disabled}
        onPress={() => onChoose(score)}
      />
    ))}
  </RatingModule>
)
