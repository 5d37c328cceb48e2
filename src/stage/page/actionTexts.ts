/*
 * Gives the names of app actions, app events and kinds of footswitch presses as they appear on
 * screen. The entries are functions that take the messages, so a label is looked up when it is
 * shown and follows the language of the messages passed in.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { AppAction, AppEvent } from '../model/appAction.ts'
import type { FootswitchTrigger } from '../model/footswitchBinding.ts'

/**
 * The record asks for an entry for every member of the union, so a new action, event or trigger
 * does not pass the type check until it has a label here.
 */
type Labels<Name extends string> = Readonly<Record<Name, (t: Messages) => string>>

export const actionLabels: Labels<AppAction> = {
  playPause: (t) => t('Play / Pause'),
  stop: (t) => t('Stop', 'footswitch'),
  nextSong: (t) => t('Next song'),
  previousSong: (t) => t('Previous song'),
  nextSetlistEntry: (t) => t('Next setlist entry'),
  previousSetlistEntry: (t) => t('Previous setlist entry'),
  togglePresentation: (t) => t('Toggle Theater mode'),
  theaterNextPage: (t) => t('Theater: next page'),
  theaterPrevPage: (t) => t('Theater: previous page'),
  theaterModeOn: (t) => t('Theater mode on'),
  theaterModeOff: (t) => t('Theater mode off'),
  firstSetlistEntry: (t) => t('First setlist entry'),
  lastSetlistEntry: (t) => t('Last setlist entry'),
  metronomeToggle: (t) => t('Metronome on / off'),
  metronomeOff: (t) => t('Metronome off'),
  metronomeOn: (t) => t('Metronome on'),
  dmxBlackout: (t) => t('DMX: blackout'),
  dmxApplyCurrentCue: (t) => t('DMX: apply current song cue'),
  dmxOutputToggle: (t) => t('DMX: output on / off'),
  dmxOutputOn: (t) => t('DMX: output on'),
  dmxOutputOff: (t) => t('DMX: output off'),
}

export const eventLabels: Labels<AppEvent> = {
  songSelected: (t) => t('Song selected'),
  playbackStarted: (t) => t('Playback started'),
  playbackStopped: (t) => t('Playback stopped'),
  setlistEntryChanged: (t) => t('Setlist entry changed'),
}

/**
 * The keys are the values stored in a binding, the texts only what is shown: doubleTap appears as
 * "Double". Rewording a text leaves bindings as they are, renaming a key does not.
 */
export const triggerLabels: Labels<FootswitchTrigger> = {
  single: (t) => t('Single'),
  doubleTap: (t) => t('Double'),
  longHold: (t) => t('Long hold'),
}
