import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { attachImportedSongTags } from '../../library/core/tagRows.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Web } from '../../platform/web.ts'
import { fileLimits, type Workers } from '../../platform/workers.ts'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import {
  composeImportedChordPro,
  type ImportedSongDraft,
  parsePastedSongText,
} from '../model/importedSongDraft.ts'
import { parseTagDirectives } from '../model/parseTagDirectives.ts'
import { looksLikeHtml, type TextPreview, type TextProblem } from '../model/textPreview.ts'
import type { ReadWebPageJob } from './readWebPageJob.ts'

interface Needs extends SyncedWriteNeeds {
  readonly clock: Clock
  readonly web: Web
  readonly workers: Workers
  readonly log: Pick<Log, 'logAdvanced'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** Many chord sites turn away whoever does not look like a browser. */
const headers = {
  'User-Agent':
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/124.0.0.0 Safari/537.36',
}

/** In milliseconds. */
const betweenVisits = 1500

const limits = { milliseconds: 15_000, bytes: 16 * 2 ** 20 }

const importedTag = 'Imported'

/** Songs from web pages and pasted text. Each is looked at before it is in the library. */
export function createTextImport(needs: Needs) {
  const { db, clock, web, workers, random, log, uiPreferences } = needs
  /** When each site may be asked again. */
  const nextVisit = new Map<string, number>()

  const preview = (song: ImportedSongDraft, host: string): TextPreview => {
    const { title, artist, album = '' } = song
    const alreadyInLibrary =
      db.get('SELECT 1 FROM songs WHERE title = ? AND artist = ? AND deleted_at IS NULL', title, artist) !==
      undefined
    return { title, artist, album, text: composeImportedChordPro(song), host, alreadyInLibrary }
  }

  const readPage = (job: ReadWebPageJob): Promise<ImportedSongDraft | undefined> =>
    workers.run('transfer/core/readWebPageJob.ts', job, fileLimits)

  /** Two visits of one site have a pause between them, also when they are asked for at once. */
  const waitForTurn = async (host: string): Promise<void> => {
    const now = clock.steady()
    const turn = Math.max(now, nextVisit.get(host) ?? 0)
    nextVisit.set(host, turn + betweenVisits)
    if (turn > now) await new Promise<void>((resolve) => void clock.after(turn - now, resolve))
  }

  return {
    fetchSongFromWeb: async (typed: string): Promise<TextPreview | TextProblem> => {
      const address = URL.canParse(typed.trim()) ? new URL(typed.trim()) : undefined
      if (!address || !/^https?:$/.test(address.protocol) || !address.hostname)
        return { problem: 'invalidUrl' }
      log.logAdvanced('import_song', 'web_fetch', { host: address.hostname })
      await waitForTurn(address.hostname)
      // Without a connection there is nothing more to say than that.
      const answer = await web.get(address.href, headers, limits).catch(() => undefined)
      if (!answer) return { problem: 'network' }
      const { status, type, body } = answer
      if (status !== 200) return { problem: 'network', detail: `HTTP ${status}` }
      const song = await readPage({ page: body, type, source: address.href })
      if (!song?.title) return { problem: song ? 'noTitle' : 'noSong' }
      return preview(song, address.hostname)
    },

    /** `page` is what the clipboard has beside the text when a web page was copied: it tells the song from its menu. */
    convertPastedText: async (
      text: string,
      defaultTitle: string,
      page = '',
    ): Promise<TextPreview | TextProblem> => {
      const isPage = looksLikeHtml(text)
      const html = isPage ? text : page
      const found = html ? await readPage({ page: html, type: '', source: '' }) : undefined
      if (!found && isPage) return { problem: 'noSong' }
      const song = found ?? parsePastedSongText(text)
      if (!song) return { problem: 'noText' }
      return preview({ ...song, title: song.title || defaultTitle }, '')
    },

    /** For who pastes it where she writes: its text, with its name at the top. */
    readCopiedSong: (text: string, defaultTitle: string): string => {
      const song = parsePastedSongText(text)
      return song ? composeImportedChordPro({ ...song, title: song.title || defaultTitle }, '') : text
    },

    /** Returns the id of the new song. */
    saveImportedSong: ({
      title,
      artist,
      album,
      text,
      host,
    }: Omit<TextPreview, 'alreadyInLibrary'>): string => {
      const named = writeSongHeaderDirectives(text, { title, artist, album })
      const song = songDraftFromChordPro(named, '', uiPreferences.peek().autoRemoveFieldDirectives)
      const id = random.uuid()
      const tags = parseTagDirectives(`{tag: ${importedTag}}\n${song.chordproText ?? ''}`)
      db.transaction(() => {
        insertSongRow(needs, { ...song, id })
        attachImportedSongTags(needs, id, tags)
      })
      log.logAdvanced('import_song', 'web_import', { host })
      return id
    },
  }
}
