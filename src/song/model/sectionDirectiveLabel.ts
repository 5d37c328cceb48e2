import type { ChordProSectionType } from './chordProDocument.ts'

/** The label in a section's directive: {soc: Refrain}, {soc Refrain} or {soc label="Refrain"}. */
export function sectionDirectiveLabel(
  section: ChordProSectionType,
  name: string,
  body: string,
): string | null {
  const value = directiveValueAfterColon(body)
  if (section === 'grid') return gridShapeAttribute(body) ?? (value || null)
  const label = /\blabel\s*=\s*"([^"]*)"/i.exec(body)?.[1] ?? value ?? body.slice(name.length)
  return label.trim() || null
}

/** What a block of the musician's own is called when it has no other label: "Guitar solo" for guitar_solo. */
export function customBlockLabel(name: string): string | null {
  if (name === 'block') return null
  return name.charAt(0).toUpperCase() + name.slice(1).replaceAll('_', ' ')
}

/** What a grid says of itself is its shape, such as "4x4"; an empty one counts. */
const gridShapeAttribute = (body: string) =>
  (/shape\s*=\s*"([^"]*)"/i.exec(body) ?? /label\s*=\s*"([^"]*)"/i.exec(body))?.[1]

function directiveValueAfterColon(body: string): string | undefined {
  const colon = body.indexOf(':')
  return colon < 0 ? undefined : body.slice(colon + 1).trim()
}
