/*
 * Wires three parts together: the channel that fetches the bundle, the notices drawn from it, and
 * the check for updates. The bundle's gates decide which services this version may still use, and
 * the update check is given that judgement too. Refreshing and checking are both registered to run
 * after the start.
 */
import { computed } from '@preact/signals-core'
import type { System } from '../../platform/system.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { type CheckServiceGate, judgeVersion } from '../model/serviceGate.ts'
import { createAppNotices } from './appNotices.ts'
import { createInfoChannel, type InfoChannelNeeds } from './infoChannel.ts'
import { createUpdateCheck, type UpdateNeeds } from './updateCheck.ts'

/**
 * The gate check and the installation are left out because they are made here, from the bundle and
 * the system.
 */
interface Needs
  extends InfoChannelNeeds,
    Omit<UpdateNeeds, 'checkServiceGate' | 'installation'>,
    Pick<Lifetime, 'afterStart'> {
  readonly log: UpdateNeeds['log']
  readonly appVersion: string
  readonly system: Pick<System, 'platform'>
}

/** What the makers tell those who use the app: notices, newer versions, and which services are closed to old ones. */
export function createNews(needs: Needs) {
  const { appVersion, system, afterStart } = needs
  const { bundle, refresh } = createInfoChannel(needs)
  const installation = { appVersion, platform: system.platform }
  const { forgetGone, ...notices } = createAppNotices({ ...needs, bundle, installation })
  const refreshNews = async (): Promise<void> => {
    // Only after an answer from the server: a failed or skipped refresh must not cost any records.
    if (await refresh()) forgetGone()
  }
  afterStart('refresh app notices', refreshNews)

  const checkServiceGate: CheckServiceGate = (service) => {
    // Peeks, so a caller does not subscribe to the bundle through this; closedServices reads the
    // bundle's value itself and so stays current.
    const gate = bundle.peek()?.gates.find((gate) => gate.service === service)
    return gate ? judgeVersion(appVersion, gate.minSupportedVersion) : { isAllowed: true }
  }

  const updates = createUpdateCheck({ ...needs, checkServiceGate, installation })
  afterStart('check for app update', updates.checkForAppUpdate)

  return {
    checkServiceGate,
    offered: {
      ...notices,
      ...updates,
      /** The services that are closed to this version. */
      closedServices: computed(() =>
        (bundle.value?.gates ?? []).filter(({ service }) => !checkServiceGate(service).isAllowed),
      ),
      /** A window has come to the front. */
      refreshNews,
    },
  }
}
