import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Secrets } from '../../platform/secrets.ts'

interface Needs {
  readonly secrets: Secrets
  readonly log: Pick<Log, 'logEventUngated'>
}

/**
 * Where the client of the server keeps its session. Rejects while a session that may be there cannot be read: the client
 * would take the musician for signed out. Without a keyring that takes it, the session lasts for this run.
 */
export async function openSessionStorage({ secrets, log }: Needs, name: string) {
  const items = new Map<string, string>(Object.entries(JSON.parse((await secrets.read(name)) ?? '{}')))
  const store = () => {
    const writing = items.size
      ? secrets.write(name, JSON.stringify(Object.fromEntries(items)))
      : secrets.remove(name)
    return writing.catch((error) =>
      log.logEventUngated('auth', 'session not stored, kept for this run', undefined, errorLogFields(error)),
    )
  }
  return {
    getItem: (key: string): string | null => items.get(key) ?? null,
    setItem: async (key: string, value: string): Promise<void> => {
      items.set(key, value)
      await store()
    },
    removeItem: async (key: string): Promise<void> => {
      if (items.delete(key)) await store()
    },
  }
}
