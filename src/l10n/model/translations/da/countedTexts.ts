/*
 * Supplies the Danish wording for messages whose text depends on a number or a state. Each entry
 * pairs an English message, used as the key, with a set of forms named `zero`, `one` and `other`,
 * or, in the workflow status entry, by colour. The caller's value decides which form applies, and
 * the names in braces mark where values go into the chosen sentence. The object holds data and no
 * logic, so the forms have to be complete sentences in themselves. The import is type-only and is
 * erased at runtime, which leaves a plain object as the default export.
 */
import type { Translations } from '../../messages.ts'

/**
 * Each entry has an `other` form, the general case; `zero` appears where an empty result needs its
 * own wording. For '{count} of 5 stars', 0 gives "Ikke bedømt", 1 gives "1 af 5 stjerner" and 4
 * gives "4 af 5 stjerner". Many `one` forms spell out the digit 1, so they are right only for a
 * count of exactly 1. Whole sentences are repeated because more than the noun changes: "den"
 * becomes "dem", "slettet" becomes "slettede". Words such as "ting", "slag" and "greb" stay the
 * same in both forms. Keep brace names in English, as in the key.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 sang fra {sender} er tilføjet.',
    other: '{count} sange fra {sender} er tilføjet.',
  },
  'Added {count} songs to {title}': {
    one: '{count} sang føjet til {title}',
    other: '{count} sange føjet til {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Sætlisten “{setlistName}” med 1 sang fra {sender} er tilføjet.',
    other: 'Sætlisten “{setlistName}” med {count} sange fra {sender} er tilføjet.',
  },
  'At least {count} stars': { one: 'Mindst 1 stjerne', other: 'Mindst {count} stjerner' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 bandsang er ikke synkroniseret hertil og bliver ikke udskrevet. Synkronisér, eller bed et bandmedlem åbne appen.',
      other:
        '{count} bandsange er ikke synkroniseret hertil og bliver ikke udskrevet. Synkronisér, eller bed et bandmedlem åbne appen.',
    },
  '{count} beats': { one: '1 slag', other: '{count} slag' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 ændring venter på at blive synkroniseret. Indtil da er den kun på denne enhed.',
    other: '{count} ændringer venter på at blive synkroniseret. Indtil da er de kun på denne enhed.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 ændring kunne ikke uploades.',
    other: '{count} ændringer kunne ikke uploades.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '1 mere kom fra en sikkerhedskopi fra {backupDate}.',
    other: '{count} flere kom fra en sikkerhedskopi fra {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '1 af {total} sange blev reddet.',
    other: '{count} af {total} sange blev reddet.',
  },
  '{count} songs were saved.': { one: '1 sang blev reddet.', other: '{count} sange blev reddet.' },
  '{count} chords': { one: '{count} akkord', other: '{count} akkorder' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 dublet slettet.',
    other: '{count} dubletter slettet.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunne ikke importeres',
    other: '{count} filer kunne ikke importeres',
  },
  '{count} files differ between your devices': {
    one: '1 fil er forskellig på dine enheder',
    other: '{count} filer er forskellige på dine enheder',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil sprunget over ({reason})',
    other: '{count} filer sprunget over ({reason})',
  },
  '{count} fingerings': { one: '{count} greb', other: '{count} greb' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 skrift, denne sang bruger, er ikke downloadet endnu.',
    other: '{count} skrifter, denne sang bruger, er ikke downloadet endnu.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 ting hører nu til din konto, men enheden modtager kun, så intet blev uploadet. Skift retning i synkroniseringens indstillinger.',
      other:
        '{count} ting hører nu til din konto, men enheden modtager kun, så intet blev uploadet. Skift retning i synkroniseringens indstillinger.',
    },
  "{count} items on this device aren't on the server.": {
    one: '1 ting på enheden er ikke på serveren.',
    other: '{count} ting på enheden er ikke på serveren.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 ting på enheden hører til en anden konto end den, du lige er logget ind på. Hvad skal der ske med den?',
      other:
        '{count} ting på enheden hører til en anden konto end den, du lige er logget ind på. Hvad skal der ske med dem?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 ting på enheden kom fra en sikkerhedskopi af enheden og er aldrig blevet synkroniseret. Upload den til den konto, du lige er logget ind på?',
      other:
        '{count} ting på enheden kom fra en sikkerhedskopi af enheden og er aldrig blevet synkroniseret. Upload dem til den konto, du lige er logget ind på?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 ting sendes igen ved næste synkronisering.',
    other: '{count} ting sendes igen ved næste synkronisering.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} ting i biblioteket kan ikke åbnes på denne enhed',
    other: '{count} ting i biblioteket kan ikke åbnes på denne enhed',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} slettet sang er tilbage: en anden enhed havde ændret den.',
    other: '{count} slettede sange er tilbage: en anden enhed havde ændret dem.',
  },
  '{count} of 5 stars': { zero: 'Ikke bedømt', one: '1 af 5 stjerner', other: '{count} af 5 stjerner' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 nodeark er ikke på denne enhed og kom ikke med.',
    other: '{count} nodeark er ikke på denne enhed og kom ikke med.',
  },
  '{count} songs archived': { one: '1 sang arkiveret', other: '{count} sange arkiveret' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 sang ligger i papirkurven og bliver ikke udskrevet. Gendan den for at få den med.',
    other: '{count} sange ligger i papirkurven og bliver ikke udskrevet. Gendan dem for at få dem med.',
  },
  '{count} songs deleted': { one: '1 sang slettet', other: '{count} sange slettet' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 sang har ændringer, der ikke er gemt. Hvad vil du gøre?',
    other: '{count} sange har ændringer, der ikke er gemt. Hvad vil du gøre?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 sang kan ikke spilles her og blev sprunget over.',
    other: '{count} sange kan ikke spilles her og blev sprunget over.',
  },
  '{count} songs rated': { one: '1 sang bedømt', other: '{count} sange bedømt' },
  '{count} songs restored': { one: '1 sang gendannet', other: '{count} sange gendannet' },
  '{count} songs unarchived': { one: '1 sang hentet fra arkivet', other: '{count} sange hentet fra arkivet' },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} sang er imens blevet ændret et andet sted. Den version gælder. Din er gemt som en ny sang, mærket som konfliktkopi.',
      other:
        '{count} sange er imens blevet ændret et andet sted. De versioner gælder. Dine er gemt som nye sange, mærket som konfliktkopier.',
    },
  '{count} songs will be affected': {
    zero: 'Ingen sange passer',
    one: '1 sang påvirkes',
    other: '{count} sange påvirkes',
  },
  'Status of {count} songs changed': {
    one: 'Status ændret for 1 sang',
    other: 'Status ændret for {count} sange',
  },
  '“{name}” added to {count} songs': {
    one: '“{name}” sat på 1 sang',
    other: '“{name}” sat på {count} sange',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” fjernet fra 1 sang',
    other: '“{name}” fjernet fra {count} sange',
  },
  '{count} songs|incoming shares': { one: '1 sang', other: '{count} sange' },
  '{count} songs|layout': { one: '1 sang', other: '{count} sange' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 midlertidig ændring er sat tilbage til serverens version.',
    other: '{count} midlertidige ændringer er sat tilbage til serverens version.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Slet 1 ting på denne enhed? Det kan ikke fortrydes.',
    other: 'Slet {count} ting på denne enhed? Det kan ikke fortrydes.',
  },
  'Deleted {count} items on this device.': {
    one: '1 ting slettet på denne enhed.',
    other: '{count} ting slettet på denne enhed.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} er på samme wi-fi og har 1 fil til denne enhed. Kopiér den?',
    other: '{deviceName} er på samme wi-fi og har {count} filer til denne enhed. Kopiér dem?',
  },
  '{failed} files failed.': { one: '1 fil fejlede.', other: '{failed} filer fejlede.' },
  'Import {count} files': { one: 'Importér 1 fil', other: 'Importér {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerede 1 akkordgreb.',
    other: 'Importerede {count} akkordgreb.',
  },
  'Imported {count} songs.': { one: 'Importerede 1 sang.', other: 'Importerede {count} sange.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Sætlisten “{name}” er importeret.',
    one: 'Sætlisten “{name}” med 1 sang er importeret.',
    other: 'Sætlisten “{name}” med {count} sange er importeret.',
  },
  'Include {count} deleted songs': {
    one: 'Inkludér 1 slettet sang',
    other: 'Inkludér {count} slettede sange',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkludér 1 slettet sang fra sikkerhedskopien',
    other: 'Inkludér {count} slettede sange fra sikkerhedskopien',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument anvendt på 1 sang.',
    other: 'Instrument anvendt på {count} sange.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Det er et stykke tid siden, du synkroniserede. 1 ændring er stadig kun på denne enhed. Synkronisér for at sikre den.',
      other:
        'Det er et stykke tid siden, du synkroniserede. {count} ændringer er stadig kun på denne enhed. Synkronisér for at sikre dem.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layoutet “{name}” anvendt på 1 sang',
    other: 'Layoutet “{name}” anvendt på {count} sange',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Vent 1 sekund til, før du beder om en ny mail.',
    other: 'Vent {count} sekunder til, før du beder om en ny mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapporten er sendt, men 1 vedhæftet fil kunne ikke uploades.',
    other: 'Rapporten er sendt, men {count} vedhæftede filer kunne ikke uploades.',
  },
  '{seconds} seconds': { one: '1 sekund', other: '{seconds} sekunder' },
  'Sent to {count} musicians.': { one: 'Sendt til 1 musiker.', other: 'Sendt til {count} musikere.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Synkroniseret lyd: ingen filer ({size})',
    one: 'Synkroniseret lyd: 1 fil ({size})',
    other: 'Synkroniseret lyd: {count} filer ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '1 ting på enheden er ikke på serveren. Hvad skal der ske med den?',
    other: '{count} ting på enheden er ikke på serveren. Hvad skal der ske med dem?',
  },
  'Tag {count} songs': { one: 'Sæt mærker på 1 sang', other: 'Sæt mærker på {count} sange' },
  'Uploaded {count} items to the server.': {
    one: '1 ting uploadet til serveren.',
    other: '{count} ting uploadet til serveren.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} af {total} enhed opdateret',
    other: '{upToDate} af {total} enheder opdateret',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '1 fil kunne ikke gemmes på enheden ved wi-fi-synkroniseringen. Tjek, at der er plads, og at Versaloom må skrive i sin dokumentmappe.',
      other:
        '{count} filer kunne ikke gemmes på enheden ved wi-fi-synkroniseringen. Tjek, at der er plads, og at Versaloom må skrive i sin dokumentmappe.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Wi-fi-synkroniseringen mistede forbindelsen til den anden enhed under kopiering af 1 fil. Hold begge på samme wi-fi med Versaloom åben, og prøv igen.',
      other:
        'Wi-fi-synkroniseringen mistede forbindelsen til den anden enhed under kopiering af {count} filer. Hold begge på samme wi-fi med Versaloom åben, og prøv igen.',
    },
  'Workflow status: {status}': {
    red: 'Status: rød',
    yellow: 'Status: gul',
    green: 'Status: grøn',
    other: 'Status: ingen',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Alle dine enheder får dette bibliotek med 1 sang.',
    other: 'Alle dine enheder får dette bibliotek med {count} sange.',
  },
  'and {count} more': { one: 'og {count} mere', other: 'og {count} mere' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 ændring er kun på denne enhed. Næste synkronisering tager den tilbage. En ny sang eller ændret tekst bliver her.',
      other:
        '{count} ændringer er kun på denne enhed. Næste synkronisering tager dem tilbage. Nye sange og ændrede tekster bliver her.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} sang er igen som på dine andre enheder. Din version er gemt som en ny sang.',
    other: '{count} sange er igen som på dine andre enheder. Dine versioner er gemt som nye sange.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 ændring, som enheden ikke har sendt endnu, tages tilbage.',
    other: '{count} ændringer, som enheden ikke har sendt endnu, tages tilbage.',
  },
  '{count} changes were made here while this device only received.': {
    one: '1 ændring blev lavet her, mens enheden kun modtog.',
    other: '{count} ændringer blev lavet her, mens enheden kun modtog.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 sang mangler her og forsvinder også fra dine andre enheder:',
    other: '{count} sange mangler her og forsvinder også fra dine andre enheder:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 sang findes kun på denne enhed og forsvinder fra den:',
    other: '{count} sange findes kun på denne enhed og forsvinder fra den:',
  },
  '{count} without a name': { one: '{count} uden navn', other: '{count} uden navn' },
  '{count} files were skipped: {reasons}': {
    one: '1 fil blev sprunget over: {reasons}',
    other: '{count} filer blev sprunget over: {reasons}',
  },
} satisfies Translations
