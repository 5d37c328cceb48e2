/*
 * Shows one of three things about this device as a source of files: a fault, a start in progress,
 * or whether it serves and on which port. Two values of the core feed it, the state of the server
 * and the problem with the folder for received recordings.
 */
import CircleAlert from 'lucide-react/icons/circle-alert'
import RadioTower from 'lucide-react/icons/radio-tower'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'

/** Whether other devices can fetch files from this one, and whether this one can keep theirs. */
export function LanServerRow() {
  const t = useMessages()
  const { lanServerStatus, syncedAudioProblem } = useCore().lan
  const server = useValue(lanServerStatus)
  const problem = useValue(syncedAudioProblem)
  // A problem with the folder goes before the state of the server, so the banner shows even while
  // files are served. Only rootOccupied has its own advice; rootUnusable and a failed server share
  // the other text. The paragraph about the pause needs a problem, so a server that failed by
  // itself comes without it.
  if (problem || server?.state === 'failed')
    return (
      <Banner tone="danger" icon={CircleAlert}>
        {problem === 'rootOccupied'
          ? t(
              'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.',
            )
          : t(
              "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.",
            )}
        {problem && (
          <p>
            {t(
              'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.',
            )}
          </p>
        )}
      </Banner>
    )
  if (server?.state === 'starting')
    return <ListRow leading={<Spinner />} title={t('Starting local server…')} />
  // A state that has not arrived reads as idle. The port exists only while serving, so the same
  // check guards title and detail.
  return (
    <ListRow
      icon={RadioTower}
      title={server?.state === 'serving' ? t('Broadcasting on this network') : t('Idle')}
      detail={server?.state === 'serving' && `${t('port')} ${server.port}`}
    />
  )
}
