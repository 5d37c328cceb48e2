/*
 * Renders the metronome switch, a flash on each new beat and a popover with the settings. A press
 * toggles the metronome; a long press opens the settings, either in the popover or in the look
 * panel.
 */
import MetronomeIcon from 'lucide-react/icons/metronome'
import { useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useLookPanel } from '../../look/page/useLookPanel.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { PopoverBeside } from '../../ui/page/Popover.tsx'
import { useTheater } from '../../viewer/page/useTheater.ts'
import css from './MetronomeButton.module.css'
import { MetronomePanel } from './MetronomePanel.tsx'
import { useMetronome } from './useMetronome.ts'

/** Switches the metronome, and shines with it. A finger that rests there finds everything to set. */
export function MetronomeButton() {
  const t = useMessages()
  // The popover is placed beside this element, which wraps the button and the flash.
  const button = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  const { isOffered, metronomeOn, metronomeBeat, toggleMetronome } = useMetronome()
  const isOn = useValue(metronomeOn)
  // Null shows no flash. The beat is also the key of the flash, so a change from 0 to 1 mounts a
  // new element and its animation starts afresh. Beat 0 is marked as the first.
  const beat = useValue(metronomeBeat)
  const { theaterMode } = useTheater()
  const { isOffered: hasLookPanel, showPlaybackSettings } = useLookPanel()
  // Both values are peeked at when the press happens, since only the handler needs them and the
  // button need not render again when they change.
  const showSettings = () => {
    // On stage they must not take the song's room.
    if (theaterMode.peek() || !hasLookPanel.peek()) setOpen(true)
    else showPlaybackSettings()
  }
  if (!useValue(isOffered)) return null
  return (
    <div ref={button} className={css.metronome} {...tourAnchor('metronomeTuner')}>
      {beat !== null && <span key={beat} className={css.flash} data-beat={beat === 0 ? 'first' : 'other'} />}
      <IconButton
        icon={MetronomeIcon}
        label={t('Toggle metronome')}
        selected={isOn}
        onClick={toggleMetronome}
        onLongPress={showSettings}
      />
      <PopoverBeside anchor={button} isOpen={isOpen} onOpenChange={setOpen}>
        <MetronomePanel />
      </PopoverBeside>
    </div>
  )
}
