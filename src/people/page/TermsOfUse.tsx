import { maker } from '../../l10n/model/maker.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Section } from '../../ui/page/Section.tsx'

/** They hold as they stand here: whoever changes what they ask for raises `currentTermsVersion`. */
const sections: readonly (readonly [title: string, ...paragraphs: string[]])[] = [
  [
    'What they are about',
    'These terms hold for everything in Versaloom that reaches other people: connecting with musicians, sending songs and setlists, and playing in a band. Your library on your own devices needs none of them.',
  ],
  [
    'What you may share',
    'Share only what you may share: your own work, works that are free, and works whose owners allow it. You keep all rights in what you share. You allow us only to store it and to bring it to those whom you have chosen.',
    'Do not share anything that is illegal, sexual, hateful or violent, that threatens or humiliates somebody, or that harms devices or data.',
  ],
  [
    'How you treat others',
    'Do not contact people who do not want it, do not pretend to be somebody else, and do not go round a block.',
  ],
  [
    'Reports and blocks',
    'You can report an account or what it has sent, and block accounts, at any time. We review reports within 24 hours. Where these terms are broken we remove what was shared, and can exclude an account from sharing, for a while or for good.',
  ],
  [
    'What the server can read',
    'Setlists, notes and what you send to others are not encrypted on the server: so reports can be looked into. What you send stays there for 30 days at the longest.',
  ],
  [
    'When it ends',
    'You can stop at any time: disconnect from musicians, leave your bands, or delete your account. What others have taken into their libraries stays with them.',
  ],
  [
    'What we cannot promise',
    'We look after the server with care, but cannot promise that it always runs. Keep a backup of what you need on stage. What the law grants you stays untouched by these terms.',
  ],
  ['Questions', `Write to ${maker.supportEmail}.`],
]

export function TermsOfUse() {
  const t = useMessages()
  return (
    <Dialog title={t('Terms of use')} size="wide" leaveLabel={t('Close')}>
      <div lang="en">
        {sections.map(([title, ...paragraphs]) => (
          <Section key={title} title={title}>
            {paragraphs.map((paragraph) => (
              <p key={paragraph}>{paragraph}</p>
            ))}
          </Section>
        ))}
      </div>
    </Dialog>
  )
}
