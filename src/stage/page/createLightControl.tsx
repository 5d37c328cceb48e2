/*
 * Gives a window its view of the lights and the actions to change them. Fixtures, scenes and
 * chases are mirrored from the core, and most changes are passed straight to it; what this code
 * adds is the choice of the light being looked at, messages, undo and the warning when output
 * stalls. followSetlist is called separately, and from then on a change of setlist entry fires the
 * cue of that entry.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { LightKind } from '../core/storedRig.ts'
import { type DmxCue, formatDmxCue } from '../model/dmxCue.ts'
import type { DmxOutputSettings } from '../model/dmxOutput.ts'
import { CuePicker } from './CuePicker.tsx'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'browser'
  | 'preference'
  | 'changePreferences'
  | 'messages'
  | 'dialogs'
  | 'snackBars'
  | 'offerUndo'
  | 'asActions'
  | 'onClose'
> & { readonly songScreen: Pick<SongScreen, 'currentSetlistEntry'> }

/** A fixture, a scene or a chase that is being looked at. */
export interface ChosenLight {
  readonly kind: LightKind
  readonly id: string
}

export type LightControl = ReturnType<typeof createLightControl>

/** The lights as a window shows and changes them. What they do goes on without it. */
export function createLightControl(needs: Needs) {
  const { core, preference, changePreferences, messages, snackBars, offerUndo, onClose } = needs
  const { currentSetlistEntry } = needs.songScreen
  const { lights } = core
  const output = preference('dmxOutput')
  const chosen = signal<ChosenLight | undefined>(undefined)
  const isStalled = mirrorOf(lights.isStalled)
  // The comparison with true keeps a mirror that has no value yet from counting as stalled. With
  // output switched off nothing is expected to arrive, so that is not a failure either.
  const isBroken = computed(() => isStalled.value === true && output.value.outputEnabled)
  const tell = (message: string) => snackBars.showAppSnackBar({ area: 'dmx', message, replace: true })

  // The preference holds all output settings as one object, so the changes are laid over the
  // latest ones. Passing the changes alone would lose the rest.
  const changeOutput = (changes: Partial<DmxOutputSettings>) =>
    changePreferences({ dmxOutput: { ...output.peek(), ...changes } })

  const isOffered = preference('dmxFeatureEnabled')
  // subscribe calls back at once with the current value and hands back the function that ends it,
  // which onClose keeps for later. The first call therefore often finds nothing broken and
  // returns.
  onClose(
    isBroken.subscribe((broken) => {
      if (!broken || !isOffered.peek()) return
      const t = messages.peek()
      snackBars.showAppSnackBar({
        area: 'dmx',
        message: t('DMX output is not reaching the network — the system is refusing every packet.'),
        tone: 'danger',
        milliseconds: 60_000,
        replace: true,
        action: { label: t('Turn off DMX output'), run: () => void changeOutput({ outputEnabled: false }) },
      })
    }),
  )

  // Reduced to the id, so that an entry that is replaced by a changed copy of itself does not
  // count as a new one.
  const entryId = computed(() => currentSetlistEntry.value?.id)
  // Shared by the three add actions. An id of null means that there was no room and nothing was
  // added; otherwise the new light is opened.
  const added = (kind: LightKind, id: string | null): void => {
    if (id === null)
      tell(messages.peek()('Both universes are full. Delete a fixture, or give one fewer channels.'))
    else chosen.value = { kind, id }
  }

  return {
    isOffered,
    fixtures: mirrorOf(lights.fixtures),
    scenes: mirrorOf(lights.scenes),
    chases: mirrorOf(lights.chases),
    output,
    /** What is sent does not arrive, though it should. */
    isBroken,

    chosen: chosen as ReadonlySignal<ChosenLight | undefined>,
    choose: (kind: LightKind, id: string): void => {
      chosen.value = { kind, id }
    },

    /**
     * Called once the screen of last time is back: that it is seen again must not change the lights. Of several windows,
     * one leads them.
     */
    followSetlist: (): void => {
      // The first call of subscribe brings the entry that is already there, which equals before
      // and fires nothing. Going from a to b then fires b; having no entry fires nothing, but
      // coming back to b from there fires it again.
      let before = entryId.peek()
      onClose(
        entryId.subscribe((id) => {
          const isOurs = id && id !== before && needs.browser.isLastInFront.peek()
          // A cue that fails must not disturb the change of entry, so the error is dropped.
          if (isOurs && isOffered.peek()) lights.fireEntryCue(id).catch(() => {})
          // Noted even when nothing fired. A window that comes to the front later thus does not
          // fire the entry it has been showing all along.
          before = id
        }),
      )
    },

    ...needs.asActions({
      changeOutput,
      addFixture: async () => added('fixture', await lights.addFixture(messages.peek()('New fixture'))),
      addScene: async () => added('scene', await lights.addScene(messages.peek()('New scene'))),
      addChase: async () => added('chase', await lights.addChase(messages.peek()('New chase'))),
      // Waits for the deletion first: if it fails, the choice stays and no undo is offered. The
      // name is passed in by the caller for the message, and undo restores by kind and id.
      deleteLight: async (kind: LightKind, id: string, name: string): Promise<void> => {
        await lights.deleteLight(kind, id)
        if (chosen.peek()?.id === id) chosen.value = undefined
        const message = messages.peek()('{name} deleted', { name })
        offerUndo({ area: 'dmx', message, undo: () => lights.restoreLight(kind, id) })
      },

      changeFixture: lights.changeFixture,
      changeChannelCount: lights.changeChannelCount,
      changeChannel: lights.changeChannel,
      // The core answers whether a free address was found; only a refusal needs a message.
      moveToFreeAddress: async (id: string): Promise<void> => {
        if (!(await lights.moveToFreeAddress(id)))
          tell(messages.peek()('Both universes are full. Delete a fixture, or give one fewer channels.'))
      },
      changeScene: lights.changeScene,
      changeLevels: lights.changeLevels,
      changeChase: lights.changeChase,
      changeStep: lights.changeStep,
      arrangeSteps: lights.arrangeSteps,

      showScene: lights.showScene,
      playChase: lights.playChase,
      // A press gives its event, which cannot travel.
      stopChase: () => lights.stopChase(),
      // Wrapped for the same reason as stopChase, so that a button can take it as its handler
      // directly.
      blackout: () => lights.blackout(),
      // The message appears only after the core has accepted the test; if the call fails, it is
      // not shown.
      testConnection: async (): Promise<void> => {
        await lights.testConnection()
        tell(messages.peek()('Sending test pattern — channels 1–3 at full for 1 second.'))
      },
      // Fires the cue of the current entry again on request, whichever window is in front. Without
      // an entry nothing happens.
      applyCurrentCue: async (): Promise<void> => {
        const id = entryId.peek()
        if (id) await lights.fireEntryCue(id)
      },

      pickEntryCue: async (id: string, current: DmxCue | undefined): Promise<void> => {
        const picked = await needs.dialogs.show<DmxCue | 'none'>((answer) => (
          <CuePicker current={current} onAnswer={answer} />
        ))
        // There are three outcomes: an empty answer leaves the cue as it was, 'none' removes it by
        // storing null, and a cue is stored in its text form.
        if (picked)
          await core.setlists.setSetlistEntryCue(id, picked === 'none' ? null : formatDmxCue(picked))
      },
    }),
  }
}
