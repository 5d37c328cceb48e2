/*
 * Shows the changes a sync has given up on, with the cause and the time of each, and lets her
 * retry or discard them. The list comes from the core and the buttons go back through the sync
 * actions, so data runs in a circle: nothing here takes a row away by itself, it goes when the
 * core's list changes.
 */
import RefreshCw from 'lucide-react/icons/refresh-cw'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { GivenUpCause, GivenUpChange } from '../model/givenUpChange.ts'
import { nameOfTable } from '../model/nameOfTable.ts'
import css from './DeviceList.module.css'
import { useSync } from './useSync.ts'

/**
 * The record must hold every cause, so a new one does not compile until it has its sentence. The
 * values are functions because the language is known only when a row is drawn.
 */
const causes: Readonly<Record<GivenUpCause, (t: Messages) => string>> = {
  otherAccount: (t) => t('It belongs to another account that was signed in here.'),
  unreadable: (t) => t('This device cannot read it.'),
  refused: (t) => t('The server did not take it.'),
}

/** The changes that the server did not take. They are safe on this device, and can be tried again. */
export function GivenUpChanges() {
  const t = useMessages()
  const changes = useValue(useCore().sync.givenUpChanges)
  const { retryGivenUpChanges } = useSync()
  // Called without an id, the retry is for the whole list; a row below passes its own id instead.
  const [isRetrying, retry] = useRunning(() => retryGivenUpChanges())
  // Covers a list that has not arrived yet as well as an empty one: in both cases even the heading
  // stays away.
  if (!changes?.length) return null
  return (
    <Section
      title={t('{count} changes could not be uploaded.', { count: changes.length })}
      actions={
        changes.length > 1 && (
          <Button busy={isRetrying} onClick={retry}>
            {t('Retry all')}
          </Button>
        )
      }
    >
      <p className={css.note}>{t('They are safe on this device, and missing on your other ones.')}</p>
      {changes.map((change) => (
        <GivenUpRow key={change.id} change={change} />
      ))}
    </Section>
  )
}

function GivenUpRow({ change }: { change: GivenUpChange }) {
  const t = useMessages()
  const { retryGivenUpChanges, discardGivenUpChange } = useSync()
  // This running state belongs to one row, so its busy sign shows neither on the other rows nor on
  // the button for all.
  const [isRetrying, retry] = useRunning(() => retryGivenUpChanges(change.id))
  // A title of null falls back to the name of the table it comes from; an empty title would be
  // shown as it is.
  const { title, table, cause, movedAt } = change
  // Written in the language of the app, not that of the browser, but in the time zone of the
  // device.
  const time = new Date(movedAt).toLocaleString(languageTag(t.locale), {
    dateStyle: 'medium',
    timeStyle: 'short',
  })
  return (
    <ListRow
      title={title ?? nameOfTable(t, table)}
      detail={
        <span className={css.lines}>
          <span>{causes[cause](t)}</span>
          <span>{time}</span>
        </span>
      }
      trailing={
        <>
          <IconButton icon={RefreshCw} label={t('Retry')} busy={isRetrying} onClick={retry} />
          <IconButton
            icon={Trash2}
            label={t('Discard', 'failed items')}
            onClick={() => discardGivenUpChange(change)}
          />
        </>
      }
    />
  )
}
