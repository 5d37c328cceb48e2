import { createPart } from '../../bridge/page/createPart.ts'

export interface Settings {
  /** `page` is the name of a settings page; without one the first shows. */
  openSettingsPanel(page?: string): void
}

export const [SettingsContext, useSettings] = createPart<Settings>('settings')
