/*
 * Shows the tempo and playtime that follow from a link, with a status line below them. Both are
 * worked out again at each render and kept nowhere here, so they follow the link and the recording
 * it names.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import { formatMinutesSeconds } from '../../ui/model/minutesSeconds.ts'
import { Section } from '../../ui/page/Section.tsx'
import { effectiveDetectedBpm } from '../model/recordingTempo.ts'
import { effectiveMediaSeconds } from '../model/songTime.ts'
import type { AudioEdit } from './createAudioEdit.ts'
import css from './SongFacts.module.css'

/** What the song has from its recording. */
export function SongFacts({ edit, link }: { readonly edit: AudioEdit; readonly link: MediaLink }) {
  const t = useMessages()
  const { duration } = useValue(edit.recording)
  const tempo = effectiveDetectedBpm(link)
  // The duration is null while the player has nothing to tell of this recording. Without a result
  // a dash is shown; otherwise seconds become milliseconds for the formatter, 90 turning into
  // 90000.
  const seconds = effectiveMediaSeconds(link, duration)
  return (
    <Section title={t('Applied to song')}>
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
        {useValue(edit.isAnalyzing)
          ? t('Analyzing audio…')
          : t(
              'Tempo and playtime are taken from the attached audio and update when you change the tempo or markers.',
            )}
      </p>
    </Section>
  )
}
