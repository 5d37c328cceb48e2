/*
 * Holds the guided tours as plain data: an ordered list of steps for each tour. A tour run hands
 * its steps to TourCard, which calls title and text with the messages in use and stands beside the
 * control found for the step, while TourStepAction turns an action into a button. Order matters,
 * since the card goes by position and words the first beginner step and the last step of a run
 * differently. Anchor and wording belong together: a text that says "here" is true only beside its
 * control.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { TourAnchorId } from '../../shell/model/tourAnchor.ts'
import type { FeatureFlag } from '../../state/model/featureFlags.ts'
import type { TourId } from './tours.ts'

export interface TourStep {
  /**
   * A function and not a string, because the table is built once when the module loads, while the
   * messages are at hand only when the card renders.
   */
  readonly title: (t: Messages) => string
  /**
   * TourCard puts this into a polite live region, so that a screen reader can read out the new
   * text when the step changes and the card stays.
   */
  readonly text: (t: Messages) => string
  /** The control that it is about. Without one it stands in the middle. */
  readonly anchor?: TourAnchorId
  /** Where that control is. On a phone one covers the other. A song can be shown only when there is one. */
  readonly side?: 'list' | 'song'
  /** Left out where the musician has hidden all of them. */
  readonly features?: readonly FeatureFlag[]
  /** What else the step offers. */
  readonly action?: 'openUserGuide' | 'downloadDemoSongs'
}

/**
 * The Record asks for a list under every TourId, so a tour added to that type does not compile
 * until it has its steps here. Positions in a run count from 0, and the card shows them from 1.
 */
export const tourSteps: Readonly<Record<TourId, readonly TourStep[]>> = {
  beginner: [
    {
      // Must stay first: TourCard treats the beginner step with index 0 as an offer, with "Show
      // me" and "Maybe later" on its buttons.
      title: (t) => t('Welcome to Versaloom'),
      // The path named here has to match where TourEntries stands, since its resume button is what
      // keeps this promise.
      text: (t) =>
        t(
          "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.",
        ),
    },
    {
      anchor: 'tabBar',
      side: 'list',
      title: (t) => t('Find your way around'),
      text: (t) =>
        t(
          "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.",
        ),
    },
    {
      anchor: 'songSearchField',
      side: 'list',
      title: (t) => t('Search and filter'),
      text: (t) =>
        t(
          'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.',
        ),
    },
    {
      anchor: 'importButton',
      side: 'list',
      title: (t) => t('Import songs', 'tour'),
      text: (t) =>
        t('Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.'),
    },
    {
      anchor: 'newSongButton',
      side: 'list',
      title: (t) => t('Create a song', 'tour'),
      text: (t) =>
        t(
          'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].',
        ),
    },
    {
      anchor: 'songKeyTranspose',
      side: 'song',
      // The first step about the song and not the list. On a phone one covers the other, so the
      // view has to change here, and there must be a song to show.
      title: (t) => t('Key and transpose'),
      text: (t) =>
        t(
          "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.",
        ),
    },
    {
      anchor: 'editorToggle',
      side: 'song',
      title: (t) => t('Edit the song'),
      text: (t) =>
        t(
          'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.',
        ),
    },
    {
      anchor: 'tabChords',
      side: 'list',
      title: (t) => t('Chord diagrams', 'tour'),
      text: (t) =>
        t(
          'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.',
        ),
    },
    {
      anchor: 'tabSetlists',
      side: 'list',
      title: (t) => t('Build setlists'),
      text: (t) =>
        t(
          'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.',
        ),
    },
    {
      anchor: 'statusBarPlayback',
      side: 'song',
      title: (t) => t('Play and perform'),
      text: (t) =>
        t('Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.'),
    },
    {
      anchor: 'settingsGear',
      side: 'list',
      // The button for this action opens the guide without finishing the tour, so the closing step
      // is still to come.
      title: (t) => t('Settings and help'),
      text: (t) =>
        t(
          'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.',
        ),
      action: 'openUserGuide',
    },
    {
      // Has no anchor, so the card stands in the middle. The button of its action finishes the
      // tour after the download, while "Done" goes through nextTourStep as on the other steps.
      title: (t) => t("You're all set!"),
      text: (t) =>
        t(
          "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.",
        ),
      action: 'downloadDemoSongs',
    },
  ],
  pro: [
    {
      anchor: 'tabSetlists',
      side: 'list',
      title: (t) => t('Setlists', 'tour'),
      text: (t) =>
        t(
          'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.',
        ),
    },
    {
      anchor: 'tagFilterChips',
      side: 'list',
      features: ['tagsFeatureEnabled'],
      title: (t) => t('Tags', 'tour'),
      text: (t) =>
        t(
          'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.',
        ),
    },
    {
      anchor: 'workflowStatusControl',
      side: 'list',
      features: ['workflowStatusFeatureEnabled'],
      title: (t) => t('Workflow status', 'tour'),
      text: (t) =>
        t(
          "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.",
        ),
    },
    {
      anchor: 'stickyNotesSection',
      side: 'song',
      features: ['stickyNotesFeatureEnabled'],
      title: (t) => t('Sticky notes', 'tour'),
      text: (t) =>
        t(
          'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.',
        ),
    },
    {
      anchor: 'metronomeTuner',
      side: 'song',
      features: ['metronomeFeatureEnabled'],
      title: (t) => t('Metronome & tuner'),
      text: (t) =>
        t(
          'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.',
        ),
    },
    {
      anchor: 'statusBarTheater',
      side: 'song',
      // Names no features, so hiding features does not remove it. Setlists, bands and settings are
      // like that too: with all the listed features hidden, these four of the nine pro steps are
      // left.
      title: (t) => t('Theater mode', 'tour'),
      text: (t) =>
        t(
          'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.',
        ),
    },
    {
      anchor: 'tabBands',
      side: 'list',
      title: (t) => t('Bands & people'),
      text: (t) =>
        t(
          'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.',
        ),
    },
    {
      anchor: 'tabDevices',
      side: 'list',
      features: ['midiFeatureEnabled', 'footswitchFeatureEnabled', 'dmxFeatureEnabled', 'oscFeatureEnabled'],
      // Four features share this step, and one that is not hidden is enough to keep it: with MIDI,
      // footswitch and OSC hidden but DMX not, it stays.
      title: (t) => t('Stage control'),
      text: (t) =>
        t(
          'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.',
        ),
    },
    {
      anchor: 'settingsGear',
      side: 'list',
      title: (t) => t('Make it yours'),
      text: (t) => t('Turn features on or off any time in Preferences → Features.'),
    },
  ],
}
