interface Machine {
  readonly platform: string
  readonly release: string
  readonly cores: number
  readonly memoryBytes: number
}

/** "linux 6.12 · 8 cores · 16 GB". What its owner calls it may be the owner's name. */
export const describeDevice = ({ platform, release, cores, memoryBytes }: Machine): string =>
  `${platform} ${release} · ${cores} cores · ${Math.round(memoryBytes / 2 ** 30)} GB`
