/*
 * Edits the preferences for naming and drawing chords, and ends with the diagram colours and a
 * count of what the library holds. Most controls are given the name of a preference and read and
 * write it themselves, so the page keeps no state and has no save step. The default instrument is
 * the exception: it spans two preferences, which the page reads and writes itself.
 */
import { chordInstrumentFromKey } from '../../chords/model/chordTunings.ts'
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import { InstrumentFields } from '../../chords/page/InstrumentFields.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Section } from '../../ui/page/Section.tsx'
import { ChordLibrarySummary } from './ChordLibrarySummary.tsx'
import css from './ChordSettingsPage.module.css'
import { DiagramColors } from './DiagramColors.tsx'

/** How chords are named and drawn in the whole app. */
export function ChordSettingsPage() {
  const t = useMessages()
  // Needed only for the default instrument. Instrument and tuning id go into one call because a
  // tuning belongs to its instrument: written one after the other, they could for a moment pair a
  // ukulele with a guitar tuning.
  const { changePreferences } = usePagePreferences()
  // The option values of the notation are what gets stored and what other code compares with:
  // ChordHeadline checks for 'german', so renaming a value here would break it. The help texts
  // state each default in words, but nothing here sets one, so a changed default needs its text
  // changed as well. The capo example under the written-shape switch uses capo 3 and G to match
  // the sentence above it. That same preference decides in ChordShapes whether shapes are drawn
  // for the capo or for none.
  return (
    <div className={css.page}>
      <PreferenceSelect
        name="chordNotation"
        label={t('Chord notation')}
        help={t(
          'How chord names are displayed throughout the app. Stored ChordPro files and exports always use Western (A–G) notation so song sheets stay portable.',
        )}
        options={[
          { value: 'western', label: t('Western (A–G)') },
          { value: 'german', label: t('German / Hungarian (H, is/es)') },
          { value: 'latin', label: t('Latin (Do Re Mi)') },
        ]}
      />
      <InstrumentFields
        label={t('Default instrument', 'full')}
        help={t(
          'Instrument and tuning used for newly created songs, and for any song you have not given its own instrument yet. You can still change the instrument and tuning per song in the Format panel.',
        )}
        instrument={chordInstrumentFromKey(usePreference('defaultSongInstrument'))}
        tuningId={usePreference('defaultSongTuningId')}
        onChange={({ instrument, tuningId }) =>
          changePreferences({ defaultSongInstrument: instrument, defaultSongTuningId: tuningId })
        }
      />
      <Section title={t('Chord diagrams', 'general')}>
        <PreferenceSwitch
          name="coloredChordDiagramsInSongPreviewAndPdf"
          label={t('Colored chord diagram dots in preview & PDF')}
          help={t(
            'Off (default): chord diagrams in the lyrics preview, used-chords panel, exported PDF, and related pickers use monochrome dots. On: use the same root, bass, and chord-tone colours as the Chords tab (the Chords tab is always colored).',
          )}
        />
        <PreferenceSwitch
          name="showFingerNumbersInSongPreviewAndPdf"
          label={t('Finger numbers on chord diagrams in preview & PDF')}
          help={t(
            'Off (default): chord diagrams in the lyrics preview, used-chords panel, and exported PDF show only the fretted dots. On: print the suggested fingering number inside each dot (the Chords tab always shows them).',
          )}
        />
        <PreferenceSwitch
          name="capoChartsUseWrittenShape"
          label={t('Capo: chord shapes match the names')}
          help={
            <>
              {t(
                'Off (default): with a capo, chord diagrams are re-gripped to concert pitch, so a [G] with capo 3 shows an E shape. On: a chord keeps the shape its name implies — a [G] stays a G shape — with the capo drawn as a line, matching the chord name above the lyric.',
              )}
              <strong className={css.example}>
                <CapoLine capo={3} name="G" />
              </strong>
            </>
          }
        />
        <PreferenceSwitch
          name="chordDiagramNameBelow"
          label={t('Chord name below the diagram')}
          help={t(
            'Off (default): the chord name sits above the diagram. On: the name sits below it, so stacked diagrams in a column line up evenly — the open/muted (o/x) markers at the top no longer leave uneven space between the name and the fretboard.',
          )}
        />
        <PreferenceSwitch
          name="showVoicingSubscripts"
          label={t('Number repeated chord fingerings')}
          help={t(
            'On (default): when one chord name uses several different fingerings in the same song, each extra fingering is marked with a small lowered number — C, C₂, C₃ — so you can tell which diagram a chord above the lyrics refers to. Off: every occurrence shows the plain chord name. Applies to the song view, the chord chart, and printed or exported PDFs.',
          )}
        />
      </Section>
      <DiagramColors />
      <ChordLibrarySummary />
    </div>
  )
}
