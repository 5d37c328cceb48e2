import {
  encodeJson,
  isJsonList,
  isJsonObject,
  type JsonObject,
  type JsonValue,
  jsonNumber,
} from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { type DmxChannelRole, dmxChannelRoleOf, storedDmxChannelRole } from './dmxChannelRole.ts'
import type { ChaseStep, SceneLevels } from './lightsMessages.ts'

// What other builds have written into these columns stays as it is, down to keys and values that this one does not know:
// only what a musician changes is written anew.

/** What a channel of a fixture does; `offset` counts them from 0. */
export interface FixtureChannel {
  readonly offset: number
  readonly role: DmxChannelRole
  readonly label: string
  /** What it starts with in a new scene. */
  readonly defaultLevel: number
}

const numberIn = (object: JsonObject, key: string): number | null => {
  const number = jsonNumber(object.get(key))
  return number === null ? null : Math.trunc(number)
}
const textIn = (object: JsonObject, key: string): string => {
  const value = object.get(key)
  return typeof value === 'string' ? value : ''
}
const level = (value: number): number => clamp(Math.round(value), 0, 255)

/** Null for a column that this build cannot read, and must not write. */
function readList(text: string): readonly JsonValue[] | null {
  const value = text.trim() === '' ? [] : parseJson(text)
  return isJsonList(value) ? value : null
}

const channelOf = (item: JsonObject): FixtureChannel => ({
  offset: numberIn(item, 'offset') ?? 0,
  role: dmxChannelRoleOf(item.get('role')) ?? 'generic',
  label: textIn(item, 'label').trim(),
  defaultLevel: level(numberIn(item, 'default') ?? 0),
})

export const readChannels = (text: string): readonly FixtureChannel[] | null =>
  readList(text)?.filter(isJsonObject).map(channelOf) ?? null

/** The channels that a fixture has, also those that nobody has described yet. */
export function channelsOf(
  channels: readonly FixtureChannel[] | null,
  channelCount: number,
): readonly FixtureChannel[] {
  const known = new Map(channels?.map((channel) => [channel.offset, channel]))
  return Array.from(
    { length: channelCount },
    (_, offset) => known.get(offset) ?? { offset, role: 'generic', label: '', defaultLevel: 0 },
  )
}

export function changeChannel(
  text: string,
  offset: number,
  changes: Partial<Omit<FixtureChannel, 'offset'>>,
): string | null {
  const list = readList(text)
  if (!list) return null
  const isIt = (item: JsonValue) => isJsonObject(item) && channelOf(item).offset === offset
  const index = list.findLastIndex(isIt)
  const found = list[index]
  const item = new Map<string, JsonValue>(
    isJsonObject(found)
      ? found
      : [
          ['offset', offset],
          ['role', 'generic'],
        ],
  )
  const { role, label, defaultLevel } = changes
  if (role !== undefined) item.set('role', storedDmxChannelRole(role))
  if (label !== undefined) setOrDelete(item, 'label', label.trim() || null)
  if (defaultLevel !== undefined) setOrDelete(item, 'default', level(defaultLevel) || null)
  return encodeJson(index < 0 ? [...list, item] : list.with(index, item))
}

/** The roles of channels that a fixture no longer has would come back with a larger one. */
export const dropChannels = (text: string, from: number, to: number): string | null => {
  const isGone = (item: JsonValue) =>
    isJsonObject(item) && channelOf(item).offset >= from && channelOf(item).offset < to
  const list = readList(text)
  return list && encodeJson(list.filter((item) => !isGone(item)))
}

const readObject = (text: string): JsonObject | null => {
  const value = text.trim() === '' ? new Map<string, JsonValue>() : parseJson(text)
  return isJsonObject(value) ? value : null
}

export function readLevels(text: string): SceneLevels | null {
  const stored = readObject(text)
  if (!stored) return null
  const levelsOf = (fixture: JsonObject) =>
    fixture.entries().flatMap(([channel, value]) => {
      const number = level(jsonNumber(value) ?? 0)
      return /^\d+$/.test(channel) && number > 0 ? [[channel, number] as const] : []
    })
  return Object.fromEntries(
    stored
      .entries()
      .flatMap(([id, fixture]) =>
        isJsonObject(fixture) ? [[id, Object.fromEntries(levelsOf(fixture))] as const] : [],
      ),
  )
}

/** `levels` by channel; those of other fixtures and channels stay. */
export function changeLevels(
  text: string,
  fixtureId: string,
  levels: Readonly<Record<string, number>>,
): string | null {
  const stored = readObject(text)
  if (!stored) return null
  const before = stored.get(fixtureId)
  const fixture = new Map(isJsonObject(before) ? before : [])
  for (const [channel, value] of Object.entries(levels)) setOrDelete(fixture, channel, level(value) || null)
  const next = new Map(stored)
  if (fixture.size > 0) next.set(fixtureId, fixture)
  else next.delete(fixtureId)
  return encodeJson(next)
}

export const readSteps = (text: string): readonly ChaseStep[] | null =>
  readList(text)
    ?.filter(isJsonObject)
    .map((item) => ({
      sceneId: textIn(item, 'scene_id'),
      stepMs: numberIn(item, 'step_ms'),
      fadeMs: numberIn(item, 'fade_ms'),
    })) ?? null

/** Puts the steps into another order, or leaves some out. `order` names them by their places before. */
export function arrangeSteps(text: string, order: readonly number[]): string | null {
  const list = readList(text)
  const steps = list?.filter(isJsonObject)
  return (
    list &&
    encodeJson([...order.map((place) => steps![place]!), ...list.filter((item) => !isJsonObject(item))])
  )
}

/** At the end when there is no such step yet. Null lets the chase or the scene decide. */
export function changeStep(text: string, place: number, changes: Partial<ChaseStep>): string | null {
  const list = readList(text)
  if (!list) return null
  const steps = list.filter(isJsonObject)
  const step = new Map(steps[place])
  const { sceneId, stepMs, fadeMs } = changes
  if (sceneId !== undefined) step.set('scene_id', sceneId)
  if (stepMs !== undefined) setOrDelete(step, 'step_ms', stepMs)
  if (fadeMs !== undefined) setOrDelete(step, 'fade_ms', fadeMs)
  const next = place < steps.length ? steps.with(place, step) : [...steps, step]
  return encodeJson([...next, ...list.filter((item) => !isJsonObject(item))])
}

const setOrDelete = (object: Map<string, JsonValue>, key: string, value: JsonValue): void => {
  if (value === null) object.delete(key)
  else object.set(key, value)
}
