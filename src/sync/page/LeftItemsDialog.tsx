/*
 * Asks what to do with items this device has and the account lacks: upload, leave or delete them.
 * The reason picks title, question and first choice, and the items are listed by kind so that she
 * can recognise them. The choice lives in the dialog while it is open and reaches onAnswer when
 * she presses the button that submits.
 */
import { useState } from 'react'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { OptionList } from '../../ui/page/OptionList.tsx'
import type { LeftChoice, LeftItem, LeftItems, LeftReason } from '../model/libraryCare.ts'
import { nameOfTable } from '../model/nameOfTable.ts'
import css from './Question.module.css'

type Props = { left: LeftItems; onAnswer(choice: LeftChoice): void }

/**
 * Used twice: as the heading of the dialog and as the label of its list of options.
 */
const titles: Readonly<Record<LeftReason, (t: Messages) => string>> = {
  notOnServer: (t) => t('Items not on the server'),
  otherAccount: (t) => t('Data from another account'),
  deviceBackup: (t) => t('Library from a device backup'),
}

/**
 * Every question gets the number of all items, those without a readable title included.
 */
const questions: Readonly<Record<LeftReason, (t: Messages, count: number) => string>> = {
  notOnServer: (t, count) =>
    t('These {count} items exist on this device but not on the server. What should happen with them?', {
      count,
    }),
  otherAccount: (t, count) =>
    t(
      '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?',
      { count },
    ),
  deviceBackup: (t, count) =>
    t(
      '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?',
      { count },
    ),
}

/** She decides about what this device has and her account does not. */
export function LeftItemsDialog({ left: { reason, items }, onAnswer }: Props) {
  // The initial choice below is taken once, when the dialog mounts. A reason that changed in an
  // open dialog would change the texts, but not what is selected.
  const t = useMessages()
  // Somebody else may have lent her the device.
  const [choice, setChoice] = useState<LeftChoice>(reason === 'otherAccount' ? 'leave' : 'send')
  // The ids of the options stay the same for another account; just their help texts differ, since
  // then a second account may hold the items too.
  const isOfOther = reason === 'otherAccount'
  // A title of null counts as unreadable here. One such item is enough for the note at the end,
  // which shows only while upload is chosen, because that is the choice these items do not follow.
  const hasUnreadable = items.some(({ title }) => title === null)
  return (
    <Dialog
      title={titles[reason](t)}
      dismissible="escape"
      onSubmit={() => onAnswer(choice)}
      actions={
        <Button look={choice === 'delete' ? 'danger' : 'primary'} type="submit">
          {t('Continue')}
        </Button>
      }
    >
      <p>{questions[reason](t, items.length)}</p>
      <ItemGroups items={items} />
      <OptionList<LeftChoice>
        label={titles[reason](t)}
        options={[
          {
            id: 'send',
            label: t('Upload to server'),
            help: isOfOther
              ? t('Your account gets a copy, on all your devices. The other account keeps what it has.')
              : t('They come to all your devices.'),
          },
          {
            id: 'leave',
            label: t('Leave them here'),
            help: isOfOther
              ? t('They stay on this device. Your account does not get them.')
              : t('They stay on this device only.'),
          },
          {
            id: 'delete',
            label: t('Delete on this device'),
            help: isOfOther
              ? t('They leave this device. What the other account has on the server stays there.')
              : t('They are gone from this device for good.'),
          },
        ]}
        selected={choice}
        onSelect={setChoice}
      />
      {hasUnreadable && choice === 'send' && (
        <p>{t('What this device cannot read stays here: nobody could ever open it.')}</p>
      )}
    </Dialog>
  )
}

/** So many names of a kind are enough to recognise it. */
const shownNames = 20

/**
 * Sorts the items by kind and shows a heading with the full count, some names, and one line for
 * the rest.
 */
function ItemGroups({ items }: { items: readonly LeftItem[] }) {
  const t = useMessages()
  // Grouped by the translated name and not by the table, so tables that share a name share a
  // section, and the name can serve as a unique key. Groups stand in the order in which their
  // first item comes.
  const groups = [...Map.groupBy(items, ({ table }) => nameOfTable(t, table))]
  return (
    <div className={css.titles}>
      {groups.map(([name, members]) => {
        // Items without a title are dropped before the cut, so they never use up one of the twenty
        // places.
        const named = members.filter(({ title }) => title !== null).slice(0, shownNames)
        // Counts the names that were cut off and the items without one together. Of 25 songs with
        // 3 untitled, 22 have names, 20 are shown and 5 are left: “and 5 more”. If all 25 are
        // untitled, nothing is shown by name and the line reads “25 without a name”.
        const more = members.length - named.length
        return (
          <section key={name}>
            <h3 className={css.group}>{`${name} · ${members.length}`}</h3>
            <ul className={css.names}>
              {named.map(({ id, title, context }) => (
                <li key={id}>{context ? `${title} — ${context}` : title}</li>
              ))}
              {more > 0 && (
                <li>
                  {named.length > 0
                    ? t('and {count} more', { count: more })
                    : t('{count} without a name', { count: more })}
                </li>
              )}
            </ul>
          </section>
        )
      })}
    </div>
  )
}
