/*
 * Turns commands into changes of the rig, and the rig's levels into Art-Net packets. Most commands
 * only change the rig; a timer then collects the frames that are due and sends them while the
 * output is on. Blackout, test and closing go through `snapTo`, which sends at once and does not
 * ask whether the output is on.
 */
import type { ThreadWork } from '../../../platform/threads.ts'
import { defaultDmxOutput } from '../../model/dmxOutput.ts'
import type { LightsCommand, LightsNews } from '../../model/lightsMessages.ts'
import { createArtNetSender } from './createArtNetSender.ts'
import { createRig } from './createRig.ts'

/** In milliseconds: what DMX itself takes for 512 channels. */
const frameTime = 23
const testTime = 1000

/** The lights, on a thread of their own. */
export const run: ThreadWork<LightsCommand, LightsNews> = (machine, tell) => {
  const { clock } = machine
  const rig = createRig()
  const sender = createArtNetSender(machine, tell)
  let { outputEnabled } = defaultDmxOutput

  /** Also while the output is off: a test and a blackout are meant as they are said. */
  const snapTo = async (levels: readonly number[]): Promise<void> => {
    rig.snapTo(levels, clock.steady())
    await Promise.all(rig.advance(clock.steady()).map(sender.send))
  }
  const stopFrames = clock.every(frameTime, () => {
    const frames = rig.advance(clock.steady())
    // The rig is advanced before this check, so its frames are taken, and dropped, while the
    // output is off.
    if (outputEnabled) for (const frame of frames) void sender.send(frame)
  })

  return {
    hear: (command) => {
      const now = clock.steady()
      switch (command.type) {
        case 'rig':
          return rig.changeRig(command)
        case 'output': {
          const { destinationIp, port, defaultFadeMs } = command.settings
          outputEnabled = command.settings.outputEnabled
          rig.changeDefaultFade(defaultFadeMs)
          return sender.changeDestination(destinationIp, port)
        }
        case 'scene':
          return rig.showScene(command.sceneId, now)
        case 'chase':
          return rig.playChase(command.chase, now)
        case 'stopChase':
          return rig.stopChase()
        case 'blackout':
          return void snapTo([])
        case 'test':
          void snapTo([255, 255, 255])
          clock.after(testTime, () => void snapTo([]))
      }
    },
    close: async () => {
      // The order matters: with the timer stopped no later frame can follow the dark one, and the
      // sender has to stay open until `snapTo` has sent it.
      stopFrames()
      if (rig.hasBegun()) await snapTo([])
      sender.close()
    },
  }
}
