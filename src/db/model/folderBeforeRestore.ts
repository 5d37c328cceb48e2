/** In each of the app's folders: what the last restore replaced, until the next one. */
export const folderBeforeRestore = 'before_restore'
