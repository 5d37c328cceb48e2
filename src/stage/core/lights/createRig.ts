import type { ChaseStep, RigChase, RigFixture, RigScene } from '../../model/lightsMessages.ts'
import { createUniverse } from './createUniverse.ts'

interface PlayedStep {
  readonly scene: RigScene
  readonly stepMs: number
  readonly fadeMs: number | null
}

/** The levels of a universe, which is counted from 0. */
export interface Frame {
  readonly universe: number
  readonly levels: Uint8Array
}

/** Turns scenes and chases into levels. Times are those of a steady clock, in milliseconds. */
export function createRig() {
  const universes = [createUniverse(), createUniverse()]
  let fixtures: readonly RigFixture[] = []
  let scenes: ReadonlyMap<string, RigScene> = new Map()
  let defaultFade = 0
  let chase: { readonly steps: readonly PlayedStep[]; readonly loop: boolean } | undefined
  let step = 0
  let nextStepAt = 0
  /** Until somebody asks for light, lamps keep what another program or an earlier run has given them. */
  let hasBegun = false

  const goTo = (change: (target: Uint8Array, universe: number) => void, fade: number, now: number): void => {
    hasBegun = true
    for (const [index, universe] of universes.entries())
      universe.goTo((target) => change(target, index + 1), fade, now)
  }

  /** Each channel of each fixture gets a level. Where two share an address, the later one has it. */
  const showScene = ({ levels, fadeInMs }: RigScene, fadeMs: number | null, now: number): void =>
    goTo(
      (target, universe) => {
        for (const fixture of fixtures)
          if (fixture.universe === universe)
            for (let channel = 0; channel < fixture.channelCount; channel++)
              // A typed array leaves out what lies beyond its end.
              target[fixture.baseAddress - 1 + channel] = levels[fixture.id]?.[channel] ?? 0
      },
      fadeMs ?? fadeInMs ?? defaultFade,
      now,
    )

  const playStep = (now: number): void => {
    const { scene, stepMs, fadeMs } = chase!.steps[step]!
    nextStepAt = now + stepMs
    showScene(scene, fadeMs, now)
  }

  const resolve =
    (chase: RigChase) =>
    (step: ChaseStep): PlayedStep | [] => {
      const scene = scenes.get(step.sceneId)
      return scene ? { scene, stepMs: step.stepMs ?? chase.stepTimeMs, fadeMs: step.fadeMs } : []
    }

  return {
    changeRig: (next: {
      readonly fixtures: readonly RigFixture[]
      readonly scenes: readonly RigScene[]
    }): void => {
      fixtures = next.fixtures
      scenes = new Map(next.scenes.map((scene) => [scene.id, scene]))
    },
    changeDefaultFade: (milliseconds: number): void => {
      defaultFade = milliseconds
    },

    /** One that is gone changes nothing. */
    showScene: (id: string, now: number): void => {
      const scene = scenes.get(id)
      if (!scene) return
      chase = undefined
      showScene(scene, null, now)
    },

    /** From its first step. Steps whose scenes are gone are left out; without any other, what plays goes on. */
    playChase: (wanted: RigChase, now: number): void => {
      const steps = wanted.steps.flatMap(resolve(wanted))
      if (steps.length === 0) return
      chase = { steps, loop: wanted.loop }
      step = 0
      playStep(now)
    },
    stopChase: (): void => {
      chase = undefined
    },

    /** These levels in each universe at once, and no others. */
    snapTo: (levels: readonly number[], now: number): void => {
      chase = undefined
      goTo(
        (target) => {
          target.fill(0)
          target.set(levels)
        },
        0,
        now,
      )
      for (const universe of universes) universe.sendAgain()
    },
    hasBegun: (): boolean => hasBegun,

    /** Returns what has to be sent now. */
    advance: (now: number): readonly Frame[] => {
      if (!hasBegun) return []
      if (chase && now >= nextStepAt && (chase.loop || step + 1 < chase.steps.length)) {
        step = (step + 1) % chase.steps.length
        playStep(now)
      }
      return universes.flatMap((universe, index) => {
        const levels = universe.advance(now)
        return levels ? { universe: index, levels } : []
      })
    },
  }
}
