/*
 * Joins each manifest entry with the raw Markdown file named after its id. The manifest sets the
 * order.
 */
import manifest from '../../../site/help/en/manifest.json'
import type { HelpTopic } from '../model/helpTopic.ts'

const texts = import.meta.glob<string>('../../../site/help/en/*.md', {
  query: '?raw',
  import: 'default',
  eager: true,
})

export const topics: readonly HelpTopic[] = manifest.topics.map((topic) => ({
  ...topic,
  text: texts[`../../../site/help/en/${topic.id}.md`]!,
}))
