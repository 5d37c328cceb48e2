/**
 * Holds the newest log lines within two limits, 1000 lines and 80,000 characters, and gives them
 * back as one text. Each append updates a count per area and a running total of characters, then
 * drops lines until both limits hold.
 */
interface LogRingEntry {
  readonly area: string
  readonly line: string
}

const mostLines = 1000
const mostCharacters = 80_000

/** The last lines in memory. A noisy area pushes out its own history first, so that the others keep theirs. */
export function createLogRing() {
  const entries: LogRingEntry[] = []
  const logAreaCounts = new Map<string, number>()
  let characters = 0

  const busiestArea = (): [area: string, count: number] => {
    let best: [string, number] = ['', 0]
    for (const entry of logAreaCounts) if (entry[1] > best[1]) best = entry
    return best
  }

  const dropOne = () => {
    const [area, count] = busiestArea()
    // Only an area with more than half of all lines gives up its own oldest: 6 of 10 does, 5 of 10
    // doesn't, and then the oldest line of all goes.
    const index = count * 2 > entries.length ? entries.findIndex((entry) => entry.area === area) : 0
    const [dropped] = entries.splice(index, 1)
    // The 1 is for the line break, as in `append`; both must count alike or the total drifts.
    characters -= dropped!.line.length + 1
    const left = logAreaCounts.get(dropped!.area)! - 1
    if (left) logAreaCounts.set(dropped!.area, left)
    else logAreaCounts.delete(dropped!.area)
  }

  return {
    append: (area: string, line: string): void => {
      entries.push({ area, line })
      logAreaCounts.set(area, (logAreaCounts.get(area) ?? 0) + 1)
      characters += line.length + 1
      while (entries.length && (entries.length > mostLines || characters > mostCharacters)) dropOne()
    },

    tail: (length: number): string => {
      if (!entries.length) return '(no in-memory log lines)'
      const text = entries.map((entry) => entry.line).join('\n')
      // The note comes on top of `length`.
      return text.length > length ? `…(truncated)\n${text.slice(-length)}` : text
    },

    clear: (): void => {
      entries.length = 0
      logAreaCounts.clear()
      characters = 0
    },
  }
}
