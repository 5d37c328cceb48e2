import type { RemoteCore } from '../../bridge/page/core.ts'
import { shownSections } from '../../chart/model/songItems.ts'
import { sizeClassToken } from '../../log/model/debugFields.ts'
import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import { onChordProParsed } from '../../song/model/parseChordProCached.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'

// Songs are private: the log follows how they are read and drawn by counts and sizes, without a word of them.

type Log = Pick<RemoteCore['app'], 'logAdvanced'>
type Counts = Readonly<Record<string, string | number>>

/** The song comes first. What the log misses while the core is away is no loss. */
const logLater = (log: Log, area: string, event: string, counts: () => Counts) =>
  afterPaint(() => void log.logAdvanced(area, event, counts()).catch(() => {}))

/** From now on the log hears of every text that is read; the returned function ends it. */
export function logParsedSongs(log: Log): () => void {
  onChordProParsed((text, { sections, metadata }) => {
    logLater(log, 'chordpro_parser', 'parsed', () => ({
      in_lb: sizeClassToken(text),
      sections: sections.length,
    }))
    if (sections.length > 0 || text.length < 65) return
    const count = (sign: string) => text.split(sign).length - 1
    logLater(log, 'chordpro_parser', 'zero_sections_nonempty', () => ({
      in_len: text.length,
      nl: count('\n'),
      braces: count('{'),
      brackets: count('['),
      directives: metadata.size,
    }))
  })
  return () => onChordProParsed(undefined)
}

/** The returned function calls it off, as when the next chart follows at once. */
export const logChart = (log: Log, document: ChordProDocument, style: SongDisplayStyle): (() => void) =>
  logLater(log, 'chordpro_renderer', 'render', () => ({
    sections_in: document.sections.length,
    sections_visible: shownSections(document, style).length,
    meta: document.metadata.size,
  }))
