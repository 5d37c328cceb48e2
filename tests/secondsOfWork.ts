/** How long this thread really worked: on a busy machine, a clock on the wall says little. */
export function secondsOfWork(work: () => unknown): number {
  const start = process.threadCpuUsage()
  work()
  const { user, system } = process.threadCpuUsage(start)
  return (user + system) / 1_000_000
}
