import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from './pageFeature.ts'

/** What changes the songs that a band plays from. */
const changes = ['createSong', 'importSongs', 'editSong'] as const

export type SongChange = (typeof changes)[number]

/** In a live session, who leads changes songs, and the others read along in them. */
export function createLiveGuard({
  core,
  messages,
  snackBars,
}: Pick<PageNeeds, 'core' | 'messages' | 'snackBars'>) {
  const status = mirrorOf(core.live.status)
  return (action: string): boolean => {
    const isReading = status.peek()?.sessionId && !status.peek()!.leads
    if (!isReading || !changes.some((change) => change === action)) return true
    const message = messages.peek()(
      'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.',
    )
    snackBars.showAppSnackBar({ area: 'band_live', message, replace: true })
    return false
  }
}
