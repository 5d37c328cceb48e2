/*
 * Feeds player messages into createRecordings and checks that the logged text keeps the kind of
 * failure but loses the file's path and name.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { Family } from '../../bridge/core/family.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createRecordings } from './recordings.ts'

test('what the player says of a file stands in the log without its name', () => {
  const { clock, files, player } = createMemoryPlatform()
  const logged: unknown[] = []
  createRecordings({
    clock,
    files,
    player,
    log: { logEvent: (...event) => logged.push(event[3]?.msg), logBasic: () => {}, logAdvanced: () => {} },
    onClose: onTestFinished,
    receivedRecording: new Family(() => signal(null)),
  })
  const say = (text: string) => player.tell({ type: 'logged', source: 'file', level: 'error', text })
  say("Cannot open file '/home/ann/audio_imports/1/Amber Road.mp3': No such file or directory\n")
  say('Failed to open /home/ann/audio_imports/1/Amber Road.mp3.')
  say('Failed to recognize file format.')
  // The cut begins at the path, so the system's reason after it is gone too; a text without a path
  // stays whole.
  expect(logged).toEqual(['Cannot open file …', 'Failed to open …', 'Failed to recognize file format.'])
})
