import { sendBody } from '../../bridge/page/sendBody.ts'
import { maker } from '../../l10n/model/maker.ts'
import { closedServiceTexts } from '../../log/model/closedServiceTexts.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { ReportOutcome, WrittenReport } from '../core/support.ts'
import { describeScreen } from '../model/diagnosticReport.ts'
import type { SupportCategory } from '../model/supportCategories.ts'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'browser'
  | 'messages'
  | 'dialogs'
  | 'snackBars'
  | 'asActions'
  | 'changePreferences'
  | 'uiPreferences'
>

/** A file that goes with a report. */
export interface ChosenFile {
  readonly number: number
  readonly file: File
  readonly type: string
  /** Where it has arrived with an earlier try. */
  readonly path?: string
}

export type FilledReport = Omit<WrittenReport, 'attachments'> & { readonly files: readonly ChosenFile[] }

export type SupportActions = ReturnType<typeof createSupportActions>

/** Ways to those who can help. */
export function createSupportActions(needs: Needs) {
  const { core, browser, messages, dialogs, snackBars, asActions, changePreferences, uiPreferences } = needs

  const openSheet = async (category: SupportCategory, isAboutIncident: boolean): Promise<void> => {
    const [draft, { SupportRequestSheet }] = await Promise.all([
      core.support.draftReport(describeScreen(browser.screen()), isAboutIncident),
      import('./SupportRequestSheet.tsx'),
    ])
    const email = uiPreferences.peek().supportReporterEmail
    await dialogs.show<void>(() => (
      <SupportRequestSheet
        draft={draft}
        isAboutIncident={isAboutIncident}
        firstCategory={category}
        firstEmail={email}
        isOnline={browser.isOnline}
      />
    ))
  }

  const say = (message: string, milliseconds: number, tone: 'plain' | 'danger' = 'plain') =>
    snackBars.showAppSnackBar({ area: 'support', message, milliseconds, tone, replace: true })

  const keepEmail = (email: string) => changePreferences({ supportReporterEmail: email.trim() })

  return asActions({
    openSupportRequestSheet: (category: SupportCategory = 'other') => openSheet(category, false),

    /** After the musician was asked whether to tell of it. Left unsent, it is asked again at the next start. */
    reportIncident: async (): Promise<void> => {
      await openSheet('crash', true)
      await core.support.postponeIncident()
    },

    sendReport: async ({ files, ...report }: FilledReport): Promise<ReportOutcome> => {
      await keepEmail(report.reporterEmail)
      const attachments = await Promise.all(
        files.map(async ({ number, file, type, path }) => ({
          number,
          name: file.name,
          type,
          content: path ? { path } : { body: await sendBody(core, file) },
        })),
      )
      const outcome = await core.support.sendReport({ ...report, attachments })
      const t = messages.peek()
      if (outcome.result === 'failed')
        say(t('Report upload failed. You can use the email fallback instead.'), 10_000, 'danger')
      if (outcome.result === 'closed') say(closedServiceTexts.supportUpload(t), 10_000, 'danger')
      return outcome
    },

    copyReport: async (text: string): Promise<void> => {
      await navigator.clipboard.writeText(text)
      say(messages.peek()('Diagnostics copied to clipboard.'), 4000)
    },

    /**
     * Nobody can tell whether a mail program opens, and none takes a whole report in an address: so the report is on the
     * clipboard first, and the mail asks for it.
     */
    mailReport: async (text: string, email: string, isAboutIncident: boolean): Promise<void> => {
      await navigator.clipboard.writeText(text)
      await keepEmail(email)
      const t = messages.peek()
      say(
        t(
          'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.',
          maker,
        ),
        10_000,
      )
      const { version } = await core.app.about()
      const subject = encodeURIComponent(`Bug report - Versaloom (${version})`)
      const body = encodeURIComponent(t('Paste the report here: it is on the clipboard.'))
      // She has told of it, as far as anybody here can know.
      if (isAboutIncident) await core.support.forgetIncident()
      location.assign(`mailto:${maker.supportEmail}?subject=${subject}&body=${body}`)
    },
  })
}
