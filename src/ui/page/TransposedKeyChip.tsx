import { useMessages } from '../../l10n/page/useMessages.ts'
import { Tooltip } from './Tooltip.tsx'
import css from './TransposedKeyChip.module.css'

/** The key that sounds, beside the key that the song is written in. */
export function TransposedKeyChip({ musicalKey }: { musicalKey: string }) {
  const t = useMessages()
  return (
    <Tooltip text={t('Currently transposed key (read-only).')}>
      <output className={css.chip}>{musicalKey}</output>
    </Tooltip>
  )
}
