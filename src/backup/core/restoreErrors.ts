// Told apart by their names: `log/model/userFacingErrorText.ts` has the words.

export class NotABackupError extends Error {
  override name = 'NotABackupError'
}

export class DamagedBackupError extends Error {
  override name = 'DamagedBackupError'
}

export class FullDiskError extends Error {
  override name = 'FullDiskError'
}
