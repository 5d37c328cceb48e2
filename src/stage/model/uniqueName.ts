/** "New scene", then "New scene 2": whoever makes several must tell them apart. */
export function uniqueName(wanted: string, taken: readonly string[]): string {
  const known = new Set(taken.map((name) => name.trim().toLowerCase()))
  let name = wanted.trim()
  for (let count = 2; known.has(name.toLowerCase()); count++) name = `${wanted.trim()} ${count}`
  return name
}
