import { signal } from '@preact/signals-core'
import { createLocaleSwitch } from '../model/createLocaleSwitch.ts'
import { english, type Messages } from '../model/messages.ts'

/** The texts that this window shows; screens reach them through `useMessages()`. */
export const shownMessages = signal<Messages>(english)

/** `followLanguage` keeps it up to date. */
export const showLocale = createLocaleSwitch((messages) => {
  shownMessages.value = messages
})
