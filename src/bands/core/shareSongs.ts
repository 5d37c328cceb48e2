import { rolesInBands } from '../../db/core/rolesInBands.ts'
import type { MeetingNeeds } from './meetSong.ts'
import { openSharedSongs } from './openSharedSongs.ts'
import { oweForgotten } from './oweForgotten.ts'
import { type Sending, sendOwedSongs } from './sendOwedSongs.ts'

interface Needs extends MeetingNeeds {
  /** Makes sure that what this device closes songs with is still the band's key. */
  readonly confirmKeys: () => Promise<void>
}

/** Brings the songs of bands here, and tells bands what changed here. Rejects when there is no way to the server. */
export async function shareSongs(needs: Needs, sending: Sending): Promise<void> {
  const { db } = needs
  const { userId, signal } = sending
  await openSharedSongs(needs, signal)
  signal.throwIfAborted()
  const roles = [...rolesInBands(db, userId)]
  oweForgotten(
    needs,
    userId,
    roles.flatMap(([bandId, role]) => (role === 'viewer' ? [] : bandId)),
  )
  if (!db.get('SELECT 1 FROM owed_band_songs WHERE user_id = ?', userId)) return
  await needs.confirmKeys()
  await sendOwedSongs(needs, sending)
}
