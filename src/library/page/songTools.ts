/*
 * Turns the open song's state into a list of tools, each with a signal that says whether it is
 * offered and a handler for the press. The signals derive from `storedSong`, so they follow a
 * change of song or of its state, while the handlers pass the song on to `songActions`. With no
 * song open, none of the tools is offered.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import BookPlus from 'lucide-react/icons/book-plus'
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

/** The song of a band that she has not taken over has no tags of hers. */
export const mayTag = ({
  preference,
  songScreen: { storedSong },
}: Pick<Needs, 'preference' | 'songScreen'>): ReadonlySignal<boolean> =>
  computed(
    () =>
      storedSong.value?.deletedAt === null &&
      !storedSong.value.isCopy &&
      preference('tagsFeatureEnabled').value,
  )

/** What the library does with the open song. One of the trash can only come back or go for good. */
export function songTools(needs: Needs): readonly SongTool[] {
  const { songActions } = needs
  const { storedSong } = needs.songScreen
  const { assignTags, duplicateSong, addBandSongToLibrary, restoreDeletedSong, purgeDeletedSong } =
    songActions
  const isKept = computed(() => storedSong.value?.deletedAt === null)
  // A kept song is either her own or a copy: the first can be duplicated, the second added to the
  // library, so those two tools never show together.
  const isOwn = computed(() => isKept.value && storedSong.value?.isCopy === false)
  // Without an open song `isKept` is false as well, so there has to be a song before this can say
  // trash.
  const isInTrash = computed(() => Boolean(storedSong.value) && !isKept.value)
  // Peeks at the press and not when the tools are built, so the work gets the song that is open by
  // then, and nothing runs without one.
  const withSong = (work: (song: NonNullable<typeof storedSong.value>) => unknown) => () => {
    const song = storedSong.peek()
    if (song) void work(song)
  }
  return [
    {
      icon: Tags,
      label: (t) => t('Tags', 'song'),
      isOffered: mayTag(needs),
      run: withSong(({ id }) => assignTags([id])),
    },
    {
      icon: CopyPlus,
      label: (t) => t('Copy to new song'),
      isOffered: isOwn,
      run: withSong(duplicateSong),
    },
    {
      icon: BookPlus,
      label: (t) => t('Add to library'),
      isOffered: computed(() => isKept.value && !isOwn.value),
      run: withSong(addBandSongToLibrary),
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
