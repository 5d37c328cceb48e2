import { Markdown } from '../../ui/page/Markdown.tsx'

const texts = import.meta.glob<string>('../../../site/legal/*.md', {
  query: '?raw',
  import: 'default',
  eager: true,
})

export type LegalTextName = 'licence' | 'privacy' | 'terms-of-use' | 'sounds'

/** In English: in other languages they would not be the same. Load it lazily. */
export const LegalText = ({ name }: { name: LegalTextName }) => (
  <div lang="en">
    <Markdown>{texts[`../../../site/legal/${name}.md`]!}</Markdown>
  </div>
)
