/*
 * Draws one control for the text style of all sections together, then a row for each block that
 * useSongBlocks derives from the given style. A row turns an edit into a complete block style and
 * lets the block's own change function translate that into changes of the song's style. Sizes and
 * spacings go through StyleSlider, which previews and stores them itself, while the text style
 * editor calls previewSongStyle and changeSongStyle directly. The rows hold no state, so what they
 * show follows from the style passed in.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { copySongBlockStyleWith, type SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { bodyBlocks } from '../model/songBlocks.ts'
import { AllBlocksEditor } from './AllBlocksEditor.tsx'
import css from './FontSettings.module.css'
import { StyleSlider } from './StyleSlider.tsx'
import { TextStyleButton } from './TextStyleButton.tsx'
import { TextStyleEditor } from './TextStyleEditor.tsx'
import { type SongBlock, useSongBlocks } from './useSongBlocks.ts'

/** Font and size of every kind of text. */
export function FontSettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const blocks = useSongBlocks(style)
  return (
    <>
      <div className={css.all}>
        <SettingRow
          label={t('All sections')}
          help={t(
            "Change a font attribute here and it applies to every section at once. Attributes you don't touch stay per-section. Reset undoes it all.",
          )}
        >
          <TextStyleButton title={t('All sections')} style={style.verseStyle}>
            <AllBlocksEditor style={style} />
          </TextStyleButton>
        </SettingRow>
      </div>
      {blocks.map((block) => (
        <BlockRow key={block.id} block={block} />
      ))}
    </>
  )
}

function BlockRow({ block: { name, label, style, change } }: { block: SongBlock }) {
  const t = useMessages()
  const { changeSongStyle, previewSongStyle } = useSongStyle()
  // This preference only governs the extra slider below a row. The editor behind the button offers
  // line spacing whatever it says.
  const showsLineSpacing = usePreference('showInlineLineSpacing')
  const isBody = bodyBlocks.some((body) => body === name)
  // Whether a comment is slanted is up to the song's text.
  const shown = name === 'commentStyle' ? copySongBlockStyleWith(style, { italic: false }) : style
  // Starts from the shown style, so that each change to a comment also carries italic as false.
  // Dragging the size to 18 yields the shown style with fontSize 18, and change then maps it to
  // the song's style.
  const changed = (changes: Partial<SongBlockStyle>) => change(copySongBlockStyleWith(shown, changes))
  return (
    <>
      <StyleSlider
        label={label}
        help={t('Font size for this section.')}
        kind="points"
        minimum={8}
        maximum={40}
        value={shown.fontSize}
        change={(fontSize) => changed({ fontSize })}
      >
        <TextStyleButton title={label} style={shown}>
          <TextStyleEditor
            style={shown}
            onChange={(next) => changeSongStyle(change(next))}
            onPreview={(next) => previewSongStyle(change(next))}
            isMonospace={name === 'tabStyle'}
            hasColor={name !== 'sectionLabelStyle'}
            hasItalic={name !== 'commentStyle'}
            hasLineSpacing={isBody || name === 'titleStyle' || name === 'metadataStyle'}
          />
        </TextStyleButton>
      </StyleSlider>
      {showsLineSpacing && isBody && (
        <StyleSlider
          label={t('Line spacing', 'display style')}
          help={t('Line spacing within this section only.')}
          kind="percent"
          minimum={0.1}
          maximum={1.5}
          value={shown.lineHeight}
          change={(lineHeight) => changed({ lineHeight })}
        />
      )}
    </>
  )
}
