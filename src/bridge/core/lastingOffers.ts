import type { Transfers } from './transfers.ts'

/** Gives a file the same address whenever it is asked for, for as long as the core runs. */
export function createLastingOffers({ offer }: Pick<Transfers, 'offer'>, type: string) {
  const addresses = new Map<string, string>()
  return (location: string): string => {
    const address = addresses.get(location) ?? offer({ location, type })
    addresses.set(location, address)
    return address
  }
}
