import { catHead, dogHead } from '../pictures/drawings/heads'
import { badge } from './badge'
import { flag } from './flag'
import * as flags from './flags'
import * as glyphs from './glyphs'
import { illustration } from './illustration'
import type { Picture } from './picture'
import { RedWarning } from './red-warning'
import { spinner } from './spinner'
import { symbol } from './symbol'

const sweden = flag(flags.se)

/** The pictures that all editions share. A name without a picture draws only in an edition that brings one. */
export const baseIcons: Record<string, Picture | undefined> = {
  LoadingSpinnerIcon: spinner('square'),
  LoadingSpinnerRoundedIcon: spinner('round'),
  CancelRounded: symbol(glyphs.xCircle),
  PlayIcon: symbol(glyphs.playFill),
  StarFilledIcon: symbol(glyphs.starFill),
  StarUnfilledIcon: symbol(glyphs.star),
  Expand: symbol(glyphs.arrowsOutSimple),
  Shrink: symbol(glyphs.arrowsInSimple),
  CircleShapeIcon: symbol(glyphs.circleFill),

  RedWarningIcon: RedWarning,
  ShopIcon: symbol(glyphs.storefront),
  CallOutlineIcon: symbol(glyphs.phone),
  SpeechBubble: symbol(glyphs.chatCircle),
  ClipBoard: symbol(glyphs.clipboardText),
  Deal: symbol(glyphs.tag),

  StartCallIcon: symbol(glyphs.phoneFill),
  CallEndIcon: symbol(glyphs.phoneDisconnectFill),
  SendIcon: symbol(glyphs.paperPlaneRightFill),
  ThreeDotsIcon: symbol(glyphs.dotsThreeVertical),
  SpeakerIcon: symbol(glyphs.speakerHigh),
  BluetoothSpeakerIcon: symbol(glyphs.bluetooth),

  PrescriptionPillIcon: symbol(glyphs.pill),
  NutritionalPieIcon: symbol(glyphs.chartPieSlice),
  VeterinaryServiceIcon: symbol(glyphs.firstAidKit),
  DashboardIcon: symbol(glyphs.gauge),
  ToothIcon: symbol(glyphs.tooth),
  GuideIcon: symbol(glyphs.bookOpen),
  FoodRangeIcon: symbol(glyphs.bowlFood),

  DogIcon: illustration(dogHead, 40),
  CatIcon: illustration(catHead, 40),

  VetIcon: badge(glyphs.stethoscope),
  BehaviouralServiceServiceIcon: badge(glyphs.brain),
  TickServiceIcon: badge(glyphs.bug),
  DietNutritionServiceIcon: badge(glyphs.bowlFood),
  FreeNutritionServiceIcon: badge(glyphs.carrot),
  WeightAssessmentIconFill: badge(glyphs.gauge),
  DentalAssessmentIconFill: badge(glyphs.tooth),
  ArticlesFill: badge(glyphs.newspaper),
  DiscountsFill: badge(glyphs.sealPercent),

  DEIcon: flag(flags.de),
  DKIcon: flag(flags.dk),
  ENIcon: flag(flags.us),
  FIIcon: flag(flags.fi),
  NOIcon: flag(flags.no),
  SEIcon: sweden,
  SVIcon: sweden,
  UKIcon: flag(flags.gb),

  AppStoreIcon: symbol(glyphs.appStoreLogo, 64),
  GooglePlayIcon: symbol(glyphs.googlePlayLogo, 64),

  VetTechIcon: undefined,
  GradientPaw: undefined,
  BodyConditionDefaultIcon: undefined,
  BodyConditionHealthyWeightIcon: undefined,
  BodyConditionOverWeightIcon: undefined,
  BodyConditionUnderWeightIcon: undefined,
  SpeedIcon: undefined,
}
