/*
 * Lists a switch for each optional feature, below a short introduction. A switch gets no more than
 * the name of its preference and its texts, so this page hides nothing elsewhere by itself: the
 * places that show a feature read the same preference. LogAreas, for instance, reads the ones for
 * bands, OSC and DMX, and TheaterPage reads the one for sticky notes. The workflow status is the
 * one feature here with a further option, which appears beneath it while the feature is on.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import css from './FeaturesPage.module.css'

/** Where a musician hides what they don't need. */
export function FeaturesPage() {
  // The preference for the workflow status is read in the middle of the markup, but its hook
  // stands to the left of the && and so runs on every render, as React requires of hooks. Moving
  // it behind another condition would break that. While it is off, the inner switch for the
  // marker's place is not rendered at all, yet nothing here writes to workflowStatusAfterTitle, so
  // the choice made there is not changed by hiding it.
  const t = useMessages()
  return (
    <>
      <p className={css.intro}>
        {t(
          "Hide features you don't use to keep the interface tidy. Turning one off only hides its controls — your data is kept and nothing stops syncing.",
        )}
      </p>
      <PreferenceSwitch
        name="tagsFeatureEnabled"
        label={t('Tags', 'song')}
        help={t(
          'Show the tag filter and the per-song tag editor. When off, existing tags are kept but hidden.',
        )}
      />
      <PreferenceSwitch
        name="bandsFeatureEnabled"
        label={t('Bands', 'general')}
        help={t(
          'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.',
        )}
      />
      <PreferenceSwitch
        name="metronomeFeatureEnabled"
        label={t('Metronome')}
        help={t('Show the status-bar metronome button and the playback metronome controls.')}
      />
      <PreferenceSwitch
        name="tunerFeatureEnabled"
        label={t('Tuner')}
        help={t('Show the status-bar tuner button that opens the chromatic / instrument tuner.')}
      />
      <PreferenceSwitch
        name="stickyNotesFeatureEnabled"
        label={t('Sticky Notes')}
        help={t(
          'Show floating sticky notes over the song in theater mode. Notes attach to a song, a setlist, or a setlist entry.',
        )}
      />
      <PreferenceSwitch
        name="progressionBuilderFeatureEnabled"
        label={t('Progression builder')}
        help={t('Show the chord progression builder on the Chords tab.')}
      />
      <PreferenceSwitch
        name="flashcardsFeatureEnabled"
        label={t('Flashcards')}
        help={t('Show the chord flashcards trainer on the Chords tab.')}
      />
      <PreferenceSwitch
        name="midiFeatureEnabled"
        label={t('MIDI control')}
        help={t(
          "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.",
        )}
      />
      <PreferenceSwitch
        name="footswitchFeatureEnabled"
        label={t('Footswitch / pedals')}
        help={t(
          "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.",
        )}
      />
      <PreferenceSwitch
        name="oscFeatureEnabled"
        label={t('OSC control')}
        help={t(
          'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.',
        )}
      />
      <PreferenceSwitch
        name="dmxFeatureEnabled"
        label={t('DMX lighting')}
        help={t(
          "Send DMX scenes to an Art-Net node from setlists. Opt-in — most users don't have a DMX rig.",
        )}
      />
      <PreferenceSwitch
        name="workflowStatusFeatureEnabled"
        label={t('Workflow status', 'general')}
        help={t(
          'Show a red/yellow/green status dot on each song to track readiness or cleanup progress. Opt-in.',
        )}
      />
      {usePreference('workflowStatusFeatureEnabled') && (
        <div className={css.inner}>
          <PreferenceSwitch
            name="workflowStatusAfterTitle"
            label={t('Marker after the song title')}
            help={t('Place the status marker after the title so titles line up with the artist line below.')}
          />
        </div>
      )}
    </>
  )
}
