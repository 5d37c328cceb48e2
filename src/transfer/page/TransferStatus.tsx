/*
 * Draws a spinner with a label, a count and bar when the total is known, and a cancel button when
 * there is something to call.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import css from './TransferStatus.module.css'

type Props = {
  label: string
  done: number
  /**
   * Left out and 0 are treated alike: neither count nor bar is drawn. With 3 of 10 the count reads
   * "3 / 10".
   */
  total?: number
  onCancel?(): void
}

/** How far an import or export has come, over the lower edge of the window. */
export function TransferStatus({ label, done, total, onCancel }: Props) {
  const t = useMessages()
  return (
    <div className={css.status}>
      <Spinner />
      <div className={css.text}>
        <div className={css.words}>
          <span role="status">{label}</span>
          {total ? <span>{`${done} / ${total}`}</span> : null}
        </div>
        {total ? <progress className={css.bar} aria-label={label} value={done} max={total} /> : null}
      </div>
      {onCancel && (
        <Button look="quiet" onClick={onCancel}>
          {t('Cancel')}
        </Button>
      )}
    </div>
  )
}
