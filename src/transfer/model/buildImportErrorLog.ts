/*
 * Turns the outcomes of an import into a text log and a dated file name.
 */
import { english } from '../../l10n/model/messages.ts'
import { type ImportOutcome, importProblemMessage } from './importProblem.ts'

/** `time` is local: "2025-03-07 18:04:05.123". */
export function buildImportErrorLog(outcomes: readonly ImportOutcome[], time: string) {
  const lines = outcomes.flatMap(({ path, problem }) => [
    path,
    `  → ${importProblemMessage(english, problem)}`,
    '',
  ])
  // The first ten characters of `time` are the day; the last empty string ends the text with a
  // line break.
  return {
    name: `import_errors_${time.slice(0, 10)}.txt`,
    text: ['Versaloom — Import Error Log', `Generated: ${time}`, '─'.repeat(60), ...lines, ''].join('\n'),
  }
}
