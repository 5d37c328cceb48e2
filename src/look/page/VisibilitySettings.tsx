/*
 * Lists switches for the parts of a song and, under a heading of their own, two for section
 * labels. The first group reads the given style and writes through changeSongStyle; the second are
 * preferences that apply to all songs and bypass the style.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import css from './VisibilitySettings.module.css'

/** What of a song is shown at all: lyrics alone for a singer, chords alone for a jam. */
export function VisibilitySettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { changeSongStyle } = useSongStyle()
  // The order here is the order of the rows. The const assertion keeps the field names literal, so
  // that style[field] is checked against the style's own fields and a misspelt one does not
  // compile.
  const parts = [
    ['showTitleBlock', t('Title', 'general')],
    ['showAuthorBlock', t('Author')],
    ['showKeyBlock', t('Key', 'song view')],
    ['showSectionBars', t('Section bars')],
    ['showSectionLabels', t('Section labels')],
    ['showChords', t('Chords')],
    ['showLyrics', t('Lyrics')],
    ['showComments', t('Comments')],
    ['showTabs', t('Tabs')],
    ['showGrid', t('Grid')],
  ] as const
  return (
    <>
      {parts.map(([field, label]) => (
        <SwitchRow
          key={field}
          label={label}
          checked={style[field]}
          onChange={(isShown) => changeSongStyle({ [field]: isShown })}
        />
      ))}
      <h4 className={css.heading}>{t('In all songs')}</h4>
      <PreferenceSwitch name="showVerseLabel" label={t('Show "Verse" section label')} />
      <PreferenceSwitch name="numberSectionLabels" label={t('Number repeated sections')} />
    </>
  )
}
