import type { RigFixture } from './lightsMessages.ts'

export const lastAddress = 512

type Place = Pick<RigFixture, 'universe' | 'baseAddress'>

/** Behind the last address of a fixture. */
export const endOf = ({ baseAddress, channelCount }: RigFixture): number => baseAddress + channelCount

/** The first other one that listens to some of the same addresses. */
export const overlappingFixture = <Fixture extends RigFixture>(
  fixture: RigFixture,
  all: readonly Fixture[],
): Fixture | undefined =>
  all.find(
    (other) =>
      other.id !== fixture.id &&
      other.universe === fixture.universe &&
      other.baseAddress < endOf(fixture) &&
      fixture.baseAddress < endOf(other),
  )

/** The first place with room for so many channels; undefined when both universes are full. */
export function findFreeAddress(channelCount: number, others: readonly RigFixture[]): Place | undefined {
  for (const universe of [1, 2]) {
    const starts = [1, ...others.filter((other) => other.universe === universe).map(endOf)].sort(
      (a, b) => a - b,
    )
    const isFree = (baseAddress: number) =>
      baseAddress + channelCount - 1 <= lastAddress &&
      !overlappingFixture({ id: '', universe, baseAddress, channelCount }, others)
    const baseAddress = starts.find(isFree)
    if (baseAddress !== undefined) return { universe, baseAddress }
  }
  return undefined
}
