/*
 * Supplies the French wording for library synchronisation: cloud status, sync direction, copying
 * audio over Wi-Fi, repairing a library and the choices around leftover data. It is pure data, one
 * object that maps each English source text to its French counterpart, with no functions and no
 * state. The type import vanishes at build time and serves the check at the end of the object, so
 * loading this module runs nothing from the messages module. Entries depend on each other through
 * wording: longer messages quote button labels and menu paths that are themselves translated by
 * other entries here.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are the English texts character for character, so editing even a dash or quote in a key
 * makes it a different property. A part after "|" separates uses of the same English:
 * "Discard|failed items" and "Discard|temporary changes" can diverge although both now give
 * "Abandonner". Names in braces must survive unchanged, though they may move: with 5 for
 * {seconds}, "il y a {seconds} s" reads "il y a 5 s". Renaming "Synchroniser", "Envoyer et
 * recevoir" or "Recevoir seulement" means also changing the messages that quote them in « ». The
 * name "synced_audio" stays untranslated because users must find it on disk.
 */
export default {
  'Always sync': 'Toujours synchroniser',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Un autre de vos appareils a réparé votre bibliothèque commune. Celui-ci attend de l’avoir reprise.',
  'Ask when files are waiting': 'Demander quand des fichiers attendent',
  'Auto-sync|full': 'Synchro automatique',
  Bidirectional: 'Envoyer et recevoir',
  'Broadcasting on this network': 'Annoncé sur ce réseau',
  Check: 'Comparer',
  'Check library against server': 'Comparer la bibliothèque au serveur',
  'Checking…': 'Comparaison…',
  'Cloud sync needed': 'Synchronisation nécessaire',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} fichiers sur {total} · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'L’autre appareil est injoignable. Vérifiez que les deux sont sur le même Wi-Fi et que Versaloom est ouvert sur l’autre.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Serveur injoignable : les modifications n’ont pas pu être abandonnées, l’appareil ne fait toujours que recevoir. Réessayez une fois en ligne.',
  'Counting synced audio…': 'Comptage des sons reçus…',
  'Custom chords': 'Accords personnels',
  'Data from another account': 'Données d’un autre compte',
  'Delete on this device': 'Supprimer de cet appareil',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Supprimez définitivement sur votre appareil qui envoie : celui-ci suit le serveur et retrouverait le morceau. Ou réglez-le pour qu’il envoie et reçoive.',
  'Delete synced audio?': 'Supprimer les sons reçus ?',
  Details: 'Détails',
  Device: 'Appareil',
  'Discard failed sync?': 'Abandonner ce qui n’a pas pu partir ?',
  'Discard|failed items': 'Abandonner',
  'Discard|temporary changes': 'Abandonner',
  'Display layouts': 'Mises en page',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Terminé : {copied} copiés, {upToDate} déjà à jour, {failed} échecs',
  'Every 5 min': 'Toutes les 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Tous les sons copiés depuis vos autres appareils quitteront celui-ci. « Synchroniser » les fera revenir.',
  'Every hour': 'Toutes les heures',
  'Everything on this device is on the server.': 'Tout ce qui est sur cet appareil est sur le serveur.',
  'From {deviceName}': 'Vient de {deviceName}',
  '{hours}h ago': 'il y a {hours} h',
  Idle: 'Au repos',
  'Items not on the server': 'Absent du serveur',
  'just now': 'à l’instant',
  'Keep and send': 'Garder et envoyer',
  'Keep mine': 'Garder le mien',
  'Last sync: {time}': 'Dernière synchronisation : {time}',
  'Library from a device backup': 'Bibliothèque d’une sauvegarde de l’appareil',
  'Manual — ask for sync': 'Manuelle, demander',
  'Manual — never ask': 'Manuelle, ne jamais demander',
  '{minutes}m ago': 'il y a {minutes} min',
  'Never ask': 'Ne jamais demander',
  'No devices reported yet.': 'Aucun appareil pour l’instant.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Pas de réseau : la synchronisation reprendra dès que vous serez en ligne.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Aucun autre appareil n’a répondu sur ce Wi-Fi. Ouvrez Versaloom sur l’appareil qui a le fichier, et vérifiez que les deux sont sur le même réseau.',
  'Not now|sync': 'Pas maintenant',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Pas encore sur cet appareil : touchez le bouton de synchronisation, ou demandez à un membre d’ouvrir l’application.',
  'Not synced yet': 'Pas encore synchronisé',
  'Nothing to review.': 'Rien à comparer.',
  'Once a day': 'Une fois par jour',
  'Once a month': 'Une fois par mois',
  'Once a week': 'Une fois par semaine',
  'Other data': 'Autres données',
  'Preparing…': 'Préparation…',
  'Receive only': 'Recevoir seulement',
  'Receive only — a mirror of your library': 'Recevoir seulement : un miroir de votre bibliothèque',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '« Recevoir seulement » est en pause : aucun autre appareil de ce compte n’envoie. D’ici là, celui-ci envoie et reçoit.',
  'Remove & sync now': 'Retirer et synchroniser',
  Retry: 'Réessayer',
  'Retry all': 'Tout réessayer',
  'Review differences': 'Voir les différences',
  'Review|differing files': 'Voir',
  'Review|library check': 'Voir',
  'Searching for a paired desktop on this Wi-Fi…': 'Recherche d’un ordinateur associé sur ce Wi-Fi…',
  '{seconds}s ago': 'il y a {seconds} s',
  'Send only': 'Envoyer seulement',
  'Setlist entries|kind of data': 'Morceaux des setlists',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Affiche un bandeau quand un appareil de ce Wi-Fi a des fichiers qui manquent ici. Désactivez pour tout faire à la main, sans question.',
  'Song tags': 'Étiquettes des morceaux',
  'Starting local server…': 'Démarrage du serveur local…',
  'Switch to bidirectional': 'Envoyer et recevoir',
  Sync: 'Synchronisation',
  'Sync automatically': 'Synchroniser automatiquement',
  'Sync direction|full': 'Sens',
  'Sync is disabled — please update the app.':
    'La synchronisation est désactivée : mettez l’application à jour.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'La synchronisation est manuelle. L’application a besoin du cloud. Synchroniser maintenant ?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'La synchronisation est manuelle. Cette action a d’abord besoin du cloud. Synchroniser maintenant ?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'La synchronisation est manuelle. Le déverrouillage en a besoin. Synchroniser maintenant ?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'La synchronisation est manuelle. Vous êtes de nouveau en ligne et des modifications attendent. Synchroniser maintenant ?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'La synchronisation est manuelle. Des modifications sont prêtes à partir. Synchroniser maintenant ?',
  'Sync now': 'Synchroniser',
  'Sync over Wi-Fi now': 'Synchroniser en Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'La synchronisation est indisponible pour l’instant. Réessayez plus tard.',
  'Sync settings': 'Réglages de synchronisation',
  'Syncing… {done} of {total}': 'Synchronisation… {done} sur {total}',
  'Syncing…|general': 'Synchronisation…',
  'Take theirs': 'Prendre l’autre',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Modification provisoire : cet appareil ne fait que recevoir et suit le serveur. La prochaine synchronisation rétablit l’état du serveur.',
  'Temporary changes on this device': 'Modifications provisoires sur cet appareil',
  'The last sync came to a halt. The next one goes on from there.':
    'La dernière synchronisation s’est arrêtée en route. La prochaine reprendra là.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'La dernière synchronisation a échoué. Rien n’est perdu : la prochaine reprendra là.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Impossible de vérifier que l’autre appareil est à vous. Contrôlez la date et l’heure sur les deux, puis réessayez.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'L’autre appareil est connecté à un autre compte. Connectez les deux au même compte et réessayez.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'L’autre appareil a une version différente de Versaloom. Mettez les deux à la même version et réessayez.',
  'The server did not take some changes. They are kept and sent again.':
    'Le serveur n’a pas pris certaines modifications. Elles sont gardées et repartiront.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Ces fichiers diffèrent entre vos appareils. Choisissez celui à garder ; l’autre disparaît de cet appareil.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Ils sont chiffrés avec une clé que cet appareil n’a pas : ils n’apparaissent donc ni dans la bibliothèque ni dans la corbeille. Rien n’a été supprimé, ils restent sur le serveur tels quels. Si un autre de vos appareils les affiche encore, ouvrez-y Versaloom et synchronisez. Un appareil qui peut les lire les renverra, et ils apparaîtront ici aussi.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Cet appareil ne fait que recevoir, il suit le serveur. Réglez-le pour qu’il envoie et reçoive, et vous pourrez faire ce changement.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Cet appareil est maintenant réglé pour recevoir seulement : il télécharge votre bibliothèque, mais n’envoie rien et ne peut donc rien écraser sur les autres. Cela se change dans les réglages de synchronisation.',
  '"{title}" is back: another device had changed it.':
    '« {title} » est de retour : un autre appareil l’avait modifié.',
  'Upload to server': 'Envoyer au serveur',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom ne peut pas utiliser son dossier des sons reçus : un fichier de ce nom est à sa place. Renommez ou supprimez « synced_audio » dans le dossier de l’application, puis redémarrez Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Quand un appareil avec votre bibliothèque est sur ce Wi-Fi, copier les nouveaux fichiers sans demander.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Activé, votre ordinateur propose ses sons à vos autres appareils du même Wi-Fi. Les deux doivent être sur le même réseau et avoir cette option. Les fichiers passent directement de l’un à l’autre, rien ne quitte votre réseau.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'La synchro Wi-Fi est en pause tant que son dossier n’est pas utilisable (voir ci-dessus). Versaloom vérifie toutes les deux minutes.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'La synchro Wi-Fi n’est pas disponible sur cet appareil. Si cela continue, envoyez un rapport depuis Préférences → Infos.',
  'Wi-Fi sync settings': 'Synchro Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'La synchro Wi-Fi reste manuelle. Vous pouvez réactiver les propositions dans Préférences → Maintenance → Synchro Wi-Fi.',
  'WLAN sync': 'Synchro Wi-Fi',
  'Your copy': 'Votre version',
  'Your session has ended. Sign in again to go on syncing.':
    'Votre session a pris fin. Reconnectez-vous pour continuer à synchroniser.',
  'Your songs are not synced yet: this device cannot open them.':
    'Vos morceaux ne sont pas encore synchronisés : cet appareil ne peut pas les ouvrir.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Votre synchronisation est manuelle : les autres membres ne verront le changement qu’après votre prochaine synchronisation.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Une copie de la bibliothèque actuelle reste sur cet appareil. Vous pourrez y revenir.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Pour les garder, annulez et synchronisez d’abord cet appareil. Si vous continuez, il en garde une copie de sécurité.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Un autre de vos appareils a été plus rapide : il a réparé la bibliothèque. Rien n’a changé d’ici.',
  'Fetching your library from the server…': 'Réception de votre bibliothèque…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Trouve ce qui est sur cet appareil mais manque au serveur, donc à vos autres appareils. Rien ne change avant votre décision.',
  'It belongs to another account that was signed in here.':
    'Cela appartient à un autre compte qui était connecté ici.',
  'Keep them…': 'Garder…',
  'Leave them here': 'Laisser ici',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Aucune copie de sécurité n’a pu être faite, rien n’a donc changé. Reste-t-il assez de place ?',
  'Nothing is lost. You can go on playing meanwhile.': 'Rien n’est perdu. Vous pouvez continuer à jouer.',
  'Once you are signed in, the devices of your account stand here.':
    'Une fois connecté, vous verrez ici les appareils de votre compte.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '« Recevoir seulement » commence à la prochaine synchronisation, une fois envoyé ce qui a changé ici.',
  'Repairing your library': 'Réparation de votre bibliothèque',
  'Safety copies': 'Copies de sécurité',
  'Take back now': 'Annuler maintenant',
  'The server did not take it.': 'Le serveur ne l’a pas pris.',
  'They are gone from this device for good.': 'Cela disparaît pour de bon de cet appareil.',
  'They are safe on this device, and missing on your other ones.':
    'C’est en sûreté sur cet appareil, mais cela manque sur les autres.',
  'They come to all your devices.': 'Cela arrive sur tous vos appareils.',
  'They reach your other devices.': 'Elles arrivent sur vos autres appareils.',
  'They stay on this device only.': 'Cela reste sur cet appareil seulement.',
  'This device cannot read it.': 'Cet appareil ne peut pas le lire.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Cet appareil suit vos autres appareils et ne les change jamais. Ce que vous changez ici est annulé à la prochaine synchronisation.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Cet appareil reçoit la bibliothèque des autres. Les textes que vous avez modifiés restent ici comme morceaux à part.',
  'Update now': 'Mettre à jour',
  'What this device cannot read stays here: nobody could ever open it.':
    'Ce que cet appareil ne peut pas lire reste ici : personne ne pourrait plus jamais l’ouvrir.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Ce que vous changez ici arrive sur vos autres appareils. Ce que vous changez là-bas ne vient pas ici.',
  'What you change on one of your devices reaches all of them.':
    'Ce que vous changez sur un appareil arrive sur tous les autres.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Ce que vos autres appareils n’ont pas encore envoyé manquera aussi : synchronisez-les d’abord.',
  'You find them under “Maintenance”, “Devices”.': 'Vous les trouverez sous « Maintenance », « Appareils ».',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Vous avez réparé votre bibliothèque sur un autre appareil. Celui-ci se synchronisera à nouveau dès qu’il l’aura reprise.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Votre compte en reçoit une copie, sur tous vos appareils. L’autre compte garde ce qu’il a.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Vos autres appareils proposeront de la reprendre à leur prochaine synchronisation. Une copie de sécurité est sous « Sauvegarde / restauration ».',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '« {title} » reste tel quel sur cet appareil. Vos autres appareils ne recevront pas ce changement.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Aucun de vos appareils sur ce Wi-Fi n’a ce fichier. Ouvrez Versaloom sur celui qui l’a, puis réessayez.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Ce morceau ne dit pas où va sa partition, la copie reste donc de côté. Réimportez la partition dans le morceau, puis décidez.',
  'Your devices know each other by your account: sign in on each of them.':
    'Vos appareils se reconnaissent par votre compte : connectez-vous sur chacun.',
  'Your devices on this Wi-Fi': 'Vos appareils sur ce Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Cet appareil ne se synchronise pas tant que sa bibliothèque n’est pas à jour. « Synchroniser » vous le redemandera.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '« {title} » est de nouveau comme sur vos autres appareils. Votre version est gardée comme nouveau morceau, « {copy} ».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'La copie de sécurité est de retour. À la prochaine synchronisation, vous déciderez de ce qu’en reçoivent vos autres appareils.',
  'They leave this device. What the other account has on the server stays there.':
    'Cela quitte cet appareil. Ce que l’autre compte a sur le serveur y reste.',
  'They stay on this device. Your account does not get them.':
    'Cela reste sur cet appareil. Votre compte ne le reçoit pas.',
  'You are asked before your changes go to your other devices.':
    'On vous demande avant d’envoyer vos modifications à vos autres appareils.',
  'Your other devices get your changes when you press “Sync now”.':
    'Vos autres appareils reçoivent vos modifications quand vous touchez « Synchroniser ».',
  'Your other devices get your changes within this time.':
    'Vos autres appareils reçoivent vos modifications dans ce délai.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Un autre de vos appareils a réparé votre bibliothèque. Celui-ci ne fait qu’envoyer et ne peut pas la reprendre : choisissez « Envoyer et recevoir », ou réparez la bibliothèque d’ici.',
} satisfies Translations
