import { parse } from 'parse5'
import { findSongInPage, type SongInPage } from './findSongInPage.ts'
import { type ImportedSongDraft, parsePastedSongText } from './importedSongDraft.ts'
import { nameInPage } from './nameInPage.ts'
import { readPageBlocks } from './readPageBlocks.ts'
import { readPageNames } from './readPageNames.ts'
import { readSongCredit } from './readSongCredit.ts'
import { linesBelowName, type SongName, says, splitSongName } from './songName.ts'

/** The song of a web page: the part of it that looks most like a chord sheet. Its title is empty when nothing names it. */
export function songDraftFromHtml(html: string, sourceUrl: string): ImportedSongDraft | undefined {
  const page = parse(html)
  const found = findSongInPage(readPageBlocks(page))
  if (!found) return undefined
  const { titles, author } = readPageNames(page)
  const names = [...titles, nameInPage(`${found.above}\n${found.song}`)].map((title) =>
    nameSong(withoutSiteName(title, sourceUrl), found),
  )
  const { title, artist } = names.find(({ title }) => title) ?? { title: '', artist: '' }
  const credits = linesBelowName(found.above.split('\n'), title)?.filter(readSongCredit) ?? []
  const draft = parsePastedSongText([...credits, found.song].join('\n'), title)
  return (
    draft && {
      ...draft,
      title: title || draft.title,
      artist: artist || draft.artist || author,
      sourceUrl,
    }
  )
}

function nameSong(pageTitle: string, { song, above }: SongInPage): SongName {
  const [name = '', ...others] = pageTitle.split(/\s+[|@•·»]\s+/)
  const { title, artist } = splitSongName(name, song)
  // "Amber Road | Ada | Guitar chords": a line of the page may say that it is by Ada.
  const credited = others.find((other) => says(`${above}\n${song}`, `by ${other}`)) ?? ''
  return { title, artist: artist || credited }
}

/** "Amber Road - Song Shelf" is on www.song-shelf.com, which is nobody's artist. */
function withoutSiteName(pageTitle: string, sourceUrl: string): string {
  const [, name = pageTitle, site = ''] = /^(.*\S)\s+[-–—|@•·»]\s+(\S.*)$/.exec(pageTitle) ?? []
  const host = URL.canParse(sourceUrl) ? new URL(sourceUrl).hostname.replaceAll('-', '') : ''
  const letters = site.toLowerCase().replace(/[^\p{L}\p{N}.]/gu, '')
  return letters && `.${host}.`.includes(`.${letters}.`) ? name : pageTitle
}
