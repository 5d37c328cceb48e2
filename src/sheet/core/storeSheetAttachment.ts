import type { Platform } from '../../platform/platform.ts'
import { fileLimits } from '../../platform/workers.ts'
import {
  type AttachmentDescriptor,
  attachmentDescriptorToJsonText,
  parseAttachmentDescriptor,
} from '../../song/model/attachmentDescriptor.ts'
import { songAttachmentFolder } from '../../song/model/attachmentPath.ts'
import { pdfiumFile } from './pdfium.ts'
import type { PreparedSheet, PrepareSheetJob } from './prepareSheetJob.ts'

type Needs = Pick<Platform, 'files' | 'workers' | 'locatePackageFile'>

/** A PDF file or an image as it came in. */
interface SheetFile {
  readonly content: Uint8Array
  readonly mime: string
  /** With or without the folders that it lay in. */
  readonly originalName: string
  readonly previewKind: string
}

/**
 * Puts a sheet into the folder of its song, in place of an earlier one, and returns what the song's `attachmentJson`
 * holds as text. Whoever then does not write the song removes the folder again with `removeSheetAttachment`.
 */
export async function storeSheetAttachment(
  { files, workers, locatePackageFile }: Needs,
  songId: string,
  { content, mime, originalName, previewKind }: SheetFile,
): Promise<string> {
  const folder = songAttachmentFolder(songId)
  if (folder === null) throw new Error('A song with this id cannot have a sheet')
  const name = originalName.slice(originalName.search(/[^/\\]*$/))
  const localRelativePath = `${folder}/original${extensionOf(name)}`
  const pdfiumLocation = previewKind === 'pdf' ? locatePackageFile(pdfiumFile) : undefined
  const job: PrepareSheetJob = { content, pdfiumLocation }
  const prepared = await workers.run<PrepareSheetJob, PreparedSheet>(
    'sheet/core/prepareSheetJob.ts',
    job,
    fileLimits,
  )
  await files.support.write(localRelativePath, prepared.content)
  const described: Partial<AttachmentDescriptor> = {
    v: 2,
    mime,
    originalName: name,
    sha256: prepared.sha256,
    bytes: prepared.content.length,
    localRelativePath,
    previewKind,
  }
  return attachmentDescriptorToJsonText(parseAttachmentDescriptor(JSON.stringify(described))!)
}

export async function removeSheetAttachment({ files }: Pick<Needs, 'files'>, songId: string): Promise<void> {
  const folder = songAttachmentFolder(songId)
  if (folder !== null) await files.support.remove(folder)
}

/** Only letters and digits: the name may come from a stranger. */
const extensionOf = (name: string) => /(?<=.)\.[a-z\d]{1,10}$/i.exec(name)?.[0].toLowerCase() ?? ''
