/*
 * Runs the lights on a real thread and listens on a UDP socket of this computer, so that only what
 * truly leaves the thread counts. It closes the threads while the lamp is lit, then makes a second
 * thread fail.
 */
import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { expect, onTestFinished, test } from 'vitest'
import { createNodeThreads } from '../../../platform/node/threads.ts'
import { defaultDmxOutput } from '../../model/dmxOutput.ts'
import type { LightsCommand } from '../../model/lightsMessages.ts'

test('a thread does what it still has to do before the app ends, and a fault in it is told', async () => {
  const lamp = createSocket('udp4')
  lamp.bind(0, '127.0.0.1')
  await once(lamp, 'listening')
  onTestFinished(() => void lamp.close())
  const heard: number[] = []
  // In an ArtDmx packet byte 14 holds the low part of the universe and byte 18 the first channel's
  // level.
  lamp.on('message', (packet) => packet[14] === 0 && heard.push(packet[18]!))
  const threads = createNodeThreads()
  let breakdowns = 0
  const open = () =>
    threads.open<LightsCommand | null, never>(
      'stage/core/lights/runLights.ts',
      () => {},
      () => breakdowns++,
    )

  const lights = open()
  const settings = { ...defaultDmxOutput, destinationIp: '127.0.0.1', port: lamp.address().port }
  lights.send({ type: 'output', settings })
  lights.send({ type: 'test' })
  await expect.poll(() => heard.at(-1)).toBe(255)
  await threads.close()
  await expect.poll(() => heard.at(-1)).toBe(0)
  expect(breakdowns).toBe(0)

  // Reading `type` of null throws inside `hear`.
  open().send(null)
  await expect.poll(() => breakdowns).toBe(1)
})
