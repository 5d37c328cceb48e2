/*
 * Lays out the settings beside the diagrams: the tones of the current chord, the instrument with
 * its tuning and capo, and how diagrams are drawn. The state lives in the chord book and in the
 * preferences, so the panel and its helper components each subscribe to what they need and pass
 * nothing back up. Whether the instrument has frets decides which controls appear. The one
 * callback, onChosen, only serves the layout in which the panel stands alone and needs a button
 * that leads to the diagrams.
 */
import Download from 'lucide-react/icons/download'
import Link from 'lucide-react/icons/link'
import SlidersVertical from 'lucide-react/icons/sliders-vertical'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { formulaText } from '../../chords/model/chordFormula.ts'
import { chordInstrumentLabel } from '../../chords/model/chordInstrumentLabel.ts'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import { chordToneNames } from '../../chords/model/chordTones.ts'
import { chordInstruments, chordTuningsForInstrument } from '../../chords/model/chordTunings.ts'
import { localizedTuningName } from '../../chords/model/tuningNames.ts'
import { DiagramScaleSlider } from '../../chords/page/DiagramScaleSlider.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { oneAtATime } from '../../shell/page/createShell.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import css from './ChordPanel.module.css'
import { DiagramLegend } from './DiagramLegend.tsx'
import { useChordBook } from './useChordBook.ts'

/** What the chord is made of, and what it is played on. */
export function ChordPanel({ onChosen }: { onChosen: () => void }) {
  // The hooks below run on every render, whatever the instrument, and only the markup depends on
  // their values. Moving one into a branch for fretted instruments would change the hook order
  // when the musician switches to piano.
  const t = useMessages()
  const { chordTuning, chordLibraryLevel, setChordLibraryLevel, confirmAndImportChordShapes } = useChordBook()
  const { instrument } = useValue(chordTuning)
  const level = useValue(chordLibraryLevel)
  // The same preference is written by the switch further down, so the legend follows it at once
  // without a handler here.
  const isColored = usePreference('chordTabShowRootBassDiagramColors')
  // The width at which the panel stands alone depends on the sidebar's width, so the media query
  // is built anew from that preference.
  const isAlone = useMediaQuery(oneAtATime(usePreference('sidebarWidth')))
  // For a piano this hides the capo, the diagram frame, the number of shapes and the import. The
  // size slider and the colour switch stay, as they apply to it too.
  const isFretted = instrument !== 'piano'

  return (
    <div className={css.panel}>
      {isAlone && (
        <Button look="primary" onClick={onChosen}>
          {t('Diagrams')}
        </Button>
      )}
      <Section title={t('Chord')}>
        <ChordFormula />
        <DiagramLegend isColored={isColored} />
      </Section>
      <Section title={t('Instrument & Tuning')}>
        <div className={css.settings}>
          <InstrumentChoice />
          {isFretted && <CapoChoice />}
        </div>
      </Section>
      <Section title={t('Diagrams')}>
        <div className={css.settings}>
          <div>
            <span className={css.label} aria-hidden>
              {t('Diagram size', 'display style')}
            </span>
            <DiagramScaleSlider instrument={instrument} />
          </div>
          {isFretted && <PreferenceSwitch name="chordDiagramShowFrame" label={t('Show diagram frame')} />}
          <PreferenceSwitch
            name="chordTabShowRootBassDiagramColors"
            label={t('Root & bass diagram colours')}
          />
          {isFretted && (
            <>
              <p className={css.label}>{t('How many chord shapes to show in the grid')}</p>
              <SegmentedChoice
                label={t('How many chord shapes to show in the grid')}
                options={[
                  { value: 'basic' as const, label: t('Basic', 'layout') },
                  { value: 'standard' as const, label: t('Standard', 'layout') },
                  { value: 'advanced' as const, label: t('Advanced', 'layout') },
                ]}
                value={level}
                onChange={setChordLibraryLevel}
              />
              <Button icon={Download} onClick={() => void confirmAndImportChordShapes()}>
                {t('Import chords')}
              </Button>
            </>
          )}
        </div>
      </Section>
    </div>
  )
}

/**
 * Lists the tones and the formula from root and quality alone. The slash bass is not read, so C
 * and C/G show the same line here.
 */
function ChordFormula() {
  const { root, quality } = useValue(useChordBook().chord)
  // Tones are worked out first and put into the chosen notation only for display, so the notation
  // never reaches the music logic.
  const notation = usePreference('chordNotation')
  return (
    <>
      <p className={css.tones}>
        {chordToneNames(root, quality)
          .map((tone) => noteNameInSystem(tone, notation))
          .join(' – ')}
      </p>
      <p className={css.formula}>{formulaText(quality)}</p>
    </>
  )
}

/**
 * Chooses the instrument and, unless it is a piano, its tuning. Both selects show what chordTuning
 * holds, so a choice appears only after the chord book has taken it over.
 */
function InstrumentChoice() {
  const t = useMessages()
  const { chordTuning, setChordInstrument, setChordTuningForInstrument, openCustomTuningDialog } =
    useChordBook()
  // Subscribing to the musician's own tunings keeps the list current when the dialog changes them
  // while this panel is open.
  const customTunings = useValue(useCore().chords.customChordTunings)
  // The id must be among the tunings listed for this instrument, or the select has no option to
  // show as chosen.
  const { instrument, id } = useValue(chordTuning)
  return (
    <>
      <Select
        label={t('Instrument — guitar, ukulele, mandolin, banjo, or piano diagrams')}
        options={chordInstruments.map((value) => ({ value, label: chordInstrumentLabel(t, value) }))}
        value={instrument}
        onChange={setChordInstrument}
      />
      {instrument !== 'piano' && (
        <div className={css.line}>
          <Select
            label={t('Tuning — string tuning for fretboard diagrams')}
            options={chordTuningsForInstrument(instrument, customTunings).map((tuning) => ({
              value: tuning.id,
              label: localizedTuningName(t, tuning),
            }))}
            value={id}
            onChange={setChordTuningForInstrument}
          />
          <IconButton
            icon={SlidersVertical}
            label={t('Custom tunings')}
            onClick={() => void openCustomTuningDialog()}
          />
        </div>
      )}
    </>
  )
}

/**
 * Shows the capo in use and lets it be set from 0 to 12, where 0 means none.
 */
function CapoChoice() {
  const t = useMessages()
  const { chordCapo, setChordCapo } = useChordBook()
  const { changePreferences } = usePagePreferences()
  const capo = useValue(chordCapo)
  // While the capo follows the song, the label says so and the link button is left out. Otherwise
  // the button turns following back on by setting this preference, without touching the capo
  // number itself.
  const followsSong = usePreference('chordCapoFollowsSong')
  // The visible label is hidden from screen readers because the slider carries the same name and
  // value; without that they would hear the capo twice.
  return (
    <div>
      <div className={css.line}>
        <span className={css.label} aria-hidden>
          {followsSong ? t('Capo · from song') : t('Capo')}: {capo}
        </span>
        {!followsSong && (
          <IconButton
            icon={Link}
            label={t('Go back to gripping the open song’s capo instead of this fixed one')}
            onClick={() => void changePreferences({ chordCapoFollowsSong: true })}
          />
        )}
      </div>
      <Slider label={t('Capo')} value={capo} minimum={0} maximum={12} onChange={setChordCapo} />
    </div>
  )
}
