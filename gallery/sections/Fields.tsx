/*
 * Gathers the text, password, key, number and tempo fields, most of them bound to state of their
 * own. EntryField takes its parsing from a rules object and hands over a value through onCommit,
 * whereas the text fields report through onChange. Two output elements at the end print the stored
 * values, so that a test or a reader can compare them with what the fields show.
 */
import { useState } from 'react'
import { durationEntry } from '../../src/ui/model/minutesSeconds.ts'
import { timeWithTenthsEntry } from '../../src/ui/model/timeWithTenths.ts'
import { countEntry, wholeNumberEntry } from '../../src/ui/model/wholeNumber.ts'
import { CountInClicksRow } from '../../src/ui/page/CountInClicksRow.tsx'
import { CountInTempoRow } from '../../src/ui/page/CountInTempoRow.tsx'
import { EntryField } from '../../src/ui/page/EntryField.tsx'
import { MetronomeBpmField } from '../../src/ui/page/MetronomeBpmField.tsx'
import { MusicalKeyField } from '../../src/ui/page/MusicalKeyField.tsx'
import { PasswordField } from '../../src/ui/page/PasswordField.tsx'
import { TextField } from '../../src/ui/page/TextField.tsx'
import { Row } from '../Row.tsx'

/**
 * The rules are built once, outside the component, so the fields get the same objects at every
 * render.
 */
const loopEnd = timeWithTenthsEntry(120_000)
/**
 * Both limits belong to the sixteen channels of MIDI, which are counted from 1 here.
 */
const channel = wholeNumberEntry({ minimum: 1, maximum: 16 })

export function Fields() {
  const [name, setName] = useState('')
  const [notes, setNotes] = useState('Second verse quietly.\nThen the whole band.')
  const [password, setPassword] = useState('correct horse')
  // May become null, as may end and tempo below; JSON prints these as null and does not drop them.
  const [key, setKey] = useState<string | null>('Am')
  // Keeps every reported duration in milliseconds, not just the latest, so a value reported twice
  // would be seen twice. After an entry of 3 minutes the output reads "300000 180000". The field
  // shows the last one, which exists because the list starts with one entry and only grows.
  const [durations, setDurations] = useState([300_000])
  const [count, setCount] = useState(4)
  const [end, setEnd] = useState<number | null>(83_470)
  // Its field is disabled, so it shows how a stored value looks when it cannot be edited.
  const [midi, setMidi] = useState(1)
  const [tempo, setTempo] = useState<number | null>(null)
  // Kept apart from countIn, so switching the count-in off and on again does not lose the number
  // of clicks.
  const [clicks, setClicks] = useState(4)
  const [countIn, setCountIn] = useState(true)
  const [bpm, setBpm] = useState(92)
  return (
    <>
      <TextField label="Name" value={name} onChange={setName} placeholder="Sunday service" />
      <TextField label="E-mail" value="anna@" onChange={() => {}} error="This address is not complete." />
      <TextField label="Notes" value={notes} onChange={setNotes} multiline help="Only you can see them." />
      <PasswordField label="Password" value={password} onChange={setPassword} />
      <MusicalKeyField label="Key" value={key} onChange={setKey} placeholder="C" />
      <Row>
        <EntryField
          label="Duration"
          value={durations.at(-1)!}
          rules={durationEntry}
          onCommit={(duration) => setDurations([...durations, duration])}
          digits={6}
        />
        <EntryField
          label="Lead time"
          value={count}
          rules={countEntry}
          onCommit={setCount}
          digits={3}
          unit="s"
        />
        <EntryField
          label="End"
          value={end}
          rules={loopEnd}
          onCommit={setEnd}
          digits={7}
          placeholder="0:00.0"
        />
        <EntryField label="Channel" value={midi} rules={channel} onCommit={setMidi} digits={2} disabled />
      </Row>
      <CountInTempoRow tempo={tempo} onChange={setTempo} />
      <CountInClicksRow
        enabled={countIn}
        clicks={clicks}
        onEnabledChange={setCountIn}
        onClicksChange={setClicks}
      />
      <MetronomeBpmField bpm={bpm} onChange={setBpm} beat={0} />
      <output data-testid="durations">{durations.join(' ')}</output>
      <output data-testid="values">{JSON.stringify({ key, count, end, tempo, clicks, bpm })}</output>
    </>
  )
}
