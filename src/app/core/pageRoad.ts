import type { Answerer } from '../../bridge/core/ask.ts'
import { openPageLink, type PageLinkNeeds } from '../../bridge/core/pageLink.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Diagnostics } from './diagnostics.ts'

interface Needs {
  readonly offered: object
  readonly diagnostics: Pick<Diagnostics, 'log' | 'runEnding'>
  /** Which pages can be asked, the one in front first. */
  readonly asked?: { toFront(page: Answerer): void; leave(page: Answerer): void }
}

/** Takes up the road to a page. What it returns receives the page's messages and ends the road. */
export function createPageRoad({ offered, diagnostics, asked }: Needs) {
  const { log, runEnding } = diagnostics

  return (send: PageLinkNeeds['send']) => {
    const link = openPageLink({
      offered,
      send,
      toFront: (page) => asked?.toFront(page),
      reportFailure: (path, error) =>
        log.logEvent('ui', `call failed: ${path}`, error, errorLogFields(error)),
    })
    runEnding.windowOpened()
    return {
      receive: link.receive,
      close: () => {
        asked?.leave(link.answerer)
        link.close()
        runEnding.windowClosed()
      },
    }
  }
}
