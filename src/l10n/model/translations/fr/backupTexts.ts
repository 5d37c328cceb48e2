/*
 * Maps English interface texts about backup, restore, library repair and devices to their French
 * wording, along with a few about layout and the sidebar. It is a plain constant object with no
 * logic: the whole English sentence is the key, and the French string is its value. The import is
 * type-only, so it disappears at runtime and serves just the check at the end of the object.
 * Placeholders in braces and context suffixes after a bar are part of the key text, so the two
 * languages have to be edited with both in mind.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key has to match its English text character for character, including the ellipsis, dashes and
 * curly quotes; rewording one here detaches its translation. Names in braces stay untranslated but
 * may move: with {saved} as 12, the damaged-backup text reads "12 de ses morceaux ont pu être
 * lus." A bar adds context that the French omits, as 'Remove|device' gives 'Retirer'. Some
 * sentences quote other labels: « Réparer la bibliothèque sur tous les appareils » repeats the
 * value of 'Repair library across devices', and Sauvegarder that of Backup, so change them
 * together. `satisfies` checks the object against Translations while keeping its own inferred
 * type.
 */
export default {
  'Before a repair': 'Avant une réparation',
  'So is one before the library of another device takes the place of this one.':
    'De même avant que la bibliothèque d’un autre appareil ne remplace celle-ci.',
  'Removed by a repair': 'Retiré par une réparation',
  'A backup or restore is running already. Please wait until it is done.':
    'Une sauvegarde ou une restauration est déjà en cours. Attendez qu’elle se termine.',
  'BEFORE A RESTORE': 'AVANT UNE RESTAURATION',
  'Copying audio files…': 'Copie des fichiers audio…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Tout le reste est restauré. Il manque les partitions ou les enregistrements de ces morceaux. Une sauvegarde plus ancienne les a peut-être encore :',
  'Go back': 'Y revenir',
  'Go back to the library from before the restore?': 'Revenir à la bibliothèque d’avant la restauration ?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Elle reprend sa place, avec ses partitions. Celle de maintenant est gardée en échange : vous pourrez y revenir.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Pour faire de la place, la bibliothèque d’avant la restauration du {date} est supprimée.',
  'Parts of the backup were damaged': 'Une partie de la sauvegarde était endommagée',
  'The library from before the restore is back.': 'La bibliothèque d’avant la restauration est de retour.',
  'The restore could not be finished. Your library is as it was.':
    'La restauration n’a pas pu aller au bout. Votre bibliothèque est restée telle quelle.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Cette sauvegarde est endommagée. {saved} de ses morceaux ont pu être lus.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'La sauvegarde devient la bibliothèque de cet appareil. Vous pourrez revenir à l’actuelle.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Ce qu’une restauration a remplacé est gardé ici, partitions comprises. Vous pouvez y revenir.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Votre bibliothèque sera remplacée par sa copie du {date}. Vous pourrez revenir à l’actuelle.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Ce fichier est endommagé ou incomplet, rien n’a donc été changé. Recopiez-le depuis sa source, ou prenez-en un plus ancien.',
  'A backup is created automatically each time you update to a new version.':
    'Une sauvegarde est créée à chaque passage à une nouvelle version.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Une version plus récente de Versaloom a écrit des données que celle-ci ne connaît pas encore. Mettez l’application à jour.',
  'All archived songs have been deleted.': 'Tous les morceaux archivés ont été supprimés.',
  'All your devices are up to date.': 'Tous vos appareils sont à jour.',
  'Also restore app preferences': 'Restaurer aussi les préférences',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Reprend les réglages d’affichage et de comportement de cette sauvegarde (notation des accords, couleurs, mise en page…). Décochez pour garder ceux de cet appareil.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Les enregistrements liés à vos morceaux sont rangés hors de la bibliothèque : ils ne partent avec une sauvegarde que si vous les ajoutez ici. Le fichier devient alors bien plus gros. Décochez si seuls les morceaux comptent : les enregistrements restent sur cet appareil.',
  'AUTOMATIC BACKUPS': 'SAUVEGARDES AUTOMATIQUES',
  Backup: 'Sauvegarder',
  'Backup / restore': 'Sauvegarde / restauration',
  'Backup contains': 'La sauvegarde contient',
  'Backup exported.': 'Sauvegarde enregistrée.',
  'Copy DB path': 'Copier le chemin du fichier',
  'Create backup': 'Créer une sauvegarde',
  'Create backup?': 'Créer une sauvegarde ?',
  'Creating backup': 'Création de la sauvegarde',
  'Database restored to v{version}.': 'Bibliothèque restaurée en v{version}.',
  'Default layout reset to factory settings.': 'Mise en page par défaut revenue aux réglages d’origine.',
  'Deleted songs (tombstones)': 'Morceaux supprimés (traces)',
  'Deletes ALL local data. Cannot be undone.':
    'Supprime TOUT ce qui est sur cet appareil. Impossible d’annuler.',
  'Library repaired': 'Bibliothèque réparée',
  'The damaged file is kept here:': 'Le fichier endommagé est conservé ici :',
  'The file of your library ({size})': 'Le fichier de votre bibliothèque ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Le fichier de votre bibliothèque était endommagé. Ce qui a pu être lu se trouve dans un nouveau fichier.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    'L’appareil « {deviceName} » disparaîtra de votre liste. S’il est toujours installé et connecté, il y reviendra à sa prochaine synchronisation.',
  Devices: 'Appareils',
  'Display settings have been reset to default for all songs.':
    'L’affichage de tous les morceaux est revenu aux réglages par défaut.',
  'Drag to resize the sidebar': 'Glisser pour élargir la barre latérale',
  'Duplicate|general': 'Dupliquer',
  Favorites: 'Favoris',
  'Hide sidebar': 'Masquer la barre latérale',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Si la sauvegarde garde la trace de morceaux déjà supprimés sur l’appareil d’origine, la restauration la reprend. Décochez pour l’ignorer.',
  'Include audio files ({size})': 'Inclure les fichiers audio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Vu {lastSeen}, se mettra à jour à sa prochaine connexion',
  'Layout applied to all songs.': 'Mise en page appliquée à tous les morceaux.',
  'Leave the live session first, then try again.': 'Quittez d’abord la session live, puis réessayez.',
  'Library contents': 'Contenu de la bibliothèque',
  'Library restored from backup': 'Bibliothèque restaurée depuis une sauvegarde',
  'Library was reset': 'Bibliothèque réinitialisée',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Retrouvez votre bibliothèque depuis un fichier de sauvegarde. Vous pouvez aussi reprendre les réglages qu’il contient.',
  'Local database has been wiped.': 'La bibliothèque locale a été effacée.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'La bibliothèque de cet appareil est restaurée. Le cloud n’a pas été touché : choisissez « Réparer la bibliothèque sur tous les appareils » (Maintenance) pour que le serveur la reprenne.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Cet appareil devient la référence. À leur prochaine synchronisation, vos autres appareils remplaceront leur bibliothèque par celle-ci.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Ce n’est pas une sauvegarde de Versaloom. Choisissez le fichier .vlbk enregistré avec Sauvegarder sur un autre appareil.',
  'Not now|library repair': 'Pas maintenant',
  'Remove this device?': 'Retirer cet appareil ?',
  'Remove|device': 'Retirer',
  'Repair…': 'Réparer…',
  'Repair complete': 'Réparation terminée',
  'Repair failed': 'La réparation a échoué',
  'Repair library across devices': 'Réparer la bibliothèque sur tous les appareils',
  'Repair library across devices?': 'Réparer la bibliothèque sur tous les appareils ?',
  Restore: 'Restaurer',
  'Restore from auto-backup?': 'Restaurer cette sauvegarde automatique ?',
  'Restore from backup': 'Restaurer une sauvegarde',
  'Restore the font, size and style to the values from when the popup was opened':
    'Rétablir la police, la taille et le style d’avant l’ouverture de cette fenêtre',
  'Restore this backup?': 'Restaurer cette sauvegarde ?',
  'Restoring backup': 'Restauration de la sauvegarde',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Enregistrez toute votre bibliothèque, morceaux et réglages compris, dans un seul fichier à mettre à l’abri ou à emporter sur un autre appareil.',
  'Saving database…': 'Enregistrement de la bibliothèque…',
  'Saving safety backup…': 'Sauvegarde de sécurité…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '« Morceaux » et « Partitions » comptent aussi vos morceaux archivés ; la liste de la bibliothèque ne montre que les morceaux actifs.',
  'Start repair': 'Lancer la réparation',
  'This device': 'Cet appareil',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'La sauvegarde devient la bibliothèque de cet appareil, et de lui seul : vos morceaux et setlists dans le cloud restent tels quels, et vos autres appareils gardent la version du cloud. Pour aligner ensuite le cloud et vos autres appareils sur cette sauvegarde, choisissez « Réparer la bibliothèque sur tous les appareils » dans Maintenance. Ce que partagent les autres membres de vos groupes ne change pas. Continuer ?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'La bibliothèque de cet appareil a été refaite depuis votre appareil principal. Une copie de l’ancienne est gardée ici.',
  "Update this device's library?": 'Mettre à jour la bibliothèque de cet appareil ?',
  'Updating your library': 'Mise à jour de votre bibliothèque',
  'Uploading your library to the cloud…': 'Envoi de votre bibliothèque dans le cloud…',
  'Verifying server state…': 'Vérification du serveur…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom n’a pas pu ouvrir votre bibliothèque : le fichier était endommagé et aucune sauvegarde n’était utilisable. Elle est donc repartie de zéro. Si vous avez un fichier de sauvegarde, restaurez-le dans Préférences → Maintenance.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom n’a pas pu ouvrir votre bibliothèque : le fichier était endommagé. Elle a été restaurée depuis une sauvegarde du {backupDate}. Ce qui a changé depuis peut manquer.',
  'Waiting — last seen {lastSeen}': 'En attente, vu {lastSeen}',
  'Wipe local database': 'Effacer la bibliothèque locale',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Votre bibliothèque contient des morceaux que vous avez supprimés. Leur trace est gardée pour que vos autres appareils les suppriment aussi. Décochez pour ne pas les mettre dans cette sauvegarde.',
} satisfies Translations
