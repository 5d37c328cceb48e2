/*
 * Supplies the Finnish wording for backing up and restoring the library, repairing it across
 * devices, and the list of devices, along with some general labels for the sidebar, favourites and
 * layout resets. The default export is a plain object from English text to Finnish text, and
 * values known only at run time, such as sizes, dates and versions, stand in it as named
 * placeholders. Several long messages send the user to a button by its label, so entries depend on
 * each other's wording although nothing in the code links them.
 */
import type { Translations } from '../../messages.ts'

/**
 * Labels quoted inside other messages must change together: "Korjaa kirjasto kaikilla laitteilla"
 * is a button and also appears in the texts shown around a restore, as "Varmuuskopioi" and
 * "Palauta" do in others. Numbers and dates are placed where they need no case ending. With saved
 * = 1 or 40, "Luettavissa olevia kappaleita: {saved}." reads correctly, while a number before the
 * noun would force a different form for 1. Dates stand in brackets for the same reason. Tombstones
 * become "merkintä", a mark kept so that other devices drop the deleted song too. Keys with an
 * apostrophe use double quotes to avoid escaping.
 */
export default {
  'Before a repair': 'Ennen korjausta',
  'So is one before the library of another device takes the place of this one.':
    'Samoin ennen kuin toisen laitteen kirjasto korvaa tämän.',
  'Removed by a repair': 'Korjauksessa poistettu',
  'A backup or restore is running already. Please wait until it is done.':
    'Varmuuskopiointi tai palautus on jo käynnissä. Odota, että se valmistuu.',
  'BEFORE A RESTORE': 'ENNEN PALAUTUSTA',
  'Copying audio files…': 'Kopioidaan äänitiedostoja…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Kaikki muu on palautettu. Näiden kappaleiden nuotit tai äänitteet puuttuvat. Vanhemmassa varmuuskopiossa ne saattavat olla:',
  'Go back': 'Palaa',
  'Go back to the library from before the restore?': 'Palataanko palautusta edeltäneeseen kirjastoon?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Se palaa entiselle paikalleen nuotteineen. Nykyinen kirjasto jää talteen, joten voit palata siihen.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Tilan saamiseksi poistetaan palautusta edeltänyt kirjasto ({date}).',
  'Parts of the backup were damaged': 'Varmuuskopio oli osittain vioittunut',
  'The library from before the restore is back.': 'Palautusta edeltänyt kirjasto on taas käytössä.',
  'The restore could not be finished. Your library is as it was.':
    'Palautusta ei voitu viedä loppuun. Kirjastosi on ennallaan.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Varmuuskopio on vioittunut. Luettavissa olevia kappaleita: {saved}.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Tämä laite ottaa varmuuskopion kirjastokseen. Voit sen jälkeen palata nykyiseen.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Palautuksessa korvattu kirjasto on tallessa täällä nuotteineen. Voit palata siihen.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Kirjastosi korvataan kopiolla, joka on tehty {date}. Voit sen jälkeen palata nykyiseen.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Tiedosto on vioittunut tai vajaa, joten mitään ei muutettu. Kopioi se uudelleen lähteestä tai ota vanhempi.',
  'A backup is created automatically each time you update to a new version.':
    'Varmuuskopio tehdään aina, kun päivität uuteen versioon.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Versaloomin uudempi versio on tallentanut tietoja, joita tämä versio ei tunne. Päivitä sovellus.',
  'All archived songs have been deleted.': 'Kaikki arkistoidut kappaleet on poistettu.',
  'All your devices are up to date.': 'Kaikki laitteesi ovat ajan tasalla.',
  'Also restore app preferences': 'Palauta myös sovelluksen asetukset',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Ota käyttöön varmuuskopion ulkoasu- ja toiminta-asetukset (esimerkiksi sointumerkinnät, värit ja asettelu). Ota valinta pois, jos haluat säilyttää laitteen nykyiset asetukset.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Kappaleisiin liitetyt äänet ovat tietokannan ulkopuolella, joten ne tulevat mukaan vain, jos valitset sen tässä. Varmuuskopiosta tulee silloin paljon suurempi. Ota valinta pois, jos tarvitset vain kappaleet: äänet jäävät laitteelle.',
  'AUTOMATIC BACKUPS': 'AUTOMAATTISET VARMUUSKOPIOT',
  Backup: 'Varmuuskopioi',
  'Backup / restore': 'Varmuuskopiot',
  'Backup contains': 'Varmuuskopion sisältö',
  'Backup exported.': 'Varmuuskopio viety.',
  'Copy DB path': 'Kopioi tietokannan polku',
  'Create backup': 'Luo varmuuskopio',
  'Create backup?': 'Luodaanko varmuuskopio?',
  'Creating backup': 'Luodaan varmuuskopiota',
  'Database restored to v{version}.': 'Tietokanta palautettu versioon v{version}.',
  'Default layout reset to factory settings.': 'Oletusasettelu on taas alkuperäinen.',
  'Deleted songs (tombstones)': 'Poistetut kappaleet (merkinnät)',
  'Deletes ALL local data. Cannot be undone.': 'Poistaa KAIKKI tiedot laitteelta. Tätä ei voi kumota.',
  'Library repaired': 'Kirjasto korjattu',
  'The damaged file is kept here:': 'Vioittunut tiedosto on tallessa täällä:',
  'The file of your library ({size})': 'Kirjastosi tiedosto ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Kirjastosi tiedosto oli vioittunut. Luettavissa ollut on nyt uudessa tiedostossa.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '”{deviceName}” poistetaan laiteluettelostasi. Jos sovellus on siellä yhä kirjautuneena, laite tulee takaisin seuraavassa synkronoinnissa.',
  Devices: 'Laitteet',
  'Display settings have been reset to default for all songs.': 'Kaikissa kappaleissa on taas oletusulkoasu.',
  'Drag to resize the sidebar': 'Muuta sivupalkin leveyttä vetämällä',
  'Duplicate|general': 'Monista',
  Favorites: 'Suosikit',
  'Hide sidebar': 'Piilota sivupalkki',
  ID: 'Tunnus',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Jos varmuuskopiossa on kappaleita, jotka oli jo poistettu lähdelaitteella, niiden merkinnät tulevat mukana. Ota valinta pois, jos et halua niitä.',
  'Include audio files ({size})': 'Ota mukaan äänitiedostot ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Nähty viimeksi {lastSeen}, päivittyy kun yhteys palaa',
  'Layout applied to all songs.': 'Asettelu on nyt käytössä kaikissa kappaleissa.',
  'Leave the live session first, then try again.': 'Poistu ensin livesessiosta ja yritä sitten uudelleen.',
  'Library contents': 'Kirjaston sisältö',
  'Library restored from backup': 'Kirjasto palautettu varmuuskopiosta',
  'Library was reset': 'Kirjasto nollattiin',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Tuo kirjastosi takaisin varmuuskopiosta. Voit ottaa mukaan myös siinä olevat asetukset.',
  'Local database has been wiped.': 'Laitteen tietokanta on tyhjennetty.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Laitteen tietokanta on palautettu varmuuskopiosta. Pilveen ei koskettu. Jos haluat palautetun kirjaston palvelimelle, valitse Korjaa kirjasto kaikilla laitteilla (Ylläpito).',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Tee tämän laitteen kirjastosta se, jota muut seuraavat. Muut laitteesi vaihtavat kirjastonsa tähän seuraavassa synkronoinnissa.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Tämä ei ole Versaloomin varmuuskopio. Valitse .vlbk-tiedosto, jonka tallensit toisella laitteella kohdasta Varmuuskopioi.',
  'Not now|library repair': 'Ei nyt',
  'Remove this device?': 'Poistetaanko tämä laite?',
  'Remove|device': 'Poista',
  'Repair…': 'Korjaa…',
  'Repair complete': 'Korjaus valmis',
  'Repair failed': 'Korjaus epäonnistui',
  'Repair library across devices': 'Korjaa kirjasto kaikilla laitteilla',
  'Repair library across devices?': 'Korjataanko kirjasto kaikilla laitteilla?',
  Restore: 'Palauta',
  'Restore from auto-backup?': 'Palautetaanko automaattinen varmuuskopio?',
  'Restore from backup': 'Palauta varmuuskopiosta',
  'Restore the font, size and style to the values from when the popup was opened':
    'Palauta fontti, koko ja tyyli sellaisiksi kuin ne olivat ikkunan avautuessa',
  'Restore this backup?': 'Palautetaanko tämä varmuuskopio?',
  'Restoring backup': 'Palautetaan varmuuskopiota',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Tallenna koko kirjastosi, kappaleet ja asetukset, yhteen tiedostoon, jonka voit pitää tallessa tai siirtää toiselle laitteelle.',
  'Saving database…': 'Tallennetaan tietokantaa…',
  'Saving safety backup…': 'Tallennetaan varmuuskopiota…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '”Kappaleet” ja ”Nuottikappaleet” sisältävät myös arkistoidut. Kappalelista näyttää vain aktiiviset.',
  'Start repair': 'Aloita korjaus',
  'This device': 'Tämä laite',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Tämä laite ottaa varmuuskopion kirjastokseen. Vain tämä laite muuttuu: pilvessä olevat kappaleesi ja settilistasi pysyvät ennallaan, ja muut laitteesi pitävät pilven version. Jos haluat pilven ja muut laitteesi samanlaisiksi, valitse sen jälkeen Ylläpito-kohdasta Korjaa kirjasto kaikilla laitteilla. Muiden bändin jäsenten jakama sisältö ei muutu. Jatketaanko?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Laitteen kirjasto koottiin uudelleen päälaitteestasi. Aiemman sisällön kopio on tallessa tällä laitteella.',
  "Update this device's library?": 'Päivitetäänkö laitteen kirjasto?',
  'Updating your library': 'Päivitetään kirjastoa',
  'Uploading your library to the cloud…': 'Ladataan kirjastoa pilveen…',
  'Verifying server state…': 'Tarkistetaan palvelinta…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom ei voinut avata kirjastoasi: tietokantatiedosto oli vioittunut eikä käyttökelpoista varmuuskopiota löytynyt, joten kirjasto piti nollata. Jos sinulla on varmuuskopio tiedostona, valitse Palauta kohdassa Asetukset → Ylläpito.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom ei voinut avata kirjastoasi: tietokantatiedosto oli vioittunut. Se on palautettu varmuuskopiosta ({backupDate}). Sen jälkeiset muutokset saattavat puuttua.',
  'Waiting — last seen {lastSeen}': 'Odottaa, nähty viimeksi {lastSeen}',
  'Wipe local database': 'Tyhjennä laitteen tietokanta',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Kirjastossasi on kappaleita, jotka olet poistanut. Niistä säilyy merkintä, jotta muutkin kirjautuneet laitteet poistavat ne. Ota valinta pois, jos et halua niitä varmuuskopioon.',
} satisfies Translations
