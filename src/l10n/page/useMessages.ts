import { createContext, use } from 'react'
import { english, type Messages } from '../model/messages.ts'

/** The texts that the screens below show; without a provider they are English. */
export const MessagesContext = createContext<Messages>(english)

/** The texts in the language that the app shows: `const t = useMessages()`, then `t('Dark theme')`. */
export const useMessages = (): Messages => use(MessagesContext)
