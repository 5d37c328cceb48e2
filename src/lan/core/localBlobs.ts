/*
 * Finds the recording and the sheet that this device holds for a song, and weighs files offered by
 * others against them. Each lookup begins with what `songMedia` says at that moment and goes on to
 * the digest of the file, without which nothing is held. The descriptors made here tell others
 * what there is, while `judge` gathers the local facts and leaves the verdict to the model.
 */
import type { Files } from '../../platform/files.ts'
import { type BlobVerdict, judgeRecording, judgeSheet } from '../model/judgeBlob.ts'
import type { LanBlobDescriptor } from '../model/lanManifest.ts'
import type { BlobPlace } from './blobPlace.ts'
import type { FileDigest, FileDigests } from './fileDigests.ts'
import type { SongMedia, SongMediaReader } from './songMedia.ts'
import type { SyncedAudio } from './syncedAudio.ts'

interface Needs {
  readonly files: Files
  readonly songMedia: SongMediaReader
  readonly digests: Pick<FileDigests, 'find' | 'markNamed'>
  readonly syncedAudio: Pick<SyncedAudio, 'find'>
}

/** A file of this device that the others may have. */
export interface HeldBlob {
  readonly place: BlobPlace
  readonly digest: FileDigest
  readonly descriptor: LanBlobDescriptor
}

/** What this device has of the files that songs name. */
export function createLocalBlobs({ files, songMedia, digests, syncedAudio }: Needs) {
  /** The file that was attached on this very device. */
  const hasOwn = async ({ place }: NonNullable<SongMedia['recording']>): Promise<boolean> =>
    place !== undefined && (await files[place.root].entry(place.path))?.kind === 'file'

  const holdRecording = async (songId: string): Promise<HeldBlob | undefined> => {
    const recording = songMedia.read().get(songId)?.recording
    if (!recording) return undefined
    const own = recording.place && (await digests.find(recording.place))
    // A recording attached here goes before a received one. `received` stays empty in that case,
    // and the place and filename below depend on this.
    const received = own ? undefined : syncedAudio.find(songId)
    const digest = own ?? (received && (await digests.find(received.place)))
    if (!digest) return undefined
    const { hash, size } = digest
    // Without a received file the digest came from `recording.place`, so that place exists.
    const place = received?.place ?? recording.place!
    // Whoever passes it on gives it the name by which the song knows it.
    const filename = received?.entry.sourceFilename ?? nameOf(place)
    const facts = { mimeType: recording.mimeType ?? undefined, durationMs: recording.duration ?? undefined }
    return { place, digest, descriptor: { songId, kind: 'audio', hash, filename, size, ...facts } }
  }

  const holdSheet = async (songId: string): Promise<HeldBlob | undefined> => {
    const sheet = songMedia.read().get(songId)?.sheet
    const digest = sheet && (await digests.find(sheet.place))
    if (!digest) return undefined
    const { hash, size } = digest
    // `judge` passes the mark on as `isOutdated`. It tells a sheet that the song named at some
    // time from one that it never named, also after the song has moved on to another hash.
    if (hash === sheet.hash) digests.markNamed(digest)
    const filename = nameOf(sheet.place)
    return {
      place: sheet.place,
      digest,
      descriptor: { songId, kind: 'sheet', hash, filename, size, mimeType: sheet.mime },
    }
  }

  return {
    /** All of them side by side: looking through one may take long. */
    holdAll: (): readonly Promise<HeldBlob | undefined>[] =>
      [...songMedia.read().keys()].flatMap((songId) => [holdRecording(songId), holdSheet(songId)]),

    hold: ({ songId, kind }: Pick<LanBlobDescriptor, 'songId' | 'kind'>): Promise<HeldBlob | undefined> =>
      kind === 'sheet' ? holdSheet(songId) : holdRecording(songId),

    /** What this device makes of a file that another one offers. */
    judge: async (
      offered: Pick<LanBlobDescriptor, 'songId' | 'kind' | 'hash' | 'filename'>,
    ): Promise<BlobVerdict> => {
      const { songId, kind } = offered
      const { recording, sheet } = songMedia.read().get(songId) ?? {}
      if (kind === 'sheet') {
        // Goes through `holdSheet`, so that a sheet matching the song's hash is marked before
        // `isNamed` is read. If no digest is found, `own` is undefined, but the hash that the song
        // names still counts.
        const held = await holdSheet(songId)
        const local = sheet && {
          namedHash: sheet.hash,
          own: held?.digest.hash,
          isOutdated: held?.digest.isNamed ?? false,
        }
        return judgeSheet(local, offered)
      }
      // Also the answer for a song that is unknown here. A plan leaves such a file out and does
      // not count it as skipped.
      if (!recording) return 'unwanted'
      // Asks for the file itself and not for its digest: an attached recording counts as own even
      // when no digest is found for it.
      const isOwn = await hasOwn(recording)
      const received = syncedAudio.find(songId)
      const digest = received && (await digests.find(received.place))
      return judgeRecording(
        {
          linkedName: recording.linkedName,
          isOwn,
          received: digest && { hash: digest.hash, name: received.entry.sourceFilename },
        },
        offered,
      )
    },
  }
}

/**
 * Cuts up to the last slash: `a/b/c.mp3` gives `c.mp3`, and a path without a slash stays whole.
 * The `s` flag lets the dot match line breaks, which a folder name may contain.
 */
const nameOf = ({ path }: BlobPlace) => path.replace(/^.*\//s, '')

export type LocalBlobs = ReturnType<typeof createLocalBlobs>
