/*
 * Offers the tuner beside the song's controls, if there is room for it.
 */
import Gauge from 'lucide-react/icons/gauge'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useTuner } from './useTuner.ts'

/** In the bar that plays the open song. */
export function TunerButton({ isNarrow }: { isNarrow: boolean }) {
  const t = useMessages()
  const { isOffered, openTunerForSong } = useTuner()
  // The hook stands before the && so that it runs on every render, whatever the width.
  const isShown = useValue(isOffered) && !isNarrow
  return isShown && <IconButton icon={Gauge} label={t('Tuner')} onClick={openTunerForSong} />
}
