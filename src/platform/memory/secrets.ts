import type { Secrets } from '../secrets.ts'

export function createMemorySecrets(): Secrets {
  const kept = new Map<string, string>()
  return {
    read: async (name) => kept.get(name),
    write: async (name, secret) => void kept.set(name, secret),
    remove: async (name) => void kept.delete(name),
  }
}
