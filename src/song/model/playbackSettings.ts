import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import { integerField, truthField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { keepUnreadJsonValue, readLenientInt, readLenientTyped } from '../../state/model/lenientJsonReader.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { isLegacyMediaLinkKind, type MediaLink, mediaLinkToJson, parseMediaLink } from './mediaLink.ts'

const durationField: JsonField<number | null> = {
  read: (reader, key) => {
    const seconds = readLenientInt(reader, key)
    return seconds === null ? null : seconds * 1000
  },
  write: (milliseconds) => (milliseconds === null ? undefined : Math.trunc(milliseconds / 1000)),
}

const mediaLinkField: JsonField<MediaLink | null> = {
  read: (reader, key) => {
    const source = readLenientTyped(reader, key, 'object')
    const link = source && parseMediaLink(source)
    if (source && !link && !isLegacyMediaLinkKind(source)) keepUnreadJsonValue(reader, key)
    return link
  },
  write: (link) => (link ? mediaLinkToJson(link) : undefined),
}

const form = defineJsonRecord({
  /** In milliseconds; whole seconds in JSON. Null as long as nobody has set one: see `playDuration`. */
  playbackDuration: durationField,
  leadTimeSeconds: integerField(0),
  autoScrollback: truthField(false),
  metronomeAccentEnabled: truthField(true),
  metronomeTimeSignatureNumerator: integerField(4),
  metronomeTimeSignatureDenominator: integerField(4),
  mediaLink: mediaLinkField,
})

/** How a song plays. Songs store it as JSON; it crosses to the page in that form too. */
export type PlaybackSettings = ReturnType<typeof form.read>

/** In milliseconds. A song scrolls within three minutes until somebody knows better. */
export const playDuration = ({ playbackDuration }: Pick<PlaybackSettings, 'playbackDuration'>): number =>
  playbackDuration ?? 180_000

export const defaultPlaybackSettings = form.read(new Map())

/** Text that holds no settings gives the default ones. */
export function parsePlaybackSettings(text: string | null): PlaybackSettings {
  const source = text ? parseJson(text) : undefined
  return isJsonObject(source) ? form.read(source) : defaultPlaybackSettings
}

export function encodePlaybackSettingsJson(settings: PlaybackSettings): string {
  return encodeJson(form.write(settings))
}

/** Null removes the media link. */
export const copyPlaybackSettingsWith = form.copy
