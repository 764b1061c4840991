/*
 * Draws one editor for each card, between the switch with the sample button and the button for a
 * new card, and leaves the list and the flag to `useCardList`. Each editor is keyed by its card's
 * id, so it keeps unsaved input while other cards come and go. The switch shows the hook's value,
 * which also turns on when the samples are added, not just when it is pressed.
 */
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider, ListItemSwitch } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { EditableCard } from './editable-card'
import { useCardList } from './use-card-list'

/** Puts cards on Home that the messaging service doesn't have. */
export const DeveloperMenuAddBrazeContentCards = () => {
  const { cards, isRefetchDisabled, disableRefetch, addHardcodedCards, addBlankCard, save, remove } = useCardList()

  return (
    <DeveloperScreen contentStyle="gap-3 pt-2">
      <ListItemSwitch
        testId="DisableBrazeRefetch"
        primaryLabel="Disable Braze Refetch"
        value={isRefetchDisabled}
        onValueChange={disableRefetch}
      />
      <Typography
        text="Braze refetches content cards when the app goes into the background or navigates to specific screens. Disabling refetch ensures card updates from Developer Menu persist until the app restarts."
        extraStyle="text-black-1"
      />
      <Button testID="AddHardcodedCards" text="Add hardcoded cards" onPress={addHardcodedCards} />
      {cards.map(card => (
        <Fade key={card.id}>
          <EditableCard card={card} onSave={save} onRemove={remove} />
          <ListItemDivider />
        </Fade>
      ))}
      <Button testID="AddNewCard" text="Add new card" onPress={addBlankCard} />
    </DeveloperScreen>
  )
}
