import type { PagePreferences } from '../../state/page/pagePreferences.ts'

type Needs = Pick<PagePreferences, 'preference' | 'changePreferences'>

export type TickedPorts = ReturnType<typeof createTickedPorts>

/** The devices, listen ports or targets that a musician wants to use. They are remembered while they are away. */
export function createTickedPorts(
  { preference, changePreferences }: Needs,
  name: 'midiInputs' | 'midiOutputs' | 'oscInputs' | 'oscOutputs',
) {
  const ticked = preference(name)
  return {
    ticked,
    isTicked: (id: string | undefined): boolean => id !== undefined && ticked.peek().includes(id),
    tick: (id: string, isWanted = true): void => {
      if (ticked.peek().includes(id) === isWanted) return
      const others = ticked.peek().filter((other) => other !== id)
      void changePreferences({ [name]: isWanted ? [...others, id].sort() : others })
    },
  }
}
