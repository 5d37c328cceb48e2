/*
 * Holds the Finnish wording for messages whose text depends on a value, nearly all of them on a
 * number. Each key is the English message, and its value maps a form name such as `one` or `other`
 * to a Finnish sentence. The table contains no logic: whoever reads it has to choose the form and
 * fill the `{...}` placeholders. The import brings in a type alone, so it is erased at build time
 * and the module has no runtime dependency. That type is used once, at the end, to check the
 * finished object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Finnish plural rules give `one` for the integer 1 and `other` for the rest, 0 included, so `one`
 * may spell out the digit. `zero` is an extra wording for an empty count: the imported-setlist
 * message drops the song part at 0, says "1 kappale" at 1 and "3 kappaletta" at 3, the partitive
 * that Finnish needs after larger numbers. The workflow status entry selects by colour, with
 * `other` as its fallback. Placeholder names must stay untranslated. A suffix after `|`, as in
 * `|layout`, keeps identical English texts apart. `satisfies` checks the shape yet preserves the
 * literal keys in the exported type.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 kappale lisätty (lähettäjä: {sender}).',
    other: '{count} kappaletta lisätty (lähettäjä: {sender}).',
  },
  'Added {count} songs to {title}': {
    one: '{count} kappale lisätty settilistaan {title}',
    other: '{count} kappaletta lisätty settilistaan {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Settilista ”{setlistName}” ja 1 kappale lisätty (lähettäjä: {sender}).',
    other: 'Settilista ”{setlistName}” ja {count} kappaletta lisätty (lähettäjä: {sender}).',
  },
  'At least {count} stars': { one: 'Vähintään 1 tähti', other: 'Vähintään {count} tähteä' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 bändin kappale ei ole synkronoitunut tänne eikä tulostu. Synkronoi tai pyydä bändikaveria avaamaan sovellus.',
      other:
        '{count} bändin kappaletta ei ole synkronoitunut tänne, eivätkä ne tulostu. Synkronoi tai pyydä bändikaveria avaamaan sovellus.',
    },
  '{count} beats': { one: '1 isku', other: '{count} iskua' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 muutos odottaa synkronointia. Siihen asti se on vain tällä laitteella.',
    other: '{count} muutosta odottaa synkronointia. Siihen asti ne ovat vain tällä laitteella.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 muutosta ei voitu lähettää.',
    other: '{count} muutosta ei voitu lähettää.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Lisäksi 1 tuli varmuuskopiosta ({backupDate}).',
    other: 'Lisäksi {count} tuli varmuuskopiosta ({backupDate}).',
  },
  '{count} of {total} songs were saved.': {
    one: 'Kappaleita pelastettiin 1 / {total}.',
    other: 'Kappaleita pelastettiin {count} / {total}.',
  },
  '{count} songs were saved.': { one: '1 kappale pelastettiin.', other: '{count} kappaletta pelastettiin.' },
  '{count} chords': { one: '{count} sointu', other: '{count} sointua' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 kaksoiskappale poistettu.',
    other: '{count} kaksoiskappaletta poistettu.',
  },
  '{count} files': { one: '1 tiedosto', other: '{count} tiedostoa' },
  '{count} files could not be imported': {
    one: '1 tiedostoa ei voitu tuoda',
    other: '{count} tiedostoa ei voitu tuoda',
  },
  '{count} files differ between your devices': {
    one: '1 tiedosto on erilainen eri laitteillasi',
    other: '{count} tiedostoa on erilaisia eri laitteillasi',
  },
  '{count} files skipped ({reason})': {
    one: '{count} tiedosto ohitettiin ({reason})',
    other: '{count} tiedostoa ohitettiin ({reason})',
  },
  '{count} fingerings': { one: '{count} sointuote', other: '{count} sointuotetta' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 kappaleessa käytetty fontti ei ole vielä latautunut.',
    other: '{count} kappaleessa käytettyä fonttia ei ole vielä latautunut.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 kohde kuuluu nyt tilillesi, mutta laite vain vastaanottaa, joten mitään ei lähetetty. Vaihda suunta synkronointiasetuksista.',
      other:
        '{count} kohdetta kuuluu nyt tilillesi, mutta laite vain vastaanottaa, joten mitään ei lähetetty. Vaihda suunta synkronointiasetuksista.',
    },
  "{count} items on this device aren't on the server.": {
    one: '1 tämän laitteen kohde ei ole palvelimella.',
    other: '{count} tämän laitteen kohdetta ei ole palvelimella.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 tämän laitteen kohde kuuluu toiselle tilille kuin sille, jolle juuri kirjauduit. Mitä sille tehdään?',
      other:
        '{count} tämän laitteen kohdetta kuuluu toiselle tilille kuin sille, jolle juuri kirjauduit. Mitä niille tehdään?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 kohde palasi laitteen varmuuskopiosta, eikä sitä ole koskaan synkronoitu. Lähetetäänkö se tilille, jolle juuri kirjauduit?',
      other:
        '{count} kohdetta palasi laitteen varmuuskopiosta, eikä niitä ole koskaan synkronoitu. Lähetetäänkö ne tilille, jolle juuri kirjauduit?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 kohde lähetetään uudelleen seuraavassa synkronoinnissa.',
    other: '{count} kohdetta lähetetään uudelleen seuraavassa synkronoinnissa.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} kirjaston kohdetta ei voi avata tällä laitteella',
    other: '{count} kirjaston kohdetta ei voi avata tällä laitteella',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} poistettu kappale on palannut: toinen laite oli muuttanut sitä.',
    other: '{count} poistettua kappaletta on palannut: toinen laite oli muuttanut niitä.',
  },
  '{count} of 5 stars': { zero: 'Ei arvioitu', one: '1/5 tähteä', other: '{count}/5 tähteä' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 nuottitiedosto ei ole tällä laitteella ja jäi pois.',
    other: '{count} nuottitiedostoa ei ole tällä laitteella, ja ne jäivät pois.',
  },
  '{count} songs archived': { one: '1 kappale arkistoitu', other: '{count} kappaletta arkistoitu' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 kappale on roskakorissa eikä tulostu. Palauta se, jos haluat sen mukaan.',
    other: '{count} kappaletta on roskakorissa, eivätkä ne tulostu. Palauta ne, jos haluat ne mukaan.',
  },
  '{count} songs deleted': { one: '1 kappale poistettu', other: '{count} kappaletta poistettu' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 kappaleessa on tallentamattomia muutoksia. Mitä haluat tehdä?',
    other: '{count} kappaleessa on tallentamattomia muutoksia. Mitä haluat tehdä?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 kappaletta ei voi soittaa täällä, joten se ohitettiin.',
    other: '{count} kappaletta ei voi soittaa täällä, joten ne ohitettiin.',
  },
  '{count} songs rated': { one: '1 kappale arvioitu', other: '{count} kappaletta arvioitu' },
  '{count} songs restored': { one: '1 kappale palautettu', other: '{count} kappaletta palautettu' },
  '{count} songs unarchived': {
    one: '1 kappale palautettu arkistosta',
    other: '{count} kappaletta palautettu arkistosta',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} kappaletta muutettiin sillä välin muualla. Se versio jää voimaan. Omasi on tallessa uutena kappaleena, merkittynä ristiriitakopioksi.',
      other:
        '{count} kappaletta muutettiin sillä välin muualla. Ne versiot jäävät voimaan. Omasi ovat tallessa uusina kappaleina, merkittyinä ristiriitakopioiksi.',
    },
  '{count} songs will be affected': {
    zero: 'Mikään kappale ei sovi',
    one: 'Koskee 1 kappaletta',
    other: 'Koskee {count} kappaletta',
  },
  'Status of {count} songs changed': {
    one: '1 kappaleen tila vaihdettu',
    other: '{count} kappaleen tila vaihdettu',
  },
  '“{name}” added to {count} songs': {
    one: '”{name}” lisätty 1 kappaleeseen',
    other: '”{name}” lisätty {count} kappaleeseen',
  },
  '“{name}” removed from {count} songs': {
    one: '”{name}” poistettu 1 kappaleesta',
    other: '”{name}” poistettu {count} kappaleesta',
  },
  '{count} songs|incoming shares': { one: '1 kappale', other: '{count} kappaletta' },
  '{count} songs|layout': { one: '1 kappale', other: '{count} kappaletta' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 väliaikainen muutos palautettiin palvelimen mukaiseksi.',
    other: '{count} väliaikaista muutosta palautettiin palvelimen mukaisiksi.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Poistetaanko 1 kohde tältä laitteelta? Tätä ei voi kumota.',
    other: 'Poistetaanko {count} kohdetta tältä laitteelta? Tätä ei voi kumota.',
  },
  'Deleted {count} items on this device.': {
    one: '1 kohde poistettu tältä laitteelta.',
    other: '{count} kohdetta poistettu tältä laitteelta.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} on samassa wifissä, ja siellä on 1 tiedosto tälle laitteelle. Kopioidaanko?',
    other: '{deviceName} on samassa wifissä, ja siellä on {count} tiedostoa tälle laitteelle. Kopioidaanko?',
  },
  '{failed} files failed.': { one: '1 tiedosto epäonnistui.', other: '{failed} tiedostoa epäonnistui.' },
  'Import {count} files': { one: 'Tuo 1 tiedosto', other: 'Tuo {count} tiedostoa' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Tuotiin 1 sointuote onnistuneesti.',
    other: 'Tuotiin {count} sointuotetta onnistuneesti.',
  },
  'Imported {count} songs.': { one: 'Tuotiin 1 kappale.', other: 'Tuotiin {count} kappaletta.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Settilista ”{name}” tuotu.',
    one: 'Settilista ”{name}” ja 1 kappale tuotu.',
    other: 'Settilista ”{name}” ja {count} kappaletta tuotu.',
  },
  'Include {count} deleted songs': {
    one: 'Sisällytä 1 poistettu kappale',
    other: 'Sisällytä {count} poistettua kappaletta',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Sisällytä 1 poistettu kappale varmuuskopiosta',
    other: 'Sisällytä {count} poistettua kappaletta varmuuskopiosta',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Soitin määritetty 1 kappaleeseen.',
    other: 'Soitin määritetty {count} kappaleeseen.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Edellisestä synkronoinnista on aikaa. 1 muutos on yhä vain tällä laitteella. Synkronoi, niin se on turvassa.',
      other:
        'Edellisestä synkronoinnista on aikaa. {count} muutosta on yhä vain tällä laitteella. Synkronoi, niin ne ovat turvassa.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Asettelu ”{name}” käytössä 1 kappaleessa',
    other: 'Asettelu ”{name}” käytössä {count} kappaleessa',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Odota vielä 1 sekunti ennen kuin pyydät uutta viestiä.',
    other: 'Odota vielä {count} sekuntia ennen kuin pyydät uutta viestiä.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Raportti lähetetty, mutta 1 liitettä ei voitu ladata.',
    other: 'Raportti lähetetty, mutta {count} liitettä ei voitu ladata.',
  },
  '{seconds} seconds': { one: '1 sekunti', other: '{seconds} sekuntia' },
  'Sent to {count} musicians.': { one: 'Lähetetty 1 muusikolle.', other: 'Lähetetty {count} muusikolle.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Synkronoitu ääni: ei tiedostoja ({size})',
    one: 'Synkronoitu ääni: 1 tiedosto ({size})',
    other: 'Synkronoitu ääni: {count} tiedostoa ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '1 kohde on tällä laitteella mutta ei palvelimella. Mitä sille tehdään?',
    other: '{count} kohdetta on tällä laitteella mutta ei palvelimella. Mitä niille tehdään?',
  },
  'Tag {count} songs': { one: 'Tunnisteet 1 kappaleelle', other: 'Tunnisteet {count} kappaleelle' },
  'Uploaded {count} items to the server.': {
    one: '1 kohde lähetetty palvelimelle.',
    other: '{count} kohdetta lähetetty palvelimelle.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Ajan tasalla {upToDate}/{total} laite',
    other: 'Ajan tasalla {upToDate}/{total} laitetta',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Wifi-synkronointi ei voinut tallentaa 1 tiedostoa tälle laitteelle. Tarkista, että tilaa on ja että Versaloom saa kirjoittaa asiakirjakansioonsa.',
      other:
        'Wifi-synkronointi ei voinut tallentaa {count} tiedostoa tälle laitteelle. Tarkista, että tilaa on ja että Versaloom saa kirjoittaa asiakirjakansioonsa.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Wifi-synkronointi menetti yhteyden toiseen laitteeseen, kun se kopioi 1 tiedostoa. Pidä molemmat samassa wifissä ja Versaloom avoinna toisella ja yritä uudelleen.',
      other:
        'Wifi-synkronointi menetti yhteyden toiseen laitteeseen, kun se kopioi {count} tiedostoa. Pidä molemmat samassa wifissä ja Versaloom avoinna toisella ja yritä uudelleen.',
    },
  'Workflow status: {status}': {
    red: 'Tila: punainen',
    yellow: 'Tila: keltainen',
    green: 'Tila: vihreä',
    other: 'Tila: ei mitään',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Kaikki laitteesi saavat tämän kirjaston, jossa on 1 kappale.',
    other: 'Kaikki laitteesi saavat tämän kirjaston, jossa on {count} kappaletta.',
  },
  'and {count} more': { one: 'ja {count} muu', other: 'ja {count} muuta' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 muutos on vain tällä laitteella. Seuraava synkronointi peruu sen. Uusi kappale tai muutettu teksti jää tänne.',
      other:
        '{count} muutosta on vain tällä laitteella. Seuraava synkronointi peruu ne. Uudet kappaleet ja muutetut tekstit jäävät tänne.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} kappale on taas kuten muilla laitteillasi. Oma versiosi on tallessa uutena kappaleena.',
    other:
      '{count} kappaletta on taas kuten muilla laitteillasi. Omat versiosi ovat tallessa uusina kappaleina.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 muutos, jota laite ei ole vielä lähettänyt, perutaan.',
    other: '{count} muutosta, joita laite ei ole vielä lähettänyt, perutaan.',
  },
  '{count} changes were made here while this device only received.': {
    one: 'Täällä tehtiin 1 muutos, kun laite vain vastaanotti.',
    other: 'Täällä tehtiin {count} muutosta, kun laite vain vastaanotti.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 kappale puuttuu täältä ja häviää muiltakin laitteiltasi:',
    other: '{count} kappaletta puuttuu täältä, ja ne häviävät muiltakin laitteiltasi:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 kappale on vain tällä laitteella ja häviää siltä:',
    other: '{count} kappaletta on vain tällä laitteella, ja ne häviävät siltä:',
  },
  '{count} without a name': { one: '{count} nimetön', other: '{count} nimetöntä' },
  '{count} files were skipped: {reasons}': {
    one: '1 tiedosto ohitettiin: {reasons}',
    other: '{count} tiedostoa ohitettiin: {reasons}',
  },
} satisfies Translations
