import { randomUUID } from 'node:crypto'
import type { AppFolder } from '../files.ts'
import type { Secrets } from '../secrets.ts'
import { openSystemKeyring } from './systemKeyring.ts'

/** One secret of the system's keyring. Without a keyring, each of them rejects. */
export interface KeyringEntry {
  getPassword(): Promise<string | null>
  setPassword(secret: string): Promise<void>
  deletePassword(): Promise<boolean>
}

interface SecretsFile {
  /** Another library of this user has entries of its own in the keyring. */
  readonly library: string
  /** `null` where the keyring holds the secret: without the keyring it is not missing, it cannot be read. */
  readonly secrets: Readonly<Record<string, string | null>>
}

const fileName = 'secrets.json'

/** The system's keyring where there is one, else a file that only this user can read. */
export function openSecrets(
  folder: AppFolder,
  openKeyring: (library: string, name: string) => Promise<KeyringEntry> = openSystemKeyring,
): Secrets {
  const readFile = (): SecretsFile => {
    const bytes = folder.blocking.read(fileName)
    return bytes ? JSON.parse(new TextDecoder().decode(bytes)) : { library: randomUUID(), secrets: {} }
  }
  const keep = ({ library, secrets }: SecretsFile, name: string, secret: string | null | undefined) => {
    const changed = JSON.stringify({ library, secrets: { ...secrets, [name]: secret } }, null, 1)
    folder.blocking.write(fileName, `${changed}\n`, { ownerOnly: true })
  }

  let last: Promise<unknown> = Promise.resolve()
  /** One after the other: what is read must not be half of what is being written. */
  const inTurn = <T>(step: () => Promise<T>): Promise<T> => {
    const result = last.then(step)
    last = result.catch(() => {})
    return result
  }

  return {
    read: (name) =>
      inTurn(async () => {
        const { library, secrets } = readFile()
        const secret = secrets[name]
        if (secret !== null) return secret
        return (await (await openKeyring(library, name)).getPassword()) ?? undefined
      }),
    write: (name, secret) =>
      inTurn(async () => {
        const file = readFile()
        try {
          const entry = await openKeyring(file.library, name)
          await entry.setPassword(secret)
          if ((await entry.getPassword()) !== secret) throw new Error('The keyring did not keep the secret.')
        } catch {
          return keep(file, name, secret)
        }
        keep(file, name, null)
      }),
    remove: (name) =>
      inTurn(async () => {
        const file = readFile()
        if (!(name in file.secrets)) return
        const leaving = openKeyring(file.library, name).then((entry) => entry.deletePassword())
        // One that lies in the file may have been in the keyring before, and nothing would ever take it from there.
        await (file.secrets[name] === null ? leaving : leaving.catch(() => {}))
        keep(file, name, undefined)
      }),
  }
}
