export interface HelpTopic {
  readonly id: string
  readonly title: string
  /** What it answers, in a line. */
  readonly excerpt: string
  /** Words that somebody may look for and that don't stand there. */
  readonly keywords: readonly string[]
  /** In Markdown. */
  readonly text: string
}

export function filterHelpTopics(topics: readonly HelpTopic[], query: string): readonly HelpTopic[] {
  const wanted = query.trim().toLowerCase()
  return topics.filter(({ title, excerpt, keywords }) =>
    [title, excerpt, ...keywords].some((text) => text.toLowerCase().includes(wanted)),
  )
}
