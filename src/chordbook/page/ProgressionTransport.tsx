/*
 * Shows the key found in the chords, sets the tempo, and plays, stops or clears the progression.
 * The tempo comes from a slider or from taps, and both end in the same setter, which writes to the
 * builder. PlayChords is also used by the section lists: what plays is known only by the id of the
 * sounding chord in the builder, so buttons in different places agree without knowing of each
 * other.
 */
import Play from 'lucide-react/icons/play'
import Square from 'lucide-react/icons/square'
import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { type ChordSound, WithChordSound } from '../../chords/page/WithChordSound.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { recordTempoTap, tempoFromTaps } from '../../ui/model/tapTempo.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { type ProgressionChord, progressionKey } from '../model/progression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import css from './ProgressionTransport.module.css'

type Props = { readonly builder: ProgressionBuilder }

/** The key that was found, and how the chords are played. */
export function ProgressionTransport({ builder }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const { chords } = useValue(builder.progression)
  // Worked out from the chords and separate from the key chosen in the settings, so typed or moved
  // chords can change it. If none is found, the span stays but remains empty.
  const key = progressionKey(chords)
  return (
    <div className={css.row}>
      <span className={css.key}>
        {key && (
          <>
            {t('Key', 'general')}: <strong>{chordNameInNamingSystem(key, notation)}</strong>
          </>
        )}
      </span>
      <WithChordSound>{(sound) => <Tempo builder={builder} sound={sound} />}</WithChordSound>
      <Button
        look="quiet"
        disabled={chords.length === 0}
        onClick={() => {
          // Playback is stopped before the chords go, so that it doesn't carry on with chords that
          // are no longer listed. Clearing empties the chords of all sections and keeps the other
          // settings.
          builder.stopProgressionPlayback()
          builder.changeProgression((progression) => ({ ...progression, chords: [] }))
        }}
      >
        {t('Clear', 'chord progression')}
      </Button>
    </div>
  )
}

function Tempo({ builder, sound }: Props & { readonly sound: ChordSound }) {
  const t = useMessages()
  const { tempo, chords } = useValue(builder.progression)
  // A ref and not state, since a tap by itself changes nothing on screen; a render follows when
  // the taps yield a tempo.
  const taps = useRef<readonly number[]>([])
  // Also sets tempoLocked, which marks the tempo as chosen by hand, whether by slider or by
  // tapping.
  const setProgressionTempo = (tempo: number) =>
    builder.changeProgression((progression) => ({ ...progression, tempo, tempoLocked: true }))
  return (
    <>
      <span>{t('{bpm} BPM', { bpm: tempo })}</span>
      <div className={css.tempo}>
        <Slider label={t('Tempo')} value={tempo} minimum={40} maximum={240} onChange={setProgressionTempo} />
      </div>
      <Button
        onClick={() => {
          // performance.now() is monotonic, so a change of the system clock can't distort the gaps
          // between taps. The new list has to be stored before the tempo is read from it, or the
          // latest tap wouldn't count.
          taps.current = recordTempoTap(taps.current, performance.now())
          const tapped = tempoFromTaps(taps.current)
          // Nothing is set while the taps give no tempo. Otherwise it is rounded and held within
          // the slider's range: 127.6 becomes 128, and 262.3 becomes 262 and then 240.
          if (tapped) setProgressionTempo(clamp(Math.round(tapped), 40, 240))
        }}
      >
        {t('Tap', 'chord progression')}
      </Button>
      <PlayChords label={t('Play', 'chord progression')} chords={chords} builder={builder} sound={sound} />
    </>
  )
}

/**
 * The chords are passed in and not read from the builder, which is what lets one button play the
 * whole progression and another a single section.
 */
type PlayProps = Props & {
  readonly label: string
  readonly chords: readonly ProgressionChord[]
  readonly sound: ChordSound
}

/** Plays these chords, or stops while one of them sounds. */
export function PlayChords({ label, chords, builder, sound }: PlayProps) {
  const t = useMessages()
  const playingId = useValue(builder.playingId)
  // Looks for the sounding chord among these chords, so while a verse chord sounds, the button for
  // the verse and the one for the whole progression both offer to stop, and the one for the chorus
  // still offers to play. An empty list never counts as playing.
  const isPlaying = chords.some(({ id }) => id === playingId)
  return (
    <IconButton
      icon={isPlaying ? Square : Play}
      label={isPlaying ? t('Stop', 'general') : label}
      disabled={chords.length === 0}
      onClick={() => (isPlaying ? builder.stopProgressionPlayback() : builder.playChords(chords, sound))}
    />
  )
}
