/*
 * Holds the Finnish texts for synchronising a library between devices, through the server or
 * directly over Wi-Fi. They cover sync directions and intervals, progress and errors, differing
 * copies of a file, data from another account, library repair and safety copies. Many of them tell
 * the user what will be kept, sent or removed before a choice is made, so a small shift in meaning
 * can lead someone to the wrong decision. The object has no behaviour of its own; English strings
 * are the keys, and braces mark values filled in at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Word order may differ from English as long as the braced names remain: 3 copied of 10 gives
 * "Tiedostoja 3/10:", followed by the sizes. Suffixes tell apart equal words, as in
 * 'Discard|failed items' and 'Discard|temporary changes', so the two can be reworded separately.
 * Quoted labels such as ”Synkronoi nyt” and ”Kaksisuuntainen” must match their own entries, and
 * Finnish uses the same mark ” on both sides. The folder name synced_audio stays untranslated
 * because the user has to find it on disk. The backslash in can\'t merely escapes the apostrophe
 * and is not part of the key.
 */
export default {
  'Always sync': 'Synkronoi aina',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Toinen laitteesi on korjannut yhteisen kirjastosi. Tämä laite odottaa, kunnes on ottanut sen käyttöön.',
  'Ask when files are waiting': 'Kysy, kun tiedostoja odottaa',
  'Auto-sync|full': 'Automaattinen synkronointi',
  Bidirectional: 'Kaksisuuntainen',
  'Broadcasting on this network': 'Näkyy tässä verkossa',
  Check: 'Tarkista',
  'Check library against server': 'Vertaa kirjastoa palvelimeen',
  'Checking…': 'Tarkistetaan…',
  'Cloud sync needed': 'Synkronointi tarpeen',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    'Tiedostoja {copied}/{total}: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Toiseen laitteeseen ei saatu yhteyttä. Tarkista, että molemmat ovat samassa wifissä ja että Versaloom on auki toisella.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Palvelimeen ei saatu yhteyttä, joten muutoksia ei voitu hylätä. Laite vain vastaanottaa edelleen. Yritä uudelleen, kun olet verkossa.',
  'Counting synced audio…': 'Lasketaan synkronoituja äänitiedostoja…',
  'Custom chords': 'Omat soinnut',
  'Data from another account': 'Toisen tilin tietoja',
  'Delete on this device': 'Poista tältä laitteelta',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Poista pysyvästi lähettävällä laitteella. Tämä laite seuraa palvelinta ja saisi kappaleen takaisin. Voit myös vaihtaa tämän laitteen kaksisuuntaiseksi.',
  'Delete synced audio?': 'Poistetaanko synkronoitu ääni?',
  Details: 'Tiedot',
  Device: 'Laite',
  'Discard failed sync?': 'Hylätäänkö muutos, jota ei synkronoitu?',
  'Discard|failed items': 'Hylkää',
  'Discard|temporary changes': 'Hylkää',
  'Display layouts': 'Asettelut',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Valmis: {copied} kopioitu, {upToDate} oli jo ajan tasalla, {failed} epäonnistui',
  'Every 5 min': '5 minuutin välein',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Kaikki tietokoneeltasi kopioidut äänitiedostot poistetaan tältä laitteelta. Saat ne takaisin napauttamalla ”Synkronoi nyt”.',
  'Every hour': 'Joka tunti',
  'Everything on this device is on the server.': 'Kaikki tämän laitteen sisältö on palvelimella.',
  'From {deviceName}': 'Laitteelta {deviceName}',
  '{hours}h ago': '{hours} t sitten',
  Idle: 'Valmiustilassa',
  'Items not on the server': 'Palvelimelta puuttuvat',
  'just now': 'juuri nyt',
  'Keep and send': 'Säilytä ja lähetä',
  'Keep mine': 'Pidä omani',
  'Last sync: {time}': 'Viimeksi synkronoitu: {time}',
  'Library from a device backup': 'Kirjasto laitteen varmuuskopiosta',
  'Manual — ask for sync': 'Itse, kysy minulta',
  'Manual — never ask': 'Itse, älä kysy koskaan',
  '{minutes}m ago': '{minutes} min sitten',
  'Never ask': 'Älä kysy koskaan',
  'No devices reported yet.': 'Laitteita ei ole vielä ilmoittautunut.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Ei verkkoyhteyttä. Synkronointi jatkuu heti, kun olet taas verkossa.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Tästä wifistä ei vastannut muita laitteita. Avaa Versaloom laitteella, jolla tiedosto on, ja tarkista, että molemmat ovat samassa verkossa.',
  'Not now|sync': 'Ei nyt',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ei vielä synkronoitu tälle laitteelle. Napauta synkronointipainiketta tai pyydä bändikaveria avaamaan sovellus.',
  'Not synced yet': 'Ei vielä synkronoitu',
  'Nothing to review.': 'Ei läpikäytävää.',
  'Once a day': 'Kerran päivässä',
  'Once a month': 'Kerran kuussa',
  'Once a week': 'Kerran viikossa',
  'Other data': 'Muut tiedot',
  'Preparing…': 'Valmistellaan…',
  'Receive only': 'Vain vastaanotto',
  'Receive only — a mirror of your library': 'Vain vastaanotto: peilikuva kirjastostasi',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Vain vastaanotto on tauolla: mikään muu tilisi laite ei lähetä muutoksia. Siihen asti tämä laite sekä lähettää että vastaanottaa.',
  'Remove & sync now': 'Poista ja synkronoi nyt',
  Retry: 'Yritä uudelleen',
  'Retry all': 'Yritä kaikkia uudelleen',
  'Review differences': 'Käy erot läpi',
  'Review|differing files': 'Käy läpi',
  'Review|library check': 'Käy läpi',
  'Searching for a paired desktop on this Wi-Fi…': 'Etsitään tietokonettasi tästä wifistä…',
  '{seconds}s ago': '{seconds} s sitten',
  'Send only': 'Vain lähetys',
  'Setlist entries|kind of data': 'Settilistojen kappaleet',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Näytä ilmoitus, kun tämän wifin laitteella on tiedostoja, jotka puuttuvat täältä. Ota pois päältä, jos haluat synkronoida itse ilman kysymyksiä.',
  'Song tags': 'Kappaleiden tunnisteet',
  'Starting local server…': 'Käynnistetään paikallista palvelinta…',
  'Switch to bidirectional': 'Vaihda kaksisuuntaiseksi',
  Sync: 'Synkronointi',
  'Sync automatically': 'Synkronoi itsestään',
  'Sync direction|full': 'Synkronoinnin suunta',
  'Sync is disabled — please update the app.': 'Synkronointi on poissa käytöstä. Päivitä sovellus.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Synkronoit itse. Sovelluksen pitää synkronoida pilven kanssa. Synkronoidaanko nyt?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Synkronoit itse. Tämä vaatii ensin synkronoinnin pilven kanssa. Synkronoidaanko nyt?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Synkronoit itse. Salauksen avaaminen vaatii synkronoinnin pilven kanssa. Synkronoidaanko nyt?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Synkronoit itse. Olet taas verkossa, ja muutoksia odottaa. Synkronoidaanko nyt?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Synkronoit itse. Muutoksia on valmiina lähetettäväksi. Synkronoidaanko nyt?',
  'Sync now': 'Synkronoi nyt',
  'Sync over Wi-Fi now': 'Synkronoi nyt wifin kautta',
  'Sync service is currently unavailable. Please try again later.':
    'Synkronointi ei ole nyt käytettävissä. Yritä myöhemmin uudelleen.',
  'Sync settings': 'Synkronointiasetukset',
  'Syncing… {done} of {total}': 'Synkronoidaan… {done}/{total}',
  'Syncing…|general': 'Synkronoidaan…',
  'Take theirs': 'Ota toinen',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Väliaikainen muutos: tämä laite vain vastaanottaa ja seuraa palvelinta. Seuraava synkronointi palauttaa palvelimen version.',
  'Temporary changes on this device': 'Väliaikaiset muutokset tällä laitteella',
  'The last sync came to a halt. The next one goes on from there.':
    'Viime synkronointi pysähtyi kesken. Seuraava jatkaa siitä.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Viime synkronointi epäonnistui. Mitään ei kadonnut: seuraava jatkaa siitä.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Toista laitetta ei voitu varmistaa sinun laitteeksesi. Tarkista, että päivä ja aika ovat oikein molemmissa, ja yritä uudelleen.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Toinen laite on kirjautunut eri tilille. Kirjaudu molemmilla samalle tilille ja yritä uudelleen.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Toisella laitteella on eri Versaloom-versio. Päivitä molemmat samaan versioon ja yritä uudelleen.',
  'The server did not take some changes. They are kept and sent again.':
    'Palvelin ei ottanut vastaan kaikkia muutoksia. Ne ovat tallessa ja lähetetään uudelleen.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Nämä tiedostot ovat erilaisia eri laitteillasi. Valitse, minkä kopion pidät. Toinen poistuu tältä laitteelta.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Ne on salattu avaimella, jota tällä laitteella ei ole, joten ne eivät näy täällä, ei kirjastossa eikä roskakorissa. Mitään ei ole poistettu: ne ovat palvelimella ennallaan. Jos ne näkyvät yhä toisella laitteellasi, avaa Versaloom siellä ja synkronoi. Laite, joka voi lukea ne, lähettää ne uudelleen, ja sitten ne näkyvät täälläkin.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Tämä laite vain vastaanottaa ja seuraa palvelinta. Vaihda se kaksisuuntaiseksi, jos haluat tehdä muutoksen.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Tämä laite asetettiin vain vastaanottamaan: se hakee kirjastosi mutta ei lähetä muutoksia, joten se ei voi korvata muiden laitteidesi sisältöä. Voit vaihtaa sen synkronointiasetuksista.',
  '"{title}" is back: another device had changed it.':
    '”{title}” on palannut: toinen laite oli muuttanut sitä.',
  'Upload to server': 'Lähetä palvelimelle',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom ei voi käyttää synkronoidun äänen kansiotaan: samanniminen tiedosto on sen tiellä. Nimeä ”synced_audio” uudelleen tai poista se sovelluksen asiakirjakansiosta ja käynnistä Versaloom uudelleen.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Kopioi uudet tiedostot kysymättä joka kerta, kun tästä wifistä löytyy laite, jolla on kirjastosi.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Kun tämä on päällä, tietokoneesi tarjoaa siihen liitettyjä äänitiedostoja muille saman wifin laitteille. Molempien pitää olla samassa verkossa ja tämän päällä molemmissa. Tiedostot kopioidaan suoraan: mitään ei lähde lähiverkostasi.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wifi-synkronointi on tauolla, kunnes synkronoidun äänen kansio on taas käytettävissä (katso yltä). Versaloom tarkistaa sen parin minuutin välein.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wifi-synkronointi ei nyt toimi tällä laitteella. Jos näin käy toistuvasti, lähetä raportti kohdasta Asetukset → Tietoja.',
  'Wi-Fi sync settings': 'Wifi-synkronoinnin asetukset',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Synkronoit wifissä edelleen itse. Saat kysymykset takaisin kohdasta Asetukset → Ylläpito → Wifi-synkronointi.',
  'WLAN sync': 'Wifi-synkronointi',
  'Your copy': 'Sinun kopiosi',
  'Your session has ended. Sign in again to go on syncing.':
    'Kirjautumisesi on päättynyt. Kirjaudu uudelleen, niin synkronointi jatkuu.',
  'Your songs are not synced yet: this device cannot open them.':
    'Kappaleitasi ei vielä synkronoida: tämä laite ei voi avata niitä.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Synkronoit itse, joten bändikaverit näkevät poiston vasta, kun olet synkronoinut.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Kirjaston nykytilasta jää varmuuskopio tälle laitteelle. Voit palata siihen.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Jos haluat säilyttää ne, peruuta ja synkronoi tämä laite ensin. Jos jatkat, niistä jää tänne varmuuskopio.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Toinen laitteesi ehti ensin: se on korjannut kirjaston. Täältä ei muutettu mitään.',
  'Fetching your library from the server…': 'Haetaan kirjastoasi palvelimelta…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Löytää sen, mikä on tällä laitteella mutta puuttuu palvelimelta ja siksi muilta laitteiltasi. Mitään ei muuteta ennen kuin päätät.',
  'It belongs to another account that was signed in here.':
    'Se kuuluu toiselle tilille, joka oli kirjautuneena täällä.',
  'Keep them…': 'Säilytä ne…',
  'Leave them here': 'Jätä ne tänne',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Varmuuskopiota ei voitu tehdä, joten mitään ei muutettu. Onko tilaa tarpeeksi?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Mitään ei katoa. Voit jatkaa soittamista sillä välin.',
  'Once you are signed in, the devices of your account stand here.':
    'Kun olet kirjautunut, tilisi laitteet näkyvät tässä.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Vain vastaanotto alkaa seuraavasta synkronoinnista, kun täällä muutettu on lähetetty.',
  'Repairing your library': 'Korjataan kirjastoasi',
  'Safety copies': 'Varmuuskopiot',
  'Take back now': 'Peru nyt',
  'The server did not take it.': 'Palvelin ei ottanut sitä vastaan.',
  'They are gone from this device for good.': 'Ne poistuvat tältä laitteelta pysyvästi.',
  'They are safe on this device, and missing on your other ones.':
    'Ne ovat turvassa tällä laitteella mutta puuttuvat muilta.',
  'They come to all your devices.': 'Ne tulevat kaikille laitteillesi.',
  'They reach your other devices.': 'Ne menevät muille laitteillesi.',
  'They stay on this device only.': 'Ne pysyvät vain tällä laitteella.',
  'This device cannot read it.': 'Tämä laite ei voi lukea sitä.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Tämä laite seuraa muita laitteitasi eikä koskaan muuta niitä. Täällä tehdyt muutokset perutaan seuraavassa synkronoinnissa.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Tämä laite saa muiden laitteidesi kirjaston. Muuttamasi tekstit jäävät tänne omina kappaleinaan.',
  'Update now': 'Päivitä nyt',
  'What this device cannot read stays here: nobody could ever open it.':
    'Se, mitä tämä laite ei voi lukea, jää tänne: kukaan ei voisi koskaan avata sitä.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Se, mitä muutat täällä, menee muille laitteillesi. Se, mitä muutat niillä, ei tule tänne.',
  'What you change on one of your devices reaches all of them.':
    'Se, mitä muutat yhdellä laitteellasi, tulee kaikille.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Myös se, mitä muut laitteesi eivät ole vielä lähettäneet, jää puuttumaan: synkronoi ne ensin.',
  'You find them under “Maintenance”, “Devices”.': 'Ne ovat kohdassa ”Ylläpito”, ”Laitteet”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Korjasit kirjastosi toisella laitteella. Tämä laite synkronoi taas, kun se on ottanut korjatun kirjaston käyttöön.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Tilisi saa kopion kaikille laitteillesi. Toinen tili pitää omansa.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Muut laitteesi kysyvät seuraavassa synkronoinnissa, ottavatko ne sen käyttöön. Varmuuskopio on kohdassa ”Varmuuskopiot”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '”{title}” pysyy tällä laitteella sellaisenaan. Muut laitteesi eivät saa tätä muutosta.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Millään tämän wifin laitteistasi ei ole tätä tiedostoa. Avaa Versaloom laitteella, jolla se on, ja yritä uudelleen.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Kappale ei kerro, mihin sen nuotit kuuluvat, joten kopio jää syrjään. Tuo nuotit kappaleeseen uudelleen ja päätä sitten.',
  'Your devices know each other by your account: sign in on each of them.':
    'Laitteesi tuntevat toisensa tilistäsi: kirjaudu jokaisella.',
  'Your devices on this Wi-Fi': 'Laitteesi tässä wifissä',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Tämä laite ei synkronoi ennen kuin päivität sen kirjaston. ”Synkronoi nyt” kysyy uudelleen.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '”{title}” on taas kuten muilla laitteillasi. Oma versiosi on tallessa uutena kappaleena ”{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Varmuuskopio on taas käytössä. Seuraavassa synkronoinnissa päätät, mitä muut laitteesi saavat siitä.',
  'They leave this device. What the other account has on the server stays there.':
    'Ne poistuvat tältä laitteelta. Se, mitä toisella tilillä on palvelimella, pysyy siellä.',
  'They stay on this device. Your account does not get them.':
    'Ne pysyvät tällä laitteella. Tilisi ei saa niitä.',
  'You are asked before your changes go to your other devices.':
    'Sinulta kysytään ennen kuin muutoksesi menevät muille laitteillesi.',
  'Your other devices get your changes when you press “Sync now”.':
    'Muut laitteesi saavat muutoksesi, kun painat ”Synkronoi nyt”.',
  'Your other devices get your changes within this time.': 'Muut laitteesi saavat muutoksesi tässä ajassa.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Toinen laitteesi on korjannut kirjastosi. Tämä laite vain lähettää eikä voi ottaa sitä käyttöön: valitse ”Kaksisuuntainen” tai korjaa kirjasto täältä.',
} satisfies Translations
