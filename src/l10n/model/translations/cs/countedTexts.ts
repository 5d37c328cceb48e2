/*
 * Supplies the Czech wording for messages whose text depends on a value, mostly a count. The
 * default export is a plain object: the English message is the key, and the value is a set of
 * Czech variants, each a complete sentence rather than a fragment to be joined. Variants are
 * labelled by plural category, except in the workflow status entry, which is labelled by colour.
 * Placeholders in braces keep their English names in the Czech text, because they mark where
 * values go. The table holds data only, so it neither picks a variant nor fills in a placeholder
 * itself.
 */
import type { Translations } from '../../messages.ts'

/**
 * Czech uses "one" for 1, "few" for 2 to 4 and "other" for 0 and whole numbers from 5, so adding
 * songs to a title reads "Přidána 1 píseň", "Přidány 3 písně", "Přidáno 5 písní": verb and noun
 * change together. After prepositions such as "u" or "z", "few" and "other" often match; keep both
 * labels anyway. A "zero" variant, as for synced audio, replaces the number with a word. Text
 * after "|" in a key separates uses of the same English, as with the two "{count} songs" entries.
 * Editing a key's English, punctuation or suffix makes it a different key.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: 'Přidána {count} píseň od: {sender}.',
    few: 'Přidány {count} písně od: {sender}.',
    other: 'Přidáno {count} písní od: {sender}.',
  },
  'Added {count} songs to {title}': {
    one: 'Přidána {count} píseň do: {title}',
    few: 'Přidány {count} písně do: {title}',
    other: 'Přidáno {count} písní do: {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Přidán setlist „{setlistName}“ s {count} písní od: {sender}.',
    few: 'Přidán setlist „{setlistName}“ s {count} písněmi od: {sender}.',
    other: 'Přidán setlist „{setlistName}“ s {count} písněmi od: {sender}.',
  },
  'At least {count} stars': {
    one: 'Aspoň {count} hvězdička',
    few: 'Aspoň {count} hvězdičky',
    other: 'Aspoň {count} hvězdiček',
  },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} píseň kapely ještě není na tomto zařízení a nevytiskne se. Synchronizujte, nebo požádejte někoho z kapely, ať otevře aplikaci.',
      few: '{count} písně kapely ještě nejsou na tomto zařízení a nevytisknou se. Synchronizujte, nebo požádejte někoho z kapely, ať otevře aplikaci.',
      other:
        '{count} písní kapely ještě není na tomto zařízení a nevytiskne se. Synchronizujte, nebo požádejte někoho z kapely, ať otevře aplikaci.',
    },
  '{count} beats': { one: '{count} doba', few: '{count} doby', other: '{count} dob' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} změna čeká na synchronizaci. Do té doby je jen na tomto zařízení.',
    few: '{count} změny čekají na synchronizaci. Do té doby jsou jen na tomto zařízení.',
    other: '{count} změn čeká na synchronizaci. Do té doby jsou jen na tomto zařízení.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} změnu se nepodařilo odeslat.',
    few: '{count} změny se nepodařilo odeslat.',
    other: '{count} změn se nepodařilo odeslat.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Ze zálohy z {backupDate} je ještě {count} další.',
    few: 'Ze zálohy z {backupDate} jsou ještě {count} další.',
    other: 'Ze zálohy z {backupDate} je ještě {count} dalších.',
  },
  '{count} of {total} songs were saved.': {
    one: 'Zachráněné písně: {count} z {total}.',
    few: 'Zachráněné písně: {count} z {total}.',
    other: 'Zachráněné písně: {count} z {total}.',
  },
  '{count} songs were saved.': {
    one: 'Zachránila se {count} píseň.',
    few: 'Zachránily se {count} písně.',
    other: 'Zachránilo se {count} písní.',
  },
  '{count} chords': { one: '{count} akord', few: '{count} akordy', other: '{count} akordů' },
  '{count} duplicates deleted.|maintenance': {
    one: 'Smazán {count} duplikát.',
    few: 'Smazány {count} duplikáty.',
    other: 'Smazáno {count} duplikátů.',
  },
  '{count} files': { one: '{count} soubor', few: '{count} soubory', other: '{count} souborů' },
  '{count} files could not be imported': {
    one: '{count} soubor se nepodařilo importovat',
    few: '{count} soubory se nepodařilo importovat',
    other: '{count} souborů se nepodařilo importovat',
  },
  '{count} files differ between your devices': {
    one: '{count} soubor se na vašich zařízeních liší',
    few: '{count} soubory se na vašich zařízeních liší',
    other: '{count} souborů se na vašich zařízeních liší',
  },
  '{count} files skipped ({reason})': {
    one: '{count} soubor přeskočen ({reason})',
    few: '{count} soubory přeskočeny ({reason})',
    other: '{count} souborů přeskočeno ({reason})',
  },
  '{count} fingerings': { one: '{count} hmat', few: '{count} hmaty', other: '{count} hmatů' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} písmo z této písně ještě není stažené.',
    few: '{count} písma z této písně ještě nejsou stažená.',
    other: '{count} písem z této písně ještě není stažených.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} položka teď patří k vašemu účtu, ale toto zařízení jen přijímá, takže se nic neodeslalo. Směr změníte v nastavení synchronizace.',
      few: '{count} položky teď patří k vašemu účtu, ale toto zařízení jen přijímá, takže se nic neodeslalo. Směr změníte v nastavení synchronizace.',
      other:
        '{count} položek teď patří k vašemu účtu, ale toto zařízení jen přijímá, takže se nic neodeslalo. Směr změníte v nastavení synchronizace.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} položka z tohoto zařízení není na serveru.',
    few: '{count} položky z tohoto zařízení nejsou na serveru.',
    other: '{count} položek z tohoto zařízení není na serveru.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} položka na tomto zařízení patří k jinému účtu, než ke kterému se právě přihlašujete. Co s ní?',
      few: '{count} položky na tomto zařízení patří k jinému účtu, než ke kterému se právě přihlašujete. Co s nimi?',
      other:
        '{count} položek na tomto zařízení patří k jinému účtu, než ke kterému se právě přihlašujete. Co s nimi?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} položka na tomto zařízení se vrátila ze zálohy zařízení a nikdy nebyla synchronizovaná. Odeslat ji do účtu, ke kterému se právě přihlašujete?',
      few: '{count} položky na tomto zařízení se vrátily ze zálohy zařízení a nikdy nebyly synchronizované. Odeslat je do účtu, ke kterému se právě přihlašujete?',
      other:
        '{count} položek na tomto zařízení se vrátilo ze zálohy zařízení a nikdy nebylo synchronizovaných. Odeslat je do účtu, ke kterému se právě přihlašujete?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} položka zase čeká na příští synchronizaci.',
    few: '{count} položky zase čekají na příští synchronizaci.',
    other: '{count} položek zase čeká na příští synchronizaci.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} položku knihovny nejde na tomto zařízení otevřít',
    few: '{count} položky knihovny nejde na tomto zařízení otevřít',
    other: '{count} položek knihovny nejde na tomto zařízení otevřít',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} smazaná píseň je zpátky: změnila se na jiném zařízení.',
    few: '{count} smazané písně jsou zpátky: změnily se na jiném zařízení.',
    other: '{count} smazaných písní je zpátky: změnily se na jiném zařízení.',
  },
  '{count} of 5 stars': {
    one: '{count} z 5 hvězdiček',
    few: '{count} z 5 hvězdiček',
    other: '{count} z 5 hvězdiček',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: 'Noty, které nejsou na tomto zařízení a neodeslaly se: {count}.',
    few: 'Noty, které nejsou na tomto zařízení a neodeslaly se: {count}.',
    other: 'Noty, které nejsou na tomto zařízení a neodeslaly se: {count}.',
  },
  '{count} songs archived': {
    one: '{count} píseň archivována',
    few: '{count} písně archivovány',
    other: '{count} písní archivováno',
  },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} píseň je v koši a nevytiskne se. Chcete-li ji v tisku, obnovte ji.',
    few: '{count} písně jsou v koši a nevytisknou se. Chcete-li je v tisku, obnovte je.',
    other: '{count} písní je v koši a nevytiskne se. Chcete-li je v tisku, obnovte je.',
  },
  '{count} songs deleted': {
    one: '{count} píseň smazána',
    few: '{count} písně smazány',
    other: '{count} písní smazáno',
  },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} píseň má neuložené změny. Co s nimi?',
    few: '{count} písně mají neuložené změny. Co s nimi?',
    other: '{count} písní má neuložené změny. Co s nimi?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} píseň se tu nedá přehrát, takže se přeskočila.',
    few: '{count} písně se tu nedají přehrát, takže se přeskočily.',
    other: '{count} písní se tu nedá přehrát, takže se přeskočily.',
  },
  '{count} songs rated': {
    one: '{count} píseň ohodnocena',
    few: '{count} písně ohodnoceny',
    other: '{count} písní ohodnoceno',
  },
  '{count} songs restored': {
    one: '{count} píseň obnovena',
    few: '{count} písně obnoveny',
    other: '{count} písní obnoveno',
  },
  '{count} songs unarchived': {
    one: '{count} píseň vrácena z archivu',
    few: '{count} písně vráceny z archivu',
    other: '{count} písní vráceno z archivu',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} píseň se mezitím změnila jinde. Tamní verze platí, vaše zůstala jako nová píseň označená jako konflikt.',
      few: '{count} písně se mezitím změnily jinde. Tamní verze platí, vaše zůstaly jako nové písně označené jako konflikt.',
      other:
        '{count} písní se mezitím změnilo jinde. Tamní verze platí, vaše zůstaly jako nové písně označené jako konflikt.',
    },
  '{count} songs will be affected': {
    one: 'Týká se {count} písně',
    few: 'Týká se {count} písní',
    other: 'Týká se {count} písní',
  },
  'Status of {count} songs changed': {
    one: 'Stav změněn u {count} písně',
    few: 'Stav změněn u {count} písní',
    other: 'Stav změněn u {count} písní',
  },
  '“{name}” added to {count} songs': {
    one: 'Štítek „{name}“ přidán k {count} písni',
    few: 'Štítek „{name}“ přidán k {count} písním',
    other: 'Štítek „{name}“ přidán k {count} písním',
  },
  '“{name}” removed from {count} songs': {
    one: 'Štítek „{name}“ odebrán z {count} písně',
    few: 'Štítek „{name}“ odebrán z {count} písní',
    other: 'Štítek „{name}“ odebrán z {count} písní',
  },
  '{count} songs|incoming shares': { one: '{count} píseň', few: '{count} písně', other: '{count} písní' },
  '{count} songs|layout': { one: '{count} píseň', few: '{count} písně', other: '{count} písní' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} dočasná změna se vrátila do stavu na serveru.',
    few: '{count} dočasné změny se vrátily do stavu na serveru.',
    other: '{count} dočasných změn se vrátilo do stavu na serveru.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Smazat z tohoto zařízení {count} položku? Nelze vrátit.',
    few: 'Smazat z tohoto zařízení {count} položky? Nelze vrátit.',
    other: 'Smazat z tohoto zařízení {count} položek? Nelze vrátit.',
  },
  'Deleted {count} items on this device.': {
    one: 'Z tohoto zařízení smazána {count} položka.',
    few: 'Z tohoto zařízení smazány {count} položky.',
    other: 'Z tohoto zařízení smazáno {count} položek.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'Zařízení {deviceName} je na této Wi-Fi a má pro vás {count} soubor. Zkopírovat?',
    few: 'Zařízení {deviceName} je na této Wi-Fi a má pro vás {count} soubory. Zkopírovat?',
    other: 'Zařízení {deviceName} je na této Wi-Fi a má pro vás {count} souborů. Zkopírovat?',
  },
  '{failed} files failed.': {
    one: '{failed} soubor se nepovedl.',
    few: '{failed} soubory se nepovedly.',
    other: '{failed} souborů se nepovedlo.',
  },
  'Import {count} files': {
    one: 'Importovat {count} soubor',
    few: 'Importovat {count} soubory',
    other: 'Importovat {count} souborů',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importován {count} hmat.',
    few: 'Importovány {count} hmaty.',
    other: 'Importováno {count} hmatů.',
  },
  'Imported {count} songs.': {
    one: 'Importována {count} píseň.',
    few: 'Importovány {count} písně.',
    other: 'Importováno {count} písní.',
  },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Importován setlist „{name}“ s {count} písní.',
    few: 'Importován setlist „{name}“ s {count} písněmi.',
    other: 'Importován setlist „{name}“ s {count} písněmi.',
  },
  'Include {count} deleted songs': {
    one: 'Přidat {count} smazanou píseň',
    few: 'Přidat {count} smazané písně',
    other: 'Přidat {count} smazaných písní',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Přidat {count} smazanou píseň ze zálohy',
    few: 'Přidat {count} smazané písně ze zálohy',
    other: 'Přidat {count} smazaných písní ze zálohy',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Nástroj změněn u {count} písně.',
    few: 'Nástroj změněn u {count} písní.',
    other: 'Nástroj změněn u {count} písní.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Dlouho jste nesynchronizovali a {count} změna je stále jen na tomto zařízení. Synchronizujte, ať je v bezpečí.',
      few: 'Dlouho jste nesynchronizovali a {count} změny jsou stále jen na tomto zařízení. Synchronizujte, ať jsou v bezpečí.',
      other:
        'Dlouho jste nesynchronizovali a {count} změn je stále jen na tomto zařízení. Synchronizujte, ať jsou v bezpečí.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Rozvržení „{name}“ použito na {count} píseň',
    few: 'Rozvržení „{name}“ použito na {count} písně',
    other: 'Rozvržení „{name}“ použito na {count} písní',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'O další e-mail můžete požádat za {count} sekundu.',
    few: 'O další e-mail můžete požádat za {count} sekundy.',
    other: 'O další e-mail můžete požádat za {count} sekund.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Hlášení odesláno, ale bez {count} přílohy.',
    few: 'Hlášení odesláno, ale bez {count} příloh.',
    other: 'Hlášení odesláno, ale bez {count} příloh.',
  },
  '{seconds} seconds': { one: '{seconds} sekunda', few: '{seconds} sekundy', other: '{seconds} sekund' },
  'Sent to {count} musicians.': {
    one: 'Odesláno {count} muzikantovi.',
    few: 'Odesláno {count} muzikantům.',
    other: 'Odesláno {count} muzikantům.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Synchronizované nahrávky: žádné ({size})',
    one: 'Synchronizované nahrávky: {count} soubor ({size})',
    few: 'Synchronizované nahrávky: {count} soubory ({size})',
    other: 'Synchronizované nahrávky: {count} souborů ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} položka je na tomto zařízení, ale ne na serveru. Co s ní?',
    few: '{count} položky jsou na tomto zařízení, ale ne na serveru. Co s nimi?',
    other: '{count} položek je na tomto zařízení, ale ne na serveru. Co s nimi?',
  },
  'Tag {count} songs': {
    one: 'Štítky pro {count} píseň',
    few: 'Štítky pro {count} písně',
    other: 'Štítky pro {count} písní',
  },
  'Uploaded {count} items to the server.': {
    one: 'Na server odeslána {count} položka.',
    few: 'Na server odeslány {count} položky.',
    other: 'Na server odesláno {count} položek.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Aktuální zařízení: {upToDate} z {total}',
    few: 'Aktuální zařízení: {upToDate} z {total}',
    other: 'Aktuální zařízení: {upToDate} z {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Synchronizace přes Wi-Fi nemohla na toto zařízení uložit {count} soubor. Zkontrolujte, jestli je dost místa a jestli Versaloom smí zapisovat do své složky s dokumenty.',
      few: 'Synchronizace přes Wi-Fi nemohla na toto zařízení uložit {count} soubory. Zkontrolujte, jestli je dost místa a jestli Versaloom smí zapisovat do své složky s dokumenty.',
      other:
        'Synchronizace přes Wi-Fi nemohla na toto zařízení uložit {count} souborů. Zkontrolujte, jestli je dost místa a jestli Versaloom smí zapisovat do své složky s dokumenty.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Synchronizace přes Wi-Fi ztratila při kopírování {count} souboru spojení s druhým zařízením. Nechte obě na stejné Wi-Fi, na druhém otevřete Versaloom a zkuste to znovu.',
      few: 'Synchronizace přes Wi-Fi ztratila při kopírování {count} souborů spojení s druhým zařízením. Nechte obě na stejné Wi-Fi, na druhém otevřete Versaloom a zkuste to znovu.',
      other:
        'Synchronizace přes Wi-Fi ztratila při kopírování {count} souborů spojení s druhým zařízením. Nechte obě na stejné Wi-Fi, na druhém otevřete Versaloom a zkuste to znovu.',
    },
  'Workflow status: {status}': {
    red: 'Stav: červená',
    yellow: 'Stav: žlutá',
    green: 'Stav: zelená',
    other: 'Bez stavu',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Všechna vaše zařízení dostanou knihovnu z tohoto, s {count} písní.',
    few: 'Všechna vaše zařízení dostanou knihovnu z tohoto, s {count} písněmi.',
    other: 'Všechna vaše zařízení dostanou knihovnu z tohoto, s {count} písněmi.',
  },
  'and {count} more': { one: 'a ještě {count}', few: 'a ještě {count}', other: 'a ještě {count}' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} změna je jen na tomto zařízení. Příští synchronizace ji vrátí zpět; nové písně a změněné texty tu zůstanou.',
      few: '{count} změny jsou jen na tomto zařízení. Příští synchronizace je vrátí zpět; nové písně a změněné texty tu zůstanou.',
      other:
        '{count} změn je jen na tomto zařízení. Příští synchronizace je vrátí zpět; nové písně a změněné texty tu zůstanou.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} píseň je zase jako na ostatních vašich zařízeních. Vaše verze zůstala jako nová píseň.',
    few: '{count} písně jsou zase jako na ostatních vašich zařízeních. Vaše verze zůstaly jako nové písně.',
    other: '{count} písní je zase jako na ostatních vašich zařízeních. Vaše verze zůstaly jako nové písně.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} změna, kterou toto zařízení ještě neodeslalo, se vrátí zpět.',
    few: '{count} změny, které toto zařízení ještě neodeslalo, se vrátí zpět.',
    other: '{count} změn, které toto zařízení ještě neodeslalo, se vrátí zpět.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} změna tu vznikla, když zařízení jen přijímalo.',
    few: '{count} změny tu vznikly, když zařízení jen přijímalo.',
    other: '{count} změn tu vzniklo, když zařízení jen přijímalo.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} píseň tu chybí a zmizí i z ostatních vašich zařízení:',
    few: '{count} písně tu chybí a zmizí i z ostatních vašich zařízení:',
    other: '{count} písní tu chybí a zmizí i z ostatních vašich zařízení:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} píseň je jen na tomto zařízení a zmizí z něj:',
    few: '{count} písně jsou jen na tomto zařízení a zmizí z něj:',
    other: '{count} písní je jen na tomto zařízení a zmizí z něj:',
  },
  '{count} without a name': {
    one: '{count} bez názvu',
    few: '{count} bez názvu',
    other: '{count} bez názvu',
  },
  '{count} files were skipped: {reasons}': {
    one: 'Přeskočen {count} soubor: {reasons}',
    few: 'Přeskočeny {count} soubory: {reasons}',
    other: 'Přeskočeno {count} souborů: {reasons}',
  },
} satisfies Translations
