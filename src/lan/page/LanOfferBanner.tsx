/*
 * Asks whether the files that another device offers shall be copied. The banner needs both an
 * offer from the core and a moment in which the musician may be disturbed. Its four buttons pass
 * their answer to one action, which dismisses the offer and does the rest.
 */
import Wifi from 'lucide-react/icons/wifi'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { TopBanner } from '../../ui/page/TopBanner.tsx'
import { lanPeerDisplayName } from '../model/lanPeer.ts'
import css from './LanOfferBanner.module.css'
import { useLan } from './useLan.ts'

/** Another device has files that this one lacks. */
export function LanOfferBanner() {
  const t = useMessages()
  const { mayOffer, answerOffer } = useLan()
  const offer = useValue(useCore().lan.lanSyncOffer)
  // A signal of its own, apart from the offer: when the moment is wrong the banner is hidden, but
  // the offer stays and can show later.
  const isWelcome = useValue(mayOffer)
  // Stands below the hooks, since React needs the same hooks in the same order at each rendering.
  if (!offer || !isWelcome) return null
  return (
    <TopBanner
      tone="accent"
      icon={Wifi}
      actions={
        <div className={css.answers}>
          <Button look="quiet" onClick={() => answerOffer('never')}>
            {t('Never ask')}
          </Button>
          <Button look="quiet" onClick={() => answerOffer('notNow')}>
            {t('Not now', 'sync')}
          </Button>
          <Button look="quiet" onClick={() => answerOffer('always')}>
            {t('Always sync')}
          </Button>
          <Button look="quiet" onClick={() => answerOffer('syncNow')}>
            {t('Sync now')}
          </Button>
        </div>
      }
    >
      {t('{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?', {
        deviceName: lanPeerDisplayName(offer),
        count: offer.count,
      })}
    </TopBanner>
  )
}
