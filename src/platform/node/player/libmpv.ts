/*
 * Binds libmpv through koffi and wraps one player handle in functions that take and return plain
 * values. Opening finds the library, looks up its functions, creates the handle, sets the options
 * and only then initializes it. From there commands and properties are called directly, while
 * `listen` fetches events one after the other and turns their structs into `LibmpvEvent` objects.
 * Error codes from commands and setters become exceptions that say what was attempted.
 */
import koffi from 'koffi'
import { missingPlayer } from '../../player.ts'

/** The versions that the functions below mean the same in. */
const libraryNames = ['libmpv.so.2', 'libmpv.so.1', 'libmpv.2.dylib', 'libmpv-2.dll']

/** Numbers of the library's own interface. */
const formats = { flag: 3, number: 5 } as const
/**
 * Other events are skipped by `readEvent`, so a new one needs its number here and a case there.
 */
const events = { log: 2, startFile: 6, endFile: 7, playbackRestart: 21, propertyChange: 22 }

class MissingPlayerError extends Error {
  override name = missingPlayer
  override message = 'libmpv is not installed'
}

export type LibmpvEvent =
  | { readonly type: 'log'; readonly prefix: string; readonly level: string; readonly text: string }
  | { readonly type: 'playbackRestart' }
  | { readonly type: 'startFile'; readonly file: number }
  | { readonly type: 'endFile'; readonly file: number; readonly error: string }
  | { readonly type: 'property'; readonly name: string; readonly value: unknown }

// Order and types of the fields must match the C structs, because they are read by their offset in
// memory. Fields after the last one needed can be left out: the library allocates these structs,
// and they are only decoded here.
koffi.struct('mpv_event', { id: 'int', error: 'int', userdata: 'uint64_t', data: 'void *' })
koffi.struct('mpv_event_property', { name: 'const char *', format: 'int', data: 'void *' })
koffi.struct('mpv_event_start_file', { file: 'int64_t' })
koffi.struct('mpv_event_end_file', { reason: 'int', error: 'int', file: 'int64_t' })
koffi.struct('mpv_event_log_message', { prefix: 'const char *', level: 'const char *', text: 'const char *' })

/**
 * The first name that loads wins. If none does, the error carries the name from `missingPlayer`,
 * by which others can tell this case from a file that fails to play.
 */
function openLibrary() {
  for (const name of libraryNames)
    try {
      return koffi.load(name)
    } catch {}
  throw new MissingPlayerError()
}

