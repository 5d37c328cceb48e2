import { memo } from 'react'
import type { Components } from 'react-markdown'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Markdown, OutsideLink } from '../../ui/page/Markdown.tsx'
import css from './HelpPage.module.css'

type Props = {
  /** In Markdown. */
  text: string
  /** A link to another page was pressed. */
  onOpen(topicId: string): void
}

/** Pages name each other by their files, so that their links work wherever they are read. */
const otherPage = /^([\w-]+)\.md$/

/** Drawn once for each text: the marks of a search hold on to what stands there. */
export const HelpPage = memo(({ text, onOpen }: Props) => {
  const t = useMessages()
  const components: Pick<Components, 'a' | 'img' | 'strong'> = {
    a: ({ href = '', children }) => {
      const id = otherPage.exec(href)?.[1]
      return id ? (
        <button type="button" className={css.link} onClick={() => onOpen(id)}>
          {children}
        </button>
      ) : (
        <OutsideLink href={href}>{children}</OutsideLink>
      )
    },
    // What stands in bold is the name of a control.
    strong: ({ children }) => <strong>{t.nameOfControl(String(children))}</strong>,
    img: ({ src, alt }) => <HelpPicture path={String(src)} caption={alt} />,
  }
  return <Markdown components={components}>{text}</Markdown>
})

function HelpPicture({ path, caption }: { path: string; caption: string | undefined }) {
  const address = useValue(useCore().help.helpPicture, path)
  if (!address) return null
  return (
    <span className={css.picture}>
      <img src={address} alt="" />
      {caption && <span className={css.caption}>{caption}</span>}
    </span>
  )
}
