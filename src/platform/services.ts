import type { Release } from './clock.ts'

/** What a device offers to its network. */
export interface Service {
  /** People may read it. Of two with one name only the first is found. */
  readonly name: string
  readonly port: number
  readonly facts: Readonly<Record<string, string>>
}

export interface FoundService extends Service {
  /** Where it may be reached, the likeliest first. */
  readonly addresses: readonly string[]
}

export interface ServiceSearch {
  /** Begins anew: all that is there is told once more. */
  askAgain(): void
  close(): void
}

/**
 * Finds devices that offer the same kind of service. Anybody on the network can announce anything, also that somebody
 * else has gone: what is heard here is a hint, and proves nothing.
 */
export interface Services {
  /** Rejects when the machine cannot take part. */
  announce(type: string, service: Service): Promise<Release>
  /** `hear` is told of each service that came, changed or has gone. */
  search(type: string, hear: (service: FoundService) => void): Promise<ServiceSearch>
}
