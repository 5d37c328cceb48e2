import { useSyncExternalStore } from 'react'
import type { Messages } from '../model/messages.ts'
import { shownMessages } from './shownMessages.ts'

const subscribe = (changed: () => void) => shownMessages.subscribe(changed)

/** The texts in the language that the app shows: `const t = useMessages()`, then `t('Dark theme')`. */
export function useMessages(): Messages {
  return useSyncExternalStore(subscribe, () => shownMessages.peek())
}
