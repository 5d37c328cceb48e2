/*
 * Compares the running build with the release that the makers' manifest offers, and keeps the
 * result in one signal. checkForAppUpdate starts a check, which passes the service gate, fetches
 * and reads the manifest, and turns the answer or the failure into an outcome. readUpdateTarget
 * later takes the download address from that same signal, so a download from the manifest can be
 * its target only after a check has found a newer build.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { maker } from '../../l10n/model/maker.ts'
import type { Log } from '../../log/core/log.ts'
import { distributionChannel } from '../../log/model/buildFacts.ts'
import type { Site } from '../../platform/site.ts'
import type { MakerSite } from '../../site/core/makerSite.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { Installation } from '../model/appNotice.ts'
import { compareBuilds } from '../model/compareAppVersions.ts'
import type { CheckServiceGate } from '../model/serviceGate.ts'
import { readUpdateManifest, type UpdateCheckState, type UpdateOutcome } from '../model/updateCheck.ts'
import { resolveUpdateTarget, type UpdateTarget } from '../model/updateTarget.ts'

export interface UpdateNeeds {
  readonly checkServiceGate: CheckServiceGate
  readonly installation: Installation
  readonly log: Pick<Log, 'logEvent' | 'logEventUngated'>
  readonly makerSite: Pick<MakerSite, 'readFile'>
  readonly site: Pick<Site, 'address'>
  readonly uiPreferences: ReadonlySignal<Pick<UiPreferences, 'autoCheckForUpdates'>>
}

/**
 * Handed to readFile with the request: ten seconds and 1,048,576 bytes.
 */
const patience = { milliseconds: 10_000, bytes: 2 ** 20 }

/** Asks the web site of the makers whether there is a newer version. */
export function createUpdateCheck(needs: UpdateNeeds) {
  const { checkServiceGate, installation, log, makerSite, site, uiPreferences } = needs
  const { appVersion: current, platform } = installation
  const state = signal<UpdateCheckState>({ checking: false, outcome: null })

  const readOffer = async () => {
    const manifest = await makerSite.readFile('/updates/manifest.json', patience)
    // Ends as 'unreachable', since check catches it; 'unavailable' is kept for a manifest that was
    // read but offers nothing.
    if (!manifest) throw new Error('The site has no update manifest')
    return readUpdateManifest(new TextDecoder().decode(manifest), platform)
  }

  const findOutcome = async (): Promise<UpdateOutcome> => {
    // Asked before any request, so a closed version does not fetch the manifest, not even when the
    // check is forced.
    const verdict = checkServiceGate('updateCheck')
    if (!verdict.isAllowed) {
      const versions = `${verdict.appVersion} < ${verdict.minSupportedVersion}`
      log.logEvent('update_check', `Update check skipped: version below gate (${versions})`)
      return { kind: 'closed' }
    }
    const offer = await readOffer()
    if (!offer) {
      log.logEvent('maintenance', 'update check: no release', undefined, { channel: 'stable' })
      return { kind: 'unavailable' }
    }
    // With '1.2.0+9' running and '1.2.0+10' offered the versions tie, and the builds give 10 - 9 =
    // 1: available. An offer without a version reads as 0.0.0, so a running 1.2.0 counts as up to
    // date.
    const difference = compareBuilds(offer.version, current)
    const facts = { channel: 'stable', remote: offer.version, current }
    if (difference < 0)
      log.logEventUngated('maintenance', 'update channel is behind the running build', undefined, facts)
    else log.logEvent('maintenance', 'update check', undefined, facts)
    return difference > 0 ? { kind: 'available', ...offer } : { kind: 'upToDate' }
  }

  let running: Promise<void> | undefined
  const check = async (): Promise<void> => {
    // Drops the previous outcome at once, so until this check ends readUpdateTarget has no offered
    // download to use.
    state.value = { checking: true, outcome: null }
    const outcome = await findOutcome().catch((error): UpdateOutcome => {
      log.logEvent('maintenance', 'update check failed', error)
      return { kind: 'unreachable' }
    })
    state.value = { checking: false, outcome }
  }

  return {
    updateCheck: state as ReadonlySignal<UpdateCheckState>,

    /** Where the newest version is found. */
    readUpdateTarget: (): UpdateTarget => {
      const { outcome } = state.peek()
      const offered = outcome?.kind === 'available' ? outcome.downloadUrl : undefined
      const target = resolveUpdateTarget(distributionChannel, offered, site.address ?? maker.website)
      log.logEvent('update', 'opening the update target', undefined, { kind: target.kind, url: target.url })
      return target
    },

    /** By itself it looks only where the musician lets it. */
    checkForAppUpdate: async (force = false): Promise<void> => {
      if (!force && !uiPreferences.peek().autoCheckForUpdates) return
      // Calls made during a check share its promise, forced or not, so two checks cannot overwrite
      // each other's state. It is cleared at the end, or later calls would await the finished
      // check and never ask again.
      running ??= check().finally(() => {
        running = undefined
      })
      await running
    },
  }
}
