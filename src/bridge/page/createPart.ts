import { type Context, createContext, use } from 'react'

/**
 * A part of the window that the screens below find by themselves: its context, and the hook that reads it. Another
 * provider further down gives that subtree a part of its own, as a preview needs it.
 *
 *     export const [SongListContext, useSongList] = createPart<SongList>('song list')
 */
export function createPart<Part>(name: string): readonly [Context<Part | undefined>, () => Part] {
  const PartContext = createContext<Part | undefined>(undefined)
  return [
    PartContext,
    () => {
      const part = use(PartContext)
      if (part === undefined) throw new Error(`There is no ${name} around this screen`)
      return part
    },
  ]
}
