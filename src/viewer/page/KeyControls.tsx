/*
 * Shows the key in which the open song is heard and lets the reader change it. KeyControls builds
 * a single stepper and places it next to the panel, or inside it where room is narrow. KeyPanel
 * opens from a button that names key and capo, and sets the written key, the distance and the
 * heard key side by side. Steps come settled from useTransposition and changes go back through its
 * functions.
 */
import { Popover as BasePopover } from '@base-ui/react/popover'
import type { ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { capoKeys } from '../../chords/model/capoKeys.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import type { ShownSong } from '../../song/core/shownSongs.ts'
import { shownSongKey, songKeyOrDetected } from '../../song/model/detectKeyFromChordPro.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Popover } from '../../ui/page/Popover.tsx'
import { useSettledValue } from '../../ui/page/useSettledValue.ts'
import css from './KeyControls.module.css'
import { KeyFields } from './KeyFields.tsx'
import { signedSteps, TransposeStepper } from './TransposeStepper.tsx'
import { useSongScreen } from './useSongScreen.ts'
import { useTransposition } from './useTransposition.ts'

/** Transposition, key and capo of the open song, where it is read. Without room the steps stand in the panel. */
export function KeyControls({ isNarrow }: { isNarrow: boolean }) {
  const t = useMessages()
  const { openSong, currentSetlistEntry } = useSongScreen()
  const { effectiveTranspose, setSongTransposeSteps, transposeSongBy, applyTransposition } =
    useTransposition()
  const song = useSettledValue(openSong)
  const steps = useSettledValue(effectiveTranspose)
  // An open setlist entry changes how far a transposition reaches, and with it the hints in the
  // stepper and in the panel. A song of a band comes first, though: inside a setlist it still
  // reads as "only for you".
  const isOfSetlist = useValue(currentSetlistEntry) !== undefined
  const stepper = (
    <TransposeStepper
      steps={steps}
      holdsFor={song?.bandId ? t('only for you') : isOfSetlist ? t('in this setlist') : undefined}
      disabled={!song?.chordproText}
      downLabel={t('Transpose down one semitone')}
      upLabel={t('Transpose up one semitone')}
      downShortcut={{ key: 'ArrowDown', control: true }}
      upShortcut={{ key: 'ArrowUp', control: true }}
      onStep={transposeSongBy}
      onReset={() => setSongTransposeSteps(0)}
      onContextMenu={(event) => {
        // Keeps the browser's own menu away, as a right click on the stepper applies the
        // transposition to the song.
        event.preventDefault()
        void applyTransposition()
      }}
    />
  )

  // The panel is keyed by the song's id, so another song gets a new panel and no state of the
  // previous one carries over.
  return (
    <div className={css.controls} {...tourAnchor('songKeyTranspose')}>
      {!isNarrow && song?.songContentKind !== 'sheet' && stepper}
      {song && (
        <KeyPanel key={song.id} song={song} steps={steps} isOfSetlist={isOfSetlist}>
          {isNarrow && stepper}
        </KeyPanel>
      )}
    </div>
  )
}

type KeyPanelProps = {
  readonly song: ShownSong
  readonly steps: number
  readonly isOfSetlist: boolean
  /**
   * The stepper in a narrow layout; otherwise false, which draws nothing.
   */
  readonly children: ReactNode
}

function KeyPanel({ song, steps, isOfSetlist, children }: KeyPanelProps) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const { transposeObstacle, applyTransposition } = useTransposition()
  // Undefined when the transposition can be applied. Otherwise it is the reason why not, which
  // disables the button and is printed below it.
  const obstacle = useSettledValue(transposeObstacle)
  const capo = song.capo ?? 0
  // Whether the written names are the shapes gripped behind the capo. If so, the song sounds
  // higher than its names by the capo; if not, the names already tell what is heard.
  const namesAreShapes = usePreference('capoChartsUseWrittenShape')
  const shownKey = shownSongKey(song, steps)
  const named = (key: string | undefined) => (key ? chordNameInNamingSystem(key, notation) : '—')
  // Without a shown key the capo is not considered at all and a dash appears.
  const heardKey = named(shownKey && capoKeys(shownKey, capo, namesAreShapes).sounds)
  // From the written to the heard key. With 2 steps and a capo at 3 this is 5 when names are
  // shapes, and 2 when they are not. With −3 steps and the same capo the two cancel out to 0,
  // which the panel shows as an equals sign.
  const heardSteps = steps + (namesAreShapes ? capo : 0)

  const ofBand = song.isLocked
    ? t('♭ and ♯ are yours alone. Who manages the band sets its key and capo.')
    : t('♭ and ♯ are yours alone. Key and capo change the song for the whole band.')
  const ofSetlist =
    isOfSetlist && t('♭ and ♯ change this place in the setlist only, the capo changes the song.')
  // The band decides first, as in the stepper's hint. A song that has neither band nor setlist
  // leaves false here, and the note is not drawn.
  const whomItConcerns = song.bandId ? ofBand : ofSetlist
  // False without a capo. The button's label therefore puts an empty string in its place, since a
  // template would spell out "false".
  const shownCapo = capo > 0 && t('Capo {number}', { number: capo })

  return (
    <Popover
      title={t('Key/Capo')}
      trigger={
        <Button look="quiet" aria-label={`${t('Key/Capo')}: ${heardKey} ${shownCapo || ''}`}>
          <span className={css.key}>{heardKey}</span>{' '}
          {shownCapo && <span className={css.capo}>{shownCapo}</span>}
        </Button>
      }
    >
      <dl className={css.keys}>
        <div>
          <dt>{t('Written in')}</dt>
          <dd>{named(songKeyOrDetected(song))}</dd>
        </div>
        <span aria-hidden className={css.move}>
          {heardSteps === 0 ? '=' : `${signedSteps(heardSteps)} →`}
        </span>
        <div data-heard="">
          <dt>{t('Heard in')}</dt>
          <dd>{heardKey}</dd>
        </div>
      </dl>
      {children}
      {whomItConcerns && <p className={css.note}>{whomItConcerns}</p>}
      {!song.isLocked && <KeyFields song={song} steps={steps} />}
      {capo > 0 && (
        <PreferenceSwitch name="capoChartsUseWrittenShape" label={t('Capo: chord shapes match the names')} />
      )}
      {!song.isLocked && (
        <>
          <BasePopover.Close
            render={<Button />}
            onClick={applyTransposition}
            disabled={obstacle !== undefined}
          >
            {t('Apply transposition to the song…')}
          </BasePopover.Close>
          {obstacle && <p className={css.note}>{obstacle}</p>}
        </>
      )}
    </Popover>
  )
}
