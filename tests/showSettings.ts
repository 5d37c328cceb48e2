import type { Locator, Page } from 'playwright-core'

/** Opens the preferences at a section of theirs, as a musician finds it. */
export async function showSettings(
  page: Page,
  section: string,
  tab: 'General' | 'Maintenance' = 'General',
): Promise<Locator> {
  const dialog = page.getByRole('dialog', { name: 'Preferences' })
  if (!(await dialog.isVisible())) {
    // A page that still loads hears no keys.
    await page.getByRole('button').first().waitFor()
    await page.keyboard.press('Control+,')
  }
  await dialog.getByRole('tab', { name: tab }).click()
  await dialog.getByRole('button', { name: section, expanded: false }).click()
  return dialog
}
