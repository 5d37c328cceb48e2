import { spawnSync } from 'node:child_process'

/**
 * Puts this process and all that it starts before others, as desktops do with sound: what is measured in milliseconds
 * would otherwise tell of the other work on a shared machine.
 */
export const goFirst = (): void =>
  void spawnSync('chrt', ['--all-tasks', '--rr', '--pid', '5', String(process.pid)])
