import type { Drawing } from '../pictures/drawings/drawing'
import { catHead, dogHead } from '../pictures/drawings/heads'
import { bigTooth, bigToothWithCheck, dial, scaleLines } from '../pictures/drawings/health-tools'
import { cornerBlob, cornerOutline } from '../pictures/drawings/offers'
import * as services from '../pictures/drawings/services'
import { contentCat } from '../pictures/drawings/sitting-cat'
import { catTeeth, dogTeeth } from '../pictures/drawings/teeth'
import { vetAvatar } from '../pictures/drawings/vet'
import { badge } from './badge'
import { flag } from './flag'
import * as flags from './flags'
import * as glyphs from './glyphs'
import { gradient } from './gradient'
import { illustration } from './illustration'
import type { Picture } from './picture'
import { RedWarning } from './red-warning'
import { Scale } from './scale'
import { spinner } from './spinner'
import { symbol } from './symbol'
import { word } from './word'

const sweden = flag(flags.se)

/** From clean to neglected. */
const teeth = (species: 'Cat' | 'Dog', stages: Drawing[]) =>
  Object.fromEntries(
    ['No', 'Mild', 'Moderate', 'Heavy'].flatMap((amount, stage) => {
      const drawing = stages[stage]
      return drawing ? [[`${amount}Plaque${species}Icon`, illustration(drawing, 120, 114)]] : []
    }),
  )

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
  ScaleIcon: Scale,
  DashboardIcon: symbol(glyphs.gauge),
  ToothIcon: symbol(glyphs.tooth),
  GuideIcon: symbol(glyphs.bookOpen),
  FoodRangeIcon: symbol(glyphs.bowlFood),

  DogIcon: illustration(dogHead, 40),
  CatIcon: illustration(catHead, 40),

  SittingCatIcon: illustration(contentCat, 80),
  AvatarVetIcon: illustration(vetAvatar, 16),

  ServiceDefaultVetIcon: illustration(services.videoConsultation, 240),
  ServiceBehaviouralIcon: illustration(services.behaviourConsultation, 240),
  ServicePrescriptionDrugsIcon: illustration(services.prescription, 240),
  ServiceNutritionalIcon: illustration(services.nutrition, 240),

  VetIcon: badge(glyphs.stethoscope),
  BehaviouralServiceServiceIcon: badge(glyphs.brain),
  TickServiceIcon: badge(glyphs.bug),
  DietNutritionServiceIcon: badge(glyphs.bowlFood),
  FreeNutritionServiceIcon: badge(glyphs.carrot),
  WeightTrackerIconFill: badge(scaleLines),
  WeightAssessmentIconFill: badge(glyphs.gauge),
  DentalAssessmentIconFill: badge(glyphs.tooth),
  DashboardWithoutNeedleIcon: illustration(dial, 160),
  BigToothIcon: illustration(bigTooth, 160),
  BigToothWithCheckIcon: illustration(bigToothWithCheck, 160),
  ...teeth('Dog', dogTeeth),
  ...teeth('Cat', catTeeth),

  BrazeOfferLeftCornerBlob: illustration(cornerBlob, 84),
  BrazeOfferLeftCornerBlobDalbryGradient: gradient(cornerBlob.viewBox, cornerOutline, 84),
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

  StripeIcon: word('Stripe'),
  KlarnaIcon: word('Klarna'),
  GlobalPaymentsIcon: word('Global Payments'),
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
