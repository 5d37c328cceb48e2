/*
 * Shows the app's title, its version and the number of songs, each left blank until its value is
 * there, and a notice while the connection is lost.
 */
import { useEffect, useState } from 'react'
import { connection, core } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'

export function FirstWindow() {
  const [about, setAbout] = useState<{ title: string; version: string }>()
  const songCount = useValue(core.library.songCount)
  const state = useValue(connection.state)

  useEffect(() => {
    void core.app.about().then(setAbout)
  }, [])

  return (
    <main>
      <h1>{about?.title}</h1>
      <p>{about?.version}</p>
      <p>{songCount === undefined ? '' : `${songCount} songs`}</p>
      {state === 'lost' && <p role="status">Reconnecting…</p>}
    </main>
  )
}
