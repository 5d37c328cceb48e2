import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SwitchedPreference } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'

type Props = { preference: SwitchedPreference; onTurnOn(): void; children: ReactNode }

/** Whoever maps a control that is off would wait in vain for it to do something. */
export function OffBanner({ preference, onTurnOn, children }: Props) {
  const t = useMessages()
  if (usePreference(preference)) return null
  return (
    <Banner tone="plain" actions={<Button onClick={onTurnOn}>{t('Turn on')}</Button>}>
      {children}
    </Banner>
  )
}
