/*
 * Plays three songs against a recording ask, to show that a question once answered returns only
 * after it has changed.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { askOpenQuestion } from './askOpenQuestion.ts'

test('a question that was sent away comes back when something has changed, not after each song', async () => {
  const question = signal<string | undefined>('password')
  const isOnStage = signal(true)
  const asked: string[] = []
  onTestFinished(askOpenQuestion({ question, isOnStage, ask: async (open) => asked.push(open) }))
  expect(asked).toEqual([])
  for (let song = 0; song < 3; song++) {
    isOnStage.value = false
    // Lets askOpenQuestion note the answer before the next song aborts its owner.
    await Promise.resolve()
    isOnStage.value = true
  }
  expect(asked).toEqual(['password'])
  // Passing through undefined makes it forget the answer.
  question.value = undefined
  question.value = 'password'
  isOnStage.value = false
  expect(asked).toEqual(['password', 'password'])
})
