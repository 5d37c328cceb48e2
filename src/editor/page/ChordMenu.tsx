/*
 * Opens a menu on a right-clicked chord of the chart. A listener on the chart element turns the
 * clicked segment into a chord and keeps both in state; the menu is placed at that segment, and
 * its items act on the chord kept with it.
 */
import { type RefObject, useEffect, useState } from 'react'
import { segmentIdOf } from '../../chart/page/segmentIdOf.ts'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { useFingeringPicker } from '../../viewer/page/useFingeringPicker.ts'
import type { ChordDragPayload } from '../model/chartChords.ts'
import { useSongEditor } from './useSongEditor.ts'

/** What a right click on a chord of the chart offers while the song is written. */
export function ChordMenu({ chart }: { chart: RefObject<HTMLElement | null> }) {
  const t = useMessages()
  const { chartChords } = useSongEditor()
  const chooseOccurrenceFingering = useFingeringPicker()
  // Element and chord are set together, so the menu can't stand at one chord and act on another.
  // Undefined means closed.
  const [opened, setOpened] = useState<{ readonly at: Element; readonly chord: ChordDragPayload }>()

  useEffect(() => {
    const listening = new AbortController()
    const open = (event: MouseEvent) => {
      const at = (event.target as Element).closest('[data-segment]')
      const chord = at && chartChords.takeChord(segmentIdOf(at))
      // A finger that rests on a chord carries it.
      if (!chord || event.defaultPrevented) return
      // Reached only when a chord was found, so the browser's own menu still opens elsewhere on
      // the chart.
      event.preventDefault()
      setOpened({ at, chord })
    }
    chart.current!.addEventListener('contextmenu', open, { signal: listening.signal })
    // Aborting takes the listener away before the effect runs again; otherwise one click would be
    // handled twice.
    return () => listening.abort()
  }, [chart, chartChords])

  return (
    <Menu at={opened?.at ?? null} onClose={() => setOpened(undefined)}>
      {opened && chooseOccurrenceFingering && isKnownChordName(opened.chord.chord) && (
        <MenuItem onSelect={() => void chooseOccurrenceFingering(opened.chord)}>{t('Assign…')}</MenuItem>
      )}
      {opened && (
        <MenuItem onSelect={() => chartChords.removeChord(opened.chord)}>{t('Remove from line')}</MenuItem>
      )}
    </Menu>
  )
}
