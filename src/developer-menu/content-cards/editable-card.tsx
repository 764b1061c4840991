/*
 * Edits one card in local state and hands a complete card to `onSave` only when Save is pressed.
 * The extras are held as rows with ids of their own, which each `EditableExtra` reports back to as
 * its text changes. Since the state lives here and not in the fields, collapsing the editor loses
 * nothing that was typed.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemSwitch } from '~/packages/ui-kit/molecules'
import type { ContentCard } from '~/src/content-cards'
import { Field } from '../field'
import { EditableExtra, type Extra } from './editable-extra'
import { randomId } from './random-id'

/**
 * The keys are fields of the card as well as of the `texts` state, so one name serves to label,
 * read and write a text.
 */
const LABELS = { title: 'Title', cardDescription: 'Description', image: 'Image', url: 'URL' }
type Name = keyof typeof LABELS

interface Props {
  card: ContentCard
  onSave: (card: ContentCard) => void
  onRemove: (id: string) => void
}

export const EditableCard = ({ card, onSave, onRemove }: Props) => {
  const { title = '', cardDescription = '', image = '', url = '' } = card
  const [texts, setTexts] = useState({ title, cardDescription, image, url })
  const [pinned, setPinned] = useState(card.pinned)
  // Rows need an id because keys may be empty or occur twice while they are being edited. The
  // initializer is a function, so the ids are made just once.
  const [extras, setExtras] = useState(() =>
    Object.entries(card.extras ?? {}).map(([key, value]): Extra => ({ key, value, id: randomId() })),
  )
  const [isExpanded, setIsExpanded] = useState(true)

  // Edited values override those of the card. Of rows with the same key the last one wins, and a
  // date is set only where the card has none.
  const save = () =>
    onSave({
      ...card,
      ...texts,
      pinned,
      extras: Object.fromEntries(extras.map(({ key, value }) => [key, value])),
      created: card.created || Date.now(),
    })

  // Every row reports when it mounts, so several updates can come together; each must build on the
  // one before it.
  const changeExtra = (changed: Extra) => setExtras(rows => rows.map(row => (row.id === changed.id ? changed : row)))

  const field = (name: Name) => (
    <View key={name} style={tw`gap-1`}>
      <Typography type="primary" text={LABELS[name]} />
      <Field
        testID={`CardField_${name}`}
        accessibilityLabel={LABELS[name]}
        placeholder="Value"
        value={texts[name]}
        onChangeText={text => setTexts({ ...texts, [name]: text })}
      />
    </View>
  )

  return (
    <View testID={`EditableCard_${card.id}`} style={tw`gap-3`}>
      {field('title')}
      {isExpanded && (
        <>
          {field('cardDescription')}
          {field('image')}
          {field('url')}
          <ListItemSwitch primaryLabel="PIN TO TOP" value={pinned} onValueChange={setPinned} />
          <Typography type="primary" text="Extras" />
          {extras.map(extra => (
            <EditableExtra
              key={extra.id}
              initialValues={extra}
              onKeyValueChange={changeExtra}
              onRemove={({ key }) => setExtras(extras.filter(row => row.key !== key))}
            />
          ))}
          <Button
            type="tertiary"
            text="Add new key-value pair"
            onPress={() => setExtras([...extras, { key: '', value: '', id: randomId() }])}
          />
          <Button text="Save" onPress={save} />
          <Button type="secondary" text="Remove" onPress={() => onRemove(card.id)} />
        </>
      )}
      <Button type="tertiary" text={isExpanded ? 'Collapse' : 'Expand'} onPress={() => setIsExpanded(!isExpanded)} />
    </View>
  )
}
