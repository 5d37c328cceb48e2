/*
 * Picks at most one line about the state of the connection and the library. The cases are tested
 * in order, and the first that applies is drawn: a connection that is refused or ended, then a
 * failed read, then work in progress. If none applies, nothing is drawn. All hooks run before the
 * first return, since React needs the same hooks in each draw.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import Unplug from 'lucide-react/icons/unplug'
import type { ConnectionState } from '../../bridge/page/connection.ts'
import { useCore } from '../../bridge/page/core.ts'
import { readFaultsOf } from '../../bridge/page/remote.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import css from './ShellStatus.module.css'

type Props = { connectionState: ReadonlySignal<ConnectionState>; isTheater: boolean }

/** One quiet line for what goes on behind the screens. Nothing moves out of its way. */
export function ShellStatus({ connectionState, isTheater }: Props) {
  const t = useMessages()
  const connected = useValue(connectionState)
  const core = useCore()
  const chordLibrary = useValue(core.chords.chordSeedState)
  // Only the first fault is shown. An empty list leaves `readFault` undefined.
  const [readFault] = useValue(readFaultsOf(core))

  if (connected === 'refused' || connected === 'ended')
    return (
      <div className={css.status} data-theater={isTheater || undefined} role="alert">
        <Unplug />
        {connected === 'ended'
          ? t('Versaloom was closed. This window goes on when you open it again.')
          : t('This window can no longer reach Versaloom. Open Versaloom again to go on.')}
      </div>
    )
  // In theater a failed read is passed over, and the line for work in progress may still appear.
  if (readFault !== undefined && !isTheater)
    return (
      <div className={css.status} role="alert">
        <Unplug />
        <span>
          {userFacingErrorText(t, readFault, t("Part of your library can't be read right now."))}
          <small>{(readFault as Error).message}</small>
        </span>
        <Button onClick={() => location.reload()}>{t('Try again', 'start-up')}</Button>
      </div>
    )
  // A lost connection goes before the chord library: if both apply, only "Reconnecting…" is shown.
  const busyWith =
    connected === 'lost'
      ? t('Reconnecting…')
      : chordLibrary === 'seeding'
        ? t('Loading chord library…')
        : undefined
  // With the text as its `key`, a change from one text to the other mounts a new element instead
  // of altering the old one.
  return (
    busyWith && (
      <div
        key={busyWith}
        className={css.status}
        data-busy
        data-theater={isTheater || undefined}
        role="status"
      >
        <Spinner />
        {busyWith}
      </div>
    )
  )
}
