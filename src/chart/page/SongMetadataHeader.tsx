/*
 * Draws the head of a song's chart: first its lines, then all facts in one paragraph, then the
 * credits. Lines and credits go through the same drawing function, while facts are turned into
 * words by their type, partly with the help of the chord modules. It holds no state of its own, so
 * the props and the current messages decide what it shows.
 */
import { tuningLine } from '../../chords/model/tuningNames.ts'
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { creditText } from '../model/credits.ts'
import type { SongMetadataHeader as Header, HeaderFact, HeaderLine } from '../model/songMetadataHeader.ts'
import { inOrder } from './inOrder.ts'
import css from './SongMetadataHeader.module.css'
import { textStyleForBlockStyle } from './textStyleForBlockStyle.ts'

type Props = {
  header: Header
  factStyle: SongBlockStyle
  /** It stands where the song's lines begin, in whatever letters it is written. */
  readsFromRight: boolean
}

export function SongMetadataHeader({ header, factStyle, readsFromRight }: Props) {
  const t = useMessages()
  const { lines, facts, credits } = header
  const wordingOf = (fact: HeaderFact) => {
    switch (fact.type) {
      case 'key': {
        const { key, originalKey } = fact
        // Without an original key only the key is named: G alone gives "Key: G", G with original E
        // gives "Key: G (original: E)".
        return originalKey
          ? t('Key: {key} (original: {originalKey})', { key, originalKey })
          : t('Key: {key}', { key })
      }
      case 'capo':
        return <CapoLine capo={fact.number} name={fact.name} />
      case 'tuning':
        return tuningLine(t, fact.tuning)
      case 'year':
        return t('Year: {year}', { year: fact.text })
      case 'duration':
        return t('Duration: {duration}', { duration: fact.text })
      case 'plain':
        return fact.text
    }
  }
  // The role picks both the tag and the CSS class. The reading line counts elements with
  // `data-line` to find a place again, so adding or removing one shifts the numbers of the lines
  // below.
  const drawLine = ({ role, text, style, credit }: HeaderLine) => {
    const Tag = role === 'title' ? 'h2' : 'p'
    return (
      <Tag className={css[role]} data-line="" dir="auto" style={textStyleForBlockStyle(style)}>
        {credit ? creditText(t, credit, text) : text}
      </Tag>
    )
  }
  return (
    <header className={css.header} dir={readsFromRight ? 'rtl' : undefined}>
      {inOrder(lines, drawLine)}
      {facts.length > 0 && (
        <p className={css.facts} data-line="" style={textStyleForBlockStyle(factStyle)}>
          {inOrder(facts, (fact) => (
            <span dir="auto">{wordingOf(fact)}</span>
          ))}
        </p>
      )}
      {inOrder(credits, drawLine)}
    </header>
  )
}
