/*
 * Takes messages from outside and either lets a row learn them or runs the action of a row that
 * answers. The kind of message is left open: the caller supplies the functions that compare,
 * convert and tick. Each message goes through hear, where learning comes before playing, and a
 * message that teaches a row does not also run an action.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { AppActions } from '../../shell/page/pageFeature.ts'
import type { AppAction } from '../model/appAction.ts'
import type { StoredRow } from '../model/storedRows.ts'
import { createActionRunner } from './createActionRunner.ts'
import type { MappingRows } from './createMappingRows.ts'

interface Needs<Message, Mapping> {
  readonly actions: AppActions
  readonly mapping: MappingRows<Mapping>
  readonly isOn: ReadonlySignal<boolean>
  /** A new row, which takes over the next message. */
  readonly isOpen: (mapping: Mapping) => boolean
  readonly answers: (mapping: Mapping, message: Message) => boolean
  readonly learned: (message: Message, mapping: Mapping) => StoredRow
  /** Whether the musician has ticked what a message came from. */
  readonly isTicked: (message: Message) => boolean
  readonly tick: (message: Message) => void
}

/** What arrives from other devices runs actions, or is learned by a row. */
export function createInboundControl<
  Message,
  Mapping extends { readonly id: string; readonly action: AppAction | undefined },
>(needs: Needs<Message, Mapping>) {
  const { actions, mapping, isOn, isOpen, answers, learned, isTicked, tick } = needs
  const learning = signal<string | undefined>(undefined)
  // Hides the learning row while the control is off. The id itself is kept, so the row waits again
  // once the control is back on.
  const learningId = computed(() => (isOn.value ? learning.value : undefined))
  const lastMessage = signal<Message | undefined>(undefined)
  const lastAction = signal<AppAction | undefined>(undefined)
  // Drops the same action within 50 ms of its last run, even if it came from another row.
  const run = createActionRunner(actions, 50)

  return {
    learningId,
    learn: (id: string | undefined): void => {
      learning.value = isOn.peek() ? id : undefined
    },
    lastMessage: lastMessage as ReadonlySignal<Message | undefined>,
    lastAction: lastAction as ReadonlySignal<AppAction | undefined>,

    hear: (message: Message): void => {
      if (!isOn.peek()) return
      const rows = mapping.rows.peek()
      const id = learningId.peek()
      // A row chosen by learn comes first; without one, the first open row takes the message. If
      // the chosen row no longer exists, the message is treated as an ordinary one.
      const learner = id === undefined ? rows.find(isOpen) : rows.find((row) => row.id === id)
      // Whoever teaches a row by a device wants to play with it.
      if (learner) tick(message)
      else if (!isTicked(message)) return
      lastMessage.value = message
      lastAction.value = undefined
      // Learning lasts for one message, so the next one plays again.
      learning.value = undefined
      if (learner) {
        mapping.change(learner.id, learned(message, learner))
        return
      }
      // Only the first row that answers counts, even if it has no action. lastAction stays empty
      // when the runner turns the action down.
      const action = rows.find((row) => answers(row, message))?.action
      if (action && run(action)) lastAction.value = action
    },
  }
}
