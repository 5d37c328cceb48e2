type Root = 'documents' | 'support'

/** "cache" can be fetched again, "content" belongs to the songs. */
type FolderKind = 'cache' | 'content'

const folders: { readonly root: Root; readonly name: string; readonly kind: FolderKind }[] = []
const keysOfWork = new Set<string>()

/** A folder that a feature fills beside the library: a wipe removes it, clearing the caches only those. */
export function defineFolder(root: Root, name: string, kind: FolderKind): void {
  folders.push({ root, name, kind })
}

export const foldersOf = (...kinds: FolderKind[]) => folders.filter(({ kind }) => kinds.includes(kind))

/** What a feature keeps in the store of the preferences and is the musician's work: a reset leaves it. */
export function keepOnReset(key: string): void {
  keysOfWork.add(key)
}

export const isWork = (key: string): boolean => keysOfWork.has(key)
