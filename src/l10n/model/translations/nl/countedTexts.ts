/*
 * Maps English interface messages that depend on a value to their Dutch wordings. Each entry pairs
 * the English text, used as the key, with a small table of variants, usually `one` for the
 * singular and `other` for the rest. Picking a variant and filling the names in braces is left to
 * the code that reads the table, so nothing here runs beyond building one object. The type import
 * is used only for the check at the end of the object and vanishes when the code is compiled.
 * Messages that need a single Dutch sentence are kept as plain strings in the sibling tables.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English message character for character, including dashes, straight quotes
 * and any `|context` ending, which separates equal English texts and never appears in the Dutch.
 * Names in braces stay untranslated. A count of 5 for 'Imported {count} songs.' belongs to
 * `other`: "5 nummers geïmporteerd."; a count of 1 belongs to `one`, which may spell out "1"
 * because the Dutch singular covers only that whole number. Zero falls under the Dutch plural,
 * hence the separate `zero` text for synced audio. Workflow status is keyed by colour, with
 * `other` meaning none. Verbs and pronouns change with the noun, so edit both variants together.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} nummer van {sender} toegevoegd.',
    other: '{count} nummers van {sender} toegevoegd.',
  },
  'Added {count} songs to {title}': {
    one: '{count} nummer toegevoegd aan {title}',
    other: '{count} nummers toegevoegd aan {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlist “{setlistName}” met {count} nummer van {sender} toegevoegd.',
    other: 'Setlist “{setlistName}” met {count} nummers van {sender} toegevoegd.',
  },
  'At least {count} stars': { one: 'Minstens {count} ster', other: 'Minstens {count} sterren' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} nummer van de band staat nog niet op dit apparaat en wordt niet afgedrukt. Synchroniseer, of vraag een ander lid de app te openen.',
      other:
        '{count} nummers van de band staan nog niet op dit apparaat en worden niet afgedrukt. Synchroniseer, of vraag een ander lid de app te openen.',
    },
  '{count} beats': { one: '{count} tel', other: '{count} tellen' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} wijziging wacht op synchronisatie. Tot dan staat ze alleen op dit apparaat.',
    other: '{count} wijzigingen wachten op synchronisatie. Tot dan staan ze alleen op dit apparaat.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} wijziging kon niet worden verstuurd.',
    other: '{count} wijzigingen konden niet worden verstuurd.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Nog {count} kwam uit een back-up van {backupDate}.',
    other: 'Nog {count} kwamen uit een back-up van {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '{count} van {total} nummers is gered.',
    other: '{count} van {total} nummers zijn gered.',
  },
  '{count} songs were saved.': { one: '{count} nummer is gered.', other: '{count} nummers zijn gered.' },
  '{count} chords': { one: '{count} akkoord', other: '{count} akkoorden' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicaat verwijderd.',
    other: '{count} duplicaten verwijderd.',
  },
  '{count} files': { one: '1 bestand', other: '{count} bestanden' },
  '{count} files could not be imported': {
    one: '1 bestand kon niet worden geïmporteerd',
    other: '{count} bestanden konden niet worden geïmporteerd',
  },
  '{count} files differ between your devices': {
    one: '{count} bestand verschilt tussen je apparaten',
    other: '{count} bestanden verschillen tussen je apparaten',
  },
  '{count} files skipped ({reason})': {
    one: '{count} bestand overgeslagen ({reason})',
    other: '{count} bestanden overgeslagen ({reason})',
  },
  '{count} fingerings': { one: '{count} greep', other: '{count} grepen' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 lettertype dat dit nummer gebruikt is nog niet gedownload.',
    other: '{count} lettertypen die dit nummer gebruikt zijn nog niet gedownload.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} item hoort nu bij je account, maar dit apparaat ontvangt alleen: er is niets verstuurd. Wijzig de richting in de synchronisatie-instellingen.',
      other:
        '{count} items horen nu bij je account, maar dit apparaat ontvangt alleen: er is niets verstuurd. Wijzig de richting in de synchronisatie-instellingen.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} item op dit apparaat staat niet op de server.',
    other: '{count} items op dit apparaat staan niet op de server.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} item op dit apparaat hoort bij een ander account dan waarop je net hebt ingelogd. Wat moet ermee gebeuren?',
      other:
        '{count} items op dit apparaat horen bij een ander account dan waarop je net hebt ingelogd. Wat moet ermee gebeuren?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} item kwam terug uit een back-up van het apparaat en is nooit gesynchroniseerd. Naar het account sturen waarop je net hebt ingelogd?',
      other:
        '{count} items kwamen terug uit een back-up van het apparaat en zijn nooit gesynchroniseerd. Naar het account sturen waarop je net hebt ingelogd?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} item gaat met de volgende synchronisatie weer mee.',
    other: '{count} items gaan met de volgende synchronisatie weer mee.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} item uit de bibliotheek gaat op dit apparaat niet open',
    other: '{count} items uit de bibliotheek gaan op dit apparaat niet open',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} verwijderd nummer is terug: een ander apparaat had het gewijzigd.',
    other: '{count} verwijderde nummers zijn terug: een ander apparaat had ze gewijzigd.',
  },
  '{count} of 5 stars': { one: '{count} van 5 sterren', other: '{count} van 5 sterren' },
  '{count} sheets are not on this device and stayed behind.': {
    one: 'Van {count} nummer staat de bladmuziek niet op dit apparaat; die is achtergebleven.',
    other: 'Van {count} nummers staat de bladmuziek niet op dit apparaat; die is achtergebleven.',
  },
  '{count} songs archived': { one: '{count} nummer gearchiveerd', other: '{count} nummers gearchiveerd' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} nummer ligt in de prullenbak en wordt niet afgedrukt. Zet het terug om het op te nemen.',
    other:
      '{count} nummers liggen in de prullenbak en worden niet afgedrukt. Zet ze terug om ze op te nemen.',
  },
  '{count} songs deleted': { one: '{count} nummer verwijderd', other: '{count} nummers verwijderd' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} nummer heeft wijzigingen die niet zijn opgeslagen. Wat wil je doen?',
    other: '{count} nummers hebben wijzigingen die niet zijn opgeslagen. Wat wil je doen?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} nummer kan hier niet worden gespeeld en is overgeslagen.',
    other: '{count} nummers kunnen hier niet worden gespeeld en zijn overgeslagen.',
  },
  '{count} songs rated': { one: '1 nummer beoordeeld', other: '{count} nummers beoordeeld' },
  '{count} songs restored': { one: '{count} nummer teruggezet', other: '{count} nummers teruggezet' },
  '{count} songs unarchived': {
    one: '{count} nummer uit het archief gehaald',
    other: '{count} nummers uit het archief gehaald',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} nummer is intussen ergens anders gewijzigd. Die versie blijft; de jouwe is als nieuw nummer bewaard, gemarkeerd als conflictkopie.',
      other:
        '{count} nummers zijn intussen ergens anders gewijzigd. Die versies blijven; de jouwe zijn als nieuwe nummers bewaard, gemarkeerd als conflictkopieën.',
    },
  '{count} songs will be affected': { one: 'Geldt voor {count} nummer', other: 'Geldt voor {count} nummers' },
  'Status of {count} songs changed': {
    one: 'Status van {count} nummer gewijzigd',
    other: 'Status van {count} nummers gewijzigd',
  },
  '“{name}” added to {count} songs': {
    one: '“{name}” aan {count} nummer toegevoegd',
    other: '“{name}” aan {count} nummers toegevoegd',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” van {count} nummer gehaald',
    other: '“{name}” van {count} nummers gehaald',
  },
  '{count} songs|incoming shares': { one: '1 nummer', other: '{count} nummers' },
  '{count} songs|layout': { one: '1 nummer', other: '{count} nummers' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} tijdelijke wijziging is weer zoals op de server.',
    other: '{count} tijdelijke wijzigingen zijn weer zoals op de server.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: '{count} item van dit apparaat verwijderen? Dit kan niet ongedaan worden gemaakt.',
    other: '{count} items van dit apparaat verwijderen? Dit kan niet ongedaan worden gemaakt.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} item van dit apparaat verwijderd.',
    other: '{count} items van dit apparaat verwijderd.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} is op deze wifi met {count} bestand voor dit apparaat. Kopiëren?',
    other: '{deviceName} is op deze wifi met {count} bestanden voor dit apparaat. Kopiëren?',
  },
  '{failed} files failed.': { one: '1 bestand mislukt.', other: '{failed} bestanden mislukt.' },
  'Import {count} files': { one: '1 bestand importeren', other: '{count} bestanden importeren' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 akkoordgreep succesvol geïmporteerd.',
    other: '{count} akkoordgrepen succesvol geïmporteerd.',
  },
  'Imported {count} songs.': { one: '1 nummer geïmporteerd.', other: '{count} nummers geïmporteerd.' },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Setlist “{name}” geïmporteerd met {count} nummer.',
    other: 'Setlist “{name}” geïmporteerd met {count} nummers.',
  },
  'Include {count} deleted songs': {
    one: '1 verwijderd nummer opnemen',
    other: '{count} verwijderde nummers opnemen',
  },
  'Include {count} deleted songs from the backup': {
    one: '1 verwijderd nummer uit de back-up opnemen',
    other: '{count} verwijderde nummers uit de back-up opnemen',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument toegepast op 1 nummer.',
    other: 'Instrument toegepast op {count} nummers.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Je laatste synchronisatie is even geleden: {count} wijziging staat alleen op dit apparaat. Synchroniseer om haar veilig te stellen.',
      other:
        'Je laatste synchronisatie is even geleden: {count} wijzigingen staan alleen op dit apparaat. Synchroniseer om ze veilig te stellen.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Lay-out “{name}” toegepast op 1 nummer',
    other: 'Lay-out “{name}” toegepast op {count} nummers',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Wacht nog {count} seconde voor je een nieuwe mail aanvraagt.',
    other: 'Wacht nog {count} seconden voor je een nieuwe mail aanvraagt.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Melding verstuurd, maar {count} bijlage kon niet mee.',
    other: 'Melding verstuurd, maar {count} bijlagen konden niet mee.',
  },
  '{seconds} seconds': { one: '{seconds} seconde', other: '{seconds} seconden' },
  'Sent to {count} musicians.': {
    one: 'Naar {count} muzikant gestuurd.',
    other: 'Naar {count} muzikanten gestuurd.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Ontvangen audio: geen bestanden ({size})',
    one: 'Ontvangen audio: {count} bestand ({size})',
    other: 'Ontvangen audio: {count} bestanden ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} item staat op dit apparaat, maar niet op de server. Wat moet ermee gebeuren?',
    other: '{count} items staan op dit apparaat, maar niet op de server. Wat moet ermee gebeuren?',
  },
  'Tag {count} songs': { one: '{count} nummer labelen', other: '{count} nummers labelen' },
  'Uploaded {count} items to the server.': {
    one: '{count} item naar de server gestuurd.',
    other: '{count} items naar de server gestuurd.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} van {total} apparaten bijgewerkt',
    other: '{upToDate} van {total} apparaten bijgewerkt',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '{count} bestand via wifi kon niet worden opgeslagen. Kijk of er ruimte is en of Versaloom in zijn map mag schrijven.',
      other:
        '{count} bestanden via wifi konden niet worden opgeslagen. Kijk of er ruimte is en of Versaloom in zijn map mag schrijven.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'De verbinding met het andere apparaat viel weg bij het kopiëren van {count} bestand. Houd beide op dezelfde wifi met Versaloom open op het andere en probeer het opnieuw.',
      other:
        'De verbinding met het andere apparaat viel weg bij het kopiëren van {count} bestanden. Houd beide op dezelfde wifi met Versaloom open op het andere en probeer het opnieuw.',
    },
  'Workflow status: {status}': {
    red: 'Status: rood',
    yellow: 'Status: geel',
    green: 'Status: groen',
    other: 'Status: geen',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Al je apparaten krijgen de bibliotheek van dit apparaat, met {count} nummer.',
    other: 'Al je apparaten krijgen de bibliotheek van dit apparaat, met {count} nummers.',
  },
  'and {count} more': { one: 'en nog {count}', other: 'en nog {count}' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} wijziging staat alleen op dit apparaat. De volgende synchronisatie draait haar terug; nieuwe nummers en gewijzigde teksten blijven hier.',
      other:
        '{count} wijzigingen staan alleen op dit apparaat. De volgende synchronisatie draait ze terug; nieuwe nummers en gewijzigde teksten blijven hier.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} nummer is weer zoals op je andere apparaten. Jouw versie is als nieuw nummer bewaard.',
    other:
      '{count} nummers zijn weer zoals op je andere apparaten. Jouw versies zijn als nieuwe nummers bewaard.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} wijziging die dit apparaat nog niet heeft verstuurd, wordt teruggedraaid.',
    other: '{count} wijzigingen die dit apparaat nog niet heeft verstuurd, worden teruggedraaid.',
  },
  '{count} changes were made here while this device only received.': {
    one: 'Hier is {count} wijziging gemaakt terwijl dit apparaat alleen ontving.',
    other: 'Hier zijn {count} wijzigingen gemaakt terwijl dit apparaat alleen ontving.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} nummer ontbreekt hier en verdwijnt ook van je andere apparaten:',
    other: '{count} nummers ontbreken hier en verdwijnen ook van je andere apparaten:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} nummer staat alleen op dit apparaat en verdwijnt ervan:',
    other: '{count} nummers staan alleen op dit apparaat en verdwijnen ervan:',
  },
  '{count} without a name': { one: '{count} zonder naam', other: '{count} zonder naam' },
  '{count} files were skipped: {reasons}': {
    one: '{count} bestand is overgeslagen: {reasons}',
    other: '{count} bestanden zijn overgeslagen: {reasons}',
  },
} satisfies Translations
