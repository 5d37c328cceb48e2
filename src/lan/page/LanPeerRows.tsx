/*
 * Lists the devices that were found, with host and port. Without any, the search phase decides
 * between a reason and a spinner.
 */
import CircleArrowUp from 'lucide-react/icons/circle-arrow-up'
import Laptop from 'lucide-react/icons/laptop'
import WifiOff from 'lucide-react/icons/wifi-off'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { describeLanFailure } from '../model/describeLanFailure.ts'
import { lanPeerDisplayName } from '../model/lanPeer.ts'
import css from './NearbyDevices.module.css'

/** The other devices that are near, or why none is. */
export function LanPeerRows() {
  const t = useMessages()
  const { lanPeers, lanPeerSearchPhase } = useCore().lan
  const peers = useValue(lanPeers)
  const phase = useValue(lanPeerSearchPhase)
  // Devices go before the phase: as soon as one is in the list, the phase is not looked at. An
  // empty list and one that has not arrived both go on to it.
  if (peers?.length)
    return peers.map((peer) => (
      <ListRow
        key={peer.device}
        icon={Laptop}
        title={lanPeerDisplayName(peer)}
        detail={`${peer.host}:${peer.port}`}
      />
    ))
  // These two phases borrow the sentences for a failed run, so that the list and the run give the
  // same reason.
  if (phase === 'noPeerYet' || phase === 'outdatedPeerOnly')
    return (
      <ListRow
        icon={phase === 'noPeerYet' ? WifiOff : CircleArrowUp}
        title={
          <span className={css.whole}>
            {describeLanFailure(t, phase === 'noPeerYet' ? 'noPeer' : 'protocolMismatch')}
          </span>
        }
      />
    )
  // What is left is searching, but also off, found with an empty list, and a phase that has not
  // arrived.
  return <ListRow leading={<Spinner />} title={t('Searching for a paired desktop on this Wi-Fi…')} />
}
