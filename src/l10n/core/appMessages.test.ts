/*
 * Checks which texts createAppMessages settles on. Its background tasks are collected in an array,
 * so that the test can wait for them.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { createAppMessages } from './appMessages.ts'

test('the texts follow the chosen language, else the system, and the last choice wins', async () => {
  const tasks: Promise<unknown>[] = []
  const localeCode = signal<string | undefined>(undefined)
  const appMessages = createAppMessages({
    localeCode,
    systemLocales: ['fr-CA'],
    runBackgroundTask: (task) => void tasks.push(task),
    onClose: onTestFinished,
  })

  await Promise.all(tasks)
  expect(appMessages.value('{count} files', { count: 2 })).toBe('2 fichiers')

  // Two choices follow each other without a wait, so both loads are under way and the later choice
  // must stand.
  localeCode.value = 'pt_BR'
  localeCode.value = 'en'
  await Promise.all(tasks)
  expect(appMessages.value.locale).toBe('en')
})
