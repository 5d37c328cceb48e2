/*
 * Shows the two files that one song has on two devices, each with its size and a picture, and lets
 * the musician keep one. The difference comes in as a prop, and its key goes with each call to the
 * core's actions. Pictures are asked for after the card is drawn, so the card first shows icons in
 * their place.
 */
import type { LucideIcon } from 'lucide-react'
import AudioLines from 'lucide-react/icons/audio-lines'
import FileText from 'lucide-react/icons/file-text'
import { useEffect, useId, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { ShownDivergence } from '../model/blobDivergence.ts'
import { formatMebibytes } from '../model/formatMebibytes.ts'
import { lanPeerDisplayName } from '../model/lanPeer.ts'
import css from './DifferenceCard.module.css'
import { useLan } from './useLan.ts'

/** Both files of a song, side by side. */
export function DifferenceCard({ difference }: { difference: ShownDivergence }) {
  const t = useMessages()
  const titleId = useId()
  const { keepLocalCopy, takePeerCopy, openDivergentFiles } = useLan()
  const { key, songId, songTitle, kind, localSize, peerName, peerSize, detectedAt } = difference
  // Both calls decide about the same key, so while one runs its button is busy and the other is
  // disabled.
  const [isKeeping, keep] = useRunning(() => keepLocalCopy(key))
  const [isTaking, take] = useRunning(() => takePeerCopy(key))
  // Undefined until the files have been opened. The buttons do not wait for it.
  const [pictures, setPictures] = useState<Awaited<ReturnType<typeof openDivergentFiles>>>()
  const Icon = kind === 'audio' ? AudioLines : FileText

  // biome-ignore lint/correctness/useExhaustiveDependencies: the other device may have yet another file meanwhile
  useEffect(() => {
    // The key alone would not do: a later detection under the same key changes detectedAt, and
    // that loads the pictures again instead of leaving the old ones on the card.
    void openDivergentFiles(key).then(setPictures)
  }, [key, detectedAt, openDivergentFiles])

  return (
    <section className={css.card} aria-labelledby={titleId}>
      <h3 id={titleId} className={css.title}>
        <Icon />
        <span>{songTitle ?? songId}</span>
      </h3>
      <div className={css.copies}>
        <Copy label={t('Your copy')} icon={Icon} picture={pictures?.mine} size={localSize} />
        <Copy
          label={t('From {deviceName}', { deviceName: lanPeerDisplayName({ name: peerName }) })}
          icon={Icon}
          picture={pictures?.theirs}
          size={peerSize}
        />
      </div>
      <div className={css.choice}>
        <Button busy={isKeeping} disabled={isTaking} onClick={keep}>
          {t('Keep mine')}
        </Button>
        <Button look="primary" busy={isTaking} disabled={isKeeping} onClick={take}>
          {t('Take theirs')}
        </Button>
      </div>
    </section>
  )
}

/**
 * A picture that is undefined or null gives way to the icon. Of sizes only null becomes a dash; 0
 * is a size and is formatted as one.
 */
type CopyProps = { label: string; icon: LucideIcon; picture?: string | null; size: number | null }

function Copy({ label, icon: Icon, picture, size }: CopyProps) {
  return (
    <figure className={css.copy}>
      <figcaption>{label}</figcaption>
      <div className={css.picture}>{picture ? <img src={picture} alt="" /> : <Icon strokeWidth={1.5} />}</div>
      <span className={css.size}>{size === null ? '–' : formatMebibytes(size)}</span>
    </figure>
  )
}
