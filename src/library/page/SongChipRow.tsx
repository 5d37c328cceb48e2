/*
 * Shows a row of chips for the song that is open in the viewer. `SongChipRow` finds the stored
 * song and passes its id and kind to `Chips`, which adds the tags and the state of the recording.
 * Marks for audio and sheet music are derived from the song and have no remove button, while tags
 * can be taken off one by one. The last chip opens the assignment of tags through
 * `useSongActions`.
 */
import type { LucideIcon } from 'lucide-react'
import AudioLines from 'lucide-react/icons/audio-lines'
import FileMusic from 'lucide-react/icons/file-music'
import Plus from 'lucide-react/icons/plus'
import X from 'lucide-react/icons/x'
import type { CSSProperties } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor, parseHexColor } from '../../ui/model/color.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { useTransport } from '../../viewer/page/useTransport.ts'
import css from './SongChipRow.module.css'
import { useSongActions } from './useSongActions.ts'

/** What the open song carries: a recording, a sheet, its tags. */
export function SongChipRow() {
  // Splitting the component here means `Chips` can count on an id, and its hooks do not run while
  // no song is stored.
  const song = useValue(useSongScreen().storedSong)
  return song ? <Chips songId={song.id} isSheet={song.songContentKind === 'sheet'} /> : null
}

/**
 * Works on one song, but the tag actions take lists, so the id is wrapped in an array for both
 * adding and removing.
 */
function Chips({ songId, isSheet }: { songId: string; isSheet: boolean }) {
  const t = useMessages()
  const { assignTags, tagSongs } = useSongActions()
  // Comes from the transport and is not asked by `songId`, so this row belongs with the song that
  // is open there.
  const hasRecording = useValue(useTransport().songHasRecording)
  // Until the tags are there the row shows none, and the chip for adding tags is already usable.
  const tags = useValue(useCore().library.tagsOfSong, songId) ?? []
  return (
    <div className={css.row}>
      {hasRecording && (
        <OwnMark
          icon={AudioLines}
          label={t('Audio')}
          help={t('This song has linked audio. Remove the audio link to clear this tag.')}
        />
      )}
      {isSheet && (
        <OwnMark
          icon={FileMusic}
          label={t('Sheet', 'sheet songs')}
          help={t("This is a sheet-music song. This tag is automatic and can't be removed.")}
        />
      )}
      {tags.map((tag) => {
        // The result is `null` for a colour that cannot be parsed. The chip then gets no inline
        // style, and its look is left to the stylesheet.
        const color = parseHexColor(tag.color ?? '')
        // The cast is needed because the React type for styles does not list custom properties
        // such as `--color-tag`.
        const style = color === null ? undefined : ({ '--color-tag': cssColor(color) } as CSSProperties)
        return (
          <span key={tag.id} className={css.chip} style={style}>
            <bdi className={css.name}>{tag.name}</bdi>
            <IconButton
              icon={X}
              label={t('Remove {name}', tag)}
              onClick={() => tagSongs([songId], [tag], false)}
            />
          </span>
        )
      })}
      <Tooltip
        text={t(
          'Attach tags to this song so you can group and find it later. Tags are shared across your library — create one once and reuse it on any song.',
        )}
      >
        <Chip icon={Plus} selected={false} onPress={() => assignTags([songId])}>
          {t('Tags', 'song')}
        </Chip>
      </Tooltip>
    </div>
  )
}

/** It comes and goes with what the song has. */
const OwnMark = ({ icon: Icon, label, help }: { icon: LucideIcon; label: string; help: string }) => (
  <Tooltip text={help}>
    <span className={css.chip} data-own>
      <Icon />
      <span className={css.name}>{label}</span>
    </span>
  </Tooltip>
)
