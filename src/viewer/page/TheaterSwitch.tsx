/*
 * Shows one button whose icon and label name what a press will do, not the present mode: while
 * theater mode is on it offers the way out. It keeps no state; the mode, the toggle and the
 * permission to use it come from `useTheater`.
 */
import Maximize2 from 'lucide-react/icons/maximize-2'
import Minimize2 from 'lucide-react/icons/minimize-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useTheater } from './useTheater.ts'

/** Gives the window to the song, and takes it back. */
export function TheaterSwitch() {
  const t = useMessages()
  const { theaterMode, canToggleTheater, toggleTheaterMode } = useTheater()
  const isOn = useValue(theaterMode)
  return (
    <IconButton
      icon={isOn ? Minimize2 : Maximize2}
      label={isOn ? t('Exit theater mode') : t('Theater mode', 'general')}
      shortcut={{ key: 't', control: true }}
      disabled={!useValue(canToggleTheater)}
      onClick={toggleTheaterMode}
      {...tourAnchor('statusBarTheater')}
    />
  )
}
