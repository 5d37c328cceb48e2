type Operation = (...input: never[]) => unknown

type Late<Operations extends Record<keyof Operations, Operation>> = {
  readonly [Name in keyof Operations]: (
    ...input: Parameters<Operations[Name]>
  ) => Promise<Awaited<ReturnType<Operations[Name]>>>
}

/** What pages can ask for, loaded with the first question. `call` runs each, and can say in the log how it ended. */
export function lateOperations<Operations extends Record<keyof Operations, Operation>>(
  names: Readonly<Record<keyof Operations, unknown>>,
  load: () => Promise<Operations>,
  call: <Result>(name: keyof Operations, run: () => Promise<Result>) => Promise<Result>,
): Late<Operations> {
  const late =
    (name: keyof Operations) =>
    (...input: never[]) =>
      call(name, async () => (await load())[name](...input))
  return Object.fromEntries(
    Object.keys(names).map((name) => [name, late(name as keyof Operations)]),
  ) as unknown as Late<Operations>
}
