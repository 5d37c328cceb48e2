/*
 * Builds the line of small facts shown with a setlist entry, joined by bullets. The entry's state
 * picks the path: one that waits for something gets a status sentence instead, one whose song is
 * not there gets its facts without a key, and the others take the key from the song or have it
 * detected. These last paths end in the same component, which puts the key into the chosen
 * notation.
 */
import { useCore } from '../../bridge/page/core.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { effectiveEntryTranspose } from '../model/effectiveEntryTranspose.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'

/** Artist, key as it is played here, tempo and notes. */
export function EntryFacts({ entry }: { entry: SetlistEntry }) {
  const { songState, songKey, keyOverride, waitsFor } = entry
  if (waitsFor) return <Waiting waitsFor={waitsFor} />
  if (songState !== 'there') return <Facts entry={entry} musicalKey="" />
  // Detection lives in a component of its own because a hook may not be called behind a condition.
  // A song with a stored key therefore never asks for it.
  if (!songKey) return <FactsWithDetectedKey entry={entry} />
  const key = transposeChordName(songKey, effectiveEntryTranspose(entry), songKey)
  return <Facts entry={entry} musicalKey={key || keyOverride || ''} />
}

/** Chords take a moment to read, so this is asked for the songs in view only. */
function FactsWithDetectedKey({ entry }: { entry: SetlistEntry }) {
  // As long as there is no detected key, the override stands in, and without one the key stays
  // blank.
  const detected = useValue(useCore().library.detectedKey, entry.songId, effectiveEntryTranspose(entry))
  return <Facts entry={entry} musicalKey={detected ?? entry.keyOverride ?? ''} />
}

function Facts({ entry, musicalKey }: { entry: SetlistEntry; musicalKey: string }) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const { artist, songState, tempo, notes } = entry
  const facts = [
    artist,
    chordNameInNamingSystem(musicalKey, notation),
    tempo && songState === 'there' ? t('{bpm} BPM', { bpm: tempo }) : '',
    notes ?? '',
  ]
  // Blank facts go before joining, so no stray bullet appears: artist "A", no key text, tempo 90
  // and no notes give "A • 90 BPM".
  return <bdi>{facts.filter((fact) => fact !== '').join(' • ') || ' '}</bdi>
}

/** Once it is being fetched, there is nothing to do about it. */
function Waiting({ waitsFor }: { waitsFor: 'song' | 'key' }) {
  const t = useMessages()
  // A missing status and a status without a phase both count as not syncing.
  const isSyncing = useReading(mirrorOf(useCore().sync.status), (status) => status?.phase != null)
  if (isSyncing) return t('Syncing band song…')
  return waitsFor === 'key'
    ? t(
        "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.",
      )
    : t('Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.')
}
