import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { closedServiceTexts, type ServiceKind } from '../../log/model/closedServiceTexts.ts'
import { useNoticeText } from './useNoticeText.ts'

/** The services that are closed to this version of the app, each with the reason. */
export function useClosedServices(): readonly { readonly service: ServiceKind; readonly text: string }[] {
  const t = useMessages()
  const textOf = useNoticeText()
  const closed = useValue(useCore().news.closedServices) ?? []
  return closed.map(({ service, reason }) => ({
    service,
    text: textOf(reason) || closedServiceTexts[service](t),
  }))
}
