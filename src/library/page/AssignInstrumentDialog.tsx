/*
 * Asks for an instrument and a tuning, and for which songs they shall count. The dialog holds the
 * choice in its own state and changes no song itself: on submit it hands the instrument, the
 * tuning and the ids of the songs to `onAnswer`. The ids are worked out anew from the chosen tags
 * on each render, so the count at the foot and the answer come from the same list.
 */
import { useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { defaultChordTuning, type TunedInstrument } from '../../chords/model/chordTunings.ts'
import { InstrumentFields } from '../../chords/page/InstrumentFields.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { noFilter, type TagFilter } from '../model/songFilter.ts'
import css from './TagFilterChips.module.css'
import { TagChoiceChips } from './TagFilterChips.tsx'
import { useTagChoices } from './useTagChoices.ts'

export interface InstrumentForSongs extends TunedInstrument {
  readonly songIds: readonly string[]
}

/** What the chords of many songs are shown for. */
export function AssignInstrumentDialog({ onAnswer }: { onAnswer(answer: InstrumentForSongs): void }) {
  const t = useMessages()
  const hasTags = usePreference('tagsFeatureEnabled')
  const [played, setPlayed] = useState<TunedInstrument>({
    instrument: 'guitar',
    tuningId: defaultChordTuning('guitar').id,
  })
  // Without the tags feature the choice is not shown, so this stays false and all songs are meant.
  const [isFiltered, setFiltered] = useState(false)
  const [tags, setTags] = useState<TagFilter>({})
  const choices = useTagChoices()
  // Switching back to all songs passes an empty filter but leaves `tags` alone, so the chosen ones
  // are there again when the filter is switched on once more.
  const songIds = useSongIds(isFiltered ? tags : {})
  // Undefined while the lists are still loading, which shows as "…". Both that and 0 keep the
  // Apply button disabled.
  const count = songIds?.length

  return (
    <Dialog
      title={t('Assign instrument & tuning')}
      leaveLabel={t('Cancel')}
      onSubmit={() => songIds && onAnswer({ ...played, songIds })}
      actions={
        <Button look="primary" type="submit" disabled={!count}>
          {t('Apply')}
        </Button>
      }
    >
      <InstrumentFields {...played} onChange={setPlayed} />
      {hasTags && (
        <>
          <SegmentedChoice
            label={t('Apply to')}
            options={[
              { value: false, label: t('All songs') },
              { value: true, label: t('Songs matching tag filter') },
            ]}
            value={isFiltered}
            onChange={setFiltered}
          />
          {isFiltered && (
            <>
              <p>
                {choices.length > 0
                  ? t('Tap a tag to include, tap again to exclude, tap once more to clear.')
                  : t('No tags defined yet.')}
              </p>
              <div className={css.chips}>
                <TagChoiceChips tags={tags} onChange={setTags} />
              </div>
            </>
          )}
        </>
      )}
      <p role="status">{count === undefined ? '…' : t('{count} songs will be affected', { count })}</p>
    </Dialog>
  )
}

/** Those of the library and of the archive. */
function useSongIds(tags: TagFilter): readonly string[] | undefined {
  const { songRows, songList } = useCore().library
  // Built from `noFilter`, so what the library panel is searching or filtering by at the moment
  // has no influence here.
  const query = { ...noFilter, tags, sort: { field: 'title', ascending: true } } as const
  const rows = useValue(songRows)
  const kept = useValue(songList, query)
  const archived = useValue(songList, { ...query, shelf: 'archive' })
  // Lists hold places in `songRows`, not ids: with kept [2, 0] and archived [5], the ids of rows
  // 2, 0 and 5 come out in that order. A place without a row is left out. As long as one of the
  // three values is missing, the result is not an array.
  return rows && kept && archived && [...kept, ...archived].flatMap((place) => rows[place]?.id ?? [])
}
