import { type ComponentType, createContext, use } from 'react'
import type { SongScreen } from './createSongScreen.ts'
import { useSongScreen } from './useSongScreen.ts'

/** What another feature draws over the open song. */
interface SongLayers {
  /** Scrolls with the song. */
  readonly OnSong: ComponentType
  /** Stays where it is while the song scrolls. */
  readonly OverSong: ComponentType
  /** Stand in the bar that plays the song. */
  readonly BarButtons: ComponentType
}

export const SongLayersContext = createContext<
  (SongLayers & { readonly songScreen: SongScreen }) | undefined
>(undefined)

const Nothing = () => null
const noLayers: SongLayers = { OnSong: Nothing, OverSong: Nothing, BarButtons: Nothing }

/** A preview or a follower's view is another screen, and has none. */
export function useSongLayers(): SongLayers {
  const layers = use(SongLayersContext)
  const screen = useSongScreen()
  return layers?.songScreen === screen ? layers : noLayers
}
