import type { KeyringEntry } from './secrets.ts'

/** Loads the keyring's library when the first secret is kept: most people never have one. */
export async function openSystemKeyring(library: string, name: string): Promise<KeyringEntry> {
  const { AsyncEntry } = await import('@napi-rs/keyring')
  // By itself it falls back to the kernel's keyring, which a restart of the machine empties.
  const entry = new AsyncEntry('Versa_Loom_Credentials', `${library} ${name}`, {
    linux: { store: 'secret-service' },
  })
  return {
    getPassword: () => entry.getPassword(),
    setPassword: (secret) => entry.setPassword(secret),
    deletePassword: () => entry.deletePassword(),
  }
}
