/** Another device of the same account on this network. */
export interface LanPeer {
  /** Stays the same as long as the device has the app. */
  readonly device: string
  /** As the device is announced; people see `lanPeerDisplayName`. */
  readonly name: string
  readonly host: string
  readonly port: number
}

export type LanPeerSearchPhase =
  /** Wi-Fi sync is off, or nobody is signed in. */
  | 'off'
  | 'searching'
  | 'found'
  | 'noPeerYet'
  /** Only a device whose version is too old for this one. */
  | 'outdatedPeerOnly'

/** Devices that share a name are announced with numbers behind it. */
export const lanPeerDisplayName = ({ name }: Pick<LanPeer, 'name'>): string =>
  name.replace(/\s*\(\d+\)\s*$/, '').trim()
