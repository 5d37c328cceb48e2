/*
 * Supplies the French wording for messages whose text varies with a value, nearly always a number.
 * The key is the English message and the value is a small table of French variants, so a reader
 * picks the message first and the variant second. Names in braces are still unfilled here: the
 * object holds templates, with no logic and no state that changes. The type import disappears at
 * compile time, which leaves plain data at run time, and the closing satisfies checks the table
 * against that type while the export keeps the precise type of its own literal.
 */
import type { Translations } from '../../messages.ts'

/**
 * French counts 0 as singular, so the one variants keep {count} instead of a fixed 1: 0 reads "0
 * morceau importé." and 3 reads "3 morceaux importés." Verbs, participles and pronouns change
 * along with the noun, so edit both variants together. With two numbers the wording follows the
 * first: 1 of 12 gives "1 morceau sur 12 a été sauvé." The number may also be named {failed},
 * {seconds} or {upToDate}. Invariable words such as "temps" still carry both variants. The
 * workflow status entry is chosen by colour instead, with other giving "Statut : aucun".
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} morceau reçu de {sender}.',
    other: '{count} morceaux reçus de {sender}.',
  },
  'Added {count} songs to {title}': {
    one: '{count} morceau ajouté à {title}',
    other: '{count} morceaux ajoutés à {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlist « {setlistName} » avec {count} morceau reçue de {sender}.',
    other: 'Setlist « {setlistName} » avec {count} morceaux reçue de {sender}.',
  },
  'At least {count} stars': { one: 'Au moins {count} étoile', other: 'Au moins {count} étoiles' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} morceau du groupe n’est pas encore sur cet appareil et ne sera pas imprimé. Synchronisez, ou demandez à un membre d’ouvrir l’application.',
      other:
        '{count} morceaux du groupe ne sont pas encore sur cet appareil et ne seront pas imprimés. Synchronisez, ou demandez à un membre d’ouvrir l’application.',
    },
  '{count} beats': { one: '{count} temps', other: '{count} temps' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} modification attend d’être synchronisée. D’ici là, elle n’existe que sur cet appareil.',
    other:
      '{count} modifications attendent d’être synchronisées. D’ici là, elles n’existent que sur cet appareil.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} modification n’a pas pu être envoyée.',
    other: '{count} modifications n’ont pas pu être envoyées.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{count} autre vient d’une sauvegarde du {backupDate}.',
    other: '{count} autres viennent d’une sauvegarde du {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '{count} morceau sur {total} a été sauvé.',
    other: '{count} morceaux sur {total} ont été sauvés.',
  },
  '{count} songs were saved.': {
    one: '{count} morceau a été sauvé.',
    other: '{count} morceaux ont été sauvés.',
  },
  '{count} chords': { one: '{count} accord', other: '{count} accords' },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} doublon supprimé.',
    other: '{count} doublons supprimés.',
  },
  '{count} files': { one: '{count} fichier', other: '{count} fichiers' },
  '{count} files could not be imported': {
    one: '{count} fichier n’a pas pu être importé',
    other: '{count} fichiers n’ont pas pu être importés',
  },
  '{count} files differ between your devices': {
    one: '{count} fichier diffère entre vos appareils',
    other: '{count} fichiers diffèrent entre vos appareils',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fichier ignoré ({reason})',
    other: '{count} fichiers ignorés ({reason})',
  },
  '{count} fingerings': { one: '{count} doigté', other: '{count} doigtés' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} police utilisée par ce titre n’est pas encore téléchargée.',
    other: '{count} polices utilisées par ce titre ne sont pas encore téléchargées.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} élément appartient maintenant à votre compte, mais cet appareil ne fait que recevoir : rien n’a été envoyé. Changez le sens dans les réglages de synchronisation.',
      other:
        '{count} éléments appartiennent maintenant à votre compte, mais cet appareil ne fait que recevoir : rien n’a été envoyé. Changez le sens dans les réglages de synchronisation.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} élément de cet appareil n’est pas sur le serveur.',
    other: '{count} éléments de cet appareil ne sont pas sur le serveur.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} élément de cet appareil appartient à un autre compte que celui auquel vous venez de vous connecter. Qu’en faire ?',
      other:
        '{count} éléments de cet appareil appartiennent à un autre compte que celui auquel vous venez de vous connecter. Qu’en faire ?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} élément vient d’une sauvegarde de l’appareil et n’a jamais été synchronisé. L’envoyer au compte auquel vous venez de vous connecter ?',
      other:
        '{count} éléments viennent d’une sauvegarde de l’appareil et n’ont jamais été synchronisés. Les envoyer au compte auquel vous venez de vous connecter ?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} élément repart à la prochaine synchronisation.',
    other: '{count} éléments repartent à la prochaine synchronisation.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} élément de la bibliothèque ne peut pas s’ouvrir sur cet appareil',
    other: '{count} éléments de la bibliothèque ne peuvent pas s’ouvrir sur cet appareil',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} morceau supprimé est de retour : un autre appareil l’avait modifié.',
    other: '{count} morceaux supprimés sont de retour : un autre appareil les avait modifiés.',
  },
  '{count} of 5 stars': { one: '{count} étoile sur 5', other: '{count} étoiles sur 5' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} partition n’est pas sur cet appareil et n’est pas partie.',
    other: '{count} partitions ne sont pas sur cet appareil et ne sont pas parties.',
  },
  '{count} songs archived': { one: '{count} morceau archivé', other: '{count} morceaux archivés' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} morceau est dans la corbeille et ne sera pas imprimé. Restaurez-le pour l’inclure.',
    other:
      '{count} morceaux sont dans la corbeille et ne seront pas imprimés. Restaurez-les pour les inclure.',
  },
  '{count} songs deleted': { one: '{count} morceau supprimé', other: '{count} morceaux supprimés' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} morceau a des modifications non enregistrées. Que voulez-vous faire ?',
    other: '{count} morceaux ont des modifications non enregistrées. Que voulez-vous faire ?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} morceau ne peut pas être joué ici et a été passé.',
    other: '{count} morceaux ne peuvent pas être joués ici et ont été passés.',
  },
  '{count} songs rated': { one: '{count} morceau noté', other: '{count} morceaux notés' },
  '{count} songs restored': { one: '{count} morceau restauré', other: '{count} morceaux restaurés' },
  '{count} songs unarchived': {
    one: '{count} morceau sorti des archives',
    other: '{count} morceaux sortis des archives',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} morceau a été modifié ailleurs entre-temps. Cette version reste ; la vôtre est gardée comme nouveau morceau, marqué comme copie en conflit.',
      other:
        '{count} morceaux ont été modifiés ailleurs entre-temps. Ces versions restent ; les vôtres sont gardées comme nouveaux morceaux, marqués comme copies en conflit.',
    },
  '{count} songs will be affected': { one: '{count} morceau concerné', other: '{count} morceaux concernés' },
  'Status of {count} songs changed': {
    one: 'Statut de {count} morceau changé',
    other: 'Statut de {count} morceaux changé',
  },
  '“{name}” added to {count} songs': {
    one: '« {name} » ajouté à {count} morceau',
    other: '« {name} » ajouté à {count} morceaux',
  },
  '“{name}” removed from {count} songs': {
    one: '« {name} » retiré de {count} morceau',
    other: '« {name} » retiré de {count} morceaux',
  },
  '{count} songs|incoming shares': { one: '{count} morceau', other: '{count} morceaux' },
  '{count} songs|layout': { one: '{count} morceau', other: '{count} morceaux' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} modification provisoire est revenue à l’état du serveur.',
    other: '{count} modifications provisoires sont revenues à l’état du serveur.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Supprimer {count} élément de cet appareil ? Impossible d’annuler.',
    other: 'Supprimer {count} éléments de cet appareil ? Impossible d’annuler.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} élément supprimé de cet appareil.',
    other: '{count} éléments supprimés de cet appareil.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'L’appareil {deviceName} est sur ce Wi-Fi avec {count} fichier pour celui-ci. Le copier ?',
    other: 'L’appareil {deviceName} est sur ce Wi-Fi avec {count} fichiers pour celui-ci. Les copier ?',
  },
  '{failed} files failed.': { one: '{failed} fichier a échoué.', other: '{failed} fichiers ont échoué.' },
  'Import {count} files': { one: 'Importer {count} fichier', other: 'Importer {count} fichiers' },
  'Imported {count} chord fingerings successfully.': {
    one: '{count} doigté d’accord importé avec succès.',
    other: '{count} doigtés d’accords importés avec succès.',
  },
  'Imported {count} songs.': { one: '{count} morceau importé.', other: '{count} morceaux importés.' },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Setlist « {name} » importée avec {count} morceau.',
    other: 'Setlist « {name} » importée avec {count} morceaux.',
  },
  'Include {count} deleted songs': {
    one: 'Inclure {count} morceau supprimé',
    other: 'Inclure {count} morceaux supprimés',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inclure {count} morceau supprimé de la sauvegarde',
    other: 'Inclure {count} morceaux supprimés de la sauvegarde',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument appliqué à {count} morceau.',
    other: 'Instrument appliqué à {count} morceaux.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Votre dernière synchronisation date un peu : {count} modification n’existe que sur cet appareil. Synchronisez pour la mettre à l’abri.',
      other:
        'Votre dernière synchronisation date un peu : {count} modifications n’existent que sur cet appareil. Synchronisez pour les mettre à l’abri.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Mise en page « {name} » appliquée à {count} morceau',
    other: 'Mise en page « {name} » appliquée à {count} morceaux',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Attendez encore {count} seconde avant de redemander un e-mail.',
    other: 'Attendez encore {count} secondes avant de redemander un e-mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapport envoyé, mais {count} pièce jointe n’a pas pu partir.',
    other: 'Rapport envoyé, mais {count} pièces jointes n’ont pas pu partir.',
  },
  '{seconds} seconds': { one: '{seconds} seconde', other: '{seconds} secondes' },
  'Sent to {count} musicians.': { one: 'Envoyé à {count} personne.', other: 'Envoyé à {count} personnes.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Sons reçus : aucun fichier ({size})',
    one: 'Sons reçus : {count} fichier ({size})',
    other: 'Sons reçus : {count} fichiers ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} élément existe sur cet appareil, mais pas sur le serveur. Qu’en faire ?',
    other: '{count} éléments existent sur cet appareil, mais pas sur le serveur. Qu’en faire ?',
  },
  'Tag {count} songs': { one: 'Étiqueter {count} morceau', other: 'Étiqueter {count} morceaux' },
  'Uploaded {count} items to the server.': {
    one: '{count} élément envoyé au serveur.',
    other: '{count} éléments envoyés au serveur.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Appareils à jour : {upToDate} sur {total}',
    other: 'Appareils à jour : {upToDate} sur {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '{count} fichier reçu en Wi-Fi n’a pas pu être enregistré. Vérifiez qu’il reste de la place et que Versaloom peut écrire dans son dossier.',
      other:
        '{count} fichiers reçus en Wi-Fi n’ont pas pu être enregistrés. Vérifiez qu’il reste de la place et que Versaloom peut écrire dans son dossier.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'La liaison avec l’autre appareil s’est coupée pendant la copie de {count} fichier. Gardez les deux appareils sur le même Wi-Fi avec Versaloom ouvert sur l’autre, puis réessayez.',
      other:
        'La liaison avec l’autre appareil s’est coupée pendant la copie de {count} fichiers. Gardez les deux appareils sur le même Wi-Fi avec Versaloom ouvert sur l’autre, puis réessayez.',
    },
  'Workflow status: {status}': {
    red: 'Statut : rouge',
    yellow: 'Statut : jaune',
    green: 'Statut : vert',
    other: 'Statut : aucun',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Tous vos appareils reçoivent la bibliothèque de celui-ci, avec {count} morceau.',
    other: 'Tous vos appareils reçoivent la bibliothèque de celui-ci, avec {count} morceaux.',
  },
  'and {count} more': { one: 'et {count} autre', other: 'et {count} autres' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} modification n’existe que sur cet appareil. La prochaine synchronisation l’annule ; les nouveaux morceaux et les textes modifiés restent ici.',
      other:
        '{count} modifications n’existent que sur cet appareil. La prochaine synchronisation les annule ; les nouveaux morceaux et les textes modifiés restent ici.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} morceau est de nouveau comme sur vos autres appareils. Votre version est gardée comme nouveau morceau.',
    other:
      '{count} morceaux sont de nouveau comme sur vos autres appareils. Vos versions sont gardées comme nouveaux morceaux.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} modification que cet appareil n’a pas encore envoyée est annulée.',
    other: '{count} modifications que cet appareil n’a pas encore envoyées sont annulées.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} modification a été faite ici pendant que cet appareil ne faisait que recevoir.',
    other: '{count} modifications ont été faites ici pendant que cet appareil ne faisait que recevoir.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} morceau manque ici et disparaîtra aussi de vos autres appareils :',
    other: '{count} morceaux manquent ici et disparaîtront aussi de vos autres appareils :',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} morceau n’existe que sur cet appareil et va en disparaître :',
    other: '{count} morceaux n’existent que sur cet appareil et vont en disparaître :',
  },
  '{count} without a name': { one: '{count} sans nom', other: '{count} sans nom' },
  '{count} files were skipped: {reasons}': {
    one: '{count} fichier ignoré : {reasons}',
    other: '{count} fichiers ignorés : {reasons}',
  },
} satisfies Translations
