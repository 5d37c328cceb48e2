import { computed } from '@preact/signals-core'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import CopyPlus from 'lucide-react/icons/copy-plus'
import Tags from 'lucide-react/icons/tags'
import Trash2 from 'lucide-react/icons/trash-2'
import type { PageNeeds, SongTool } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { SongActions } from './createSongActions.tsx'

type Needs = Pick<PageNeeds, 'preference'> & {
  readonly songScreen: Pick<SongScreen, 'storedSong'>
  readonly songActions: SongActions
}

/** What the library does with the open song. One of the trash can only come back or go for good. */
export function songTools({ preference, songScreen, songActions }: Needs): readonly SongTool[] {
  const { storedSong } = songScreen
  const { assignTags, duplicateSong, restoreDeletedSong, purgeDeletedSong } = songActions
  const isKept = computed(() => storedSong.value?.deletedAt === null)
  const isInTrash = computed(() => Boolean(storedSong.value) && !isKept.value)
  const withSong = (work: (song: NonNullable<typeof storedSong.value>) => unknown) => () => {
    const song = storedSong.peek()
    if (song) void work(song)
  }
  return [
    {
      icon: Tags,
      label: (t) => t('Tags', 'song'),
      isOffered: computed(() => isKept.value && preference('tagsFeatureEnabled').value),
      run: withSong(({ id }) => assignTags([id])),
    },
    {
      icon: CopyPlus,
      label: (t) => t('Copy to new song'),
      isOffered: isKept,
      run: withSong(duplicateSong),
    },
    {
      icon: ArchiveRestore,
      label: (t) => t('Restore this song to your library'),
      isOffered: isInTrash,
      run: withSong(restoreDeletedSong),
    },
    {
      icon: Trash2,
      label: (t) => t('Delete permanently'),
      isOffered: isInTrash,
      run: withSong(purgeDeletedSong),
    },
  ]
}
