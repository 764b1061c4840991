/*
 * Shows the list rows of the kit in the combinations of label, value, icon, image and pill that
 * they take. The examples are constant: they hold no state, and their press handlers do nothing,
 * so what is seen depends on the props alone. Dividers are placed by hand between rows, as
 * separate siblings. Disabled and inverted rows stand in Examples of their own, since they need a
 * matching surrounding.
 */
import { colors } from '~/packages/theme'
import {
  ListItemAction,
  ListItemAdditionalInformation,
  ListItemButton,
  ListItemDivider,
  ListItemLookupResult,
  ListSectionHeader,
} from '~/packages/ui-kit/molecules'
import { Example } from './example'
import { photo } from './photo'

/**
 * Shared by the rows that should be pressable. Rows in infoMode are given no handler at all.
 */
const nothing = () => undefined
/**
 * Also serves as a base: the spread with 'EditIcon' replaces the name and keeps the size of 24 and
 * the fill.
 */
const icon = { icon: 'PetsIcon', size: 24, fill: colors.icon.default }
/**
 * The first word has no place to break, so a narrow row must cope with it. It is used as primary
 * and secondary label at once, next to an icon that takes some of the width.
 */
const longLabel = 'Haustierkrankenversicherungsgesellschaft und Selbstbeteiligung'

/**
 * The rows go from short labels to values without spaces, such as the e-mail address, to show how
 * label and value share the width. The row with iconOnRight has two handlers, one for the row and
 * one for its icon.
 */
export const ListItemActionExamples = () => (
  <>
    <Example>
      <ListItemAction primaryLabel="Milo" secondaryLabel="Labrador, 4 years" icon={icon} onPress={nothing} />
      <ListItemDivider />
      <ListItemAction primaryLabel="Diet and nutrition advice by video" value="4 per year" onPress={nothing} />
      <ListItemDivider />
      <ListItemAction
        primaryLabel="Profile"
        pill={{ text: 'To do', size: 'small', variant: 'active' }}
        onPress={nothing}
      />
      <ListItemDivider />
      <ListItemAction
        primaryLabel="Name"
        value="Milo"
        icon={{ ...icon, icon: 'EditIcon' }}
        iconOnRight
        onPress={nothing}
        onIconPress={nothing}
      />
      <ListItemDivider />
      <ListItemAction primaryLabel="Born" value="20 December 2022" infoMode />
      <ListItemDivider />
      <ListItemAction primaryLabel="E-mail" value="anna.lindqvist-bergstrom@example.com" onPress={nothing} />
      <ListItemDivider />
      <ListItemAction primaryLabel={longLabel} secondaryLabel={longLabel} icon={icon} onPress={nothing} />
      <ListItemDivider />
      <ListItemAction
        primaryLabel="Limping after a walk"
        image={{ source: { uri: photo }, size: 'm' }}
        pill={{ text: 'Upcoming appointment', size: 'small', variant: 'active' }}
        onPress={nothing}
      />
      <ListItemDivider marginLeft="l" />
      <ListItemAction
        primaryLabel="Dr Amara Okafor"
        secondaryLabel="Signed on 12 December 2022"
        image={{ source: { uri: photo }, size: 'm' }}
        infoMode
      />
    </Example>
    <Example isDisabled>
      <ListItemAction primaryLabel="Not now" value="Later" disabled onPress={nothing} />
    </Example>
    <Example on="dark">
      <ListItemAction inverted primaryLabel="Milo" secondaryLabel="Labrador" value="4 years" infoMode />
    </Example>
  </>
)

/**
 * Each row adds something different to the plain text: an icon, the warning type, the update
 * indicator or the attention mark. The indicator is shown without an icon beside it.
 */
export const ListItemAdditionalInformationExamples = () => (
  <Example>
    <ListItemAdditionalInformation text="The vet calls you at the booked time." icon="InfoIcon" />
    <ListItemAdditionalInformation text="Milo has no insurance yet." icon="WarningIcon" type="warning" />
    <ListItemAdditionalInformation text="The vet wrote to you." showUpdateIndicator />
    <ListItemAdditionalInformation text="Keep your phone close to you." icon="InfoIcon" withAttention />
  </Example>
)

/**
 * The dividers stand without rows between them, so that the margin, the border colour, the text
 * and the icon can each be seen alone.
 */
export const ListItemDividerExamples = () => (
  <Example>
    <ListItemDivider marginLeft="m" />
    <ListItemDivider extraStyle="border-warning" />
    <ListItemDivider text="or" />
    <ListItemDivider icon={{ icon: 'ChevronDownIcon', size: 16, fill: colors.icon.default }} />
  </Example>
)

export const ListSectionHeaderExamples = () => (
  <Example>
    <ListSectionHeader text="Your pets" />
  </Example>
)

export const ListItemButtonExamples = () => (
  <Example>
    <ListItemButton text="Show all cases" onPress={nothing} />
  </Example>
)

/**
 * The selection is a fixed prop of the first row, so pressing the second doesn't move it.
 */
export const ListItemLookupResultExamples = () => (
  <Example>
    <ListItemLookupResult text="Labrador" selected onPress={nothing} />
    <ListItemLookupResult text="Labradoodle" onPress={nothing} />
  </Example>
)
