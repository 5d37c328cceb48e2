import { isJsonObject, type JsonObject } from '../../state/model/json.ts'
import {
  integerField,
  optionalRealField,
  optionalTextField,
  realField,
  textField,
  truthField,
} from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { keepUnreadJsonItem, readLenientInt, readLenientTyped } from '../../state/model/lenientJsonReader.ts'

const millisecondsField = (key: string): JsonField<number> => ({
  key,
  read: (reader, key) => readLenientInt(reader, key) ?? 0,
  write: Math.trunc,
})

const optionalMillisecondsField = (key: string): JsonField<number | null> => ({
  key,
  read: readLenientInt,
  write: (value) => (value === null ? undefined : Math.trunc(value)),
})

const regionForm = defineJsonRecord({
  id: textField(''),
  start: millisecondsField('startMs'),
  end: millisecondsField('endMs'),
  label: optionalTextField,
})

/** A stretch of the audio that can be looped. Times are in milliseconds from the start of the file. */
export type AudioRegion = ReturnType<typeof regionForm.read>

const regionsField: JsonField<readonly AudioRegion[]> = {
  read: (reader, key) => {
    const regions: AudioRegion[] = []
    for (const item of readLenientTyped(reader, key, 'list') ?? []) {
      if (isJsonObject(item)) regions.push(regionForm.read(item))
      else keepUnreadJsonItem(reader, key, item)
    }
    return regions
  },
  write: (regions) => (regions.length > 0 ? regions.map(regionForm.write) : undefined),
}

const linkForm = defineJsonRecord(
  {
    schemaVersion: integerField(2),
    /** The path of the file on the device that attached it. */
    identifier: textField(''),
    label: optionalTextField,
    mimeType: optionalTextField,
    sourceDuration: optionalMillisecondsField('sourceDurationMs'),
    startMarker: optionalMillisecondsField('startMarkerMs'),
    endMarker: optionalMillisecondsField('endMarkerMs'),
    /** The audio plays and stops with the song. */
    followSongState: truthField(true),
    gain: realField(1, { minimum: 0, maximum: 2 }),
    speed: realField(1, { leftOut: 1, minimum: 0.25, maximum: 4 }),
    pitchSemitones: realField(0, { leftOut: 0, minimum: -24, maximum: 24 }),
    regions: regionsField,
    countInEnabled: truthField(false, { leftOut: false }),
    countInClicks: integerField(4, { leftOut: 4, minimum: 1, maximum: 16 }),
    contentHash: optionalTextField,
    /** Beats per minute at speed 1. */
    detectedBpm: optionalRealField,
  },
  ['kind'],
)

/** The audio file that plays along with a song. Durations and markers are in milliseconds. */
export type MediaLink = ReturnType<typeof linkForm.read>

export const mediaLinkToJson = linkForm.write

/** Null for a kind of link that this build cannot play. */
export function parseMediaLink(source: JsonObject): MediaLink | null {
  const kind = source.get('kind')
  return typeof kind === 'string' && kind !== 'localFile' ? null : linkForm.read(source)
}

/** Links of these kinds are gone for good: nobody can play them any more. */
export function isLegacyMediaLinkKind(source: JsonObject): boolean {
  const kind = source.get('kind')
  return kind === 'musicLibrary' || kind === 'url'
}

export function mediaLinkForFile(path: string, label: string): MediaLink {
  return linkForm.copy(linkForm.read(new Map()), { identifier: path, label })
}

type MediaLinkChanges = Partial<
  Omit<MediaLink, 'label' | 'mimeType' | 'contentHash' | 'schemaVersion' | 'extraJsonKeys'>
>

/** Null clears the source's duration, a marker or the detected tempo. */
export function copyMediaLinkWith(link: MediaLink, changes: MediaLinkChanges): MediaLink {
  return linkForm.copy(link, changes)
}

export const createAudioRegion = (id: string, start: number, end: number): AudioRegion =>
  regionForm.copy(regionForm.read(new Map()), { id, start, end })

/** Null clears the label. */
export function copyAudioRegionWith(
  region: AudioRegion,
  changes: Partial<Pick<AudioRegion, 'start' | 'end' | 'label'>>,
): AudioRegion {
  return regionForm.copy(region, changes)
}
