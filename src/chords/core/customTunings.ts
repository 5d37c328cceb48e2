/*
 * Keeps the user's tunings in one signal and carries each change to the device store and, with a
 * user signed in, to a synced row. Edits go through replaceCustomTunings, which updates the
 * signal, starts the save and mirrors the list before it waits for the disk. In the other
 * direction an effect watches the row and takes over a list that differs from the local one. Text
 * that cannot be parsed is not overwritten in the row, and a local one is copied to a second key
 * first.
 */
import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { sameValue } from '../../bridge/model/keepIdentity.ts'
import { readUserSetting, upsertUserSettingRow } from '../../db/core/userSettingRow.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { ChordInstrument, ChordTuning } from '../model/chordTunings.ts'
import {
  defaultCustomTuningName,
  encodeCustomTunings,
  mergeCustomTunings,
  noCustomTunings,
  type ParsedCustomTunings,
  parseCustomTuningsBlob,
} from '../model/customTunings.ts'

/**
 * Names both the entry in the device store and the user setting, so changing it would cut off the
 * tunings saved so far.
 */
const key = 'chord_custom_tunings_v1'
const area = 'custom_tunings'

interface Needs extends SyncedWriteNeeds, Pick<Lifetime, 'onClose'> {
  readonly log: Pick<Log, 'logEvent' | 'logEventUngated'>
  readonly store: Pick<PreferencesStore, 'get' | 'set'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  /** Tells the user, once for each, that a newer version of the app stored something there. */
  readonly noteUnreadableData: (where: string) => void
}

/**
 * The user's own tunings. They live on this device and, for a signed-in user, in a synced row. What a newer build
 * wrote is never lost: neither here nor in that row.
 */
