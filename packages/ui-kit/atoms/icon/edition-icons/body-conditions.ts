import { bodyCondition, healthyWeight, overweight, underweight } from '../../pictures/drawings/body-condition'
import { illustration } from '../illustration'

/** For editions that show the result of a body-condition check as a dog in place of a dial. */
export const bodyConditions = {
  BodyConditionDefaultIcon: illustration(bodyCondition, 160),
  BodyConditionUnderWeightIcon: illustration(underweight, 160),
  BodyConditionHealthyWeightIcon: illustration(healthyWeight, 160),
  BodyConditionOverWeightIcon: illustration(overweight, 160),
}
