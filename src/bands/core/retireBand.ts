import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { MetaKey } from '../../db/model/metaKey.ts'
import type { Log } from '../../log/core/log.ts'
import { removeForGood } from '../../sync/core/removeForGood.ts'
import { openBandCopies, takeBackSongSettings } from './bandCopies.ts'
import type { BandKeys } from './bandKeys.ts'

type Needs = Parameters<typeof openBandCopies>[0] & {
  readonly log: Pick<Log, 'logBasic'>
  readonly keys: Pick<BandKeys, 'forgetBandKey'>
}

const wishOf = (bandId: string): MetaKey => `band_leaving:${bandId}`

/**
 * Ends bands on this device. Whoever was removed from one keeps its songs; whoever left said whether she wants them. Her
 * wish outlives the run: the sync tells of her leaving too, maybe before this has ended.
 */
export function createRetirement(needs: Needs) {
  const { db, log } = needs
  const underWay = new Map<string, Promise<void>>()

  const retire = async (bandId: string, userId: string): Promise<void> => {
    const keepsSongs = readAppMeta(db, wishOf(bandId)) !== 'delete'
    const writeSongs = keepsSongs ? await openBandCopies(needs, bandId, userId) : () => {}
    db.transaction(() => {
      takeBackSongSettings(needs, bandId, userId)
      writeSongs()
      const setlists = db.all<{ id: string }>('SELECT id FROM setlists WHERE band_id = ?', bandId)
      for (const { id } of setlists) removeForGood(db, userId, 'setlists', id)
      removeForGood(db, userId, 'bands', bandId)
      writeAppMeta(db, wishOf(bandId), undefined)
    })
    needs.keys.forgetBandKey(bandId)
    log.logBasic('band', 'ended here', { keeps_songs: keepsSongs })
  }

  return {
    noteWish: (bandId: string, keepsSongs: boolean): void =>
      writeAppMeta(db, wishOf(bandId), keepsSongs ? 'keep' : 'delete'),
    forgetWish: (bandId: string): void => writeAppMeta(db, wishOf(bandId), undefined),

    /** Rejects while the band's key cannot be read. */
    requireReadableSongs: async (bandId: string, userId: string): Promise<void> =>
      void (await openBandCopies(needs, bandId, userId)),

    /** Rejects while the band's key cannot be read; then nothing has changed. */
    retireBand: (bandId: string, userId: string): Promise<void> => {
      const running = underWay.get(bandId) ?? retire(bandId, userId).finally(() => underWay.delete(bandId))
      underWay.set(bandId, running)
      return running
    },
  }
}
