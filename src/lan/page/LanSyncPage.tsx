/*
 * Lets the musician switch sync over Wi-Fi on and choose how much it does by itself, and shows the
 * nearby devices below. The switches write preferences, and what they write decides which further
 * switches and parts appear. The devices need both the main switch and an account; without a user
 * a note asks to sign in.
 */
import CircleArrowUp from 'lucide-react/icons/circle-arrow-up'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useNews } from '../../news/page/useNews.ts'
import css from '../../shell/page/SettingsPage.module.css'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { NearbyDevices } from './NearbyDevices.tsx'

/** Whether the musician's devices on one Wi-Fi share their files, and how far they are. */
export function LanSyncPage() {
  const t = useMessages()
  const core = useCore()
  const isEnabled = usePreference('lanSyncEnabled')
  // One value of three behind two switches. The first writes 'always' when on and 'ask' when off;
  // the second shows only while the first is off, and writes 'ask' or 'never'. So from 'never',
  // switching the first on and off again ends at 'ask', not at 'never'.
  const mode = usePreference('lanSyncAutoMode')
  // Empty until the core has told it. Until then neither the devices nor the note show, so that
  // someone who is signed in is not asked to sign in.
  const account = useValue(core.account.state)
  // Its banner does not depend on the switch, as it is about the data of the account and not about
  // Wi-Fi.
  const isOutdated = useValue(core.sync.newerVersionSeen)
  const { changePreferences } = usePagePreferences()
  const { openUpdateTarget } = useNews()
  return (
    <div className={css.page}>
      <div>
        <SwitchRow
          label={t('WLAN sync')}
          help={t(
            'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.',
          )}
          checked={isEnabled}
          onChange={(lanSyncEnabled) => changePreferences({ lanSyncEnabled })}
        />
        {isEnabled && (
          <SwitchRow
            label={t('Sync automatically')}
            help={t(
              "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.",
            )}
            checked={mode === 'always'}
            onChange={(isOn) => changePreferences({ lanSyncAutoMode: isOn ? 'always' : 'ask' })}
          />
        )}
        {isEnabled && mode !== 'always' && (
          <SwitchRow
            label={t('Ask when files are waiting')}
            help={t(
              'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.',
            )}
            checked={mode === 'ask'}
            onChange={(isOn) => changePreferences({ lanSyncAutoMode: isOn ? 'ask' : 'never' })}
          />
        )}
      </div>
      {isOutdated && (
        <Banner
          tone="accent"
          icon={CircleArrowUp}
          actions={<Button onClick={openUpdateTarget}>{t('Update')}</Button>}
        >
          {t(
            "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.",
          )}
        </Banner>
      )}
      {isEnabled && account && (account.user ? <NearbyDevices /> : <AccountNote />)}
    </div>
  )
}

/**
 * A component and not a plain piece of markup, because it calls a hook and is rendered only in one
 * case.
 */
const AccountNote = () => (
  <p className={css.note}>
    {useMessages()('Your devices know each other by your account: sign in on each of them.')}
  </p>
)
