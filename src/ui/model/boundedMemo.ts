/**
 * Remembers the answers for the texts asked for last, so that what is on the screen is worked out once. `textOf` gives
 * the text of something else.
 */
export function boundedMemo<Answer extends object, Question = string>(
  limit: number,
  answer: (question: Question) => Answer,
  textOf: (question: Question) => string = String,
): (question: Question) => Answer {
  // A Map keeps the order of insertion: the first entry is the one that nobody asked for the longest.
  const recent = new Map<string, Answer>()
  return (question) => {
    const text = textOf(question)
    const remembered = recent.get(text) ?? answer(question)
    recent.delete(text)
    recent.set(text, remembered)
    if (recent.size > limit) recent.delete(recent.keys().next().value!)
    return remembered
  }
}
