/*
 * Lets the musician choose how the deviation is drawn. The menu holds no choice of its own: the
 * caller gives the mode, and a pick goes back through onChoose. The trigger wears the icon of the
 * current mode.
 */
import Activity from 'lucide-react/icons/activity'
import AudioLines from 'lucide-react/icons/audio-lines'
import Gauge from 'lucide-react/icons/gauge'
import type { TunerMode } from '../../chords/model/tunerSettings.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuChoice } from '../../ui/page/MenuChoice.tsx'

/**
 * Keyed by mode without a fallback: a new mode needs an icon here and an option below.
 */
const icons = { classicNeedle: Gauge, ledStripe: AudioLines, strobe: Activity }

type Props = { readonly mode: TunerMode; onChoose(mode: TunerMode): void }

export function TunerModeMenu({ mode, onChoose }: Props) {
  const t = useMessages()
  return (
    <Menu trigger={<IconButton icon={icons[mode]} label={t('Display style')} />}>
      <MenuChoice
        options={[
          { value: 'classicNeedle' as const, label: t('Classic') },
          { value: 'ledStripe' as const, label: t('LED Stripe') },
          { value: 'strobe' as const, label: t('Strobe', 'tuner') },
        ]}
        value={mode}
        onChoose={onChoose}
      />
    </Menu>
  )
}
