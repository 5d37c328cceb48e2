/** Keeps what was worked out, by a text that says all it was made of; forgets everything when there is too much. */
export function createMemory<Value>(most = 256): (key: string, make: () => Value) => Value {
  const known = new Map<string, Value>()
  return (key, make) => {
    const earlier = known.get(key)
    if (earlier !== undefined) return earlier
    const value = make()
    if (known.size >= most) known.clear()
    known.set(key, value)
    return value
  }
}
