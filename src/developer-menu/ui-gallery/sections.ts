import type { ComponentType } from 'react'
import { ButtonExamples } from './buttons'
import { ListItemDatePickerExamples, SelectBoxDatePickerExamples } from './dates'
import { DialogExamples } from './dialogs'
import {
  InstructionsExamples,
  RatingExamples,
  SelectableQuestionExamples,
  SimpleSuccessScreenExamples,
  TabNavigationItemExamples,
  ZoomableImageExamples,
} from './feedback'
import {
  HeightInputExamples,
  LookupFieldExamples,
  RadioButtonExamples,
  SelectBoxExamples,
  TextFieldExamples,
  WeightInputExamples,
} from './form-fields'
import { BottomActionsWrapperExamples, ScrollableShadedWrapperExamples, ScrollViewWithFooterExamples } from './frames'
import {
  CheckboxExamples,
  ListItemInputExamples,
  ListItemSelectExamples,
  ListItemSwitchExamples,
  ListItemTextAreaExamples,
  TextInputExamples,
} from './inputs'
import {
  BasicFramedListExamples,
  CardWrapperExamples,
  FramedListExamples,
  LookupResultsListExamples,
  SectionFlashListExamples,
  ShimmerExamples,
} from './lists'
import { PictureExamples } from './pictures'
import {
  ListItemActionExamples,
  ListItemAdditionalInformationExamples,
  ListItemButtonExamples,
  ListItemDividerExamples,
  ListItemLookupResultExamples,
  ListSectionHeaderExamples,
} from './rows'
import { ScrollerExamples } from './scroller'
import {
  IconExamples,
  ImageExamples,
  LoadingBarExamples,
  LoadingSpinnerExamples,
  LogoExamples,
  PillExamples,
} from './small-pieces'
import { HTMLRendererExamples, StrongExamples, TypographyExamples, TypographyWithLinksExamples } from './texts'
import { EmptyStateExamples, LoadFailedExamples } from './whole-screens'

/** Each component of the kit with all its states. */
export const sections: Record<string, ComponentType> = {
  Typography: TypographyExamples,
  Strong: StrongExamples,
  TypographyWithLinks: TypographyWithLinksExamples,
  HTMLRenderer: HTMLRendererExamples,
  Icon: IconExamples,
  Logo: LogoExamples,
  Pill: PillExamples,
  Image: ImageExamples,
  LoadingSpinner: LoadingSpinnerExamples,
  LoadingBar: LoadingBarExamples,
  Button: ButtonExamples,
  ListItemAction: ListItemActionExamples,
  ListItemAdditionalInformation: ListItemAdditionalInformationExamples,
  ListItemDivider: ListItemDividerExamples,
  ListSectionHeader: ListSectionHeaderExamples,
  ListItemButton: ListItemButtonExamples,
  ListItemLookupResult: ListItemLookupResultExamples,
  TextInput: TextInputExamples,
  ListItemInput: ListItemInputExamples,
  ListItemSelect: ListItemSelectExamples,
  ListItemTextArea: ListItemTextAreaExamples,
  ListItemSwitch: ListItemSwitchExamples,
  ListItemDatePicker: ListItemDatePickerExamples,
  SelectBoxDatePicker: SelectBoxDatePickerExamples,
  Checkbox: CheckboxExamples,
  EmptyState: EmptyStateExamples,
  LoadFailed: LoadFailedExamples,
  TextField: TextFieldExamples,
  LookupField: LookupFieldExamples,
  RadioButton: RadioButtonExamples,
  SelectBox: SelectBoxExamples,
  HeightInput: HeightInputExamples,
  WeightInput: WeightInputExamples,
  Dialog: DialogExamples,
  CardWrapper: CardWrapperExamples,
  BasicFramedList: BasicFramedListExamples,
  FramedList: FramedListExamples,
  LookupResultsList: LookupResultsListExamples,
  SectionFlashList: SectionFlashListExamples,
  Scroller: ScrollerExamples,
  Shimmer: ShimmerExamples,
  RatingModule: RatingExamples,
  SelectableQuestion: SelectableQuestionExamples,
  Instructions: InstructionsExamples,
  SimpleSuccessScreen: SimpleSuccessScreenExamples,
  ZoomableImage: ZoomableImageExamples,
  TabNavigationItem: TabNavigationItemExamples,
  ScrollViewWithFooter: ScrollViewWithFooterExamples,
  ScrollableShadedWrapper: ScrollableShadedWrapperExamples,
  BottomActionsWrapper: BottomActionsWrapperExamples,
  Pictures: PictureExamples,
}
