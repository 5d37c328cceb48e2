import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'shell' | 'onClose'> & {
  readonly selectedBand: ReadonlySignal<{ readonly id: string } | undefined>
  /** Counts how often she has opened one. */
  readonly bandsOpened: ReadonlySignal<number>
  readonly setlists: {
    readonly currentSetlist: ReadonlySignal<{ readonly bandId: string | null } | undefined>
  }
}

/** Whoever looks at a band again within this time has seen it as it is. */
const milliseconds = 10_000

/**
 * Brings what the others have changed in the band that a musician looks at, or whose setlist she plays, also where she
 * syncs by hand: then it tells nobody what she has changed. What came while there was no network is fetched too.
 */
export function refreshFocusedBand(needs: Needs): void {
  const { core, browser, shell, selectedBand, bandsOpened, setlists, onClose } = needs
  const account = mirrorOf(core.account.state)
  const bandId = computed(
    () =>
      setlists.currentSetlist.value?.bandId ??
      (shell.activeMainTab.value === 'bands' ? selectedBand.value?.id : undefined),
  )
  const fetched = new Map<string, number>()
  onClose(
    effect(() => {
      const id = bandId.value
      void bandsOpened.value
      if (!browser.isOnline.value) fetched.clear()
      if (!id || !browser.isOnline.value || !browser.isVisible.value) return
      if (account.value?.keyAccess !== 'open') return
      if (Date.now() - (fetched.get(id) ?? 0) < milliseconds) return
      fetched.set(id, Date.now())
      // The next sync says what is wrong.
      const forget = () => fetched.delete(id)
      core.sync.refreshBand(id).then((failure) => failure && forget(), forget)
    }),
  )
}
