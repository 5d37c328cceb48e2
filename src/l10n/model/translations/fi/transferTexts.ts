/*
 * Supplies the Finnish wording for bringing songs in and taking them out: importing from files,
 * folders, pasted text and web pages, exporting as ChordPro, previews, and the messages shown when
 * a file is skipped or cannot be read. It is one plain object with no logic or state, whose keys
 * are English texts and whose values are their Finnish counterparts. Names in braces mark the
 * spots for run-time values, and they appear unchanged on both sides. The import is type-only, so
 * it serves the check at the end of the object and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key is an exact string, so its punctuation counts: 'Importing...' has three dots while
 * 'Exporting library…' has one ellipsis character, and some keys hold curly quotes, others
 * straight ones. Text after a bar, as in 'Saved to {path}|export' and '|print', keeps equal
 * English wordings apart as separate keys; it must stay out of the value. Placeholders may move
 * but not change their names: 'PDF {number}/{total}' reads "PDF 2/5" for 2 and 5. The folder name
 * ”archived” stays English because it names a real folder in the .zip. satisfies checks the object
 * against Translations yet keeps its own inferred type.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Soinnut löytyivät, mutta kappaleen nimi ei.',
  'Paste or drop some song text first.': 'Liitä tai pudota tähän ensin kappaleen tekstiä.',
  'A song with this title and artist is already in your library.':
    'Kirjastossasi on jo kappale, jolla on sama nimi ja esittäjä.',
  'Add to library': 'Lisää kirjastoon',
  Album: 'Albumi',
  'Ask each time': 'Kysy joka kerta',
  'Autodetect ChordPro': 'Tunnista ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Kun käytät tätä toimintoa, vastaat itse siitä, että tuotua tai haettua sisältöä käytetään laillisesti ja luvan kanssa. Tekijänoikeudella suojatun tai muiden sisällön luvaton hakeminen tai käyttö voi rikkoa lakeja ja käyttöehtoja.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Valitse kansio, niin kaikki sen ja sen alikansioiden kappaleet tuodaan.',
  ChordPro: 'ChordPro',
  Convert: 'Muunna',
  'Could not extract any text from this PDF.': 'PDF:stä ei voitu poimia lainkaan tekstiä.',
  'Could not extract text from this PDF.': 'PDF:stä ei voitu poimia tekstiä.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Sivua ei voitu ladata. Tarkista yhteys ja osoite ja yritä uudelleen.',
  'Could not read file: {error}': 'Tiedostoa ei voitu lukea: {error}',
  'Could not read folder: {error}': 'Kansiota ei voitu lukea: {error}',
  'Could not read or parse this file.': 'Tiedostoa ei voitu lukea tai tulkita.',
  'This file takes too long to read. It may be damaged.':
    'Tiedoston lukeminen kestää liian kauan. Se voi olla vioittunut.',
  'Could not read this file.': 'Tiedostoa ei voitu lukea.',
  'Could not render a preview of this PDF.': 'PDF:ää ei voitu esikatsella.',
  'Could not save log: {error}': 'Luetteloa ei voitu tallentaa: {error}',
  'Could not store sheet file: {error}': 'Nuottitiedostoa ei voitu tallentaa: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Luo ja tuo kappaleita lähettävällä laitteella. Voit myös vaihtaa tämän laitteen kaksisuuntaiseksi.',
  'Drop to import': 'Tuo pudottamalla tähän',
  'Error log saved.': 'Virheluettelo tallennettu.',
  'Export…': 'Vie…',
  'Export archived songs': 'Vie arkistoidut kappaleet',
  'Export as ChordPro…': 'Vie ChordProna…',
  'Export library as ChordPro (.zip)': 'Vie kirjasto ChordProna (.zip)',
  'Exporting library…': 'Viedään kirjastoa…',
  'Extract text': 'Poimi teksti',
  'Extracted text': 'Poimittu teksti',
  Fetch: 'Hae',
  'Fetch a link or paste text to see a preview here.':
    'Hae linkki tai liitä tekstiä, niin näet kappaleen tässä.',
  'Fetching song page…': 'Haetaan kappaleen sivua…',
  'File contains no text.': 'Tiedostossa ei ole tekstiä.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Tiedostoa ei voitu lukea (ehkä se on binääritiedosto tai sen merkistöä ei tueta).',
  'File is empty.': 'Tiedosto on tyhjä.',
  'Folder on this computer': 'Kansio tällä tietokoneella',
  'From file': 'Tiedostosta',
  'From folder': 'Kansiosta',
  'From text': 'Tekstistä',
  'From web': 'Verkosta',
  'https://…': 'https://…',
  Images: 'Kuvat',
  Import: 'Tuo',
  'Import & export': 'Tuonti ja vienti',
  'Import as sheet': 'Tuo nuotteina',
  'Import as text': 'Tuo tekstinä',
  'Import defaults reset.': 'Tuonnin oletukset nollattu.',
  'Import failed: {error}|result': 'Tuonti epäonnistui: {error}',
  'Import songs|general': 'Tuo kappaleita',
  'Import songs|sources': 'Tuo kappaleita',
  'Imported “{title}”.': '”{title}” tuotu.',
  'Imported “{title}” from {source}.': '”{title}” tuotu (lähde: {source}).',
  'Importing...': 'Tuodaan…',
  'No importable files found.': 'Tuotavia tiedostoja ei löytynyt.',
  'No songs to export.': 'Ei vietäviä kappaleita.',
  'No supported song files found in the selected folder.':
    'Kansiosta ei löytynyt kappaleita, joita voi lukea.',
  'Nothing will be imported with these settings.': 'Näillä asetuksilla mitään ei tuoda.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Pois (oletus): ChordPro-vienti sisältää vain kirjastossa näkyvät kappaleet. Päällä: myös arkistoidut kappaleet viedään .zip-tiedoston omaan kansioon ”archived”. Poistettuja kappaleita ei koskaan viedä.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number}/{total}',
  'Plain text': 'Pelkkä teksti',
  'Remember my choice and import the rest the same way': 'Muista valintani ja tuo loput samalla tavalla',
  'Reset import defaults': 'Nollaa tuonnin oletukset',
  'Reset|import defaults': 'Nollaa',
  'Save defaults': 'Tallenna oletukseksi',
  'Save log…': 'Tallenna luettelo…',
  'Save these choices as my defaults': 'Tallenna valinnat oletuksikseni',
  'Saved to {path}|export': 'Tallennettu: {path}',
  'Saved to {path}|print': 'Tallennettu: {path}',
  'Sheet preview': 'Nuottien esikatselu',
  'Show the import options dialog again the next time you import files.':
    'Näytä tuonnin valinnat taas, kun seuraavan kerran tuot tiedostoja.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Ohitettu: ”{title}” (esittäjä {artist}) on jo kirjastossasi.',
  'Skipped — "{title}" is already in your library.': 'Ohitettu: ”{title}” on jo kirjastossasi.',
  'Song page URL': 'Kappaleen sivun osoite',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Koodi ei toiminut. Se voi olla väärä, jo käytetty tai vanhentunut.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Tämä ei näytä verkko-osoitteelta. Liitä koko linkki (http(s)://) kappaleen sivulle.',
  'The following files were skipped. You can save a log to review them later.':
    'Nämä tiedostot ohitettiin. Voit tallentaa luettelon ja katsoa ne myöhemmin.',
  'This file is not a PDF — only named like one.': 'Tiedosto ei ole PDF, vain sen nimi on.',
  'This folder may not be read.': 'Tätä kansiota ei saa lukea.',
  'This PDF is damaged and cannot be displayed.': 'PDF on vioittunut, eikä sitä voi näyttää.',
  'This PDF is password-protected and cannot be displayed.':
    'PDF on suojattu salasanalla, eikä sitä voi näyttää.',
  'This image is damaged and cannot be displayed.': 'Kuva on vioittunut, eikä sitä voi näyttää.',
  'This text is too long for one song. Split it into songs first.':
    'Teksti on liian pitkä yhdeksi kappaleeksi. Jaa se ensin kappaleisiin.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Zip-tiedostossa on salasana. Pura se ja valitse sen sijaan kansio.',
  'This zip file is damaged. Songs in it may be missing.':
    'Zip-tiedosto on vioittunut. Osa sen kappaleista voi puuttua.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Zip-tiedosto on liian suuri. Pura se ja valitse sen sijaan kansio.',
  Unsupported: 'Ei tuettu',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Kirjoittaa kirjastosi kaikki kappaleet ChordPro-tiedostoina yhteen .zip-tiedostoon. PDF- ja kuvanuotit jäävät pois. Käytä niille varmuuskopiota.',
} satisfies Translations
