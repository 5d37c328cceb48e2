/*
 * Collects the settings for playing on stage, from keeping the screen on to looping a setlist.
 * Plain on and off choices are switches tied to a preference by name, while the advance mode, the
 * theater layout and the notes bring components of their own from other features. Those take no
 * props here, so this page has no part in how they read or store their values.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TheaterLayoutChoice } from '../../look/page/TheaterLayoutChoice.tsx'
import { NotePreferences } from '../../notes/page/NotePreferences.tsx'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { AdvanceModeChoice } from '../../viewer/page/AdvanceModeChoice.tsx'

/** How songs and setlists are played on stage. */
export function TheaterPage() {
  // The note preferences appear while sticky notes are switched on in FeaturesPage. Turning that
  // feature off removes them from this page without writing to them. The hook for that check
  // stands to the left of the &&, so it runs on every render, and the order of hooks stays the
  // same whether the notes are shown or not.
  const t = useMessages()
  return (
    <>
      <PreferenceSwitch
        name="keepAwakeDuringTheater"
        label={t('Keep screen on in theater mode')}
        help={t(
          'Prevents sleep or screen lock while theater mode is on. When the app is in the background, the screen can sleep normally.',
        )}
      />
      <PreferenceSwitch
        name="lockChordsInTheater"
        label={t('Lock chords in theater mode')}
        help={t(
          "While theater mode is on, tapping a chord does nothing, so you can't accidentally change a chord's shape or position during a performance. Turn it off to keep chords editable on stage.",
        )}
      />
      <PreferenceSwitch
        name="startSetlistEntersTheater"
        label={t('Starting a setlist enters theater mode')}
        help={t(
          'Whether starting a set is one gesture or two. Only the Start Setlist gesture is affected — the theater button, the menu and the shortcut still work on their own.',
        )}
      />
      <AdvanceModeChoice />
      <PreferenceSwitch
        name="theaterSingleTapGestures"
        label={t('Turn pages with a single tap')}
        help={t(
          'Whether a theater screen tap counts after one touch or two. Affects page turns and setlist steps alike; footswitch, MIDI and keyboard are unaffected.',
        )}
      />
      <PreferenceSwitch
        name="loopSetlist"
        label={t('Loop setlist', 'full')}
        help={t(
          'When on, stepping past the last song in a setlist wraps back to the first (and stepping before the first wraps to the last). When off, stepping stops at the ends.',
        )}
      />
      <TheaterLayoutChoice />
      {usePreference('stickyNotesFeatureEnabled') && <NotePreferences />}
    </>
  )
}
