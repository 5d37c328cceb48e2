/**
 * Small texts that nobody else may read, such as keys and sessions. They outlive the run.
 *
 * A secret that is there but cannot be read rejects, as with a locked keyring. Whoever took it for missing would make
 * a new key, and what the old one has closed would be lost.
 */
export interface Secrets {
  read(name: string): Promise<string | undefined>
  write(name: string, secret: string): Promise<void>
  remove(name: string): Promise<void>
}
