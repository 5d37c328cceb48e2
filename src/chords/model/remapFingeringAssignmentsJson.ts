import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'

const key = 'chordFingeringAssignments'

/** A song's stored display settings with new ids for the fingerings that it chose; undefined when none changes. */
export function remapFingeringAssignmentsJson(
  displaySettings: string,
  newIds: ReadonlyMap<string, string>,
): string | undefined {
  const settings = parseJson(displaySettings)
  if (!isJsonObject(settings)) return undefined
  const assignments = settings.get(key)
  if (!isJsonObject(assignments)) return undefined

  const chosen = [...assignments].filter((entry): entry is [string, string] => typeof entry[1] === 'string')
  if (!chosen.some(([, id]) => newIds.has(id))) return undefined
  const remapped = new Map(chosen.map(([place, id]) => [place, newIds.get(id) ?? id]))
  return encodeJson(new Map(settings).set(key, remapped))
}
