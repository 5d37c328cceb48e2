/*
 * Shows the size and the path of the library's database, with the path ready to be copied, and
 * draws nothing as long as the core has no place to give.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { byteSize } from '../../ui/model/byteSize.ts'
import { CopyableTextBlock } from '../../ui/page/CopyableTextBlock.tsx'
import { Section } from '../../ui/page/Section.tsx'

/** For those who look for the file itself. */
export function LibraryPlace() {
  const t = useMessages()
  const place = useValue(useCore().app.libraryPlace)
  if (!place) return null
  return (
    <Section title={t('The file of your library ({size})', { size: byteSize(place.bytes) })}>
      <CopyableTextBlock text={place.path} copyLabel={t('Copy DB path')} />
    </Section>
  )
}
