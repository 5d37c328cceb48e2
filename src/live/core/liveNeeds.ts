import type { Db } from '../../db/core/db.ts'
import type { FollowedSessions, LiveServerNeeds } from './followSessions.ts'
import type { Participation } from './participation.ts'
import type { Presence } from './presence.ts'
import type { ServerClock } from './serverClock.ts'

/** What a device takes part in a session with, whether it leads or follows. */
export interface LivePartNeeds extends LiveServerNeeds {
  readonly db: Db
  readonly userId: string
  readonly deviceId: string
  readonly serverClock: ServerClock
  readonly followed: FollowedSessions
  readonly participation: Participation
  readonly presence: Presence
  /** Whether the session can be heard and be spoken to. */
  readonly setOnline: (isOnline: boolean) => void
}

export interface SessionName {
  readonly id: string
  readonly bandId: string
}
