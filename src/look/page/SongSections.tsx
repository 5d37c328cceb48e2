/*
 * Draws a FormatSection for each section in the shared songSections value, which supplies the id,
 * the content and a function that makes the translated label.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSongTools } from '../../viewer/page/useSongTools.ts'
import { FormatSection } from './FormatSection.tsx'

/** What other features know of the open song. */
export function SongSections() {
  const t = useMessages()
  return useValue(useSongTools().songSections).map(({ id, label, Content }) => (
    <FormatSection key={id} id={id} title={label(t)}>
      <Content />
    </FormatSection>
  ))
}
