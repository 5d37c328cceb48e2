import type { CurrentSetlistEntry } from '../../song/model/shownTransposition.ts'

/** A place in a setlist with what is shown of its song. */
export interface SetlistEntry extends CurrentSetlistEntry {
  readonly notes: string | null
  /** What the lights do when it begins: "scene:…" or "chase:…". */
  readonly dmxCueRef: string | null
  /** "missing" when this device does not have the song, or no longer. */
  readonly songState: 'there' | 'trashed' | 'missing'
  /** What keeps a band's song from this device: it has not arrived, or the band's key has not. */
  readonly waitsFor: 'song' | 'key' | null
  /** A band has it, the library has not. */
  readonly isCopy: boolean
  /** Empty when the song is missing, as the following ones. */
  readonly title: string
  readonly artist: string
  readonly songKey: string | null
  readonly songTransposeSteps: number
  readonly tempo: number | null
  readonly workflowStatus: number
  readonly isSheet: boolean
}
