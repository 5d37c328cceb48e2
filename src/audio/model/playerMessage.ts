const harmless = ['property not found', 'osc', 'failed to create file cache']

/** What the log keeps of all that the player says, and for whom: it talks much, and some of its errors are none. */
export function playerMessageTier(source: string, level: string, text: string): 'basic' | 'advanced' | null {
  const isSerious = ['fatal', 'error', 'warn'].includes(level)
  if (isSerious && harmless.some((words) => text.toLowerCase().includes(words))) return 'advanced'
  const module = source.toLowerCase()
  const isAboutSound = module.includes('ao') || module === 'af' || module.includes('audio')
  return isSerious || isAboutSound ? 'basic' : null
}
