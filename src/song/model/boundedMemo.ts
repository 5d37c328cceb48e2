/** Remembers the answers for the texts asked for last, so that what is on the screen is worked out once. */
export function boundedMemo<Answer extends object>(
  limit: number,
  answer: (text: string) => Answer,
): (text: string) => Answer {
  // A Map keeps the order of insertion: the first entry is the one that nobody asked for the longest.
  const recent = new Map<string, Answer>()
  return (text) => {
    const remembered = recent.get(text) ?? answer(text)
    recent.delete(text)
    recent.set(text, remembered)
    if (recent.size > limit) recent.delete(recent.keys().next().value!)
    return remembered
  }
}
