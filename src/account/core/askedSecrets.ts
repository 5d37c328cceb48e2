import type { Secrets } from '../../platform/secrets.ts'
import { AuthFailure } from '../model/authFailure.ts'

/**
 * A locked keyring asks the musician for its password. Whoever sends that question away is asked again when she does
 * something that needs it, not whenever the app would like to know.
 */
export function createAskedSecrets(secrets: Secrets) {
  let refusal: AuthFailure | undefined
  const ask = async <Answer>(step: () => Promise<Answer>): Promise<Answer> => {
    if (refusal) throw refusal
    try {
      return await step()
    } catch {
      refusal = new AuthFailure('secureStorage')
      throw refusal
    }
  }
  return {
    secrets: {
      read: (name) => ask(() => secrets.read(name)),
      // What the keyring refuses to take finds another place.
      write: secrets.write,
      remove: (name) => ask(() => secrets.remove(name)),
    } satisfies Secrets,

    askAgain: (): void => {
      refusal = undefined
    },
  }
}
