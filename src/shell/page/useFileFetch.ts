import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { Actions } from '../../ui/page/notices.ts'

/** Copies what a song lacks on this device from another one of the musician. */
export interface FileFetch
  extends Actions<{ fetchSongFile(songId: string, kind: 'audio' | 'sheet'): Promise<void> }> {
  /** Without an account no device knows another one. */
  readonly mayFetchFiles: ReadonlySignal<boolean>
}

export const [FileFetchContext, useFileFetch] = createPart<FileFetch>('file fetch')
