import { useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordInstrumentLabel } from '../../chords/model/chordInstrumentLabel.ts'
import {
  type ChordInstrument,
  chordInstruments,
  chordTuningsForInstrument,
  defaultChordTuning,
} from '../../chords/model/chordTunings.ts'
import { tuningLabel } from '../../chords/model/tuningNames.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { cycleTagFilterState, noFilter, type TagFilter } from '../model/songFilter.ts'
import css from './TagFilterChips.module.css'
import { useTagChoices } from './useTagChoices.ts'

export interface InstrumentForSongs {
  readonly instrument: ChordInstrument
  readonly tuningId: string
  readonly songIds: readonly string[]
}

/** What the chords of many songs are shown for. */
export function AssignInstrumentDialog({ onAnswer }: { onAnswer(answer: InstrumentForSongs): void }) {
  const t = useMessages()
  const customTunings = useValue(useCore().chords.customChordTunings)
  const hasTags = usePreference('tagsFeatureEnabled')
  const [instrument, setInstrument] = useState<ChordInstrument>('guitar')
  const [tuningId, setTuningId] = useState(defaultChordTuning('guitar').id)
  const [isFiltered, setFiltered] = useState(false)
  const [tags, setTags] = useState<TagFilter>({})
  const choices = useTagChoices()
  const songIds = useSongIds(isFiltered ? tags : {})
  const count = songIds?.length

  return (
    <Dialog
      title={t('Assign instrument & tuning')}
      leaveLabel={t('Cancel')}
      onSubmit={() => songIds && onAnswer({ instrument, tuningId, songIds })}
      actions={
        <Button look="primary" type="submit" disabled={!count}>
          {t('Apply')}
        </Button>
      }
    >
      <SettingRow label={t('Instrument', 'general')}>
        <Select
          label={t('Instrument', 'general')}
          options={chordInstruments.map((value) => ({ value, label: chordInstrumentLabel(t, value) }))}
          value={instrument}
          onChange={(instrument) => {
            setInstrument(instrument)
            setTuningId(defaultChordTuning(instrument).id)
          }}
        />
      </SettingRow>
      {instrument !== 'piano' && (
        <SettingRow label={t('Tuning')}>
          <Select
            label={t('Tuning')}
            options={chordTuningsForInstrument(instrument, customTunings).map((tuning) => ({
              value: tuning.id,
              label: tuningLabel(t, tuning),
            }))}
            value={tuningId}
            onChange={setTuningId}
          />
        </SettingRow>
      )}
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
                {choices.map(({ key, label, icon }) => (
                  <Chip
                    key={key}
                    icon={icon}
                    selected={tags[key] !== undefined}
                    mark={tags[key]}
                    onPress={() => setTags(cycleTagFilterState(tags, key))}
                  >
                    {label}
                  </Chip>
                ))}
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
  const query = { ...noFilter, tags, sort: { field: 'title', ascending: true } } as const
  const rows = useValue(songRows)
  const kept = useValue(songList, query)
  const archived = useValue(songList, { ...query, shelf: 'archive' })
  return rows && kept && archived && [...kept, ...archived].flatMap((place) => rows[place]?.id ?? [])
}
