/*
 * Binds a switch row to one boolean preference, reading it through usePreference and writing it
 * back through changePreferences.
 */
import type { ReactNode } from 'react'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { PreferenceName, UiPreferences } from '../model/uiPreferences.ts'
import { usePagePreferences, usePreference } from './usePreference.ts'

/** The preferences that are either on or off. */
export type SwitchedPreference = {
  /**
   * A preference that may also be null does not extend boolean and is left out.
   */
  [Name in PreferenceName]: UiPreferences[Name] extends boolean ? Name : never
}[PreferenceName]

type Props = { name: SwitchedPreference; label: string; help?: ReactNode }

/**
 * `texts` carries label and help on to the row unchanged.
 */
export function PreferenceSwitch({ name, ...texts }: Props) {
  const { changePreferences } = usePagePreferences()
  return (
    <SwitchRow
      {...texts}
      checked={usePreference(name)}
      onChange={(checked) => changePreferences({ [name]: checked })}
    />
  )
}
