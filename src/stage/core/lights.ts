/*
 * Keeps the stored rig and a thread that turns it into light in step with each other. While the
 * feature is on, an effect holds the thread open and sends it the output settings and the rig,
 * again whenever they change. Cues, chases and blackouts go to it as single commands, and its news
 * comes back as the stalled signal or as log lines.
 */
import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { readRow } from '../../db/core/readRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import type { Thread, Threads } from '../../platform/threads.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { parseDmxCue } from '../model/dmxCue.ts'
import type { LightsCommand, LightsNews } from '../model/lightsMessages.ts'
import { createStoredRig, type RigNeeds } from './storedRig.ts'

interface Needs extends RigNeeds, Pick<Lifetime, 'onClose'> {
  readonly threads: Threads
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

const lightsWork = 'stage/core/lights/runLights.ts'
/** More would not help, and would never end. */
const mostBreakdowns = 20

/** The lamps of a musician, what they show, and when. */
export function createLights(needs: Needs) {
  const { db, log, threads, uiPreferences, onClose } = needs
  const rig = createStoredRig(needs)
  const { fixtures, scenes, chases } = rig

  const isStalled = signal(false)
  let thread: Thread<LightsCommand> | undefined
  // Without a thread, commands are dropped and not kept for later.
  const command = (command: LightsCommand): void => thread?.send(command)
  const hear = (news: LightsNews): void => {
    if (news.type === 'stalled') isStalled.value = news.isStalled
    else log.logBasic('dmx', news.event, news.fields)
  }
  // Computed on its own, so that other preferences can change without closing and opening the
  // thread.
  const isWanted = computed(() => uiPreferences.value.dmxFeatureEnabled)
  const output = computed(() => uiPreferences.value.dmxOutput)
  const breakdowns = signal(0)
  /** Lamps keep their light meanwhile, and change again with the next cue. */
  const startAnew = (): void => {
    log.logBasic('dmx', 'thread broke down')
    // The effect below reads this count, so raising it closes the broken thread and opens the
    // next.
    breakdowns.value++
  }
  onClose(
    effect(() => {
      // The first thread and 20 more may break down; the count is never set back, so after the
      // 21st none is opened.
      if (!isWanted.value || breakdowns.value > mostBreakdowns) return
      const opened = threads.open<LightsCommand, LightsNews>(lightsWork, hear, startAnew)
      thread = opened
      // Both effects run at once, so a new thread has its settings and scenes before any cue. They
      // send through the variable set above, which must come first.
      const stopTelling = untracked(() => [
        effect(() => command({ type: 'output', settings: output.value })),
        effect(() => command({ type: 'rig', fixtures: fixtures.value, scenes: scenes.value })),
      ])
      return () => {
        for (const stop of stopTelling) stop()
        thread = undefined
        // No thread is left that could take the news back.
        isStalled.value = false
        opened.close()
      }
    }),
  )

  const playChase = (id: string): void => {
    // The chase is sent whole, as the rig message carries only fixtures and scenes; later changes
    // to it count when it is played again.
    const chase = chases.peek().find((chase) => chase.id === id)
    if (chase) command({ type: 'chase', chase })
  }
  /** An entry without a cue, or with one that is gone, changes nothing. */
  const fireCue = (text: string | null): void => {
    const cue = parseDmxCue(text)
    if (cue?.kind === 'scene') command({ type: 'scene', sceneId: cue.id })
    if (cue?.kind === 'chase') playChase(cue.id)
  }

  return {
    ...rig,
    /** What is sent does not arrive. */
    isStalled: isStalled as ReadonlySignal<boolean>,

    fireEntryCue: (id: string): void =>
      fireCue(readRow(db, setlistSongs, 'WHERE id = ?', id)?.dmxCueRef ?? null),
    playChase,
    showScene: (sceneId: string): void => command({ type: 'scene', sceneId }),
    stopChase: (): void => command({ type: 'stopChase' }),
    blackout: (): void => command({ type: 'blackout' }),
    testConnection: (): void => command({ type: 'test' }),
  }
}