export function createCustomTunings(needs: Needs) {
  const { db, log, store, random, signedInUserId, noteUnreadableData, onClose } = needs
  const stored = signal(loadStoredCustomTunings(needs))
  const customChordTunings = computed(() => stored.value.tunings)

  // The signal changes before the save is done, so readers see the new list at once, even if the
  // disk fails later.
  const saveCustomTuningsLocally = (next: ParsedCustomTunings): Promise<void> => {
    stored.value = next
    return store.set(key, encodeCustomTunings(next))
  }

  // Copies the current list to the user's row. It does not throw: the edit is already on the
  // device, so a failure here is just logged.
  const mirrorCustomTunings = () => {
    const userId = signedInUserId.peek()
    if (!userId) return
    try {
      const synced = readUserSetting(db, userId, key)
      // A missing row may be created and a readable one replaced. One that does not parse is left
      // as it is, at the price that this edit stays local.
      if (synced !== undefined && !parseCustomTuningsBlob(synced)) {
        const message = 'edit kept on this device — the synced blob is from a newer build'
        log.logEventUngated(area, message, undefined, { tunings: stored.peek().tunings.length })
      } else upsertUserSettingRow(needs, userId, key, encodeCustomTunings(stored.peek()))
    } catch (error) {
      log.logEvent(area, 'mirror_err', error)
    }
  }

  // Skips the save when nothing changed. A caller that passes its own rest gets past this check
  // even with equal tunings, because the unreadable entries may differ.
  const replaceCustomTunings = async (tunings: readonly ChordTuning[], rest = stored.peek()) => {
    if (rest === stored.peek() && sameValue(tunings, rest.tunings)) return
    const saved = saveCustomTuningsLocally({ ...rest, tunings })
    // Without waiting for the disk: a list that is pulled meanwhile must find this edit in the outbox.
    mirrorCustomTunings()
    await saved
  }

  const applyPulledCustomTunings = (text: string) => {
    // Our own mirrored write comes back through the live query. It equals the local list and ends
    // here, without another save.
    if (text === encodeCustomTunings(stored.peek())) return
    const pulled = parseCustomTuningsBlob(text)
    // Reported in both cases: when the whole text is unreadable, and when just some of its entries
    // are.
    if (!pulled || pulled.unreadableEntries.length > 0) noteUnreadableData(`user_settings.${key}`)
    if (!pulled) {
      const message = 'pulled blob unreadable by this build — local tunings kept, nothing written'
      const data = { chars: text.length, local: stored.peek().tunings.length }
      log.logEventUngated(area, message, undefined, data)
      return
    }
    const entries = pulled.unreadableEntries.length
    if (entries > 0) {
      log.logEventUngated(area, 'pulled entries unreadable by this build — kept verbatim', undefined, {
        entries,
      })
    }
    // Takes the place of the local list, unreadable entries included. It is not mirrored, as it
    // came from the row. Nobody awaits this save, so its error is caught here.
    saveCustomTuningsLocally(pulled).catch((error) => log.logEvent(area, 'save_err', error))
  }

  // Reading signedInUserId.value inside the query makes it follow a change of account. It gives
  // undefined both when nobody is signed in and when the account has no row.
  const synced = db.live(['user_settings'], () => {
    const userId = signedInUserId.value
    return userId && readUserSetting(db, userId, key)
  })
  // Gives tunings made while signed out to an account that has none. This comes before the effect
  // below, which would otherwise start without a row.
  if (synced.peek() === undefined && stored.peek().tunings.length > 0) mirrorCustomTunings()
  onClose(
    effect(() => {
      const text = synced.value
      // Untracked, so that the effect depends on the synced text alone and not on signals read
      // while applying it.
      if (text !== undefined) untracked(() => applyPulledCustomTunings(text))
    }),
  )

  return {
    customChordTunings,

    /** As a backup carries them. */
    encodedTunings: (): string => encodeCustomTunings(stored.peek()),

    /** Adds those of a backup. */
    takeEncodedTunings: async (text: string): Promise<void> => {
      const brought = parseCustomTuningsBlob(text)
      if (!brought) return log.logEventUngated(area, 'backed up blob unreadable by this build — left out')
      const merged = mergeCustomTunings(stored.peek(), brought)
      // Passes merged as the rest too, so that unreadable entries of the backup are saved with the
      // tunings.
      await replaceCustomTunings(merged.tunings, merged)
    },

    /** Returns the new tuning's id. Without a name it is called by its notes. */
    addCustomTuning: async (instrument: ChordInstrument, name: string, openNotes: readonly number[]) => {
      const id = `custom_${random.uuid()}`
      const tuning = {
        id,
        name: name.trim() || defaultCustomTuningName(openNotes),
        instrument,
        openNotes,
        octaveOffset: 0,
      }
      await replaceCustomTunings([...customChordTunings.peek(), tuning])
      return id
    },

    /** Without a name the tuning keeps its own. */
    updateCustomTuning: async (id: string, name: string, openNotes: readonly number[]): Promise<void> => {
      const change = (tuning: ChordTuning) => ({ ...tuning, name: name.trim() || tuning.name, openNotes })
      // An unknown id leaves the list equal, and replaceCustomTunings then writes nothing.
      await replaceCustomTunings(
        customChordTunings.peek().map((tuning) => (tuning.id === id ? change(tuning) : tuning)),
      )
    },

    removeCustomTuning: (id: string): Promise<void> =>
      replaceCustomTunings(customChordTunings.peek().filter((tuning) => tuning.id !== id)),

    /** Brings back one that was removed: songs refer to its id. */
    restoreCustomTuning: async (tuning: ChordTuning): Promise<void> => {
      // Does nothing if the id is present, so restoring twice makes no duplicate. The tuning
      // returns at the end of the list, not in its old place.
      const tunings = customChordTunings.peek()
      if (!tunings.some(({ id }) => id === tuning.id)) await replaceCustomTunings([...tunings, tuning])
    },
  }
}

/**
 * Reads the stored list once, at creation. A missing or non-text value gives an empty list without
 * a log line; text that does not parse is logged and set aside.
 */
function loadStoredCustomTunings({ store, log }: Needs): ParsedCustomTunings {
  const text = store.get(key)
  if (typeof text !== 'string') return noCustomTunings
  const stored = parseCustomTuningsBlob(text)
  if (stored) return stored
  const message = 'stored blob unreadable by this build — starting empty'
  log.logEventUngated(area, message, undefined, { chars: text.length })
  // The next edit writes over the text.
  store.set(`${key}.unreadable`, text).catch((error) => log.logEvent(area, 'save_err', error))
  return noCustomTunings
}
