/*
 * Plays and pauses a preview of the recording, and shows its place on a slider between the start
 * and end marker. The place is polled from the edit ten times a second, and a move of the slider
 * goes back to it by `moveTo`. Times are milliseconds in the recording itself, not divided by its
 * speed.
 */
import CirclePause from 'lucide-react/icons/circle-pause'
import CirclePlay from 'lucide-react/icons/circle-play'
import { useEffect, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { formatMinutesSeconds } from '../../ui/model/minutesSeconds.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import type { AudioEdit } from './createAudioEdit.ts'
import css from './RecordingRow.module.css'

/** Plays the recording as it is set now, and shows where it is. */
export function RecordingRow({ edit, link }: { readonly edit: AudioEdit; readonly link: MediaLink }) {
  const t = useMessages()
  const { phase, duration } = useValue(edit.recording)
  // The count-in is included, so the button already offers to pause while only the clicks are
  // heard.
  const isSounding = phase === 'playing' || phase === 'countingIn'
  const start = link.startMarker ?? 0
  // Null while no source knows the end. The slider is then left out, as it also is when the end is
  // not after the start.
  const end = link.endMarker ?? link.sourceDuration ?? duration
  // Keeps the slider's value within its limits: with a start marker at 10_000, a place of 0 shows
  // as 10_000. With an unknown end the place is held at the start.
  const place = clamp(usePlace(edit), start, end ?? start)
  return (
    <div className={css.row}>
      <IconButton
        icon={isSounding ? CirclePause : CirclePlay}
        label={t('Preview', 'tempo and pitch')}
        look="plain"
        selected={isSounding}
        busy={phase === 'loading'}
        onClick={edit.togglePreview}
      />
      <span className={css.time}>{formatMinutesSeconds(place)}</span>
      {end !== null && end > start && (
        <Slider
          label={t('Position', 'song view')}
          value={place}
          minimum={start}
          maximum={end}
          step={100}
          wording={formatMinutesSeconds}
          onChange={edit.moveTo}
        />
      )}
      <span className={css.time}>{end === null ? '–:––' : formatMinutesSeconds(end)}</span>
    </div>
  )
}

function usePlace({ placeNow }: AudioEdit): number {
  // Passed as a function, so React calls it once for the first value and not on each render.
  const [place, setPlace] = useState(placeNow)
  useEffect(() => {
    // Rounded to tenths of a second, the slider's step: 12_345 becomes 12_300. While the recording
    // stands still the same number is set again, which React ignores, so a pause costs no
    // rendering.
    const timer = setInterval(() => setPlace(100 * Math.round(placeNow() / 100)), 100)
    // Without this the timer would go on after the row is gone, and a changed `placeNow` would
    // leave two of them running.
    return () => clearInterval(timer)
  }, [placeNow])
  return place
}
