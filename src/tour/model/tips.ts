import type { Messages } from '../../l10n/model/messages.ts'
import type { TourAnchorId } from '../../shell/model/tourAnchor.ts'

export interface Tip {
  /** Stored once it was read. */
  readonly id: string
  /** Where she is when it helps. */
  readonly place: 'song' | 'chords' | 'setlists'
  /** Without one it speaks of all that shows there. */
  readonly anchor?: TourAnchorId
  readonly text: (t: Messages) => string
  /** Told only when she asks for it, and then each time. */
  readonly isAnswer?: boolean
}

/** Each is told once, one after the other. */
export const tips: readonly Tip[] = [
  {
    id: 'editorToggle',
    place: 'song',
    anchor: 'editorToggle',
    text: (t) => t('Tap to switch between reading and editing this song.'),
  },
  {
    id: 'theater',
    place: 'song',
    anchor: 'statusBarTheater',
    text: (t) => t('Open theater mode for a clean, full-screen view on stage.'),
  },
  {
    id: 'transpose',
    place: 'song',
    anchor: 'songKeyTranspose',
    isAnswer: true,
    text: (t) =>
      t(
        "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.",
      ),
  },
  {
    id: 'chords',
    place: 'chords',
    text: (t) => t('Browse chord diagrams here, and tap any chord to see its fingering.'),
  },
  {
    id: 'setlists',
    place: 'setlists',
    text: (t) => t('Build a setlist for your next gig — drag songs in and reorder them.'),
  },
]
