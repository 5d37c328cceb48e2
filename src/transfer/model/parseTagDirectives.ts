import { distinctTagNames } from '../../library/model/tagNames.ts'

/** The tags that a text names for its song, each once, as it is first spelled. Other directives may stand before them. */
export function parseTagDirectives(text: string): string[] {
  return distinctTagNames(
    text
      .matchAll(/^(?:[ \t]*\{[^}\n]*\})+/gm)
      .flatMap(([directives]) => directives.matchAll(/\{[ \t]*tag[ \t]*:([^}]*)\}/gi))
      .flatMap(([, value]) => value!.split(/[,;]/)),
  )
}
