import Gauge from 'lucide-react/icons/gauge'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'

import { useTuner } from './useTuner.ts'

/** In the bar that plays the open song. */
export function TunerButton() {
  const t = useMessages()
  const { isOffered, openTunerForSong } = useTuner()
  return useValue(isOffered) && <IconButton icon={Gauge} label={t('Tuner')} onClick={openTunerForSong} />
}
