/** What became of a notice here. Each is a time as ISO text. */
export interface NoticeDisplayState {
  readonly seen?: string
  readonly dismissed?: string
  /** It has interrupted her once. */
  readonly modal_shown?: string
}

/** By the notice's id. */
export type NoticeRecords = ReadonlyMap<string, NoticeDisplayState>

const stamps = ['seen', 'dismissed', 'modal_shown'] as const

const isTime = (value: unknown) => typeof value === 'string' && !Number.isNaN(Date.parse(value))

/** What is damaged counts as not there. */
export function readNoticeRecords(json: string | undefined): NoticeRecords {
  try {
    const stored: object = JSON.parse(json ?? '{}')
    return new Map(
      Object.entries(stored).map(([id, record]) => [
        id,
        Object.fromEntries(
          stamps.filter((name) => isTime(record?.[name])).map((name) => [name, record[name]]),
        ),
      ]),
    )
  } catch {
    return new Map()
  }
}

export const noticeRecordsText = (records: NoticeRecords): string =>
  JSON.stringify(Object.fromEntries(records))
