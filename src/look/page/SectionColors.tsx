import { useMessages } from '../../l10n/page/useMessages.ts'
import { copySongBlockStyleWith } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { bodyBlocks } from '../model/songBlocks.ts'
import { ColorButton } from './ColorButton.tsx'
import { useSongBlocks } from './useSongBlocks.ts'

/** The colours of the bars and labels that tell the sections of a song apart. */
export function SectionColors({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { changeSongStyle } = useSongStyle()
  // Comments have neither a bar nor a label.
  const colored = bodyBlocks.filter((name) => name !== 'commentStyle')
  const blocks = useSongBlocks(style).filter(({ name }) => colored.some((body) => body === name))
  return blocks.map(({ id, name, label, style, change }) => (
    // The chart's own colours show as long as none was chosen.
    <div key={id} data-hue={name.replace('Style', '')}>
      <SettingRow label={label}>
        <ColorButton
          label={`${t('Pick a colour')}: ${label}`}
          color={style.barColor}
          fallback="var(--hue, var(--color-control-border))"
          onChange={(barColor) => changeSongStyle(change(copySongBlockStyleWith(style, { barColor })))}
        />
      </SettingRow>
    </div>
  ))
}
