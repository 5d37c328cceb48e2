import { cloneElement, type ReactElement } from 'react'

type Attributes = {
  'data-tooltip'?: string | undefined
  'aria-label'?: string | undefined
  'aria-description'?: string | undefined
}

type Props = {
  /** Without a text there is no tooltip. Blank lines part paragraphs. */
  text: string | undefined
  /** The control that is explained. It must hand on the attributes that it does not know. */
  children: ReactElement<Attributes>
}

/** Explains a control. TooltipHost shows the text, so that a long list of buttons pays nothing for theirs. */
export function Tooltip({ text, children }: Props) {
  if (!text) return children
  // A tooltip that only repeats the name of a button need not be read aloud twice.
  const isName = text.startsWith(children.props['aria-label'] ?? '\n')
  return cloneElement(children, { 'data-tooltip': text, ...(!isName && { 'aria-description': text }) })
}
