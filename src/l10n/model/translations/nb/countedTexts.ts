/*
 * Supplies the Norwegian Bokmål wording for messages whose text depends on a value, mostly a
 * count. Each key is a full English message, and its value is a small map from a form name to the
 * Norwegian sentence for that form. A caller needs two choices to reach a text: the message key
 * first, then the form, after which the placeholders in braces are still to be filled in. For
 * '{count} songs deleted', a count of 1 fits `one`, '1 sang slettet', while 3 fits `other` and
 * gives '3 sanger slettet'. The module holds only data and keeps no state between lookups.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match exactly, including punctuation, curly quotes and any suffix after `|`, which
 * keeps equal English texts apart, as in '{count} songs|layout'. Keep placeholder names unchanged
 * inside the texts. Many `one` texts spell out 1 instead of `{count}`, so they are right only for
 * exactly 1. Norwegian plural rules put 0 under `other`, so a `zero` text needs its own selection:
 * 0 of 5 stars then reads 'Ikke vurdert', not '0 av 5 stjerner'. The workflow entry is keyed by
 * colour, with `other` covering the remaining values. `satisfies` checks the shape yet preserves
 * the literal key types.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 sang fra {sender} er lagt til.',
    other: '{count} sanger fra {sender} er lagt til.',
  },
  'Added {count} songs to {title}': {
    one: '{count} sang lagt til i {title}',
    other: '{count} sanger lagt til i {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Settlisten «{setlistName}» med 1 sang fra {sender} er lagt til.',
    other: 'Settlisten «{setlistName}» med {count} sanger fra {sender} er lagt til.',
  },
  'At least {count} stars': { one: 'Minst 1 stjerne', other: 'Minst {count} stjerner' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 bandsang er ikke synkronisert hit og blir ikke skrevet ut. Synkroniser, eller be et bandmedlem åpne appen.',
      other:
        '{count} bandsanger er ikke synkronisert hit og blir ikke skrevet ut. Synkroniser, eller be et bandmedlem åpne appen.',
    },
  '{count} beats': { one: '1 slag', other: '{count} slag' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 endring venter på å bli synkronisert. Inntil da er den bare på denne enheten.',
    other: '{count} endringer venter på å bli synkronisert. Inntil da er de bare på denne enheten.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 endring kunne ikke lastes opp.',
    other: '{count} endringer kunne ikke lastes opp.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '1 til kom fra en sikkerhetskopi fra {backupDate}.',
    other: '{count} til kom fra en sikkerhetskopi fra {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '1 av {total} sanger ble reddet.',
    other: '{count} av {total} sanger ble reddet.',
  },
  '{count} songs were saved.': { one: '1 sang ble reddet.', other: '{count} sanger ble reddet.' },
  '{count} chords': { one: '{count} akkord', other: '{count} akkorder' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplikat slettet.',
    other: '{count} duplikater slettet.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunne ikke importeres',
    other: '{count} filer kunne ikke importeres',
  },
  '{count} files differ between your devices': {
    one: '1 fil er forskjellig på enhetene dine',
    other: '{count} filer er forskjellige på enhetene dine',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil hoppet over ({reason})',
    other: '{count} filer hoppet over ({reason})',
  },
  '{count} fingerings': { one: '{count} grep', other: '{count} grep' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 skrift som denne sangen bruker, er ikke lastet ned ennå.',
    other: '{count} skrifter som denne sangen bruker, er ikke lastet ned ennå.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 element tilhører nå kontoen din, men enheten mottar bare, så ingenting ble lastet opp. Endre retningen i synkroniseringsinnstillingene.',
      other:
        '{count} elementer tilhører nå kontoen din, men enheten mottar bare, så ingenting ble lastet opp. Endre retningen i synkroniseringsinnstillingene.',
    },
  "{count} items on this device aren't on the server.": {
    one: '1 element på enheten er ikke på serveren.',
    other: '{count} elementer på enheten er ikke på serveren.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 element på enheten tilhører en annen konto enn den du nettopp logget inn på. Hva skal skje med det?',
      other:
        '{count} elementer på enheten tilhører en annen konto enn den du nettopp logget inn på. Hva skal skje med dem?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 element på enheten kom fra en sikkerhetskopi av enheten og er aldri synkronisert. Laste det opp til kontoen du nettopp logget inn på?',
      other:
        '{count} elementer på enheten kom fra en sikkerhetskopi av enheten og er aldri synkronisert. Laste dem opp til kontoen du nettopp logget inn på?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 element sendes igjen ved neste synkronisering.',
    other: '{count} elementer sendes igjen ved neste synkronisering.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} element i biblioteket kan ikke åpnes på denne enheten',
    other: '{count} elementer i biblioteket kan ikke åpnes på denne enheten',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} slettet sang er tilbake: en annen enhet hadde endret den.',
    other: '{count} slettede sanger er tilbake: en annen enhet hadde endret dem.',
  },
  '{count} of 5 stars': { zero: 'Ikke vurdert', one: '1 av 5 stjerner', other: '{count} av 5 stjerner' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 noteark er ikke på denne enheten og ble ikke med.',
    other: '{count} noteark er ikke på denne enheten og ble ikke med.',
  },
  '{count} songs archived': { one: '1 sang arkivert', other: '{count} sanger arkivert' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 sang ligger i papirkurven og blir ikke skrevet ut. Gjenopprett den for å få den med.',
    other: '{count} sanger ligger i papirkurven og blir ikke skrevet ut. Gjenopprett dem for å få dem med.',
  },
  '{count} songs deleted': { one: '1 sang slettet', other: '{count} sanger slettet' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 sang har endringer som ikke er lagret. Hva vil du gjøre?',
    other: '{count} sanger har endringer som ikke er lagret. Hva vil du gjøre?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 sang kan ikke spilles her og ble hoppet over.',
    other: '{count} sanger kan ikke spilles her og ble hoppet over.',
  },
  '{count} songs rated': { one: '1 sang vurdert', other: '{count} sanger vurdert' },
  '{count} songs restored': { one: '1 sang gjenopprettet', other: '{count} sanger gjenopprettet' },
  '{count} songs unarchived': {
    one: '1 sang hentet fra arkivet',
    other: '{count} sanger hentet fra arkivet',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} sang er i mellomtiden endret et annet sted. Den versjonen gjelder. Din er lagret som en ny sang, merket som konfliktkopi.',
      other:
        '{count} sanger er i mellomtiden endret et annet sted. De versjonene gjelder. Dine er lagret som nye sanger, merket som konfliktkopier.',
    },
  '{count} songs will be affected': {
    zero: 'Ingen sanger passer',
    one: '1 sang påvirkes',
    other: '{count} sanger påvirkes',
  },
  'Status of {count} songs changed': {
    one: 'Status endret for 1 sang',
    other: 'Status endret for {count} sanger',
  },
  '“{name}” added to {count} songs': {
    one: '«{name}» satt på 1 sang',
    other: '«{name}» satt på {count} sanger',
  },
  '“{name}” removed from {count} songs': {
    one: '«{name}» fjernet fra 1 sang',
    other: '«{name}» fjernet fra {count} sanger',
  },
  '{count} songs|incoming shares': { one: '1 sang', other: '{count} sanger' },
  '{count} songs|layout': { one: '1 sang', other: '{count} sanger' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 midlertidig endring er satt tilbake til serverens versjon.',
    other: '{count} midlertidige endringer er satt tilbake til serverens versjon.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Slette 1 element på denne enheten? Det kan ikke angres.',
    other: 'Slette {count} elementer på denne enheten? Det kan ikke angres.',
  },
  'Deleted {count} items on this device.': {
    one: '1 element slettet på denne enheten.',
    other: '{count} elementer slettet på denne enheten.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} er på samme Wi-Fi og har 1 fil til denne enheten. Kopiere den?',
    other: '{deviceName} er på samme Wi-Fi og har {count} filer til denne enheten. Kopiere dem?',
  },
  '{failed} files failed.': { one: '1 fil feilet.', other: '{failed} filer feilet.' },
  'Import {count} files': { one: 'Importer 1 fil', other: 'Importer {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerte 1 akkordgrep.',
    other: 'Importerte {count} akkordgrep.',
  },
  'Imported {count} songs.': { one: 'Importerte 1 sang.', other: 'Importerte {count} sanger.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Settlisten «{name}» er importert.',
    one: 'Settlisten «{name}» med 1 sang er importert.',
    other: 'Settlisten «{name}» med {count} sanger er importert.',
  },
  'Include {count} deleted songs': {
    one: 'Inkluder 1 slettet sang',
    other: 'Inkluder {count} slettede sanger',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkluder 1 slettet sang fra sikkerhetskopien',
    other: 'Inkluder {count} slettede sanger fra sikkerhetskopien',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumentet er brukt på 1 sang.',
    other: 'Instrumentet er brukt på {count} sanger.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Det er en stund siden du synkroniserte. 1 endring er fortsatt bare på denne enheten. Synkroniser for å sikre den.',
      other:
        'Det er en stund siden du synkroniserte. {count} endringer er fortsatt bare på denne enheten. Synkroniser for å sikre dem.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Oppsett «{name}» brukt på 1 sang',
    other: 'Oppsett «{name}» brukt på {count} sanger',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Vent 1 sekund til før du ber om en ny e-post.',
    other: 'Vent {count} sekunder til før du ber om en ny e-post.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapporten er sendt, men 1 vedlegg kunne ikke lastes opp.',
    other: 'Rapporten er sendt, men {count} vedlegg kunne ikke lastes opp.',
  },
  '{seconds} seconds': { one: '1 sekund', other: '{seconds} sekunder' },
  'Sent to {count} musicians.': { one: 'Sendt til 1 musiker.', other: 'Sendt til {count} musikere.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Synkronisert lyd: ingen filer ({size})',
    one: 'Synkronisert lyd: 1 fil ({size})',
    other: 'Synkronisert lyd: {count} filer ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '1 element på enheten er ikke på serveren. Hva skal skje med det?',
    other: '{count} elementer på enheten er ikke på serveren. Hva skal skje med dem?',
  },
  'Tag {count} songs': { one: 'Sett merkelapper på 1 sang', other: 'Sett merkelapper på {count} sanger' },
  'Uploaded {count} items to the server.': {
    one: '1 element lastet opp til serveren.',
    other: '{count} elementer lastet opp til serveren.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} av {total} enhet oppdatert',
    other: '{upToDate} av {total} enheter oppdatert',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '1 fil kunne ikke lagres på enheten under Wi-Fi-synkroniseringen. Sjekk at det er plass, og at Versaloom får skrive i dokumentmappen sin.',
      other:
        '{count} filer kunne ikke lagres på enheten under Wi-Fi-synkroniseringen. Sjekk at det er plass, og at Versaloom får skrive i dokumentmappen sin.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Wi-Fi-synkroniseringen mistet kontakten med den andre enheten under kopiering av 1 fil. Hold begge på samme Wi-Fi med Versaloom åpen, og prøv igjen.',
      other:
        'Wi-Fi-synkroniseringen mistet kontakten med den andre enheten under kopiering av {count} filer. Hold begge på samme Wi-Fi med Versaloom åpen, og prøv igjen.',
    },
  'Workflow status: {status}': {
    red: 'Status: rød',
    yellow: 'Status: gul',
    green: 'Status: grønn',
    other: 'Status: ingen',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Alle enhetene dine får dette biblioteket, med 1 sang.',
    other: 'Alle enhetene dine får dette biblioteket, med {count} sanger.',
  },
  'and {count} more': { one: 'og {count} til', other: 'og {count} til' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 endring er bare på denne enheten. Neste synkronisering tar den tilbake. En ny sang eller endret tekst blir her.',
      other:
        '{count} endringer er bare på denne enheten. Neste synkronisering tar dem tilbake. Nye sanger og endrede tekster blir her.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} sang er igjen som på de andre enhetene dine. Din versjon er lagret som en ny sang.',
    other: '{count} sanger er igjen som på de andre enhetene dine. Dine versjoner er lagret som nye sanger.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 endring som enheten ikke har sendt ennå, tas tilbake.',
    other: '{count} endringer som enheten ikke har sendt ennå, tas tilbake.',
  },
  '{count} changes were made here while this device only received.': {
    one: '1 endring ble gjort her mens enheten bare mottok.',
    other: '{count} endringer ble gjort her mens enheten bare mottok.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 sang mangler her og forsvinner også fra de andre enhetene dine:',
    other: '{count} sanger mangler her og forsvinner også fra de andre enhetene dine:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 sang finnes bare på denne enheten og forsvinner fra den:',
    other: '{count} sanger finnes bare på denne enheten og forsvinner fra den:',
  },
  '{count} without a name': { one: '{count} uten navn', other: '{count} uten navn' },
  '{count} files were skipped: {reasons}': {
    one: '1 fil ble hoppet over: {reasons}',
    other: '{count} filer ble hoppet over: {reasons}',
  },
} satisfies Translations
