/*
 * Binds a labelled select to one preference: usePreference supplies the current value, and a
 * choice goes back through changePreferences as a change with that single name.
 */
import type { ReactNode } from 'react'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import type { PreferenceName, UiPreferences } from '../model/uiPreferences.ts'
import { usePagePreferences, usePreference } from './usePreference.ts'

/**
 * Names whose values are not plain strings or numbers turn into never and drop out of the union,
 * which also excludes those that may be null.
 */
type ChosenPreference = {
  [Name in PreferenceName]: UiPreferences[Name] extends string | number ? Name : never
}[PreferenceName]

/**
 * Name ties the options to the value type of that very preference, so an option it cannot hold
 * fails to compile.
 */
type Props<Name extends ChosenPreference> = {
  name: Name
  label: string
  help?: ReactNode
  options: readonly { readonly value: UiPreferences[Name]; readonly label: string }[]
}

/** A preference that is one of a few. */
export function PreferenceSelect<Name extends ChosenPreference>(props: Props<Name>) {
  const { name, label, help, options } = props
  const { changePreferences } = usePagePreferences()
  return (
    <SettingRow label={label} help={help}>
      <Select<UiPreferences[Name]>
        label={label}
        options={options}
        value={usePreference(name)}
        onChange={(value) => changePreferences({ [name]: value })}
      />
    </SettingRow>
  )
}
