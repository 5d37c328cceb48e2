import type { Messages } from '../../l10n/model/messages.ts'

/** Why a file gave no song. */
export type ImportProblem =
  | { readonly kind: 'alreadyInLibrary'; readonly title: string; readonly artist: string }
  | { readonly kind: 'readFailed' | 'importFailed' | 'sheetStoreFailed'; readonly error: string }
  | { readonly kind: PlainProblem }

export interface ImportOutcome {
  readonly path: string
  readonly problem: ImportProblem
}

const plainProblems = {
  undecodable: (t) => t('File could not be read (may be binary or use an unsupported encoding).'),
  readOrParseFailed: (t) => t('Could not read or parse this file.'),
  unreadable: (t) => t('Could not read this file.'),
  noText: (t) => t('File contains no text.'),
  emptyFile: (t) => t('File is empty.'),
  textTooLong: (t) => t('This text is too long for one song. Split it into songs first.'),
  tooSlow: (t) => t('This file takes too long to read. It may be damaged.'),
  pdfDamaged: (t) => t('This PDF is damaged and cannot be displayed.'),
  imageDamaged: (t) => t('This image is damaged and cannot be displayed.'),
  pdfPasswordProtected: (t) => t('This PDF is password-protected and cannot be displayed.'),
  notActuallyPdf: (t) => t('This file is not a PDF — only named like one.'),
  pdfTextUnavailable: (t) => t('Could not extract text from this PDF.'),
  closedFolder: (t) => t('This folder may not be read.'),
  damagedArchive: (t) => t('This zip file is damaged. Songs in it may be missing.'),
  archiveWithPassword: (t) => t('This zip file has a password. Unpack it and choose the folder instead.'),
  archiveTooLarge: (t) => t('This zip file is too large. Unpack it and choose the folder instead.'),
} satisfies Readonly<Record<string, (t: Messages) => string>>

type PlainProblem = keyof typeof plainProblems

/** Logs take `english`, whatever the language of the app. */
export function importProblemMessage(t: Messages, problem: ImportProblem): string {
  switch (problem.kind) {
    case 'alreadyInLibrary': {
      const { title, artist } = problem
      return artist
        ? t('Skipped — "{title}" by "{artist}" is already in your library.', { title, artist })
        : t('Skipped — "{title}" is already in your library.', { title })
    }
    case 'readFailed':
      return t('Could not read file: {error}', { error: problem.error })
    case 'sheetStoreFailed':
      return t('Could not store sheet file: {error}', { error: problem.error })
    case 'importFailed':
      return t('Import failed: {error}', 'result', { error: problem.error })
    default:
      return plainProblems[problem.kind](t)
  }
}
