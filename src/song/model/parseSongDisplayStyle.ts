import { isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import {
  defaultSongDisplayStyle,
  type SongDisplayStyle,
  songDisplayStyleFromJson,
} from './songDisplayStyle.ts'

const readStyle = boundedMemo(32, (text) => {
  const source = parseJson(text)
  return isJsonObject(source) ? songDisplayStyleFromJson(source) : defaultSongDisplayStyle
})

/** The style in a stored text. The same text gives the same object while it is in use. */
export const parseSongDisplayStyle = (text: string | null): SongDisplayStyle =>
  text ? readStyle(text) : defaultSongDisplayStyle
