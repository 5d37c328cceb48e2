/*
 * Lets the open song take on a saved layout, saves its look as a layout or as the default, and
 * resets it to that default. No link from the song to a layout is read for this: which one it
 * wears is found by comparing looks each time style or layouts change. Saving and managing are
 * handed to useLookPanel, applying to useSongStyle. Once at least one layout exists, two more
 * choices decide what is worn in Theater mode.
 */
import BookmarkPlus from 'lucide-react/icons/bookmark-plus'
import Pencil from 'lucide-react/icons/pencil'
import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { looksLike } from '../model/layoutStyleWithoutSongKeys.ts'
import css from './LayoutSettings.module.css'
import { useLookPanel } from './useLookPanel.ts'

/** Looks that work are kept here, and worn by other songs. */
export function LayoutSettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { displayLayouts, defaultDisplayStyle } = useCore().displayLayouts
  // Counts as an empty list until a value is there, which disables the choice and the edit button.
  const layouts = useValue(displayLayouts) ?? []
  const defaultLook = useValue(defaultDisplayStyle) ?? null
  const { applyLayoutToSong } = useSongStyle()
  const { saveLookAsDisplayLayout, saveStyleAsDefaultLayout, manageLayouts } = useLookPanel()
  // The first layout in the list wins if several look like the style. Once an edit makes the song
  // differ from all of them, this is undefined, and the selection falls back to the extra option
  // with the empty value.
  const worn = useMemo(
    () => layouts.find(({ settingsJson }) => looksLike(style, parseSongDisplayStyle(settingsJson))),
    [layouts, style],
  )
  // Only names that extra option: "Default layout" if the song looks like the saved default,
  // "Custom" otherwise. A saved layout that matches takes precedence over both.
  const isDefault = useMemo(() => looksLike(style, parseSongDisplayStyle(defaultLook)), [defaultLook, style])
  return (
    <>
      <div className={css.worn}>
        <Select
          label={t('Choose a layout')}
          options={[
            ...(worn ? [] : [{ value: '', label: isDefault ? t('Default layout') : t('Custom') }]),
            ...layouts.map(({ id, name }) => ({ value: id, label: name })),
          ]}
          value={worn?.id ?? ''}
          onChange={(chosen) => {
            // The extra option has the empty value, which stands for no layout, so choosing it
            // applies nothing.
            const layout = layouts.find(({ id }) => id === chosen)
            if (layout) void applyLayoutToSong(layout.settingsJson)
          }}
          disabled={layouts.length === 0}
        />
        <IconButton
          icon={Pencil}
          label={t('Edit saved layouts — rename, delete, or reorder them')}
          disabled={layouts.length === 0}
          onClick={manageLayouts}
        />
      </div>
      <div className={css.actions}>
        <Tooltip
          text={t(
            'Save the current look (fonts, scale, visibility, chord-diagram layout & colours, notation) as a named preset. Tick “Include instrument & tuning” to also switch the instrument when the preset is applied; capo and per-chord diagrams are never included.',
          )}
        >
          <Button icon={BookmarkPlus} onClick={() => saveLookAsDisplayLayout(worn?.name ?? '')}>
            {t('Save layout')}
          </Button>
        </Tooltip>
        <Tooltip
          text={t(
            'Save the current look as the default for songs without their own format. Instrument, tuning, capo, and per-chord diagrams are not stored — those stay per song.',
          )}
        >
          <Button onClick={saveStyleAsDefaultLayout}>{t('Save defaults')}</Button>
        </Tooltip>
        <Tooltip
          text={t(
            'Restore this song’s appearance to your saved default (Save defaults). Instrument, tuning, capo, and chord diagrams stay as they are. Only affects the open song; does not delete named layout presets.',
          )}
        >
          <Button onClick={() => applyLayoutToSong(defaultLook)}>{t('Reset to defaults')}</Button>
        </Tooltip>
      </div>
      {layouts.length > 0 && <TheaterLayouts style={style} layouts={layouts} />}
    </>
  )
}

type TheaterProps = {
  style: SongDisplayStyle
  /**
   * Id and name are enough here, since a theater choice stores only the id and never reads the
   * layout's settings.
   */
  layouts: readonly { readonly id: string; readonly name: string }[]
}

/** What songs wear on stage: one layout for all of them, or one of a song's own. */
function TheaterLayouts({ style, layouts }: TheaterProps) {
  const t = useMessages()
  // The two choices are kept in different places: the song's own one is part of its style, the one
  // for all other songs is a pair of preferences.
  const { changeSongStyle } = useSongStyle()
  const { changePreferences } = usePagePreferences()
  // Written together with theaterLayoutId. Choosing a layout with id "a" stores true and "a", and
  // choosing None stores false and null. While this is false, the choice shows None even if an id
  // is still stored.
  const usesLayout = usePreference('useTheaterLayout')
  const forAll = usePreference('theaterLayoutId')
  const choices = layouts.map(({ id, name }) => ({ value: id, label: name }))
  // An id that no longer belongs to a layout, or null, becomes the empty value and shows as None.
  // Showing it so does not change what is stored; that happens only on the next choice. The
  // assertion on id holds because it has just equalled the id of a layout.
  const known = (id: string | null) => (layouts.some((layout) => layout.id === id) ? id! : '')
  return (
    <>
      <SettingRow
        label={t('Own layout for theater')}
        help={t(
          'In Theater mode, show this song with a layout you choose instead of the global Theater layout. Other songs are unaffected.',
        )}
      >
        <Select
          label={t('Own layout for theater')}
          options={[{ value: '', label: t('None', 'general') }, ...choices]}
          value={known(style.theaterLayoutId)}
          onChange={(id) => changeSongStyle({ theaterLayoutId: id || null })}
        />
      </SettingRow>
      <SettingRow label={t('Theater layout of all other songs')}>
        <Select
          label={t('Theater layout of all other songs')}
          options={[{ value: '', label: t('None', 'general') }, ...choices]}
          value={usesLayout ? known(forAll) : ''}
          onChange={(id) =>
            void changePreferences({ useTheaterLayout: id !== '', theaterLayoutId: id || null })
          }
        />
      </SettingRow>
    </>
  )
}
