/*
 * Lets one text editor and a choice of scope restyle many blocks of a song together. The differing
 * blocks are first merged into one look for the editor, and each edit is compared with that merged
 * look to find the fields to write. Finished changes go to `changeSongStyle`, passing ones to
 * `previewSongStyle`.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { restyleBlocks, type StyleScope, sharedBlockStyle } from '../model/restyleBlocks.ts'
import { TextStyleEditor } from './TextStyleEditor.tsx'

/** Changes all texts of a song at once. Every change begins with the look at opening, so that each can be taken back. */
export function AllBlocksEditor({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { changeSongStyle, previewSongStyle } = useSongStyle()
  // State without a setter holds the value of the first render, so later values of the `style`
  // prop, including those this editor causes, do not shift the starting point.
  const [opening] = useState(style)
  const [before] = useState(() => sharedBlockStyle(style))
  const [current, setCurrent] = useState(before)
  const [scope, setScope] = useState<StyleScope>('allStyles')

  // The scope comes in as an argument because `setScope` shows only at the next render; a newly
  // chosen scope would otherwise be applied one step late.
  const apply = (next: SongBlockStyle, scope: StyleScope) => {
    setCurrent(next)
    setScope(scope)
    void changeSongStyle(restyleBlocks(opening, before, next, scope))
  }
  return (
    <>
      <SegmentedChoice<StyleScope>
        label={t('Sections')}
        options={[
          { value: 'allStyles', label: t('All styles') },
          { value: 'bodyOnly', label: t('Body only') },
        ]}
        value={scope}
        onChange={(scope) => apply(current, scope)}
      />
      <TextStyleEditor
        style={current}
        onChange={(next) => apply(next, scope)}
        onPreview={(next) => previewSongStyle(restyleBlocks(opening, before, next, scope))}
        hasLineSpacing
      />
    </>
  )
}
