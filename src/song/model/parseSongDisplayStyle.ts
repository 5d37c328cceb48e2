import { isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import {
  defaultSongDisplayStyle,
  type SongDisplayStyle,
  songDisplayStyleFromJson,
} from './songDisplayStyle.ts'

const cacheSize = 32
/** The last used style stands last. */
const songDisplayStyleCache = new Map<string, SongDisplayStyle>()

/** The style in a stored text. The same text gives the same object while it is in use. */
export function parseSongDisplayStyle(text: string | null): SongDisplayStyle {
  if (!text) return defaultSongDisplayStyle
  const style = songDisplayStyleCache.get(text) ?? readStyle(text)
  if (!style) return defaultSongDisplayStyle
  songDisplayStyleCache.delete(text)
  songDisplayStyleCache.set(text, style)
  if (songDisplayStyleCache.size > cacheSize)
    songDisplayStyleCache.delete(songDisplayStyleCache.keys().next().value!)
  return style
}

function readStyle(text: string): SongDisplayStyle | undefined {
  const source = parseJson(text)
  return isJsonObject(source) ? songDisplayStyleFromJson(source) : undefined
}
