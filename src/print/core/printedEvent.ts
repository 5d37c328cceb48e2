/*
 * Turns the row of a setlist into the texts that are printed about its evening, with empty ones
 * where the row or a field is missing.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { readRow } from '../../db/core/readRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { PrintedEvent } from '../model/bookCover.ts'

interface Needs extends Pick<SyncedWriteNeeds, 'db'> {
  readonly appMessages: ReadonlySignal<Messages>
}

/** What a setlist says of its evening. */
export function readPrintedEvent({ db, appMessages }: Needs, setlistId: string): PrintedEvent {
  const setlist = readRow(db, setlists, 'WHERE id = ?', setlistId)
  const { eventDate, description, eventLocation } = setlist ?? {}
  const language = languageTag(appMessages.peek().locale)
  // The stored date counts seconds but Date takes milliseconds, so 1700000000 becomes
  // 1700000000000. A date of 0 is treated as no date.
  return {
    title: setlist?.title ?? '',
    description: description ?? '',
    date: eventDate ? new Date(eventDate * 1000).toLocaleDateString(language) : '',
    location: eventLocation ?? '',
  }
}
