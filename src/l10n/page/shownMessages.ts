import { signal } from '@preact/signals-core'
import { createLocaleSwitch } from '../model/createLocaleSwitch.ts'
import { english, type Messages } from '../model/messages.ts'

/** The texts that this window shows; screens reach them through `useMessages()`. */
export const shownMessages = signal<Messages>(english)

/** The shell calls it before it draws the first screen, and whenever the language changes. */
export const showLocale = createLocaleSwitch((messages) => {
  shownMessages.value = messages
})
