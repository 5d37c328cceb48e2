import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import type { useCore } from '../../bridge/page/core.ts'
import { createPart } from '../../bridge/page/createPart.ts'
import { part } from './pageFeature.ts'

// The check of the types is the test: what is marked must be an error.

test('no screen gets hold of something that could fail in silence', () => {
  const { core, asActions } = openTestWindow()
  const { setSongRating } = core.songs
  const shownToScreens: ReturnType<typeof useCore> = core
  // @ts-expect-error: screens see the live values of the core, and none of its operations
  expect(shownToScreens.songs.setSongRating).toBe(setSongRating)

  const told = asActions({ setSongRating })
  const [SilentContext] = createPart<{ setSongRating: typeof setSongRating }>('silent')
  const [ToldContext] = createPart<typeof told>('told')
  // @ts-expect-error: it did not go through `asActions`
  part(SilentContext, { setSongRating })
  expect(part(ToldContext, told).value).toBe(told)
})
