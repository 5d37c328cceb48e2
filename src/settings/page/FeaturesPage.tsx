import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { FeatureFlag } from '../../state/model/featureFlags.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import css from './FeaturesPage.module.css'

/** Where a musician hides what they don't need. */
export function FeaturesPage() {
  const t = useMessages()
  const workflowStatusEnabled = usePreference('workflowStatusFeatureEnabled')
  return (
    <div className={css.features}>
      <p className={css.intro}>
        {t(
          "Hide features you don't use to keep the interface tidy. Turning one off only hides its controls — your data is kept and nothing stops syncing.",
        )}
      </p>
      {featureTexts(t).map(([flag, label, help]) => (
        <PreferenceSwitch key={flag} name={flag} label={label} help={help} />
      ))}
      {workflowStatusEnabled && (
        <div className={css.inner}>
          <PreferenceSwitch
            name="workflowStatusAfterTitle"
            label={t('Marker after the song title')}
            help={t('Place the status marker after the title so titles line up with the artist line below.')}
          />
        </div>
      )}
    </div>
  )
}

type SwitchProps = { name: FeatureFlag | 'workflowStatusAfterTitle'; label: string; help: string }

function PreferenceSwitch({ name, label, help }: SwitchProps) {
  const { changePreferences } = usePagePreferences()
  const checked = usePreference(name)
  return (
    <SwitchRow
      label={label}
      help={help}
      checked={checked}
      onChange={(value) => changePreferences({ [name]: value })}
    />
  )
}

const featureTexts = (t: Messages): readonly (readonly [FeatureFlag, label: string, help: string])[] => [
  [
    'tagsFeatureEnabled',
    t('Tags', 'song'),
    t('Show the tag filter and the per-song tag editor. When off, existing tags are kept but hidden.'),
  ],
  [
    'metronomeFeatureEnabled',
    t('Metronome'),
    t('Show the status-bar metronome button and the playback metronome controls.'),
  ],
  [
    'tunerFeatureEnabled',
    t('Tuner'),
    t('Show the status-bar tuner button that opens the chromatic / instrument tuner.'),
  ],
  [
    'bandsFeatureEnabled',
    t('Bands', 'general'),
    t(
      'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.',
    ),
  ],
  [
    'stickyNotesFeatureEnabled',
    t('Sticky Notes'),
    t(
      'Show floating sticky notes over the song in theater mode. Notes attach to a song, a setlist, or a setlist entry.',
    ),
  ],
  [
    'progressionBuilderFeatureEnabled',
    t('Progression builder'),
    t('Show the chord progression builder on the Chords tab.'),
  ],
  ['flashcardsFeatureEnabled', t('Flashcards'), t('Show the chord flashcards trainer on the Chords tab.')],
  [
    'midiFeatureEnabled',
    t('MIDI control'),
    t(
      "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.",
    ),
  ],
  [
    'footswitchFeatureEnabled',
    t('Footswitch / pedals'),
    t(
      "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.",
    ),
  ],
  [
    'dmxFeatureEnabled',
    t('DMX lighting'),
    t("Send DMX scenes to an Art-Net node from setlists. Opt-in — most users don't have a DMX rig."),
  ],
  [
    'oscFeatureEnabled',
    t('OSC control'),
    t(
      'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.',
    ),
  ],
  [
    'workflowStatusFeatureEnabled',
    t('Workflow status', 'general'),
    t('Show a red/yellow/green status dot on each song to track readiness or cleanup progress. Opt-in.'),
  ],
]
