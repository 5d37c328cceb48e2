import type { DmxOutputSettings } from './dmxOutput.ts'

/** A lamp or another device, which listens to a row of addresses. */
export interface RigFixture {
  readonly id: string
  /** 1 or 2. */
  readonly universe: number
  /** Of its first channel, from 1. */
  readonly baseAddress: number
  readonly channelCount: number
}

/** Levels from 1 to 255 by fixture and by channel, counted from 0; what is missing is dark. */
export type SceneLevels = Readonly<Record<string, Readonly<Record<string, number>>>>

export interface RigScene {
  readonly id: string
  readonly fadeInMs: number | null
  readonly levels: SceneLevels
}

export interface ChaseStep {
  readonly sceneId: string
  /** Null for the time of the whole chase. */
  readonly stepMs: number | null
  /** Null for the fade of the scene. */
  readonly fadeMs: number | null
}

export interface RigChase {
  readonly steps: readonly ChaseStep[]
  readonly stepTimeMs: number
  readonly loop: boolean
}

/** What the core asks of the lights. */
export type LightsCommand =
  | { readonly type: 'rig'; readonly fixtures: readonly RigFixture[]; readonly scenes: readonly RigScene[] }
  | { readonly type: 'output'; readonly settings: DmxOutputSettings }
  | { readonly type: 'scene'; readonly sceneId: string }
  | { readonly type: 'chase'; readonly chase: RigChase }
  | { readonly type: 'stopChase' | 'blackout' | 'test' }

/** What the core hears of them. */
export type LightsNews =
  | { readonly type: 'stalled'; readonly isStalled: boolean }
  | {
      readonly type: 'logged'
      readonly event: string
      readonly fields: Readonly<Record<string, string | number>>
    }
