/*
 * Stores mails as .eml files and reads them back. Writer and reader share one layout: a head, a
 * blank line, the text, a blank line and the link, so a change to one needs the same change in the
 * other.
 */
import { randomUUID } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export interface Mail {
  readonly to: string
  readonly subject: string
  readonly text: string
  readonly link: string
}

/** Nobody delivers the mails of a server that is on one computer only: they are files, which any mail program opens. */
export function writeMail(folder: string, { to, subject, text, link }: Mail): void {
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  const sent = new Date()
  // The empty entries become the blank lines at which readMails splits.
  const lines = [
    `Date: ${sent.toUTCString()}`,
    'From: Versaloom on this computer <versaloom@localhost>',
    `To: ${to}`,
    `Subject: ${subject}`,
    'MIME-Version: 1.0',
    'Content-Type: text/plain; charset=utf-8',
    '',
    text,
    '',
    link,
    '',
  ]
  // The time comes first so that names sort by age; its colons go because Windows forbids them:
  // 10:20:30.123Z becomes 10-20-30.123Z. The random part keeps mails of the same millisecond
  // apart.
  const name = `${sent.toISOString().replaceAll(':', '-')} ${randomUUID().slice(0, 8)}.eml`
  writeFileSync(join(folder, name), lines.join('\r\n'), { mode: 0o600 })
}

/** Newest first. */
export function readMails(folder: string): (Mail & { readonly sent: Date })[] {
  return listMails(folder).map((name) => {
    // The last part is the link and all before it is text, so a text with blank lines of its own
    // survives: parts A, B and link give "A\n\nB".
    const [head = '', ...rest] = readFileSync(join(folder, name), 'utf8').split('\r\n\r\n')
    const header = (title: string) => new RegExp(`^${title}: (.*)$`, 'm').exec(head)?.[1]?.trim() ?? ''
    return {
      to: header('To'),
      subject: header('Subject'),
      sent: new Date(header('Date')),
      text: rest.slice(0, -1).join('\n\n'),
      link: rest.at(-1)?.trim() ?? '',
    }
  })
}

function listMails(folder: string): string[] {
  try {
    return readdirSync(folder)
      .filter((name) => name.endsWith('.eml'))
      .sort()
      .reverse()
  } catch (error) {
    // Nothing was sent yet.
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return []
    throw error
  }
}
