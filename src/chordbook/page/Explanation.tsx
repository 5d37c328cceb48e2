/*
 * Folds an explanatory text away under a question, using the browser's own details element, which
 * opens and closes without any state kept here.
 */
import Info from 'lucide-react/icons/info'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './Harmony.module.css'

/** For those who wonder what they see. */
export function Explanation({ children }: { readonly children: ReactNode }) {
  const t = useMessages()
  return (
    <details className={css.explanation}>
      <summary>
        <Info />
        {t('What is this?')}
      </summary>
      <p>{children}</p>
    </details>
  )
}
