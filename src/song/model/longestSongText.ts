/** In characters: more than any song has, and as much as a window draws in about a second. */
export const longestSongText = 500_000
