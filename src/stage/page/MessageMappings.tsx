/*
 * Shows the mappings of a message-based control in two lists, inbound and outbound, for any kind
 * of message whose rows have the shape below. The caller supplies the wording and the details,
 * while this code connects rows to the control: edits go out through change, and the new rows
 * return through the rows signal. Learning exists for inbound rows alone.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { AppAction, AppEvent } from '../model/appAction.ts'
import type { Direction } from '../model/storedRows.ts'
import { ActionSelect } from './ActionSelect.tsx'
import type { MappingRows } from './createMappingRows.ts'
import css from './DevicePage.module.css'
import { EventSelect } from './EventSelect.tsx'
import { MappingItem } from './MappingItem.tsx'
import { MappingList } from './MappingList.tsx'

interface MessageRow {
  readonly id: string
  readonly direction: Direction
  readonly action: AppAction | undefined
  readonly event: AppEvent | undefined
}

type Props<Row> = {
  /**
   * One object serves both as the store of rows and as the source of the learning state; it is
   * also handed to the items, which duplicate, remove and move rows through it.
   */
  control: MappingRows<Row> & {
    readonly isOn: ReadonlySignal<boolean>
    readonly learningId: ReadonlySignal<string | undefined>
    learn(id: string | undefined): void
    addInbound(): void
    addOutbound(): void
  }
  texts: Readonly<Record<'inbound' | 'noInbound' | 'outbound' | 'learn' | 'waiting', string>>
  /** The message in a few words. */
  describe(row: Row): string
  /**
   * Called for each row on every render, but the element it returns is mounted by the item only
   * while the row is open.
   */
  details(row: Row): ReactNode
}

/** What messages start here, and which ones the app sends. */
export function MessageMappings<Row extends MessageRow>({ control, texts, describe, details }: Props<Row>) {
  const t = useMessages()
  const rows = useValue(control.rows)
  const isOff = !useValue(control.isOn)
  const learningId = useValue(control.learningId)
  // Holds what items of both directions have in common. The key is left out, since React wants it
  // given directly and not spread in with other props.
  const itemOf = (row: Row, ids: readonly string[]) => ({
    id: row.id,
    ids,
    rows: control,
    what: describe(row),
    details: details(row),
  })
  // Filtering comes before the lists are built, so the ids given to an item are those of its own
  // direction. Positions for a move are therefore counted within that direction, not within all
  // rows.
  return (
    <>
      <MappingList
        title={texts.inbound}
        hint={texts.noInbound}
        rows={rows.filter(({ direction }) => direction === 'inbound')}
        isOff={isOff}
        onAdd={control.addInbound}
      >
        {(row, ids) => {
          const isOn = row.id === learningId
          // The control keeps a single learning id, so starting on one row ends it on another.
          // Pressing the button of the row that is learning passes undefined, which stops it.
          const toggle = () => control.learn(isOn ? undefined : row.id)
          return (
            <MappingItem
              key={row.id}
              {...itemOf(row, ids)}
              learn={{ isOn, label: isOn ? texts.waiting : texts.learn, toggle }}
            >
              <ActionSelect value={row.action} onChange={(action) => control.change(row.id, { action })} />
            </MappingItem>
          )
        }}
      </MappingList>
      <MappingList
        title={texts.outbound}
        hint={t('No outbound mappings yet.')}
        rows={rows.filter(({ direction }) => direction === 'outbound')}
        isOff={isOff}
        onAdd={control.addOutbound}
      >
        {(row, ids) => (
          <MappingItem key={row.id} {...itemOf(row, ids)}>
            <EventSelect value={row.event} onChange={(event) => control.change(row.id, { event })} />
          </MappingItem>
        )}
      </MappingList>
      <p className={css.note}>{t('Tip: messages sent only to outputs enabled in the sidebar.')}</p>
    </>
  )
}
