import Unplug from 'lucide-react/icons/unplug'
import { connection, core } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { theaterMode } from '../../viewer/page/theaterMode.ts'
import css from './ShellStatus.module.css'

/** One quiet line for what goes on behind the screens. Nothing moves out of its way. */
export function ShellStatus() {
  const t = useMessages()
  const connected = useValue(connection.state)
  const chordLibrary = useValue(core.chords.chordSeedState)
  const onStage = useValue(theaterMode) || undefined

  if (connected === 'refused')
    return (
      <div className={css.status} data-stage={onStage} role="alert">
        <Unplug />
        {t('This window can no longer reach Versaloom. Open Versaloom again to go on.')}
      </div>
    )
  const busyWith =
    connected === 'lost'
      ? t('Reconnecting…')
      : chordLibrary === 'seeding'
        ? t('Loading chord library…')
        : undefined
  return (
    busyWith && (
      <div key={busyWith} className={css.status} data-busy data-stage={onStage} role="status">
        <Spinner />
        {busyWith}
      </div>
    )
  )
}
