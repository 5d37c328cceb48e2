import type { ReadonlySignal } from '@preact/signals-core'
import type { Messages } from '../../l10n/model/messages.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import { createDialogs } from './dialogs.ts'
import { createSnackBars } from './snackBars.ts'

interface Needs {
  readonly messages: ReadonlySignal<Messages>
  readonly log: {
    logUserVisibleEvent(area: string, message: string): Promise<void>
    logEssential(area: string, event: string, fields: Readonly<Record<string, unknown>>): Promise<void>
  }
}

declare const tells: unique symbol

/** Marks a function that says by itself what went wrong. */
interface Telling {
  readonly [tells]: true
}

type Action = (...args: never[]) => unknown

/** Each of them can be called from any control: when it fails, the musician knows, and it gives `undefined`. */
export type Actions<Offered> = {
  readonly [Name in keyof Offered]: Offered[Name] extends (...args: infer Args) => infer Result
    ? ((...args: Args) => Promise<Awaited<Result> | undefined>) & Telling
    : never
}

/** The names of those functions that could fail in silence. */
export type SilentNames<Part> = {
  [Name in keyof Part]: Part[Name] extends (...args: never[]) => Promise<unknown>
    ? Part[Name] extends Telling
      ? never
      : Name
    : never
}[keyof Part]

interface Done {
  /** The part of the app that speaks, for the log. */
  readonly area: string
  /** "Blue Harbour deleted" */
  readonly message: string
  readonly undo: () => unknown
}

export type Notices = ReturnType<typeof createNotices>

/** What a window says to its musician: dialogs, short messages, and what became of the things she asked for. */
export function createNotices({ messages, log }: Needs) {
  // With the core away there is nowhere to log to.
  const snackBars = createSnackBars({
    log: (area, message) =>
      void log.logUserVisibleEvent(area, messages.peek().withoutNames(message)).catch(() => {}),
  })

  /** The one way to run what a musician asked for. */
  const perform = async <Result>(
    name: string,
    work: () => Result,
    failure?: (t: Messages) => string,
  ): Promise<Awaited<Result> | undefined> => {
    try {
      return await work()
    } catch (error) {
      log.logEssential('ui', 'action failed', { action: name, ...errorLogFields(error) }).catch(() => {})
      const t = messages.peek()
      const message = userFacingErrorText(t, error, failure?.(t))
      snackBars.showAppSnackBar({ area: name, message, tone: 'danger', replace: true })
      return undefined
    }
  }

  return {
    dialogs: createDialogs(),
    snackBars,
    perform,

    /**
     * What a feature offers to controls, keys and pedals: `asActions({ rateSong: (id, stars) => … })`. `failure` is
     * said when an error has no words of its own.
     */
    asActions: <Offered extends Readonly<Record<string, Action>>>(
      offered: Offered,
      failure?: (t: Messages) => string,
    ): Actions<Offered> =>
      Object.fromEntries(
        Object.entries(offered).map(([name, action]) => [
          name,
          (...args: never[]) => perform(name, () => action(...args), failure),
        ]),
      ) as Actions<Offered>,

    /** Says what was done, and takes it back on request. */
    offerUndo: ({ area, message, undo }: Done): void =>
      snackBars.showAppSnackBar({
        area,
        message,
        milliseconds: 10_000,
        replace: true,
        isUndo: true,
        action: { label: messages.peek()('Undo'), run: () => void perform('undo', undo) },
      }),
  }
}
