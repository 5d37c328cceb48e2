/*
 * Edits the stored JSON text of chase steps and fixture channels and compares the exact result.
 * Reading fills in defaults, but changes work on the stored entries, so unknown fields and values
 * outlast them.
 */
import { expect, test } from 'vitest'
import { arrangeSteps, changeChannel, changeStep, readChannels, readSteps } from './storedLights.ts'

test('steps change and move, and what a later build has added to them goes along', () => {
  const text = '[{"scene_id":"a","curve":"soft"},7,{"scene_id":"b","step_ms":"long"}]'
  // The 7 is no step and is skipped; the unreadable time becomes null.
  expect(readSteps(text)).toEqual([
    { sceneId: 'a', stepMs: null, fadeMs: null },
    { sceneId: 'b', stepMs: null, fadeMs: null },
  ])
  // Positions count readable steps only, and the stray 7 moves behind them.
  expect(changeStep(text, 0, { fadeMs: 20 })).toBe(
    '[{"scene_id":"a","curve":"soft","fade_ms":20},{"scene_id":"b","step_ms":"long"},7]',
  )
  // Null removes the field from the text.
  expect(changeStep(text, 1, { stepMs: null })).toBe('[{"scene_id":"a","curve":"soft"},{"scene_id":"b"},7]')
  expect(changeStep('', 0, { sceneId: 'c' })).toBe('[{"scene_id":"c"}]')
  expect(arrangeSteps(text, [1, 0])).toBe(
    '[{"scene_id":"b","step_ms":"long"},{"scene_id":"a","curve":"soft"},7]',
  )
  // Text that holds no list gives null, unlike the empty text above, which starts a new one.
  expect([readSteps('{}'), changeStep('{', 0, {}), arrangeSteps('5', [])]).toEqual([null, null, null])
})

test('a channel keeps a role that this build does not know until it gets another one', () => {
  const text = '[{"offset":1,"role":"prism","default":300}]'
  // The level is limited to 255 on reading, while 300 stays in the text.
  expect(readChannels(text)).toEqual([{ offset: 1, role: 'generic', label: '', defaultLevel: 255 }])
  expect(changeChannel(text, 1, { label: ' Left ' })).toBe(
    '[{"offset":1,"role":"prism","default":300,"label":"Left"}]',
  )
  // No channel has offset 0 yet, so one is appended, with its role in the stored spelling.
  expect(changeChannel(text, 0, { role: 'colorWheel' })).toBe(
    '[{"offset":1,"role":"prism","default":300},{"offset":0,"role":"color_wheel"}]',
  )
})
