export const sessionPhases = ['idle', 'running', 'paused', 'ended'] as const

export type SessionPhase = (typeof sessionPhases)[number]

/** A band plays together: one device leads, the others follow. */
export interface LiveSession {
  readonly id: string
  readonly bandId: string
  readonly leaderUserId: string
  /** None for a moment, while the lead passes on. */
  readonly leaderDeviceId: string | null
  /** What the leader's messages are signed with. */
  readonly leaderKey: string | null
  readonly phase: SessionPhase
  readonly setlistId: string | null
  readonly entryId: string | null
  /** The leader's last sign of life, by the server's time. */
  readonly seenAt: number
}

export const liveSessionColumns =
  'id,band_id,leader_user_id,leader_device_id,leader_key,state,current_setlist_id,current_setlist_song_id,updated_at'

const text = (value: unknown) => (typeof value === 'string' ? value : null)

export const readLiveSession = (row: Readonly<Record<string, unknown>>): LiveSession => ({
  id: String(row.id),
  bandId: String(row.band_id),
  leaderUserId: String(row.leader_user_id),
  leaderDeviceId: text(row.leader_device_id),
  leaderKey: text(row.leader_key),
  phase: readPhase(row.state),
  setlistId: text(row.current_setlist_id),
  entryId: text(row.current_setlist_song_id),
  seenAt: Date.parse(String(row.updated_at)),
})

export const readPhase = (state: unknown): SessionPhase =>
  sessionPhases.find((phase) => phase === state) ?? 'idle'

/** An account leads from one of its devices; the others follow it. */
export const isLedFrom = (session: LiveSession, userId: string, deviceId: string): boolean =>
  session.leaderUserId === userId && session.leaderDeviceId === deviceId

const leaderPatience = 30_000

/** Then whoever runs the band may take over. */
export const isLeaderSilent = ({ seenAt }: LiveSession, serverTime: number): boolean =>
  serverTime - seenAt > leaderPatience

const participantPatience = 45_000

export const isParticipantAway = (seenAt: number, serverTime: number): boolean =>
  serverTime - seenAt > participantPatience

/** As screens show it: it stays the same while its leader gives signs of life. */
export type ShownSession = Omit<LiveSession, 'seenAt' | 'leaderKey'>

export const shownSession = ({ seenAt, leaderKey, ...shown }: LiveSession): ShownSession => shown

/** Somebody who takes part in a session. */
export interface LiveParticipant {
  readonly userId: string
  readonly isAway: boolean
  /** `null` until it has been heard of her. */
  readonly follows: boolean | null
}

export interface LeadRequest {
  readonly id: string
  readonly userId: string
}

/** Those in a session; `null` until the server has told them. */
export interface LivePeople {
  readonly participants: readonly LiveParticipant[]
  readonly requests: readonly LeadRequest[]
}

export interface LiveStatus {
  /** Of all bands of the musician. */
  readonly sessions: readonly ShownSession[]
  /** The one that this device is in. */
  readonly sessionId: string | null
  readonly leads: boolean
  /** Her screens show what the leader's one does. */
  readonly follows: boolean
  /** Sessions that she has left, or does not want to join. */
  readonly left: readonly string[]
  /** Those whose leader has not been heard for a while. */
  readonly silent: readonly string[]
  readonly isOnline: boolean
}

export const noSessions: LiveStatus = {
  sessions: [],
  sessionId: null,
  leads: false,
  follows: false,
  left: [],
  silent: [],
  isOnline: false,
}
