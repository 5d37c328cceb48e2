/** What can be shown a question; it answers `undefined` when it cannot show it, and rejects when it goes away. */
export interface Answerer {
  ask(kind: string, question: unknown): Promise<{ answer: unknown } | undefined>
}

/** Asks the page in front; when it goes away or cannot show the question, the next one; with no page left, the default. */
export function createAsk() {
  const pages: Answerer[] = []

  return {
    /** A new page, or one that came to the front. */
    toFront: (page: Answerer): void => {
      remove(pages, page)
      pages.unshift(page)
    },

    leave: (page: Answerer): void => remove(pages, page),

    ask: async <Answer>(kind: string, question: unknown, otherwise: Answer): Promise<Answer> => {
      const tried = new Set<Answerer>()
      for (;;) {
        const page = pages.find((candidate) => !tried.has(candidate))
        if (!page) return otherwise
        tried.add(page)
        const answered = await page.ask(kind, question).catch(() => undefined)
        if (answered) return answered.answer as Answer
      }
    },
  }
}

export type Ask = ReturnType<typeof createAsk>['ask']

function remove<Item>(items: Item[], item: Item): void {
  const index = items.indexOf(item)
  if (index >= 0) items.splice(index, 1)
}
