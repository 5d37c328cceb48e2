/*
 * Puts together what plays the app from the stage: footswitch, MIDI, OSC and lights, with the
 * pages of the devices area. Four feature preferences decide which pages are shown, and the area
 * exists only while at least one is left. Screens reach the controls through two contexts, while
 * the light actions and the key handler are returned as members of the feature.
 */
import { computed } from '@preact/signals-core'
import Footprints from 'lucide-react/icons/footprints'
import Lightbulb from 'lucide-react/icons/lightbulb'
import Network from 'lucide-react/icons/network'
import Piano from 'lucide-react/icons/piano'
import SlidersHorizontal from 'lucide-react/icons/sliders-horizontal'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type AreaPage, type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { createDevicesSubTab } from '../../state/page/createDevicesSubTab.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { appActionNames } from '../model/appAction.ts'
import { createFootswitch } from './createFootswitch.ts'
import { createLightControl } from './createLightControl.tsx'
import { createMidiControl } from './createMidiControl.ts'
import { createOscControl } from './createOscControl.ts'
import { DevicesAreaCentre, DevicesAreaPanel } from './DevicesArea.tsx'
import { EntryCue } from './EntryCue.tsx'
import { LightsContext } from './useLights.ts'
import { StageContext } from './useStage.ts'

type Needs = PageNeeds & {
  readonly songScreen: SongScreen
  readonly theater: Theater
  readonly transport: Transport
}

/**
 * The import runs when the screen is asked for, not when this module loads. The three panels share
 * one module, which is loaded once.
 */
const MidiPanel = lazyScreen(async () => (await import('./DevicesPanels.tsx')).MidiPanel)
const ControlsPanel = lazyScreen(async () => (await import('./DevicesPanels.tsx')).ControlsPanel)
const OscPanel = lazyScreen(async () => (await import('./DevicesPanels.tsx')).OscPanel)
const MidiPage = lazyScreen(async () => (await import('./MidiPage.tsx')).MidiPage)
const ControlsPage = lazyScreen(async () => (await import('./ControlsPage.tsx')).ControlsPage)
const OscPage = lazyScreen(async () => (await import('./OscPage.tsx')).OscPage)

/**
 * Labels are functions of t, so that the text follows the language at the time it is shown.
 */
const midiPage: AreaPage = {
  icon: Piano,
  label: (t) => t('MIDI'),
  SidebarPanel: MidiPanel,
  Centre: MidiPage,
}
const controlsPage: AreaPage = {
  icon: Footprints,
  label: (t) => t('Controls'),
  SidebarPanel: ControlsPanel,
  Centre: ControlsPage,
}
const LightsPanel = lazyScreen(async () => (await import('./LightsPanel.tsx')).LightsPanel)
const LightsPage = lazyScreen(async () => (await import('./LightsPage.tsx')).LightsPage)

const lightsPage: AreaPage = {
  icon: Lightbulb,
  label: (t) => t('DMX lighting'),
  SidebarPanel: LightsPanel,
  Centre: LightsPage,
}
const oscPage: AreaPage = {
  icon: Network,
  label: (t) => t('OSC'),
  SidebarPanel: OscPanel,
  Centre: OscPage,
}

/** Pedals, MIDI devices and OSC surfaces play the app while both hands are on the instrument. */
export function createStageFeature(needs: Needs) {
  const { actions, preference } = needs
  const footswitch = createFootswitch(needs)
  // Spreading false adds no key: with MIDI and OSC shown and the other two hidden, the result
  // holds just midi and osc. Reading value here makes pages come and go with their preferences.
  const devicePages = computed(() => ({
    ...(preference('midiFeatureEnabled').value && { midi: midiPage }),
    ...(preference('footswitchFeatureEnabled').value && { controls: controlsPage }),
    ...(preference('oscFeatureEnabled').value && { osc: oscPage }),
    ...(preference('dmxFeatureEnabled').value && { dmx: lightsPage }),
  }))
  // One light control serves the actions, the context and the returned member, so all see the same
  // output.
  const lights = createLightControl(needs)
  const switchOutput = (outputEnabled: boolean) => void lights.changeOutput({ outputEnabled })
  const stage = {
    footswitch,
    midi: createMidiControl(needs),
    osc: createOscControl(needs),
    // Looks at actions when it is called, so actions put there after this feature was made count
    // too.
    offeredActions: () => appActionNames.filter((name) => name in actions),
    devicePages,
    devicesSubTab: createDevicesSubTab(needs),
  }
  // The check with satisfies keeps the exact type, so lights and the single actions stay visible
  // to the caller.
  return {
    lights,
    actions: {
      dmxBlackout: () => void lights.blackout(),
      dmxApplyCurrentCue: () => void lights.applyCurrentCue(),
      dmxOutputToggle: () => switchOutput(!lights.output.peek().outputEnabled),
      // On and off ask for a fixed state, so a second press asks for the same again; the toggle
      // depends on what is set at that moment.
      dmxOutputOn: () => switchOutput(true),
      dmxOutputOff: () => switchOutput(false),
    },
    EntryDetail: EntryCue,
    parts: [part(StageContext, stage), part(LightsContext, lights)],
    takeKey: footswitch.takeKey,
    // A function that reads a signal: called where signals are tracked, it lets the area vanish
    // with the last page and return with the first.
    area: () =>
      Object.keys(devicePages.value).length > 0
        ? {
            tab: 'devices',
            icon: SlidersHorizontal,
            label: (t) => t('Devices'),
            SidebarPanel: DevicesAreaPanel,
            Centre: DevicesAreaCentre,
          }
        : undefined,
  } satisfies PageFeature & Record<string, unknown>
}
