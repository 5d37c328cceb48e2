import { globSync, readFileSync } from 'node:fs'
import { parseSync } from 'vite'
import { keys, textOf } from './translationFaults.ts'

/** Where the app says a text, and as what: `<Button title>`, `confirm({ message })`. */
export interface TextUse {
  readonly file: string
  readonly line: number
  readonly place: string
}

interface Node {
  readonly type: string
  readonly start: number
  // biome-ignore lint/suspicious/noExplicitAny: what a node holds depends on its type.
  readonly [name: string]: any
}

interface Saying extends TextUse {
  readonly text: string
  /** undefined where the text stands in a table, and another line says it. */
  readonly role: string | undefined
}

const texts = new Set(keys.map(textOf))

/** Every text of the catalogue with the places that say it. English texts are their own keys, so the source has them. */
export function findTextUses(): ReadonlyMap<string, readonly TextUse[]> {
  const files = globSync('src/**/*.{ts,tsx}', { exclude: ['**/*.test.*', 'src/l10n/model/**'] })
  const rolesOfTables = new Set<string>()
  const sayings = Map.groupBy(
    files.sort().flatMap((file) => readSayings(file, rolesOfTables)),
    ({ text }) => text,
  )
  return new Map(
    keys.map((key) => {
      const [text = '', role = ''] = key.split('|')
      const isSaid = (saying: Saying) =>
        saying.role === role || (!saying.role && (!role || rolesOfTables.has(role)))
      return [key, (sayings.get(text) ?? []).filter(isSaid)]
    }),
  )
}

function readSayings(file: string, rolesOfTables: Set<string>): Saying[] {
  const source = readFileSync(file, 'utf8')
  const sayings: Saying[] = []
  visit(parseSync(file, source).program as unknown as Node, [])
  return sayings

  function visit(node: Node, above: readonly Node[]): void {
    const text = literalOf(node)
    if (text !== undefined) {
      const [withoutRole = '', role] = text.split('|')
      if (texts.has(withoutRole)) {
        const line = source.slice(0, node.start).split('\n').length
        const place = placeOf(above)
        sayings.push({ text: withoutRole, role: role ?? roleOf(node, above), file, line, place })
      }
      return
    }
    if (isMessageCall(node)) {
      const [first, second] = node.arguments
      if (literalOf(first) === undefined && literalOf(second)) rolesOfTables.add(literalOf(second)!)
    }
    const inside = [...above, node]
    for (const value of Object.values(node)) {
      for (const child of Array.isArray(value) ? value : [value]) {
        if (typeof child?.type === 'string') visit(child, inside)
      }
    }
  }
}

function literalOf(node: Node | undefined): string | undefined {
  if (node?.type === 'Literal' && typeof node.value === 'string') return node.value
  if (node?.type !== 'TemplateLiteral' || node.quasis.length > 1) return undefined
  return node.quasis[0].value.cooked
}

/** `t('Reset', 'tuner')`, as well as `messages.value('Reset', 'tuner')` and `messages.peek()('Reset', 'tuner')`. */
function isMessageCall({ type, callee }: Node): boolean {
  if (type !== 'CallExpression') return false
  const called = callee.type === 'CallExpression' ? callee.callee : callee
  return /^(t|value|peek|english)$/.test(called.name ?? called.property?.name)
}

/** The role with which a text is said; '' without one. */
function roleOf(text: Node, above: readonly Node[]): string | undefined {
  const call = above.findLast(
    ({ type }) => !/^(Conditional|Logical|Parenthesized|TSAs)Expression$/.test(type),
  )
  if (!call || !isMessageCall(call)) return undefined
  const [first, second] = call.arguments as Node[]
  return second && text.start >= first!.start ? (literalOf(second) ?? '') : ''
}

const pieces: Record<string, (node: Node) => string | undefined> = {
  JSXElement: ({ openingElement }) => `<${openingElement.name.name ?? openingElement.name.property?.name}>`,
  JSXAttribute: ({ name }) => name.name,
  Property: ({ key }) => key.name ?? String(key.value),
  CallExpression: (node) =>
    isMessageCall(node) ? undefined : `${node.callee.name ?? node.callee.property?.name}()`,
  VariableDeclarator: ({ id }) => id.name,
  FunctionDeclaration: ({ id }) => id?.name,
}

/** The nearest names around a text, from the outside: `<Button> title`. */
function placeOf(above: readonly Node[]): string {
  const names = above.flatMap((node) => pieces[node.type]?.(node) ?? [])
  const element = names.findLastIndex((name) => name.startsWith('<'))
  return names.slice(Math.max(element, names.length - 3)).join(' ')
}
