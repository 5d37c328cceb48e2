import ReactMarkdown, { type Components } from 'react-markdown'
import remarkGfm from 'remark-gfm'
import { externalAddress } from '../model/externalAddress.ts'
import { flattenQuotes } from '../model/flattenQuotes.ts'
import css from './Markdown.module.css'

type Props = {
  children: string
  /**
   * Draws what a text of our own needs drawn otherwise. Otherwise links lead to the web or to a mail, and pictures are left out:
   * they would be fetched from wherever the text says.
   */
  components?: Pick<Components, 'a' | 'img' | 'strong'>
}

const ofStrangers: Components = {
  a: ({ href = '', children }) => <OutsideLink href={href}>{children}</OutsideLink>,
  img: () => null,
}

/** A text with headings, lists and tables. Its HTML is left out. Load it lazily: few screens need it. */
export const Markdown = ({ children, components }: Props) => (
  <div className={css.text}>
    <ReactMarkdown remarkPlugins={[remarkGfm]} components={{ ...ofStrangers, ...components }}>
      {flattenQuotes(children)}
    </ReactMarkdown>
  </div>
)

export const OutsideLink = ({ href, children }: { href: string; children?: React.ReactNode }) =>
  externalAddress(href) ? (
    <a href={href} target="_blank" rel="noreferrer">
      {children}
    </a>
  ) : (
    children
  )
