/*
 * Holds the Swedish texts whose wording depends on a value, mostly a number of songs, files,
 * changes or other items. Each English key leads to an object of forms instead of one string:
 * number entries have one and other, a few add zero, and the workflow status entry is keyed by
 * colour names with other as the remaining case. Choosing a form comes first, and the placeholders
 * in the chosen text are filled after that. Contexts after a bar work as part of the key, so
 * '{count} songs|layout' and '{count} songs|incoming shares' can be worded apart. The Translations
 * type checks these objects at compile time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Both number forms are spelled out even where the Swedish noun does not change, as in "1 slag"
 * and "{count} slag". Elsewhere verbs, participles and pronouns change too: "1 låt raderad" but "3
 * låtar raderade", "den" but "dem". A one form may write 1 or keep {count}, since both read the
 * same at 1. Swedish plural rules place 0 under other, so zero is a special wording: 0 of 5 stars
 * reads "Inget betyg". In '{count} of 5 stars' the noun follows the 5 and stays plural at 1; in
 * the devices entry it follows {total}, so its one form suits a total of 1.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 låt från {sender} är tillagd.',
    other: '{count} låtar från {sender} är tillagda.',
  },
  'Added {count} songs to {title}': {
    one: '{count} låt tillagd i {title}',
    other: '{count} låtar tillagda i {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlistan “{setlistName}” med 1 låt från {sender} är tillagd.',
    other: 'Setlistan “{setlistName}” med {count} låtar från {sender} är tillagd.',
  },
  'At least {count} stars': { one: 'Minst 1 stjärna', other: 'Minst {count} stjärnor' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 bandlåt har inte synkats hit och skrivs inte ut. Synka, eller be en bandmedlem öppna appen.',
      other:
        '{count} bandlåtar har inte synkats hit och skrivs inte ut. Synka, eller be en bandmedlem öppna appen.',
    },
  '{count} beats': { one: '1 slag', other: '{count} slag' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 ändring väntar på att synkas. Tills dess finns den bara på den här enheten.',
    other: '{count} ändringar väntar på att synkas. Tills dess finns de bara på den här enheten.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 ändring kunde inte laddas upp.',
    other: '{count} ändringar kunde inte laddas upp.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '1 till kom från en säkerhetskopia från {backupDate}.',
    other: '{count} till kom från en säkerhetskopia från {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '1 av {total} låtar räddades.',
    other: '{count} av {total} låtar räddades.',
  },
  '{count} songs were saved.': { one: '1 låt räddades.', other: '{count} låtar räddades.' },
  '{count} chords': { one: '{count} ackord', other: '{count} ackord' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 dubblett borttagen.',
    other: '{count} dubbletter borttagna.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunde inte importeras',
    other: '{count} filer kunde inte importeras',
  },
  '{count} files differ between your devices': {
    one: '1 fil skiljer sig mellan dina enheter',
    other: '{count} filer skiljer sig mellan dina enheter',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil hoppades över ({reason})',
    other: '{count} filer hoppades över ({reason})',
  },
  '{count} fingerings': { one: '{count} grepp', other: '{count} grepp' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 teckensnitt som den här låten använder är inte nedladdat ännu.',
    other: '{count} teckensnitt som den här låten använder är inte nedladdade ännu.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 sak hör nu till ditt konto, men enheten tar bara emot, så inget laddades upp. Ändra riktningen i synkinställningarna.',
      other:
        '{count} saker hör nu till ditt konto, men enheten tar bara emot, så inget laddades upp. Ändra riktningen i synkinställningarna.',
    },
  "{count} items on this device aren't on the server.": {
    one: '1 sak på enheten finns inte på servern.',
    other: '{count} saker på enheten finns inte på servern.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 sak på enheten hör till ett annat konto än det du just loggade in på. Vad ska hända med den?',
      other:
        '{count} saker på enheten hör till ett annat konto än det du just loggade in på. Vad ska hända med dem?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 sak på enheten kom från en säkerhetskopia av enheten och har aldrig synkats. Ladda upp den till kontot du just loggade in på?',
      other:
        '{count} saker på enheten kom från en säkerhetskopia av enheten och har aldrig synkats. Ladda upp dem till kontot du just loggade in på?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 sak skickas igen vid nästa synkning.',
    other: '{count} saker skickas igen vid nästa synkning.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} post i biblioteket går inte att öppna på den här enheten',
    other: '{count} poster i biblioteket går inte att öppna på den här enheten',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} raderad låt är tillbaka: en annan enhet hade ändrat den.',
    other: '{count} raderade låtar är tillbaka: en annan enhet hade ändrat dem.',
  },
  '{count} of 5 stars': { zero: 'Inget betyg', one: '1 av 5 stjärnor', other: '{count} av 5 stjärnor' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 notblad finns inte på den här enheten och följde inte med.',
    other: '{count} notblad finns inte på den här enheten och följde inte med.',
  },
  '{count} songs archived': { one: '1 låt arkiverad', other: '{count} låtar arkiverade' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 låt ligger i papperskorgen och skrivs inte ut. Återställ den för att ta med den.',
    other: '{count} låtar ligger i papperskorgen och skrivs inte ut. Återställ dem för att ta med dem.',
  },
  '{count} songs deleted': { one: '1 låt raderad', other: '{count} låtar raderade' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 låt har ändringar som inte är sparade. Vad vill du göra?',
    other: '{count} låtar har ändringar som inte är sparade. Vad vill du göra?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 låt kan inte spelas här och hoppades över.',
    other: '{count} låtar kan inte spelas här och hoppades över.',
  },
  '{count} songs rated': { one: '1 låt betygsatt', other: '{count} låtar betygsatta' },
  '{count} songs restored': { one: '1 låt återställd', other: '{count} låtar återställda' },
  '{count} songs unarchived': {
    one: '1 låt tillbaka från arkivet',
    other: '{count} låtar tillbaka från arkivet',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} låt har under tiden ändrats på annat håll. Den versionen gäller. Din finns kvar som en ny låt, märkt som konfliktkopia.',
      other:
        '{count} låtar har under tiden ändrats på annat håll. De versionerna gäller. Dina finns kvar som nya låtar, märkta som konfliktkopior.',
    },
  '{count} songs will be affected': {
    zero: 'Inga låtar passar',
    one: '1 låt påverkas',
    other: '{count} låtar påverkas',
  },
  'Status of {count} songs changed': {
    one: 'Status ändrad för 1 låt',
    other: 'Status ändrad för {count} låtar',
  },
  '“{name}” added to {count} songs': {
    one: '“{name}” tillagd på 1 låt',
    other: '“{name}” tillagd på {count} låtar',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” borttagen från 1 låt',
    other: '“{name}” borttagen från {count} låtar',
  },
  '{count} songs|incoming shares': { one: '1 låt', other: '{count} låtar' },
  '{count} songs|layout': { one: '1 låt', other: '{count} låtar' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 tillfällig ändring är återställd till serverns version.',
    other: '{count} tillfälliga ändringar är återställda till serverns version.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Radera 1 sak på den här enheten? Det går inte att ångra.',
    other: 'Radera {count} saker på den här enheten? Det går inte att ångra.',
  },
  'Deleted {count} items on this device.': {
    one: '1 sak raderad på den här enheten.',
    other: '{count} saker raderade på den här enheten.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} är på samma wifi och har 1 fil till den här enheten. Kopiera den?',
    other: '{deviceName} är på samma wifi och har {count} filer till den här enheten. Kopiera dem?',
  },
  '{failed} files failed.': { one: '1 fil misslyckades.', other: '{failed} filer misslyckades.' },
  'Import {count} files': { one: 'Importera 1 fil', other: 'Importera {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerade 1 ackordfingersättning.',
    other: 'Importerade {count} ackordfingersättningar.',
  },
  'Imported {count} songs.': { one: 'Importerade 1 låt.', other: 'Importerade {count} låtar.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Setlistan “{name}” är importerad.',
    one: 'Setlistan “{name}” med 1 låt är importerad.',
    other: 'Setlistan “{name}” med {count} låtar är importerad.',
  },
  'Include {count} deleted songs': {
    one: 'Inkludera 1 raderad låt',
    other: 'Inkludera {count} raderade låtar',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkludera 1 raderad låt från säkerhetskopian',
    other: 'Inkludera {count} raderade låtar från säkerhetskopian',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumentet tillämpat på 1 låt.',
    other: 'Instrumentet tillämpat på {count} låtar.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Det var ett tag sedan du synkade. 1 ändring finns bara på den här enheten. Synka för att säkra den.',
      other:
        'Det var ett tag sedan du synkade. {count} ändringar finns bara på den här enheten. Synka för att säkra dem.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layouten “{name}” tillämpad på 1 låt',
    other: 'Layouten “{name}” tillämpad på {count} låtar',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Vänta 1 sekund till innan du ber om ett nytt mejl.',
    other: 'Vänta {count} sekunder till innan du ber om ett nytt mejl.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapporten är skickad, men 1 bilaga kunde inte laddas upp.',
    other: 'Rapporten är skickad, men {count} bilagor kunde inte laddas upp.',
  },
  '{seconds} seconds': { one: '1 sekund', other: '{seconds} sekunder' },
  'Sent to {count} musicians.': { one: 'Skickat till 1 musiker.', other: 'Skickat till {count} musiker.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Synkat ljud: inga filer ({size})',
    one: 'Synkat ljud: 1 fil ({size})',
    other: 'Synkat ljud: {count} filer ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '1 sak finns på enheten men inte på servern. Vad ska hända med den?',
    other: '{count} saker finns på enheten men inte på servern. Vad ska hända med dem?',
  },
  'Tag {count} songs': { one: 'Tagga 1 låt', other: 'Tagga {count} låtar' },
  'Uploaded {count} items to the server.': {
    one: '1 sak uppladdad till servern.',
    other: '{count} saker uppladdade till servern.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} av {total} enhet uppdaterad',
    other: '{upToDate} av {total} enheter uppdaterade',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '1 fil kunde inte sparas på enheten vid wifisynkningen. Kontrollera att det finns plats och att Versaloom får skriva i sin dokumentmapp.',
      other:
        '{count} filer kunde inte sparas på enheten vid wifisynkningen. Kontrollera att det finns plats och att Versaloom får skriva i sin dokumentmapp.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Kontakten med den andra enheten bröts när 1 fil kopierades via wifi. Låt båda vara på samma wifi med Versaloom öppet och försök igen.',
      other:
        'Kontakten med den andra enheten bröts när {count} filer kopierades via wifi. Låt båda vara på samma wifi med Versaloom öppet och försök igen.',
    },
  'Workflow status: {status}': {
    red: 'Status: röd',
    yellow: 'Status: gul',
    green: 'Status: grön',
    other: 'Status: ingen',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Alla dina enheter får det här biblioteket, med 1 låt.',
    other: 'Alla dina enheter får det här biblioteket, med {count} låtar.',
  },
  'and {count} more': { one: 'och {count} till', other: 'och {count} till' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 ändring finns bara på den här enheten. Nästa synkning tar tillbaka den. En ny låt eller ändrad text blir kvar här.',
      other:
        '{count} ändringar finns bara på den här enheten. Nästa synkning tar tillbaka dem. Nya låtar och ändrade texter blir kvar här.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} låt är åter som på dina andra enheter. Din version finns kvar som en ny låt.',
    other: '{count} låtar är åter som på dina andra enheter. Dina versioner finns kvar som nya låtar.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 ändring som enheten inte har skickat ännu tas tillbaka.',
    other: '{count} ändringar som enheten inte har skickat ännu tas tillbaka.',
  },
  '{count} changes were made here while this device only received.': {
    one: '1 ändring gjordes här medan enheten bara tog emot.',
    other: '{count} ändringar gjordes här medan enheten bara tog emot.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 låt saknas här och försvinner även från dina andra enheter:',
    other: '{count} låtar saknas här och försvinner även från dina andra enheter:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 låt finns bara på den här enheten och försvinner härifrån:',
    other: '{count} låtar finns bara på den här enheten och försvinner härifrån:',
  },
  '{count} without a name': { one: '{count} utan namn', other: '{count} utan namn' },
  '{count} files were skipped: {reasons}': {
    one: '1 fil hoppades över: {reasons}',
    other: '{count} filer hoppades över: {reasons}',
  },
} satisfies Translations
