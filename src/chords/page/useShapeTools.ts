import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { Actions } from '../../ui/page/notices.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import type { ChordShapeFilter } from '../model/chordShapeFilter.ts'
import type { PlayedInstrument } from '../model/chordTunings.ts'

export interface ShapeToDraw extends PlayedInstrument {
  /** As a song writes it. */
  readonly chord: string
  /** The shape to change, or to begin with. Without one the fretboard is empty. */
  readonly source?: ChordFingering
  /** Her own shape itself becomes another one. */
  readonly isChange?: boolean
}

/** What a musician does with shapes wherever she chooses among them. */
export interface ShapeTools
  extends Actions<{
    /** Returns the id of what she drew; undefined when she left without saving. */
    openChordEditor(shape: ShapeToDraw): Promise<string | undefined>
    deleteCustomFingering(shape: ChordFingering): Promise<void>
    setFingeringFavorite(id: string, isFavorite: boolean): Promise<void>
  }> {
  /** Stays until the window closes. */
  readonly chordShapeFilter: ReadonlySignal<ChordShapeFilter>
  changeShapeFilter(change: Partial<ChordShapeFilter>): void
  /** Shows every shape that there is. */
  showAllShapes(): void
}

export const [ShapeToolsContext, useShapeTools] = createPart<ShapeTools>('shape tools')
