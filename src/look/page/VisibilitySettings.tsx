import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import css from './VisibilitySettings.module.css'

/** What of a song is shown at all: lyrics alone for a singer, chords alone for a jam. */
export function VisibilitySettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { changeSongStyle } = useSongScreen()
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
      <LabelSwitch name="showVerseLabel" label={t('Show "Verse" section label')} />
      <LabelSwitch name="numberSectionLabels" label={t('Number repeated sections')} />
    </>
  )
}

type LabelSwitchProps = { name: 'showVerseLabel' | 'numberSectionLabels'; label: string }

function LabelSwitch({ name, label }: LabelSwitchProps) {
  const { changePreferences } = usePagePreferences()
  return (
    <SwitchRow
      label={label}
      checked={usePreference(name)}
      onChange={(checked) => void changePreferences({ [name]: checked })}
    />
  )
}
