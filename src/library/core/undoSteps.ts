import type { Random } from '../../platform/random.ts'

export type Undo = () => Promise<unknown>

export type UndoSteps = ReturnType<typeof createUndoSteps>

/** A page offers to take back the latest thing only; some more for other windows. */
const keptSteps = 8

/** How to take back what was done to many songs. What they had before would be too much to carry to a page and back. */
export function createUndoSteps(random: Pick<Random, 'uuid'>) {
  const steps = new Map<string, Undo>()
  return {
    /** Returns the name under which the step can be taken back. */
    keepUndo: (undo: Undo): string => {
      const id = random.uuid()
      steps.set(id, undo)
      for (const oldest of steps.keys()) if (steps.size > keptSteps) steps.delete(oldest)
      return id
    },

    takeBack: async (id: string): Promise<void> => {
      const undo = steps.get(id)
      if (!undo) throw new Error('This can no longer be taken back')
      await undo()
      steps.delete(id)
    },
  }
}
