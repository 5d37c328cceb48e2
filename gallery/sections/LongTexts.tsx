/*
 * Puts long German and Russian wording into many controls, to show how labels, buttons and rows
 * cope when the text needs much room. The same component is drawn once for each language, and
 * every visible text comes from the set it is given. Only the choice can be changed; the other
 * handlers do nothing, so the switch stays on and the slider stays at its value.
 */
import Languages from 'lucide-react/icons/languages'
import Trash2 from 'lucide-react/icons/trash-2'
import { useState } from 'react'
import { ActionCard } from '../../src/ui/page/ActionCard.tsx'
import { Banner } from '../../src/ui/page/Banner.tsx'
import { Button } from '../../src/ui/page/Button.tsx'
import { Chip } from '../../src/ui/page/Chip.tsx'
import { CollapsibleSection } from '../../src/ui/page/CollapsibleSection.tsx'
import { EmptyStatePanel } from '../../src/ui/page/EmptyStatePanel.tsx'
import { FieldPair } from '../../src/ui/page/FieldPair.tsx'
import { ListRow } from '../../src/ui/page/ListRow.tsx'
import { SegmentedChoice } from '../../src/ui/page/SegmentedChoice.tsx'
import { Select } from '../../src/ui/page/Select.tsx'
import { SettingRow } from '../../src/ui/page/SettingRow.tsx'
import { SwitchRow } from '../../src/ui/page/SwitchRow.tsx'
import { TextField } from '../../src/ui/page/TextField.tsx'
import { Toolbar } from '../../src/ui/page/Toolbar.tsx'
import { UnitSliderField } from '../../src/ui/page/UnitSliderField.tsx'
import { Row } from '../Row.tsx'

/**
 * Mixes a single word without a space, which can only be broken inside, with sentences that can
 * wrap between words. A further language needs the same five entries.
 */
const german = {
  setting: 'Bildlaufgeschwindigkeit',
  sentence: 'Akkorddiagramme unter dem Liedtext anzeigen',
  choices: ['Griffdiagramme', 'Klaviertastatur', 'Keine'],
  action: 'Bühnenlichteinstellungen wiederherstellen',
  short: 'Zurücksetzen',
}
/**
 * The type is taken from the German set, so the compiler reports an entry that is missing or
 * misspelt here.
 */
const russian: typeof german = {
  setting: 'Скорость автопрокрутки',
  sentence: 'Показывать аккордовые диаграммы под текстом песни',
  choices: ['Аппликатура', 'Клавиатура', 'Нет'],
  action: 'Восстановить настройки сценического освещения',
  short: 'Восстановить',
}

/**
 * The short text is the key, so it has to differ between the languages. Each set gets a component
 * of its own, and a choice made in one leaves the other alone.
 */
export function LongTexts() {
  return [german, russian].map((texts) => <Texts key={texts.short} {...texts} />)
}

/**
 * Some texts appear in several roles: the action, for instance, is a help text, a detail and the
 * label of a button, so one long wording tries out several layouts.
 */
function Texts({ setting, sentence, choices, action, short }: typeof german) {
  // Shared by the segmented choice, the select and the summary of the collapsible section; a
  // change in one shows in all three. It starts with the first entry, so choices must not be
  // empty.
  const [choice, setChoice] = useState(choices[0]!)
  // The visible word is also the value, so the words within one language have to differ, and the
  // summary can show the stored value as it is.
  const options = choices.map((value) => ({ value, label: value }))
  return (
    <>
      <SwitchRow label={sentence} help={action} checked onChange={() => {}} />
      <SettingRow label={setting}>
        <UnitSliderField
          label={setting}
          kind="percent"
          minimum={0.5}
          maximum={4}
          value={1}
          onChange={() => {}}
        />
      </SettingRow>
      <SettingRow label={sentence} help={action}>
        <SegmentedChoice label={sentence} options={options} value={choice} onChange={setChoice} />
      </SettingRow>
      <SettingRow label={setting}>
        <Select label={setting} options={options} value={choice} onChange={setChoice} />
      </SettingRow>
      <FieldPair>
        <TextField label={setting} value="" onChange={() => {}} />
        <TextField label={short} value="" onChange={() => {}} />
      </FieldPair>
      <CollapsibleSection title={sentence} summary={choice}>
        <Row>
          <Button look="primary" icon={Trash2}>
            {action}
          </Button>
          <Button>{short}</Button>
          <Chip icon={Languages} selected onPress={() => {}}>
            {sentence}
          </Chip>
        </Row>
      </CollapsibleSection>
      <ListRow icon={Languages} title={sentence} detail={action} trailing={short} onPress={() => {}} />
      <Toolbar start={setting}>
        <Button look="quiet">{short}</Button>
      </Toolbar>
      <ActionCard title={setting} description={sentence} buttonLabel={short} onPress={() => {}} />
      <Banner tone="warning" icon={Languages} actions={<Button look="quiet">{short}</Button>}>
        {sentence}
      </Banner>
      <EmptyStatePanel icon={Languages} title={setting} message={sentence}>
        <Button>{action}</Button>
      </EmptyStatePanel>
    </>
  )
}
