/*
 * Offers the switches for automatic error reports and for usage statistics, each bound to a
 * preference by name. What is shown depends on the account state that comes from the core.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'

/** What may leave this device without a question. Where nobody receives it there is nothing to switch. */
export function SharingSwitches() {
  const t = useMessages()
  const account = useValue(useCore().account.state)
  // Nothing appears until the account state has arrived, nor for a local account. Past this point
  // the usage switch is shown even when nobody is signed in, while the one for error reports needs
  // a user.
  if (!account || account.isLocal) return null
  return (
    <>
      {account.user && (
        <PreferenceSwitch
          name="supportAutoSend"
          label={t('Send error reports automatically')}
          help={t(
            'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.',
          )}
        />
      )}
      <PreferenceSwitch
        name="usageStatsConsent"
        label={t('Share anonymous usage statistics')}
        help={t(
          'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.',
        )}
      />
    </>
  )
}
