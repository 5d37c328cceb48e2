/*
 * Shows the latest incoming message in the caller's wording, followed by an arrow and the last
 * action if there is one.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { AppAction } from '../model/appAction.ts'
import { actionLabels } from './actionTexts.ts'

type Props<Message> = {
  control: {
    readonly lastMessage: ReadonlySignal<Message | undefined>
    readonly lastAction: ReadonlySignal<AppAction | undefined>
  }
  /**
   * Called only once a message is there; until then a dash is shown. The check is against
   * undefined, so a message that is 0 or empty still counts.
   */
  textOf(message: Message): string
}

export function LastInbound<Message>({ control, textOf }: Props<Message>) {
  const t = useMessages()
  const message = useValue(control.lastMessage)
  const action = useValue(control.lastAction)
  return (
    <>
      {t('Last inbound:')} {message === undefined ? '—' : textOf(message)}
      {action && ` → ${actionLabels[action](t)}`}
    </>
  )
}
