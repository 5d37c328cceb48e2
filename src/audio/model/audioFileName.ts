/** What can be attached to a song, without the dot. */
export const audioExtensions = ['mp3', 'm4a', 'aac', 'wav', 'flac', 'ogg', 'opus']

const extensionByType = new Map([
  ['audio/mpeg', '.mp3'],
  ['audio/mp3', '.mp3'],
  ['audio/mp4', '.m4a'],
  ['audio/m4a', '.m4a'],
  ['audio/x-m4a', '.m4a'],
  ['audio/aac', '.aac'],
  ['audio/x-aac', '.aac'],
  ['audio/wav', '.wav'],
  ['audio/x-wav', '.wav'],
  ['audio/wave', '.wav'],
  ['audio/vnd.wave', '.wav'],
  ['audio/flac', '.flac'],
  ['audio/x-flac', '.flac'],
  ['audio/ogg', '.ogg'],
  ['application/ogg', '.ogg'],
  ['audio/opus', '.opus'],
  ['audio/webm', '.webm'],
])

const extensionOf = (name: string): string => /\.([^./\\]*)$/.exec(name)?.[1]?.toLowerCase() ?? ''

export const hasAudioExtension = (name: string): boolean => audioExtensions.includes(extensionOf(name))

/** "audio/mpeg" of "Audio/MPEG; charset=x". */
export const baseContentType = (type: string): string => type.split(';')[0]!.trim().toLowerCase()

export const isAudioContentType = (type: string): boolean =>
  baseContentType(type).startsWith('audio/') || baseContentType(type) === 'application/ogg'

/** With its dot. The first name that has one decides, then the type. */
export const chooseAudioExtension = (names: readonly string[], contentType: string): string => {
  const named = names.find(hasAudioExtension)
  return named ? `.${extensionOf(named)}` : (extensionByType.get(baseContentType(contentType)) ?? '.mp3')
}

/** The folder of a song, and a name that tells when the file came and what it was called: no device stumbles over it. */
export function audioFilePath(songId: string, name: string, extension: string, now: Date): string {
  const folder = songId
    .trim()
    .replace(/[^\w.-]+/g, '_')
    .replace(/^[._]+/, '')
  const [date = '', time = ''] = now.toISOString().split('T')
  const stamp = `${date.replaceAll('-', '')}-${time.slice(0, 8).replaceAll(':', '')}`
  const base = name
    .replace(/^.*[/\\]/, '')
    .replace(/\.[^.]*$/, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_/, '')
    .slice(0, 60)
    .replace(/_$/, '')
  return `audio_imports/${folder || 'song'}/${stamp}-${base || 'audio'}${extension}`
}
