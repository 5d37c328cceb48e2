/*
 * Opens, fetches, removes and relinks the songs of a band, by calling the core and telling the
 * result in the snack bar of the band area. Removing and relinking ask in a dialog first, and
 * change nothing when it closes without an answer. Removing can be undone from its notice.
 */
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { describeSyncFailure } from '../../sync/model/describeSyncFailure.ts'
import { showSongChooser } from '../../ui/page/SongChooser.tsx'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { BandRow } from '../model/bandRow.ts'
import type { BandSongRow } from '../model/bandSongRow.ts'
import type { SongRemoval } from './RemoveBandSongDialog.tsx'

type Needs = PageNeeds & { readonly songScreen: Pick<SongScreen, 'selectSong'> }

/**
 * Typed as unknown so that `includes` accepts any interval, also the undefined one before a status
 * is there, which counts as not manual.
 */
const manualIntervals: readonly unknown[] = ['off', 'offNeverAsk']

export type BandSongActions = ReturnType<typeof createBandSongActions>

/** What a musician does with the songs of a band. */
export function createBandSongActions(needs: Needs) {
  const { core, messages, shell, dialogs, snackBars, preference, changePreferences } = needs
  const syncStatus = mirrorOf(core.sync.status)
  const isReminderOff = preference('bandRemovalReminderOff')
  const say = (message: string) => snackBars.showAppSnackBar({ area: 'band', message, replace: true })

  return needs.asActions({
    openBandSong: ({ id }: BandSongRow): void => {
      needs.songScreen.selectSong(id)
      shell.showTab('songs')
      shell.bringCentreToFront()
    },

    fetchMissingSongs: async (bandId: string): Promise<void> => {
      const failure = await core.sync.refreshBand(bandId)
      // Only a failure is told; success passes without a notice.
      if (failure) say(describeSyncFailure(messages.peek(), failure))
    },

    removeBandSong: async (band: BandRow, song: BandSongRow): Promise<void> => {
      const title = song.title || '—'
      // Both values are peeked once, before the dialog loads, so a change while it is open does
      // not alter it.
      const isManual = manualIntervals.includes(syncStatus.peek()?.interval) && !isReminderOff.peek()
      const { RemoveBandSongDialog } = await import('./RemoveBandSongDialog.tsx')
      const removal = await dialogs.show<SongRemoval>((answer) => (
        <RemoveBandSongDialog title={title} bandName={band.name} isManual={isManual} onAnswer={answer} />
      ))
      if (!removal) return
      if (!removal.remindsAgain) changePreferences({ bandRemovalReminderOff: true })
      // The result is kept because undoing hands it back to `shareSongAgain`; the ids alone are
      // not what that call takes.
      const removed = await core.bands.unshareSong(band.id, song.id)
      // Comes after the removal so that the sync can include it, and is not awaited, so the offer
      // to undo appears without waiting for the network.
      if (removal.syncsNow) void core.sync.syncNow()
      needs.offerUndo({
        area: 'band',
        message: messages.peek()('“{title}” removed from {bandName}', { title, bandName: band.name }),
        undo: () => core.bands.shareSongAgain(removed),
      })
    },

    relinkBandSong: async (band: BandRow, song: BandSongRow): Promise<void> => {
      const t = messages.peek()
      const songs = await core.bands.findSongsToLink(band.id)
      const chosen = await showSongChooser(dialogs, { title: t('Relink to a library song'), songs })
      if (!chosen) return
      await core.bands.relinkSong(band.id, song.id, chosen.id)
      say(t('“{title}” is now the source for this band song', { title: chosen.title || '—' }))
    },
  })
}
