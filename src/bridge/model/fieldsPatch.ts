export type Fields = Readonly<Record<string, unknown>>

/** How one record becomes the next: a song that got a star need not send its text again. */
export interface FieldsPatch {
  readonly changed: Fields
  readonly gone?: readonly string[]
}

/** Fields are the same when they are the same object. */
export function diffFields(previous: Fields, next: Fields): FieldsPatch {
  const changed: Record<string, unknown> = {}
  for (const name in next) if (next[name] !== previous[name]) changed[name] = next[name]
  // JSON has no `undefined`: such a field does not arrive.
  const gone = Object.keys(previous).filter(
    (name) => next[name] === undefined && previous[name] !== undefined,
  )
  return { changed, ...(gone.length > 0 && { gone }) }
}

export function patchFields(previous: Fields, { changed, gone = [] }: FieldsPatch): Fields {
  const next: Record<string, unknown> = { ...previous, ...changed }
  for (const name of gone) delete next[name]
  return next
}
