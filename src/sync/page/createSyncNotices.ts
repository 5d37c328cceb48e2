/*
 * Collects what the core reports about the sync and tells it in snack bars when no song is on
 * stage and no sync phase is running. Notices go from the listener into a shared list, and an
 * effect empties that list in one go, so several conflict copies become one message. Failures take
 * a shorter way: they are told at once or not at all. A separate effect watches the number of
 * waiting changes and warns once when it grows on a device that only receives.
 */
import { effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { listenTo, mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import type { SyncNotice } from '../model/syncStatus.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars' | 'shell' | 'onClose'> &
  Settings & {
    readonly songScreen: Pick<SongScreen, 'selectSong'>
    readonly isOnStage: ReadonlySignal<boolean>
  }

type NoticeOf<Kind extends SyncNotice['kind']> = Extract<SyncNotice, { kind: Kind }>

/**
 * Says what the sync has done by itself. Nothing of it covers a song on stage: what became of her songs is told
 * afterwards, and what the status tells anyway is not told at all.
 */
export function createSyncNotices({
  core,
  messages,
  dialogs,
  snackBars,
  shell,
  songScreen,
  isOnStage,
  openSettingsPanel,
  onClose,
}: Needs) {
  const status = mirrorOf(core.sync.status)
  // Notices not told yet, in the order of their arrival. The array is replaced and never changed
  // in place, because the signal notifies only when it gets a new value.
  const heard = signal<readonly SyncNotice[]>([])

  const say = (message: string, more: { songId?: string; tone?: 'danger' } = {}) => {
    const { songId, tone } = more
    // The dialogs are dismissed before the song is selected and the songs tab shown; otherwise an
    // open one would still cover the song.
    const show = () => {
      // She may have asked for the sync in the preferences.
      for (const { dismiss } of dialogs.shown.peek()) dismiss()
      songScreen.selectSong(songId)
      shell.showTab('songs')
      shell.bringCentreToFront()
    }
    snackBars.showAppSnackBar({
      area: 'sync',
      message,
      milliseconds: songId ? 10_000 : 7000,
      ...(tone && { tone }),
      ...(songId && { action: { label: messages.peek()('Show'), run: show } }),
    })
  }

  const tellConflictCopies = ([first, ...others]: readonly NoticeOf<'conflictCopy'>[]) => {
    if (!first) return
    const t = messages.peek()
    const { songTitle: title, copyTitle: copy, copyId: songId } = first
    // The first copy was split off above, so it is added again: three notices leave two others and
    // give a count of 3.
    const count = others.length + 1
    const message = status.peek()?.receivesOnly
      ? count > 1
        ? t('{count} songs are as on your other devices again. Your versions are kept as new songs.', {
            count,
          })
        : t('"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".', {
            title,
            copy,
          })
      : count > 1
        ? t(
            '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.',
            { count },
          )
        : t(
            '"{title}" was changed elsewhere in the meantime. That version stays; yours is kept as a new song, "{copy}".',
            { title, copy },
          )
    // Even when several copies are counted, the button opens the first one.
    say(message, { songId })
  }

  const tellSongsThatCameBack = ([title, ...others]: readonly string[]) => {
    // Compares with undefined, so a song with an empty title is still told.
    if (title === undefined) return
    const t = messages.peek()
    say(
      others.length
        ? t('{count} deleted songs are back: another device had changed them.', { count: others.length + 1 })
        : t('"{title}" is back: another device had changed it.', { title }),
    )
  }

  const tellOfDirection = (message: string) =>
    snackBars.showAppSnackBar({
      area: 'sync',
      message,
      milliseconds: 10_000,
      action: { label: messages.peek()('Sync settings'), run: () => openSettingsPanel('account') },
    })

  const tell = (notices: readonly SyncNotice[]) => {
    const t = messages.peek()
    // Narrows the notices to one kind, so that the fields of that kind can be read without a cast.
    const of = <Kind extends SyncNotice['kind']>(kind: Kind) =>
      notices.filter((notice): notice is NoticeOf<Kind> => notice.kind === kind)
    tellConflictCopies(of('conflictCopy'))
    // One notice can hold several titles, so they are flattened first. Two notices with two titles
    // each are told as 4 songs.
    tellSongsThatCameBack(of('songsCameBack').flatMap(({ titles }) => titles))
    const [reset] = of('changesReset')
    if (reset)
      tellOfDirection(
        t("{count} temporary changes were reset to the server's state.", { count: reset.count }),
      )
    if (of('receivesOnly').length > 0)
      tellOfDirection(
        t(
          "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.",
        ),
      )
    // Unlike the other kinds, each refused change gets a message of its own, because each names
    // its song.
    for (const { songTitle: title } of of('bandRefused'))
      say(
        t(
          'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.',
          { title },
        ),
      )
    if (of('newerVersion').length > 0)
      say(
        t(
          "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.",
        ),
      )
  }

  // The number waiting when the status was last seen as receive only, and undefined otherwise. The
  // first number seen is therefore a starting point and not news: 2 at the start says nothing, a
  // later 3 does.
  let unsentBefore: number | undefined
  let isToldOfTemporary = false
  onClose(
    effect(() => {
      const { receivesOnly = false, waiting = 0 } = status.value ?? {}
      const isNew = receivesOnly && unsentBefore !== undefined && waiting > unsentBefore
      // Updated before the early return, so changes made on stage count as seen and are not told
      // afterwards. Only a further rise can bring the message.
      unsentBefore = receivesOnly ? waiting : undefined
      // The stage is peeked at, so leaving it does not run this effect again.
      if (!isNew || isToldOfTemporary || isOnStage.peek()) return
      isToldOfTemporary = true
      tellOfDirection(
        messages.peek()(
          "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.",
        ),
      )
    }),
  )
  onClose(
    listenTo(core.sync.notices, (notice) => {
      // Failures are not kept for later: one that arrives on stage is dropped, while the other
      // kinds wait in the list.
      if (notice.kind !== 'failing') heard.value = [...heard.peek(), notice]
      else if (!isOnStage.peek())
        say(
          describeSyncFailure(messages.peek(), notice.failure),
          notice.failure === 'offline' ? {} : { tone: 'danger' },
        )
    }),
  )
  onClose(
    effect(() => {
      // While the list is empty the effect depends on nothing else. Once something waits, the end
      // of the song or of the sync phase runs it again.
      const notices = heard.value
      // What one sync has done is told together.
      if (notices.length === 0 || isOnStage.value || status.value?.phase) return
      // Signals read while telling must not become dependencies of this effect.
      untracked(() => tell(notices))
      // This runs the effect once more, which then stops at the empty list. Without it the same
      // notices would be told again at the next change of stage or status.
      heard.value = []
    }),
  )
}
