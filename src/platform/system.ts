/** What the machine tells about itself. */
export interface System {
  /** "linux", "darwin", "win32" or "android". */
  readonly platform: string
  readonly release: string
  /** What its owner calls it, or else its name in the network. */
  readonly deviceName: string
  /** The same as long as the system is installed, and no other machine's; `undefined` where it has no such name. */
  readonly machine: string | undefined
  /** Of the user who runs the app. */
  readonly homeFolder: string
  readonly cores: number
  readonly memoryBytes: number
  /** The user's languages, best first, as language tags. */
  readonly locales: readonly string[]
}
