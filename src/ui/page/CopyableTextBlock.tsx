import Check from 'lucide-react/icons/check'
import Copy from 'lucide-react/icons/copy'
import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import css from './CopyableTextBlock.module.css'

type Props = {
  text: string
  /** "Copy code" */
  copyLabel: string
  /** For a code that is read out to somebody, or shown from hand to hand. */
  large?: boolean
}

/** A code, a key or a path that people carry elsewhere. */
export function CopyableTextBlock({ text, copyLabel, large }: Props) {
  const t = useMessages()
  const [copied, setCopied] = useState(false)

  useEffect(() => {
    if (!copied) return
    const timer = setTimeout(() => setCopied(false), 2000)
    return () => clearTimeout(timer)
  }, [copied])

  const copy = async () => {
    await navigator.clipboard.writeText(text)
    setCopied(true)
  }
  return (
    <div className={css.box} data-large={large || undefined}>
      <code className={css.text}>{text}</code>
      <Button look="quiet" icon={copied ? Check : Copy} onClick={copy}>
        {copied ? t('Copied') : copyLabel}
      </Button>
    </div>
  )
}
