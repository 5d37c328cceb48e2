/*
 * Joins the notices of the bundle with a stored record of what was done with each: seen,
 * dismissed, shown alone. Changes go through one write function, which saves all records to the
 * database and then sets a signal, from which the shown list is computed anew.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { Clock } from '../../platform/clock.ts'
import { type Installation, noticeAppliesTo, type ShownNotice } from '../model/appNotice.ts'
import type { InfoBundle } from '../model/infoBundle.ts'
import { type NoticeDisplayState, noticeRecordsText, readNoticeRecords } from '../model/noticeRecords.ts'

interface Needs {
  readonly bundle: ReadonlySignal<InfoBundle | undefined>
  readonly clock: Pick<Clock, 'now'>
  readonly db: Db
  readonly installation: Installation
}

/** Those for this installation, and what became of them here. */
export function createAppNotices({ bundle, clock, db, installation }: Needs) {
  const readRecords = () => readNoticeRecords(readAppMeta(db, 'info_dismissal_v1'))
  const written = signal<ReturnType<typeof readRecords> | undefined>()
  // The database is read only until the first write; from then on the signal holds the truth, so
  // the records must not be written elsewhere.
  const records = computed(() => written.value ?? readRecords())
  // The clock is no signal: passing time alone does not recompute this, a new bundle does.
  const applying = computed(() =>
    (bundle.value?.notices ?? []).filter((notice) => noticeAppliesTo(notice, installation, clock.now())),
  )

  /** Changes what is known of some, and keeps the rest. */
  const record = (
    ids: readonly string[],
    change: (known: NoticeDisplayState, now: string) => NoticeDisplayState,
  ): void => {
    const now = new Date(clock.now()).toISOString()
    const known = records.peek()
    // Later entries of a Map win, so the changed ids replace their old records.
    write(new Map([...known, ...ids.map((id) => [id, change(known.get(id) ?? {}, now)] as const)]))
  }
  const write = (next: ReturnType<typeof readRecords>): void => {
    // Saved first: if this throws, the signal keeps the former records.
    writeAppMeta(db, 'info_dismissal_v1', noticeRecordsText(next))
    written.value = next
  }

  return {
    notices: computed((): readonly ShownNotice[] =>
      applying.value.map((notice) => {
        const { seen, dismissed, modal_shown } = records.value.get(notice.id) ?? {}
        return { ...notice, isSeen: Boolean(seen), isOpen: !dismissed, wasShownAlone: Boolean(modal_shown) }
      }),
    ),

    /** A notice that comes back later is a new one. */
    forgetGone: (): void => {
      const known = records.peek()
      const left = [...known].filter(([id]) => applying.peek().some((notice) => notice.id === id))
      if (left.length < known.size) write(new Map(left))
    },

    /** She has opened the list. */
    markAllNoticesSeen: (): void => {
      const unseen = applying.peek().filter(({ id }) => !records.peek().get(id)?.seen)
      if (unseen.length)
        record(
          unseen.map(({ id }) => id),
          (known, seen) => ({ ...known, seen }),
        )
    },

    // The order of the spread decides: an earlier time of seeing overrides the new one, while the
    // time of dismissal is always the latest. Dismissing an unseen notice also marks it as seen.
    dismissNotice: (id: string): void =>
      record([id], (known, dismissed) => ({ seen: dismissed, ...known, dismissed })),

    /** It interrupts her once, also across restarts. */
    markNoticeModalShown: (id: string): void =>
      record([id], (known, modal_shown) => ({ modal_shown, ...known })),
  }
}
