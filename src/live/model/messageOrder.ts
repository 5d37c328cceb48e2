import type { Payload } from './leaderMessages.ts'

/** Keeps what is late from undoing what came after it. A higher epoch is another time of leading, which begins anew. */
export function createMessageOrder() {
  let epoch: number | undefined
  let last = 0
  return {
    highestEpoch: (): number => epoch ?? 0,

    isNext: ({ seq, epoch: sent }: Payload): boolean => {
      if (!Number.isInteger(seq)) return true
      const count = seq as number
      if (Number.isInteger(sent) && (epoch === undefined || (sent as number) > epoch)) {
        epoch = sent as number
        last = count
        return true
      }
      if (Number.isInteger(sent) && (sent as number) < epoch!) return false
      if (count <= last) return false
      last = count
      return true
    },
  }
}
