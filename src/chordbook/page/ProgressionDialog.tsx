/*
 * Lays out the progression builder: settings and typed chords on one side, transport and section
 * lists on the other. The chords live in the builder, which is handed to the children; they change
 * it, and useValue brings the new progression back here. Both actions in the footer read from that
 * same builder and are disabled while there are no chords.
 */
import CopyIcon from 'lucide-react/icons/copy'
import FilePlus from 'lucide-react/icons/file-plus'
import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { progressionSections } from '../model/progression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import css from './ProgressionDialog.module.css'
import { ProgressionSectionList } from './ProgressionSectionList.tsx'
import { ProgressionSettings } from './ProgressionSettings.tsx'
import { ProgressionTransport } from './ProgressionTransport.tsx'
import { TypedChords } from './TypedChords.tsx'

type Props = { readonly builder: ProgressionBuilder; onClose(): void }

/** Draws, types and moves the chords of a song to be. */
export function ProgressionDialog({ builder, onClose }: Props) {
  const t = useMessages()
  const progression = useValue(builder.progression)
  const isEmpty = progression.chords.length === 0
  // The sections come from the progression itself, so including or leaving out a chorus or bridge
  // changes the number of lists. With a single one, isAlone tells the list to drop its heading and
  // its own play button.
  const sections = progressionSections(progression)
  // Wraps the transport and the lists together, so that scrolling brings the whole block into
  // view. The call waits for the next frame because the new chords aren't in the page yet when the
  // callback runs, and the optional chaining covers a dialog that has closed by then. With
  // 'nearest' the page stays put if the block is already visible.
  const chords = useRef<HTMLDivElement>(null)
  // On a phone they stand below what asks for them.
  const showChords = () =>
    // Once they are drawn.
    requestAnimationFrame(() => chords.current?.scrollIntoView({ block: 'nearest' }))
  return (
    <Dialog
      title={t('Progression builder')}
      size="window"
      leaveLabel={t('Close')}
      actions={
        <>
          <Button icon={CopyIcon} disabled={isEmpty} onClick={() => void builder.copyProgressionAsChordPro()}>
            {t('Copy sequence')}
          </Button>
          <Button
            look="primary"
            icon={FilePlus}
            disabled={isEmpty}
            onClick={() => {
              // The owner is told to close before the song is made, and nothing here waits for the
              // song. The builder comes from the owner, so the call doesn't need this dialog to
              // stay mounted.
              onClose()
              void builder.createSongFromProgression()
            }}
          >
            {t('Copy to new song')}
          </Button>
        </>
      }
    >
      <div className={css.builder}>
        <div className={css.settings}>
          <ProgressionSettings builder={builder} onGenerated={showChords} />
          <TypedChords builder={builder} onAdded={showChords} />
        </div>
        <div ref={chords} className={css.chords}>
          <ProgressionTransport builder={builder} />
          {sections.map((section) => (
            <ProgressionSectionList
              key={section}
              section={section}
              builder={builder}
              isAlone={sections.length === 1}
            />
          ))}
        </div>
      </div>
    </Dialog>
  )
}
