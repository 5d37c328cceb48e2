/*
 * Lets the user set the start and end marker of a recording, and shows the tempo and playtime that
 * follow from them and from the speed. The fields commit to the edit, the changed link comes back
 * as a prop, and both facts are calculated anew from it on each render. An empty field means null:
 * the recording's own beginning or end.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import { formatMinutesSeconds } from '../../ui/model/minutesSeconds.ts'
import { timeWithTenthsEntry } from '../../ui/model/timeWithTenths.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { FieldPair } from '../../ui/page/FieldPair.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { effectiveDetectedBpm } from '../model/recordingTempo.ts'
import { effectiveMediaSeconds } from '../model/songTime.ts'
import type { AudioEdit } from './createAudioEdit.ts'
import css from './PlayedPart.module.css'

/** Where the recording begins and ends, and what the song has from it. */
export function PlayedPart({ edit, link }: { readonly edit: AudioEdit; readonly link: MediaLink }) {
  const t = useMessages()
  const isAnalyzing = useValue(edit.isAnalyzing)
  // The duration of the loaded recording is the last resort for the playtime, used when the link
  // has neither an end marker nor a source duration.
  const { duration } = useValue(edit.recording)
  // Null and 0 differ here: a start marker of 0 counts as set, so the reset button is enabled for
  // it.
  const { startMarker, endMarker, sourceDuration } = link
  const rules = timeWithTenthsEntry(sourceDuration)
  // A detected 120 BPM at speed 1.5 is shown as 180. Null, for an unknown tempo, becomes a dash.
  const tempo = effectiveDetectedBpm(link)
  // In whole seconds of song time: markers at 10_000 and 130_000 ms with speed 1.5 give 120_000 /
  // 1.5 = 80_000 ms, so 80, shown as a time after multiplying by 1000 again. A part that rounds to
  // 0 seconds gives null and a dash.
  const seconds = effectiveMediaSeconds(link, duration)
  return (
    <Section
      title={t('Applied to song')}
      actions={
        <Button
          look="quiet"
          disabled={startMarker === null && endMarker === null}
          onClick={() => edit.change({ startMarker: null, endMarker: null })}
        >
          {t('Reset markers')}
        </Button>
      }
    >
      <FieldPair>
        <EntryField
          label={t('Start')}
          placeholder="0:00.0"
          value={startMarker}
          rules={rules}
          onCommit={(startMarker) => edit.change({ startMarker })}
        />
        <EntryField
          label={t('End')}
          placeholder={sourceDuration === null ? t('Unknown duration') : rules.write(sourceDuration)}
          value={endMarker}
          rules={rules}
          onCommit={(endMarker) => edit.change({ endMarker })}
        />
      </FieldPair>
      <dl className={css.facts}>
        <div>
          <dt>{t('Song tempo')}</dt>
          <dd>{tempo === null ? '—' : t('{bpm} BPM', { bpm: tempo })}</dd>
        </div>
        <div>
          <dt>{t('Playtime', 'song')}</dt>
          <dd>{seconds === null ? '—' : formatMinutesSeconds(1000 * seconds)}</dd>
        </div>
      </dl>
      <p className={css.help} role="status">
        {isAnalyzing
          ? t('Analyzing audio…')
          : t(
              'Tempo and playtime are taken from the attached audio and update when you change the tempo or markers.',
            )}
      </p>
    </Section>
  )
}
