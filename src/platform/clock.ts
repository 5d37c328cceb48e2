/** Ends what it was given for. Calling it again does nothing. */
export type Release = () => void

/** Time comes from here, so that a test can move it by hand. All lengths are in milliseconds. */
export interface Clock {
  /** Milliseconds since 1970, as the system's clock says; it can jump. */
  now(): number
  /** Milliseconds since some fixed moment; it never jumps. */
  steady(): number
  after(delay: number, callback: () => void): Release
  every(interval: number, callback: () => void): Release
}

/** Begins the next interval before the callback runs, so that the callback can end it. */
export const everyWith =
  (after: Clock['after']): Clock['every'] =>
  (interval, callback) => {
    let release: Release = () => {}
    const next = () => {
      release = after(interval, () => {
        next()
        callback()
      })
    }
    next()
    return () => release()
  }
