const protocols: readonly (string | undefined)[] = ['https:', 'http:', 'mailto:']

/** Where a text that somebody sent may lead: to the web or to a mail, and nowhere in this window or computer. */
export function externalAddress(text: string | null | undefined): string | undefined {
  const address = URL.parse(text?.trim() ?? '')
  return protocols.includes(address?.protocol) ? address?.href : undefined
}
