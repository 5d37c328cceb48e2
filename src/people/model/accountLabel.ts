/** Tells two musicians of one name apart. */
export function accountLabel(name: string, email: string | null): string {
  const address = email?.trim() ?? ''
  return address && address !== name ? `${name} <${address}>` : name
}