/** The few functions of libmpv that play a file, with values in place of pointers. */
export function openLibmpv(options: Readonly<Record<string, string>>, logLevel: string) {
  // All functions are looked up before a handle is created, so a library that lacks one fails
  // while there is nothing to destroy.
  const library = openLibrary()
  const create = library.func('void *mpv_create()')
  const initialize = library.func('int mpv_initialize(void *handle)')
  const setOption = library.func(
    'int mpv_set_option_string(void *handle, const char *name, const char *value)',
  )
  const errorString = library.func('const char *mpv_error_string(int error)')
  const command = library.func('int mpv_command(void *handle, const char **arguments)')
  const setProperty = library.func(
    'int mpv_set_property_string(void *handle, const char *name, const char *value)',
  )
  const getProperty = library.func(
    'int mpv_get_property(void *handle, const char *name, int format, _Out_ double *value)',
  )
  // The library allocates the text it returns. koffi copies it into a string and then calls
  // `mpv_free`; with plain `str` each read would leak.
  const ownText = koffi.disposable('str', library.func('void mpv_free(void *data)'))
  const getText = library.func('mpv_get_property_string', ownText, ['void *', 'str'])
  const observe = library.func(
    'int mpv_observe_property(void *handle, uint64_t id, const char *name, int format)',
  )
  const requestLog = library.func('int mpv_request_log_messages(void *handle, const char *level)')
  const waitEvent = library.func('mpv_event *mpv_wait_event(void *handle, double timeout)')

  const destroy = library.func('void mpv_terminate_destroy(void *handle)')

  // libmpv reports errors as negative numbers; zero and above mean success.
  const check = (error: number, what: string): void => {
    if (error < 0) throw new Error(`${what}: ${errorString(error)}`)
  }

  const handle = create()
  if (!handle) throw new Error('libmpv could not start')
  // Before `initialize`, because some options are only heeded until then.
  for (const [name, value] of Object.entries(options)) check(setOption(handle, name, value), name)
  check(initialize(handle), 'initialize')
  check(requestLog(handle, logLevel), 'log')

  const readProperty = (data: unknown): LibmpvEvent => {
    const { name, format, data: value } = koffi.decode(data, 'mpv_event_property')
    // A property that has no value at the moment comes with another format and no data to decode.
    // It finds no reader here, and its value is undefined.
    const read = {
      [formats.flag]: () => koffi.decode(value, 'int') === 1,
      [formats.number]: () => koffi.decode(value, 'double'),
    }[format as number]
    return { type: 'property', name, value: read?.() }
  }

  const readEvent = (pointer: unknown): LibmpvEvent | undefined => {
    // The event and what it points to belong to the library and last only until the next wait on
    // this handle, so everything needed is copied out here.
    const { id, data } = koffi.decode(pointer, 'mpv_event')
    switch (id) {
      case events.log:
        return { type: 'log', ...koffi.decode(data, 'mpv_event_log_message') }
      case events.startFile:
        // koffi may return a 64-bit integer as a bigint, which would never be `===` to the ids
        // that `number` returns.
        return { type: 'startFile', file: Number(koffi.decode(data, 'mpv_event_start_file').file) }
      case events.endFile: {
        const { error, file } = koffi.decode(data, 'mpv_event_end_file')
        // The error is 0 when a file ended without one, for example because it was stopped, and
        // the text is then empty.
        return { type: 'endFile', file: Number(file), error: error ? errorString(error) : '' }
      }
      case events.playbackRestart:
        return { type: 'playbackRestart' }
      case events.propertyChange:
        return readProperty(data)
      default:
        return undefined
    }
  }

  return {
    // The null marks the end of the list for C: `command('seek', '2', 'absolute', 'exact')` passes
    // five entries. Without it the library would read on past the last word.
    command: (...words: string[]): void => check(command(handle, [...words, null]), words.join(' ')),
    set: (name: string, value: string | number): void =>
      check(setProperty(handle, name, String(value)), `${name} = ${value}`),
    /** A number that is known now. */
    number: (name: string): number | undefined => {
      // Stands for the `double *` that the library writes to. A property that is unavailable, such
      // as the duration with no file open, gives a negative result and so undefined.
      const value = [0]
      return getProperty(handle, name, formats.number, value) < 0 ? undefined : value[0]
    },
    text: (name: string): string | null => getText(handle, name),
    // Changes are told apart by the name they carry, so all share the id 0.
    observe: (name: string, format: keyof typeof formats): void =>
      check(observe(handle, 0n, name, formats[format]), name),

    /**
     * Waits on a thread of its own. The library could call back instead, but does so while it holds what Node.js waits
     * for. A listener that returns "done" hears no more.
     */
    listen: (listener: (event: LibmpvEvent) => unknown): void => {
      // -1 waits without limit. The next wait begins only after the listener has returned, which
      // keeps events in order, never has two waits on one handle, and leaves the event's memory
      // valid while it is read.
      const next = () =>
        waitEvent.async(handle, -1, (fault: unknown, pointer: unknown) => {
          if (fault) throw fault
          const event = readEvent(pointer)
          if (!event || listener(event) !== 'done') next()
        })
      next()
    },
    /** Only when nobody listens any more: the library waits for its own events. */
    close: (): void => destroy(handle),
  }
}
