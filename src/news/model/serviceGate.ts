import type { ServiceKind } from '../../log/model/closedServiceTexts.ts'
import { compareAppVersions } from './compareAppVersions.ts'

/** What the makers can close to versions that would do harm, by its name on the server. */
export const serviceKinds: Readonly<Record<string, ServiceKind>> = {
  sync: 'sync',
  update_check: 'updateCheck',
  support_upload: 'supportUpload',
  band_realtime: 'bandRealtime',
  live_session: 'liveSession',
}

export type ServiceGateVerdict =
  | { readonly isAllowed: true }
  | {
      readonly isAllowed: false
      readonly appVersion: string
      /** The oldest version that may use the service. */
      readonly minSupportedVersion: string
    }

/** Whoever begins something that a server takes part in asks first. It answers at once, and allows what is not known yet. */
export type CheckServiceGate = (service: ServiceKind) => ServiceGateVerdict

export const judgeVersion = (appVersion: string, minSupportedVersion: string): ServiceGateVerdict =>
  compareAppVersions(appVersion, minSupportedVersion) >= 0
    ? { isAllowed: true }
    : { isAllowed: false, appVersion, minSupportedVersion }

/** A musician asked for something that the makers have closed to this version: she hears it in their words. */
export class ServiceClosedError extends Error {
  override readonly name = 'ServiceClosedError'
  readonly code: ServiceKind

  constructor(service: ServiceKind) {
    super(`This version is too old for ${service}`)
    this.code = service
  }
}
