/*
 * Draws the song fixtures in the app's song view, with the display settings taken from the
 * address. They are read once, as the module loads, so another setting needs another load of the
 * page. Each text is transposed first and parsed afterwards.
 */
import type { CSSProperties } from 'react'
import { drawnStyle } from '../../src/chart/model/drawnStyle.ts'
import { SongDocumentView } from '../../src/chart/page/SongDocumentView.tsx'
import { parseChordProCached } from '../../src/song/model/parseChordProCached.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../src/song/model/songDisplayStyle.ts'
import { transposeChordProText } from '../../src/song/model/transposeChordProText.ts'
import { defaultUiPreferences } from '../../src/state/model/uiPreferences.ts'
import { Look } from '../../src/ui/page/Look.tsx'
import css from './SongGallery.module.css'

/**
 * Eager and raw: the texts are in the bundle as strings under their paths, so rendering waits for
 * nothing.
 */
const songs = import.meta.glob<string>('../../tests/fixtures/songs/*.cho', {
  eager: true,
  query: '?raw',
  import: 'default',
})

/** The address chooses what is shown: ?song=twelve-bars&width=360&dark&steps=2&style={"showLyrics":false} */
const address = new URLSearchParams(location.search)
const steps = Number(address.get('steps') ?? 0)
/**
 * Without the parameter, '{}' parses to an object that changes nothing. Text that is not JSON
 * throws here, before anything is drawn.
 */
const style = copySongDisplayStyle(defaultSongDisplayStyle, {
  ...JSON.parse(address.get('style') ?? '{}'),
})
const drawn = drawnStyle(style)
/**
 * The address comes last and wins. The merge is shallow: a nested object from the address replaces
 * the whole default one.
 */
const preferences = { ...defaultUiPreferences(), ...JSON.parse(address.get('preferences') ?? '{}') }
/**
 * The name of the chord takes the place of its diagram.
 */
const diagrams = { ofDefinition: ({ name }: { name: string }) => <span key={name}>{name}</span> }

export function SongGallery() {
  // An empty string is part of every path, so without a song in the address all of them are shown.
  const wanted = address.get('song') ?? ''
  return (
    <Look
      themeMode={address.has('dark') ? 'dark' : 'light'}
      lightThemeId="vellarioLight"
      darkThemeId="vellarioDark"
      uiScale={1}
    >
      <main className={css.songs} style={{ '--width': `${address.get('width') ?? 820}px` } as CSSProperties}>
        {Object.entries(songs)
          .filter(([path]) => path.includes(wanted))
          .map(([path, text]) => (
            <div key={path} className={css.song}>
              <SongDocumentView
                document={parseChordProCached(transposeChordProText(text, steps))}
                song={{ songKey: null, capo: null, transposeSteps: steps }}
                style={style}
                drawn={drawn}
                preferences={preferences}
                diagrams={diagrams}
              />
            </div>
          ))}
      </main>
    </Look>
  )
}
