const length = 6

/** People put dashes and blanks between the characters, and write small letters. */
export const tidyInviteCode = (typed: string): string => typed.toUpperCase().replace(/[^0-9A-Z]/g, '')

export const isWholeInviteCode = (typed: string): boolean => tidyInviteCode(typed).length === length

/** "AB3-9XZ" is easier to read out. */
export const formatInviteCode = (code: string): string => `${code.slice(0, 3)}-${code.slice(3)}`

/** In hours. */
export const inviteValidities = [1, 24, 168, 720] as const
