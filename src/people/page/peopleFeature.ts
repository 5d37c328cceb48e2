/*
 * Joins the people actions to the shell: it offers them to components through two contexts,
 * describes the People area, and adds share buttons to songs and setlists. The actions are created
 * once, and the contexts and tools all use that same object. The shell reads signals from the
 * result, so the mark for waiting shares and the song button follow the state by themselves.
 */
import { computed } from '@preact/signals-core'
import Send from 'lucide-react/icons/send'
import User from 'lucide-react/icons/user'
import { BlockedAccountsContext } from '../../account/page/useBlockedAccounts.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type AreaPage, type PageFeature, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { createPeopleActions } from './createPeopleActions.tsx'
import { PeopleContext } from './usePeople.ts'

const PeoplePanel = lazyScreen(async () => (await import('./PeoplePanel.tsx')).PeoplePanel)
const PeopleScreen = lazyScreen(async () => (await import('./PeopleScreen.tsx')).PeopleScreen)

/**
 * Takes whatever the actions need and adds openSong to it. The intersection leaves songScreen with
 * both selectSong and openSong.
 */
type Needs = Parameters<typeof createPeopleActions>[0] & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
}

/** Other musicians: who they are, and what goes from one to the other. */
export function createPeopleFeature(needs: Needs) {
  const people = createPeopleActions(needs)
  const inbox = mirrorOf(needs.core.people.inbox)
  const { openSong } = needs.songScreen
  return {
    people,
    parts: [part(PeopleContext, people), part(BlockedAccountsContext, people)],

    /** Stands beside the bands, or alone where they are hidden. */
    peoplePage: {
      icon: User,
      label: (t) => t('People'),
      news: {
        waits: computed(() => Boolean(inbox.value?.shares.length)),
        label: (t) => t('Incoming shares'),
      },
      SidebarPanel: PeoplePanel,
      Centre: PeopleScreen,
    } satisfies AreaPage,

    songTools: [
      {
        icon: Send,
        label: (t) => t('Share song'),
        isOffered: computed(() => openSong.value !== undefined && openSong.value !== null),
        // The non-null assertion below relies on isOffered: the tool may run only while a song is
        // open. The song is read at the click, so the one shared is the one open then.
        run: () => {
          const { id, title } = openSong.peek()!
          void people.share({ kind: 'song', id, title })
        },
      },
    ],
    setlistTools: [
      {
        icon: Send,
        label: (t) => t('Share setlist'),
        run: ({ id, title }) => void people.share({ kind: 'setlist', id, title }),
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
