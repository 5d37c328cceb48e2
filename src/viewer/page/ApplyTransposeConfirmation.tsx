/*
 * Asks before the chords of a song are rewritten in the transposed key. It names the key they
 * would get and, when the song has a capo, offers to fold that in as well. Nothing is rewritten
 * here: Apply hands the choice to `onAnswer`, and the rest is up to whoever passed it.
 */
import { useState } from 'react'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { songKeyOrDetected } from '../../song/model/detectKeyFromChordPro.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'

type Props = {
  song: Song
  steps: number
  onAnswer(answer: { readonly foldCapo: boolean }): void
}

export function ApplyTransposeConfirmation({ song, steps, onAnswer }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const [foldCapo, setFoldCapo] = useState(false)
  // No capo counts as 0, which also hides the switch below, so `foldCapo` then stays false.
  const capo = song.capo ?? 0
  const key = songKeyOrDetected(song)
  const namesAreShapes = usePreference('capoChartsUseWrittenShape')
  // Where the names are shapes, folding adds the capo to the steps: from G, 2 steps and a capo of
  // 3 make 5 and lead to C, while 2 alone lead to A. Where the names are what is heard, the capo
  // does not move them. Without a key there is no target, and the text shows a dash.
  const target = key && transposeChordName(key, foldCapo && namesAreShapes ? steps + capo : steps, key)

  return (
    <Dialog
      title={t('Apply the transposition?')}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" onClick={() => onAnswer({ foldCapo })}>
          {t('Apply')}
        </Button>
      }
    >
      <p>
        {t(
          'Every chord in the song text is rewritten to {key}, and the transposition goes back to zero. The sharp/flat spelling the app chose becomes permanent — only Undo in the editor takes this back.',
          { key: target ? chordNameInNamingSystem(target, notation) : '—' },
        )}
      </p>
      {capo > 0 && (
        <SwitchRow
          label={t('Fold the capo in as well')}
          help={
            namesAreShapes
              ? t(
                  'Also converts the grip key into the sounding one and sets the capo (currently {number}) to 0.',
                  { number: capo },
                )
              : t('Sets the capo (currently {number}) to 0. The chords name what is heard already.', {
                  number: capo,
                })
          }
          checked={foldCapo}
          onChange={setFoldCapo}
        />
      )}
    </Dialog>
  )
}
