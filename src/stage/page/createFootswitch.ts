/*
 * Turns key events into app actions by way of rows that bind a key and a kind of press. takeKey
 * hands a key either to the row that is learning or, with its matching rows, to the gestures,
 * which tell single, double and long presses apart before an action runs. lastKey and lastDone
 * show what was pressed and what came of it.
 */
import { computed, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { AppAction } from '../model/appAction.ts'
import {
  type FootswitchBinding,
  type FootswitchTrigger,
  isSameKey,
  type PedalKey,
  parseFootswitchBinding,
  storedKey,
} from '../model/footswitchBinding.ts'
import { keyName, physicalKeyId } from '../model/keyCodes.ts'
import { createActionRunner } from './createActionRunner.ts'
import { createKeyGestures } from './createKeyGestures.ts'
import { createMappingRows } from './createMappingRows.ts'

type Needs = Pick<PageNeeds, 'core' | 'actions' | 'preference' | 'changePreferences' | 'onClose'> & {
  readonly theater: Pick<Theater, 'theaterMode'>
}

type KeyEvent = Pick<
  KeyboardEvent,
  'type' | 'key' | 'code' | 'ctrlKey' | 'shiftKey' | 'altKey' | 'metaKey' | 'repeat'
>

export type Footswitch = ReturnType<typeof createFootswitch>

/** Pedals that send keys, as most do, and the keys of any keyboard. */
export function createFootswitch(needs: Needs) {
  const { core, actions, preference, theater, onClose } = needs
  const mapping = createMappingRows(needs, 'footswitchRows', parseFootswitchBinding)
  const isOffered = preference('footswitchFeatureEnabled')
  const isSwitchedOn = preference('footswitchControlEnabled')
  const isOn = computed(() => isOffered.value && isSwitchedOn.value)
  // A quick first test by physical key alone, so that keys without a row are let through at once;
  // isSameKey then decides about the row itself.
  const boundKeys = computed(() => new Set(mapping.rows.value.map((binding) => binding.physicalKeyId)))

  const learningId = signal<string | undefined>(undefined)
  const lastKey = signal<PedalKey | undefined>(undefined)
  const lastDone = signal<{ readonly trigger: FootswitchTrigger; readonly action: AppAction } | undefined>(
    undefined,
  )
  // Logging must not disturb playing, so nobody waits for it and a failure is dropped.
  const log = (event: string, fields: Readonly<Record<string, unknown>>) =>
    void core.app.logBasic('footswitch', event, fields).catch(() => {})

  // The same action rests for 80 ms after it ran: a repeat after 50 ms is dropped, one after 90 ms
  // runs. Different actions do not hold each other up.
  const run = createActionRunner(actions, 80)
  const gestures = createKeyGestures(({ action, trigger }: FootswitchBinding) => {
    if (!run(action)) return
    lastDone.value = { action, trigger }
    log('dispatch', { action, trigger })
  })
  // Without this, a timer still waiting for a second press could fire after closing.
  onClose(gestures.close)

  const learn = (id: string, key: PedalKey) => {
    learningId.value = undefined
    lastKey.value = key
    lastDone.value = undefined
    mapping.change(id, storedKey(key))
    log('learned', { physical: `0x${key.physicalKeyId.toString(16)}` })
  }

  return {
    ...mapping,
    learningId,
    lastKey,
    lastDone,

    /** The pedal that was pressed last is the one that she wants to map. */
    addBinding: (): void =>
      mapping.add({
        ...storedKey(lastKey.peek() ?? noKey),
        action: 'nextSong',
      }),

    /** Returns whether the key is used up: then it starts no shortcut, scrolls nothing and writes nothing. */
    takeKey: (event: KeyEvent, isTyping: boolean): boolean => {
      const learning = learningId.peek()
      const id = physicalKeyId(event.code || event.key)
      const isPedal = isOn.peek() && id !== undefined && boundKeys.peek().has(id)
      // While a row is learning, any key with an id gets past here, also when the footswitch is
      // switched off.
      if (id === undefined || (learning === undefined && !isPedal)) return false
      // Keys belong to the text field while someone types, except in theater mode.
      if (isTyping && !theater.theaterMode.peek()) return false
      if (event.type === 'keyup') {
        // A release is passed on but never used up; the gestures ignore one that belongs to
        // another key.
        gestures.release(id)
        return false
      }
      const key = pressedKey(id, event)
      if (learning !== undefined) {
        // A key that is already held repeats, and must not be taken for the answer.
        if (!event.repeat) learn(learning, key)
        return true
      }
      const bindings = mapping.rows.peek().filter((binding) => isSameKey(binding, key))
      if (bindings.length === 0) return false
      // Repeats of a held key are used up but not counted, or holding would look like many
      // presses.
      if (event.repeat) return true
      lastKey.value = key
      // Cleared before the press is passed on: a key with only a single press bound fires inside
      // press and sets lastDone right there.
      lastDone.value = undefined
      gestures.press(id, bindings)
      return true
    },
  }
}

const noKey: PedalKey = {
  physicalKeyId: 0,
  logicalKeyLabel: '',
  ctrl: false,
  shift: false,
  alt: false,
  meta: false,
}

/**
 * Shift and Alt can change the character in key, so the label then comes from the physical key; a
 * plain "a" becomes "A".
 */
const pressedKey = (
  physicalKeyId: number,
  { key, ctrlKey: ctrl, shiftKey: shift, altKey: alt, metaKey: meta }: KeyEvent,
): PedalKey => ({
  physicalKeyId,
  // What stands on the key, whatever language it types.
  logicalKeyLabel: /^\S$/u.test(key) && !shift && !alt ? key.toUpperCase() : keyName(physicalKeyId),
  ctrl,
  shift,
  alt,
  meta,
})
