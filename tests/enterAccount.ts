import type { Page } from 'playwright-core'

/** The musician of the journeys opens her account, or comes back to it on another device, and has her songs at once. */
export async function enterAccount(page: Page, submit: 'Create Account' | 'Sign In'): Promise<void> {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await button('Preferences').click()
  await page.getByRole('tab', { name: 'Account' }).click()
  if (submit === 'Create Account') await button('No account? Sign up').click()
  await page.getByLabel('Email', { exact: true }).fill('ada@example.org')
  await page.getByLabel('Password', { exact: true }).fill('First-1')
  await button(submit).click()
  await page.getByText('Last sync: just now').waitFor()
}
