import { Popover as BasePopover } from '@base-ui/react/popover'
import type { ComponentProps, ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { transposeChordName } from '../../chords/model/transposeChord.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { highestTransposition } from '../../song/model/shownTransposition.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { appendShortcutHint, type Shortcut } from '../../ui/model/shortcutLabel.ts'
import { Button } from '../../ui/page/Button.tsx'
import { MusicalKeyField } from '../../ui/page/MusicalKeyField.tsx'
import { Popover } from '../../ui/page/Popover.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { detectedSongKey, songKeyOrDetected } from '../model/detectedSongKey.ts'
import css from './KeyControls.module.css'
import { useSettledValue } from './useSettledValue.ts'
import { useSongScreen } from './useSongScreen.ts'

/** Transposition, key and capo of the open song, where it is read. */
export function KeyControls() {
  const t = useMessages()
  const screen = useSongScreen()
  const { setSongTransposeSteps, transposeSongBy } = screen
  const song = useSettledValue(screen.openSong)
  const steps = useSettledValue(screen.effectiveTranspose)
  const isEmpty = !song?.chordproText

  return (
    <div className={css.controls}>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset is for forms */}
      <div
        role="group"
        aria-label={t('Transpose')}
        className={css.steps}
        onContextMenu={(event) => {
          event.preventDefault()
          void screen.applyTransposition()
        }}
      >
        <StepButton
          label={t('Transpose down one semitone')}
          shortcut={{ key: 'ArrowDown', control: true }}
          disabled={isEmpty || steps <= -highestTransposition}
          onClick={() => transposeSongBy(-1)}
        >
          ♭
        </StepButton>
        <StepButton
          label={steps === 0 ? t('No transposition') : t('Reset transpose to original key')}
          disabled={isEmpty || steps === 0}
          onClick={() => setSongTransposeSteps(0)}
        >
          <span className={css.number}>{signed(steps)}</span>
        </StepButton>
        <StepButton
          label={t('Transpose up one semitone')}
          shortcut={{ key: 'ArrowUp', control: true }}
          disabled={isEmpty || steps >= highestTransposition}
          onClick={() => transposeSongBy(1)}
        >
          ♯
        </StepButton>
      </div>
      {song && <KeyPanel key={song.id} song={song} steps={steps} />}
    </div>
  )
}

type StepButtonProps = Pick<ComponentProps<typeof Button>, 'disabled' | 'onClick'> & {
  readonly label: string
  readonly shortcut?: Shortcut
  readonly children: ReactNode
}

function StepButton({ label, shortcut, children, ...button }: StepButtonProps) {
  return (
    <Tooltip text={appendShortcutHint(label, shortcut)}>
      <Button look="quiet" aria-label={label} focusableWhenDisabled {...button}>
        {children}
      </Button>
    </Tooltip>
  )
}

function KeyPanel({ song, steps }: { readonly song: Song; readonly steps: number }) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const { transposeObstacle, applyTransposition, setSongKey, setSongCapo } = useSongScreen()
  const obstacle = useValue(transposeObstacle)
  const capo = song.capo ?? 0
  const key = songKeyOrDetected(song)
  const named = (key: string | undefined) => (key ? chordNameInNamingSystem(key, notation) : '—')
  const heardKey = named(key && transposeChordName(key, steps, key))

  return (
    <Popover
      title={t('Key/Capo')}
      trigger={
        <Button look="quiet" aria-label={t('Key/Capo')}>
          <span className={css.key}>{heardKey}</span>
          {capo > 0 && <span className={css.capo}>{t('Capo {number}', { number: capo })}</span>}
        </Button>
      }
    >
      <dl className={css.keys}>
        <div>
          <dt>{t('Written in')}</dt>
          <dd>{named(key)}</dd>
        </div>
        <span aria-hidden className={css.move}>
          {steps === 0 ? '=' : `${signed(steps)} →`}
        </span>
        <div data-heard="">
          <dt>{t('Heard in')}</dt>
          <dd>{heardKey}</dd>
        </div>
      </dl>
      <MusicalKeyField
        label={t('Key of the written chords')}
        help={t('Only names it. To hear the song in another key, use ♭ and ♯.')}
        value={song.songKey}
        placeholder={detectedSongKey(song.chordproText) ?? 'C'}
        onChange={(key) => setSongKey(song.id, key)}
      />
      <div>
        <span aria-hidden>{t('Capo {number}', { number: capo })}</span>
        <Slider
          label={t('Capo')}
          value={capo}
          minimum={0}
          maximum={12}
          onChange={(capo) => setSongCapo(song.id, capo)}
        />
      </div>
      <BasePopover.Close render={<Button />} onClick={applyTransposition} disabled={obstacle !== undefined}>
        {t('Apply transposition to the song…')}
      </BasePopover.Close>
      {obstacle && <p className={css.note}>{obstacle}</p>}
    </Popover>
  )
}

const signed = (steps: number) => (steps > 0 ? `+${steps}` : String(steps).replace('-', '−'))
