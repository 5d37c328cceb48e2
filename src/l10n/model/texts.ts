import type { catalogue } from './catalogue/catalogue.ts'
import type { countedTexts } from './catalogue/countedTexts.ts'

/** A text as the catalogue and the translations name it: 'Dark theme', or with its role 'Reset|tuner'. */
export type TextKey = (typeof catalogue)[number] | keyof typeof countedTexts

type Roles = {
  [Key in TextKey as Key extends `${infer Text}|${string}`
    ? Text
    : Key]: Key extends `${string}|${infer Role}` ? Role : never
}

/** An English text without its role. */
export type Text = keyof Roles

type Placeholder<Text extends string> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never

type Values<Name extends string> = { readonly [N in Name]: N extends 'count' ? number : string | number }

/** What a text asks for besides itself: its role when several messages share it, and the values of its placeholders. */
export type TextArguments<T extends Text> = [
  ...([Roles[T]] extends [never] ? [] : [role: Roles[T]]),
  ...([Placeholder<T>] extends [never] ? [] : [values: Values<Placeholder<T>>]),
]
