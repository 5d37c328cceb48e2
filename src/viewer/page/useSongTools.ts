/*
 * Shares, through one context and its hook, the lists of what is offered for a song.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { ComponentType } from 'react'
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongSection, SongTool } from '../../shell/page/pageFeature.ts'

/** What features offer to do with the open song. */
export const [SongToolsContext, useSongTools] = createPart<{
  readonly songTools: ReadonlySignal<readonly SongTool[]>
  /**
   * A plain list, unlike the signals: nobody is told if it changes.
   */
  readonly songBarButtons: readonly ComponentType<{ isNarrow: boolean }>[]
  readonly playbackSections: readonly ComponentType[]
  readonly songSections: ReadonlySignal<readonly SongSection[]>
}>('song tools')
