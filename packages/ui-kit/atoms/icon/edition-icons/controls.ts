import { success } from '../../pictures/drawings/success'
import { ownOrOneColour } from '../badge'
import * as glyphs from '../glyphs'
import { illustration } from '../illustration'
import { symbol } from '../symbol'

/** The symbols that every edition needs and that so far look alike in all of them. */
export const controls = {
  ArrowBackIcon: symbol(glyphs.arrowLeft),
  ArrowRightIcon: symbol(glyphs.arrowRight),
  ChevronRightIcon: symbol(glyphs.caretRight),
  ChevronDownIcon: symbol(glyphs.caretDown),
  SelectBoxArrowIcon: symbol(glyphs.caretDownFill, 16),
  CancelIcon: symbol(glyphs.x),
  CheckMarkIcon: symbol(glyphs.check),
  CheckboxIcon: symbol(glyphs.square),
  CheckboxSelectedIcon: symbol(glyphs.checkSquareFill),
  RadioButtonIcon: symbol(glyphs.circle),
  RadioButtonSelectedIcon: symbol(glyphs.radioButtonFill),
  EditIcon: symbol(glyphs.pencilSimple),
  DeleteIcon: symbol(glyphs.trash),
  PlusIcon: symbol(glyphs.plus),
  SearchIcon: symbol(glyphs.magnifyingGlass),
  DownloadIcon: symbol(glyphs.downloadSimple),
  AddImageIcon: symbol(glyphs.cameraPlus),

  HomeIcon: symbol(glyphs.house),
  HomeSelectedIcon: symbol(glyphs.houseFill),
  AppointmentIcon: symbol(glyphs.calendarCheck),
  AppointmentSelectedIcon: symbol(glyphs.calendarCheckFill),
  PetsIcon: symbol(glyphs.pawPrint),
  PetsSelectedIcon: symbol(glyphs.pawPrintFill),
  AccountIcon: symbol(glyphs.userCircle),
  AccountSelectedIcon: symbol(glyphs.userCircleFill),

  InfoIcon: symbol(glyphs.info),
  AttentionIcon: symbol(glyphs.bell),
  WarningIcon: symbol(glyphs.warning),
  SuccessIcon: ownOrOneColour(illustration(success, 64), symbol(glyphs.checkCircleFill, 64)),
  LightBulbIcon: symbol(glyphs.lightbulb),

  ChatIcon: symbol(glyphs.chatCenteredText),
  VideocamOnIcon: symbol(glyphs.videoCamera),
  VideocamOffIcon: symbol(glyphs.videoCameraSlash),
  MicOnIcon: symbol(glyphs.microphone),
  MicOffIcon: symbol(glyphs.microphoneSlash),
  FlashlightOnIcon: symbol(glyphs.flashlightFill),
  FlashlightOffIcon: symbol(glyphs.flashlight),
  CameraSwitchIcon: symbol(glyphs.cameraRotate),
  EndCallIcon: symbol(glyphs.phoneDisconnectFill),
}
