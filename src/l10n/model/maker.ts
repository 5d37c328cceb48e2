/** Who makes the app, by the names of the placeholders: `t('For videos, email {supportEmail}.', maker)`. */
export const maker = {
  author: 'the Versaloom team',
  website: 'https://versaloom.example',
  supportEmail: 'support@versaloom.example',
  supportSite: 'https://versaloom.example/support',
}
