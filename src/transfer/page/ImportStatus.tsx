import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import css from './ImportStatus.module.css'
import { useImporter } from './useImporter.ts'

/** How far an import has come, over the lower edge of the window. */
export function ImportStatus() {
  const t = useMessages()
  const progress = useValue(useImporter().importProgress)
  if (!progress) return null
  const { done, total, cancel } = progress
  return (
    <div className={css.status}>
      <Spinner />
      <div className={css.text}>
        <div className={css.words}>
          <span role="status">{t('Importing...')}</span>
          {total && <span>{`${done} / ${total}`}</span>}
        </div>
        {total && <progress className={css.bar} aria-label={t('Importing...')} value={done} max={total} />}
      </div>
      <Button look="quiet" onClick={cancel}>
        {t('Cancel')}
      </Button>
    </div>
  )
}
