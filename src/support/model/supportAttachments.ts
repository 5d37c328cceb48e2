/*
 * Decides which chosen files may travel with a report. The file ending alone settles the media
 * type, and the same table feeds the file dialog's filter and the check afterwards. Size and type
 * are tested before the number of free places is applied.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { byteSize } from '../../ui/model/byteSize.ts'

/**
 * Keys stay in lower case, because mediaTypeOf lowers the ending before the lookup: "Scan.PDF" is
 * found under "pdf".
 */
const mediaTypes: Readonly<Record<string, string>> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  pdf: 'application/pdf',
}

/** For a browser's file dialog. */
export const attachmentEndings = Object.keys(mediaTypes)
  .map((ending) => `.${ending}`)
  .join()

export const mostAttachments = 5
/**
 * In bytes: 10,485,760. A file of exactly this size still passes, since only larger ones are
 * refused.
 */
const longestAttachment = 10 * 1024 * 1024
export const attachmentLimit = byteSize(longestAttachment)

/** Undefined for what support cannot open. */
export const mediaTypeOf = (name: string): string | undefined =>
  mediaTypes[name.slice(name.lastIndexOf('.') + 1).toLowerCase()]

/** Which of the chosen files go with a report that has some already, and in words why others don't. */
export function takeAttachments<Chosen extends { readonly name: string; readonly size: number }>(
  t: Messages,
  chosen: readonly Chosen[],
  attached: number,
): { readonly taken: readonly Chosen[]; readonly notice: string | undefined } {
  const tooLarge = chosen.filter(({ size }) => size > longestAttachment)
  // A file that is too large is not tested for its type as well, so it counts once in the notice.
  const unsupported = chosen.filter((file) => !tooLarge.includes(file) && !mediaTypeOf(file.name))
  const skipped = [...tooLarge, ...unsupported]
  const reasons = [
    ...(tooLarge.length ? [t('larger than {size} each', { size: attachmentLimit })] : []),
    ...(unsupported.length ? [t('not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)')] : []),
  ]
  // With 3 files attached and 4 acceptable ones chosen, slice(0, 2) takes the first two.
  return {
    taken: chosen.filter((file) => !skipped.includes(file)).slice(0, mostAttachments - attached),
    notice: skipped.length
      ? t('{count} files were skipped: {reasons}', { count: skipped.length, reasons: reasons.join(' · ') })
      : undefined,
  }
}
