import { signal } from '@preact/signals-core'
import { onTestFinished } from 'vitest'
import { english } from '../src/l10n/model/messages.ts'
import { createNotices } from '../src/ui/page/notices.ts'

/** What parts of a window are made with, for a test of one of them. What they start ends with the test. */
export function pretendWindow() {
  const messages = signal(english)
  const log = { logUserVisibleEvent: async () => {}, logEssential: async () => {} }
  const notices = createNotices({ messages, log })
  const said: string[] = []
  /** What the button beside the last message does. */
  const last: { run?: (() => void) | undefined } = {}
  notices.snackBars.showAt({
    add: ({ description, data, onRemove }) => {
      said.push(String(description))
      last.run = data?.action?.run
      queueMicrotask(() => onRemove?.())
      return ''
    },
    close: () => {},
  })
  return { said, last, needs: { ...notices, messages, onClose: onTestFinished } }
}
