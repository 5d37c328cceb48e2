/*
 * Lets the user choose the paper size and its orientation. Both controls show the options passed
 * in and keep no copy, so a choice becomes visible only once the parent has taken the change and
 * rendered again. Each change carries just the one field that was touched, which leaves the other
 * options to the parent.
 */
import RectangleHorizontal from 'lucide-react/icons/rectangle-horizontal'
import RectangleVertical from 'lucide-react/icons/rectangle-vertical'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { type PrintExportOptions, type PrintOptionChanges, paperSizes } from '../model/printExportOptions.ts'
import css from './PaperOptions.module.css'

/**
 * Looked up with each entry of paperSizes, so a size added there needs a name here too.
 */
const paperNames = { a4: 'A4', letter: 'US Letter', legal: 'US Legal' }

type Props = {
  options: PrintExportOptions
  onChange(changes: PrintOptionChanges): void
}

export function PaperOptions({ options: { paperSize, printLandscape }, onChange }: Props) {
  const t = useMessages()
  return (
    <>
      <div className={css.paper}>
        <Select
          label={t('Paper size')}
          value={paperSize}
          options={paperSizes.map((value) => ({ value, label: paperNames[value] }))}
          onChange={(paperSize) => onChange({ paperSize })}
        />
      </div>
      <SegmentedChoice
        label={`${t('Portrait')} / ${t('Landscape')}`}
        value={printLandscape}
        options={[
          { value: false, label: t('Portrait'), icon: RectangleVertical },
          { value: true, label: t('Landscape'), icon: RectangleHorizontal },
        ]}
        onChange={(printLandscape) => onChange({ printLandscape })}
      />
    </>
  )
}
