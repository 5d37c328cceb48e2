import { type RefObject, useLayoutEffect, useState } from 'react'
import { findText } from './findText.ts'

/** Their looks stand in HelpBrowser.module.css. */
const everyMatch = 'help-match'
const currentMatch = 'help-current-match'

type Place = {
  readonly list: RefObject<Element | null>
  readonly page: RefObject<Element | null>
  readonly query: string
  /** What is drawn there. */
  readonly content: unknown
}

export type SearchMatches = ReturnType<typeof useSearchMatches>

/** Marks the searched words, and steps through those of the page. The browser paints them: the page stays as it is. */
export function useSearchMatches({ list, page, query, content }: Place) {
  const [matches, setMatches] = useState<readonly Range[]>([])
  /** 0 while none is chosen, else its number. */
  const [current, setCurrent] = useState(0)

  // The pages that are drawn change with what is drawn there.
  // biome-ignore lint/correctness/useExhaustiveDependencies: content
  useLayoutEffect(() => {
    const onPage = page.current ? findText(page.current, query) : []
    const inList = list.current ? findText(list.current, query) : []
    CSS.highlights.set(everyMatch, new Highlight(...onPage, ...inList))
    setMatches(onPage)
    setCurrent(0)
    return () => {
      CSS.highlights.delete(everyMatch)
      CSS.highlights.delete(currentMatch)
    }
  }, [list, page, query, content])

  const show = (number: number) => {
    const match = matches[number - 1]
    if (!match) return
    setCurrent(number)
    const mark = new Highlight(match)
    mark.priority = 1
    CSS.highlights.set(currentMatch, mark)
    match.startContainer.parentElement!.scrollIntoView({ block: 'center' })
  }
  return {
    current,
    count: matches.length,
    showNext: () => show(current < matches.length ? current + 1 : 1),
    showPrevious: () => show(current > 1 ? current - 1 : matches.length),
  }
}
