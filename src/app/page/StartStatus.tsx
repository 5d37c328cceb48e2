import type { ReadonlySignal } from '@preact/signals-core'
import type { ConnectionState } from '../../bridge/page/connection.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './StartStatus.module.css'

/** Stands where the first screen will be. It comes before the preferences, and so before the colours of the app. */
export function StartStatus({ connectionState }: { connectionState: ReadonlySignal<ConnectionState> }) {
  const t = useMessages()
  const state = useValue(connectionState)
  if (state === 'refused')
    return (
      <p className={css.status} role="alert">
        {t('This window can no longer reach Versaloom. Open Versaloom again to go on.')}
      </p>
    )
  return (
    state === 'checking' && (
      <p className={css.status} role="status" data-patient>
        {t('Versaloom did not end properly last time. Checking your songs…')}
      </p>
    )
  )
}
