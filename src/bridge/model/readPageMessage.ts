import type { PageMessage } from './protocol.ts'

const mostArguments = 100

/** Returns nothing when the text is no message of a page. */
export function readPageMessage(text: string): PageMessage | undefined {
  try {
    const message = JSON.parse(text)
    return isPageMessage(message) ? message : undefined
  } catch {
    return undefined
  }
}

function isPageMessage(
  message: Record<string, unknown> | null,
): message is PageMessage & Record<string, unknown> {
  switch (message?.type) {
    case 'call':
    case 'watch':
      return Number.isInteger(message.id) && typeof message.path === 'string' && isArguments(message.args)
    case 'unwatch':
    case 'taken':
    case 'answer':
      return Number.isInteger(message.id)
    default:
      return message?.type === 'front'
  }
}

/** By their places: a name such as "length" would make a list of any size of them. */
const isArguments = (args: unknown): boolean =>
  typeof args === 'object' &&
  args !== null &&
  Object.keys(args).every((place) => /^\d{1,3}$/.test(place) && Number(place) < mostArguments)
