interface Member {
  readonly userId: string | null
  readonly name: string
}

const platforms = ['ios', 'ipad', 'iphone', 'mac', 'linux', 'windows', 'win', 'android', 'web']

/** Older devices put their kind before the name: "iphone_Sam". */
function splitPlatform(name: string): readonly [name: string, platform?: string] {
  const at = name.indexOf('_')
  const platform = name.slice(0, at).trim()
  const isSplit = at > 0 && at < name.length - 1 && platforms.includes(platform.toLowerCase())
  return isSplit ? [name.slice(at + 1).trim(), platform] : [name]
}

/** How the band calls somebody in a live session; the beginning of the account's id for who has no name there. */
export function participantLabel(members: readonly Member[] | undefined, userId: string): string {
  const names = (members ?? [])
    .filter((member) => member.userId === userId && member.name.trim() !== '')
    .map(({ name }) => splitPlatform(name.trim()))
  const [first] = names
  if (!first) return userId.length > 8 ? `${userId.slice(0, 8)}…` : userId
  const kinds = new Set(names.flatMap(([, platform]) => platform ?? []))
  return kinds.size > 0 ? `${first[0]} (${[...kinds].join(', ')})` : first[0]
}
