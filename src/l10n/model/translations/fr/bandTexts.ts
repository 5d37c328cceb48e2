/*
 * Maps English interface texts about bands, live sessions, contacts, sharing, invites, blocking
 * and reporting to French. Like the backup texts, it is a constant object keyed by the full
 * English string and checked against the same Translations type. Since the two objects hold
 * different keys and both satisfy that type, the type has to accept a partial set, so the check
 * does not report a text that is left untranslated here.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after a bar keeps equal English texts apart: 'Remove from band|band songs' and 'Remove
 * from band|library' are separate entries even though both now give 'Retirer du groupe', so either
 * can change alone. The leading space in ' - offline' is kept in its value, so the text can follow
 * another one. Labels quoted in sentences must stay in step: « Suivre le leader » is the value of
 * 'Follow leader', and "Touchez Ajouter" names the value of Connect. Wording around {name} avoids
 * agreeing with a person of unknown gender: in 'Le compte de {name} est bloqué' the participle
 * agrees with "compte".
 */
export default {
  '1 hour': '1 heure',
  '24 hours': '24 heures',
  '30 days': '30 jours',
  '6-char code (e.g. AB23YZ)': 'Code à 6 caractères (p. ex. AB23YZ)',
  '7 days': '7 jours',
  'A live session is already active for {band}. Join it now?':
    'Une session live est déjà en cours pour {band}. La rejoindre ?',
  Accept: 'Accepter',
  'Accept and continue': 'Accepter et continuer',
  'Active Live sessions': 'Sessions live en cours',
  'Add member': 'Ajouter un membre',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Les morceaux et setlists sont supprimés avec le groupe. Restaurer le groupe les restaure aussi.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Tous les morceaux et setlists du groupe quittent aussitôt cet appareil. Impossible d’annuler.',
  'All bands': 'Tous les groupes',
  'Also block this account': 'Bloquer aussi ce compte',
  'Also remove from band?': 'Retirer aussi du groupe ?',
  Approve: 'Accepter',
  'Ask the current leader to hand leadership over to you': 'Demander au leader de vous confier la direction',
  Band: 'Groupe',
  "Band '{bandName}' deleted": 'Groupe « {bandName} » supprimé',
  'Band filter: {name}': 'Groupe : {name}',
  'Band list': 'Liste des groupes',
  'Band members|general': 'Membres de groupes',
  'Band name|band': 'Nom du groupe',
  'Band real-time sync is disabled — please update the app.':
    'La synchronisation du groupe en direct est désactivée : mettez l’application à jour.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Les setlists et réglages du groupe se modifient sur votre appareil qui envoie. Ou réglez celui-ci pour qu’il envoie et reçoive.',
  'Band songs': 'Morceaux du groupe',
  'Bands|general': 'Groupes',
  'Before you share': 'Avant de partager',
  Block: 'Bloquer',
  'Block {name}?': 'Bloquer {name} ?',
  'Blocked accounts': 'Comptes bloqués',
  'Blocked accounts…': 'Comptes bloqués…',
  'Blocking failed. Check your connection and try again.':
    'Le blocage a échoué. Vérifiez votre connexion et réessayez.',
  'Cancel request': 'Annuler la demande',
  'Change role': 'Changer le rôle',
  Connect: 'Ajouter',
  'Connect with a musician': 'Ajouter un contact',
  'Connected with {name}.': '{name} fait partie de vos contacts.',
  'Connection (optional)': 'Contact (facultatif)',
  'Contact email': 'E-mail de contact',
  'Copied to your library': 'Copié dans votre bibliothèque',
  'Copy code': 'Copier le code',
  'Could not end the live session.': 'Impossible de terminer la session live.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Impossible de terminer la session : vous ne la dirigez plus. Seul son leader peut la terminer.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Le lien n’a pas pu être changé. Vérifiez votre connexion et vos droits dans le groupe, puis réessayez.',
  'Could not send the request. You may already have a pending request.':
    'Impossible d’envoyer la demande. Vous en avez peut-être déjà une en attente.',
  'Could not send the share. Check your connection and try again.':
    'Le partage n’a pas pu être envoyé. Vérifiez votre connexion et réessayez.',
  'Could not start the live session.': 'Impossible de lancer la session live.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} des morceaux choisis sont partagés avec {bandNames}. Les supprimer ici n’enlève que vos exemplaires : les groupes gardent leur dernière version publiée.',
  'Create new live session': 'Créer une session live',
  'Create new live session for {band}': 'Créer une session live pour {band}',
  Decline: 'Refuser',
  'Decline and block': 'Refuser et bloquer',
  'Delete band…': 'Supprimer le groupe…',
  "Delete band '{bandName}'?": 'Supprimer le groupe « {bandName} » ?',
  'Delete band content': 'Supprimer le contenu du groupe',
  'Delete band content with the band': 'Supprimer le contenu avec le groupe',
  Disconnect: 'Supprimer le contact',
  'Disconnect and block': 'Supprimer le contact et bloquer',
  'Disconnect from {name}?': 'Supprimer le contact {name} ?',
  'Disconnecting failed. Check your connection and try again.':
    'Le contact n’a pas pu être supprimé. Vérifiez votre connexion et réessayez.',
  'Display name': 'Nom affiché',
  'Don’t remind me again': 'Ne plus me le rappeler',
  'Edit member': 'Modifier le membre',
  'e.g. Vocals, Bass, Keys': 'p. ex. chant, basse, claviers',
  'End session': 'Terminer la session',
  'End the live session for everyone': 'Terminer la session live pour tout le monde',
  "Enter someone's code": 'Saisir le code reçu',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Chaque morceau du groupe que vous pouvez encore lire est copié dans votre bibliothèque. Les setlists du groupe ne sont pas gardées.',
  'Expires {when}': 'Expire {when}',
  'Filter bands …': 'Filtrer les groupes…',
  'Filter by band': 'Filtrer par groupe',
  'Follow leader': 'Suivre le leader',
  'Following the leader': 'Suit le leader',
  'From {senderName}': 'De {senderName}',
  'Generate a code to share': 'Créer un code à transmettre',
  'Harassment or hate': 'Harcèlement ou haine',
  'Illegal content or copyright infringement': 'Contenu illégal ou violation du droit d’auteur',
  'Incoming shares': 'Partages reçus',
  'Invite code': 'Code d’invitation',
  'Invite code has expired.': 'Ce code d’invitation a expiré.',
  'Invite code is invalid or already used.': 'Ce code d’invitation n’est pas valable ou a déjà servi.',
  'Invite service is unavailable in this environment.': 'Le service des invitations n’existe pas ici.',
  'Invite to band': 'Inviter dans le groupe',
  'Join a band': 'Rejoindre un groupe',
  'Join a band with an invite code': 'Rejoindre un groupe avec un code',
  'Join session': 'Rejoindre la session',
  "Join the leader's live session — your app follows their song and transport":
    'Rejoindre la session live du leader : votre application suit son morceau et son défilement',
  'Jump back to the song the leader is currently on': 'Revenir au morceau où en est le leader',
  'Keep as personal copies': 'Garder des copies personnelles',
  'Keep in band': 'Laisser au groupe',
  'Known musicians': 'Musiciens connus',
  Leader: 'Leader',
  'Leader appears offline': 'Le leader semble hors ligne',
  'Leader: {name}': 'Leader : {name}',
  'Leave band …': 'Quitter le groupe…',
  "Leave band '{bandName}'?": 'Quitter le groupe « {bandName} » ?',
  'Leave or end your current live session before joining another.':
    'Quittez ou terminez votre session live avant d’en rejoindre une autre.',
  'Leave session': 'Quitter la session',
  'Leave the live session — you stop following the leader, the session continues':
    'Quitter la session live : vous ne suivez plus le leader, la session continue',
  'Live: {name} is leading': 'Live : {name} dirige',
  'Live session': 'Session live',
  Member: 'Membre',
  "Member '{name}' added": '{name} fait partie du groupe',
  "Member '{name}' removed": '{name} ne fait plus partie du groupe',
  Members: 'Membres',
  'More actions': 'Plus d’actions',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} ne pourra plus vous contacter, vous envoyer de partages ni vous ajouter à un groupe, et vous non plus. Votre contact prend fin et les partages en attente entre vous sont retirés. {name} n’en saura rien. Les groupes que vous avez en commun restent tels quels ; vous pouvez les quitter.',
  '{name} is blocked.': 'Le compte de {name} est bloqué.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} ne fait plus partie de vos contacts. Rien n’a été envoyé.',
  '{name} wants to lead the session': '{name} demande à diriger la session',
  'New Band': 'Nouveau groupe',
  'New band': 'Nouveau groupe',
  'No active session': 'Aucune session en cours',
  'No band': 'Aucun groupe',
  'No bands': 'Aucun groupe',
  '(no connection)': '(aucun contact)',
  'No connections yet.': 'Pas encore de contacts.',
  'No connections yet. Tap Connect to add a musician.':
    'Pas encore de contacts. Touchez Ajouter pour relier un autre musicien.',
  'No new shares.': 'Rien de nouveau.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Aucun morceau n’est encore partagé avec ce groupe. Ajoutez-en à l’une de ses setlists pour les partager.',
  'Not following': 'Ne suit pas',
  'Observer only — viewers cannot start a session.':
    'En lecture seule, vous ne pouvez pas lancer de session.',
  ' - offline': ' - hors ligne',
  'offline · no live connectivity': 'hors ligne · pas de liaison live',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'L’un des contacts choisis ne fait plus partie des vôtres. Rien n’a été envoyé.',
  'online · no peers visible': 'en ligne · personne d’autre en vue',
  'online · peers visible': 'en ligne · d’autres en vue',
  "Only the band's owner can do this.": 'Seul le propriétaire du groupe peut faire cela.',
  "Only the band's owner or admin can do this.":
    'Seuls le propriétaire et les admins du groupe peuvent faire cela.',
  Paused: 'Pause',
  Playing: 'Lecture',
  'Read the full terms': 'Lire les conditions complètes',
  'Read-only band song': 'Morceau du groupe, en lecture seule',
  'Refresh connections': 'Actualiser les contacts',
  'Refresh incoming shares': 'Actualiser les partages reçus',
  Reject: 'Refuser',
  'Relink to a library song': 'Lier à un autre morceau',
  'Remove from band?': 'Retirer du groupe ?',
  'Remove from band|band songs': 'Retirer du groupe',
  'Remove from band|library': 'Retirer du groupe',
  'Remove member': 'Retirer du groupe',
  'Remove member?': 'Retirer du groupe ?',
  'Remove {name} from the band? They will lose access immediately.':
    'Retirer {name} du groupe ? L’accès s’arrête aussitôt.',
  'Remove session member': 'Retirer de la session',
  'Remove|song': 'Retirer',
  'Report…': 'Signaler…',
  'Report {name}': 'Signaler {name}',
  'Request session lead': 'Demander la direction',
  'Required — the name shown in this band': 'Obligatoire : le nom affiché dans ce groupe',
  'Restore this archived band to the active list': 'Remettre ce groupe archivé dans la liste active',
  'Role / instrument': 'Rôle / instrument',
  'Role for the invitee': 'Rôle de la personne invitée',
  'Search connections…': 'Chercher un contact…',
  'Select a band from the sidebar, or create one.':
    'Choisissez un groupe dans la barre latérale, ou créez-en un.',
  'Send report|member': 'Envoyer le signalement',
  'Send|share': 'Envoyer',
  'Sexual or violent content': 'Contenu sexuel ou violent',
  'Share "{name}"': 'Partager « {name} »',
  'Share setlist': 'Partager la setlist',
  'Share setlist "{name}"': 'Partager la setlist « {name} »',
  'Share song': 'Partager le morceau',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Transmettez ce code par le moyen de votre choix. Quiconque l’a peut s’en servir.',
  'Share|general': 'Partager',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Le partage, les contacts et les groupes servent à échanger des morceaux, des setlists et des notes avec d’autres. En continuant, vous acceptez les conditions d’utilisation de Versaloom. En bref : ne partagez que ce que vous avez le droit de partager, rien d’illégal, de sexuel, de haineux ni de violent, et ne contactez pas les gens qui ne le souhaitent pas. Vous pouvez à tout moment signaler un contenu et bloquer un compte ; nous examinons les signalements sous 24 heures.',
  'Sharing is suspended for your account. Please contact support.':
    'Le partage est suspendu pour votre compte. Contactez l’assistance.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Affiche l’onglet Groupes avec vos groupes et les sessions live. Désactivé, l’onglet s’appelle « Contacts » et ne garde que les musiciens avec qui vous partagez.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Six caractères, majuscules ou minuscules. Les tirets ne comptent pas.',
  'Snap to leader': 'Revenir au leader',
  'Something else': 'Autre chose',
  'Song no longer available': 'Ce morceau n’est plus disponible',
  'Source in trash': 'Original dans la corbeille',
  'Spam or unwanted contact': 'Spam ou contact non souhaité',
  'Start a live session — you become the leader and other members follow you':
    'Lancez une session live : vous devenez leader et les autres membres vous suivent',
  'Start live session': 'Lancer une session live',
  'Syncing band song…': 'Synchronisation du morceau du groupe…',
  'Take over': 'Prendre la direction',
  'Take over leadership — only available when the leader looks offline':
    'Prendre la direction, seulement quand le leader semble hors ligne',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Dites-nous ce qui ne va pas. Nous examinons chaque signalement sous 24 heures. {name} ne saura pas de qui il vient.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Merci, votre signalement est parti. Nous l’examinons sous 24 heures.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'La clé du groupe n’est pas encore arrivée sur cet appareil. Elle arrive dès qu’un autre membre ouvre une version à jour de Versaloom.',
  "The item you're looking for is no longer available.": 'Ce que vous cherchez n’est plus disponible.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'C’est le leader qui lance et arrête le morceau. Désactivez « Suivre le leader » pour jouer de votre côté.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Le morceau de votre bibliothèque est dans la corbeille. Le groupe voit toujours la dernière version publiée ; vos modifications ne lui parviendront que si vous restaurez le morceau, liez le partage à un autre ou le retirez.',
  'The report could not be sent. Check your connection and try again.':
    'Le signalement n’a pas pu être envoyé. Vérifiez votre connexion et réessayez.',
  'The report includes the shared content, so we can see what you saw.':
    'Le contenu partagé est joint au signalement, pour que nous voyions ce que vous avez vu.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Le service de partage est injoignable pour l’instant. Dans une version de développement, déployez la fonction « direct-connect ».',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Vous pouvez lire cette setlist du groupe, pas la modifier. Seuls le propriétaire et les admins le peuvent.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Vous n’êtes plus en contact avec cette personne : elle ne peut pas être ajoutée au groupe.',
  '“{title}” is now the source for this band song':
    '« {title} » est maintenant l’original de ce morceau du groupe',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '« {title} » est partagé avec le groupe {bandName}. Le supprimer ici n’enlève que votre exemplaire : le groupe garde sa dernière version publiée.',
  '“{title}” removed from {bandName}': '« {title} » retiré du groupe {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '« {title} » quittera les setlists du groupe {bandName} et ne sera plus partagé. Les membres ne le verront plus. Votre exemplaire reste dans votre bibliothèque.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Ce morceau n’est dans aucune setlist du groupe. Les autres participants ne le voient pas.',
  'Too many attempts. Please wait a moment.|invite': 'Trop de tentatives. Patientez un instant.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Trop d’invitations essayées. Attendez une minute et réessayez.',
  'Transfer band ownership': 'Confier le groupe',
  Unblock: 'Débloquer',
  'Unblocking failed. Check your connection and try again.':
    'Le déblocage a échoué. Vérifiez votre connexion et réessayez.',
  'Unknown account': 'Compte inconnu',
  Validity: 'Validité',
  Viewer: 'Lecture seule',
  'Waiting for the current leader to respond…': 'En attente de la réponse du leader…',
  'What happened? (optional)': 'Que s’est-il passé ? (facultatif)',
  'What should happen to the songs and setlists this band contains?':
    'Que faire des morceaux et setlists de ce groupe ?',
  '(you)': '(vous)',
  'You are leading.': 'Vous dirigez la session.',
  'You are now a member of this band.': 'Vous faites maintenant partie de ce groupe.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Quand vous suivez une session live sans la diriger, vous ne pouvez ni créer, ni importer, ni modifier de morceaux. Demandez la direction ou quittez la session.',
  "You can't redeem your own invite.": 'Vous ne pouvez pas utiliser votre propre invitation.',
  'You do not have permission for this action.': 'Vous n’avez pas le droit de faire cela.',
  "You don't have permission to redeem invites.": 'Vous n’avez pas le droit d’utiliser des invitations.',
  'You have not blocked anyone.': 'Vous n’avez bloqué personne.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Vous ne vous verrez plus dans Contacts et ne pourrez plus rien partager, jusqu’à ce qu’un nouveau code vous relie.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Votre accord n’a pas pu être enregistré. Vérifiez votre connexion et réessayez.',
  'Your connect code': 'Votre code de contact',
  "Your role in this band doesn't allow this action.": 'Votre rôle dans ce groupe ne le permet pas.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Avec un compte, vous pouvez échanger morceaux et setlists avec d’autres musiciens.',
  'This is your own code. The other musician enters it.':
    'C’est votre propre code. C’est à l’autre personne de le saisir.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'L’envoi est endommagé, rien n’a donc été ajouté. Demandez qu’on vous le renvoie.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'C’est trop gros pour être envoyé. Une partition peut peser 25 Mo, et une setlist contenir 200 partitions.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Vos partages n’ont pas pu être chargés. Actualisez-les, ou réessayez plus tard.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Reliez-vous à un autre musicien avec un code. Vous pourrez ensuite échanger morceaux et setlists.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Votre compte reste sur cet ordinateur : seuls les autres comptes de cet ordinateur peuvent utiliser le code.',
  'The code connects you with one musician. For the next one, make another.':
    'Ce code vous relie à une seule personne. Pour la suivante, créez-en un autre.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Ce que vous envoyez n’est pas chiffré sur le serveur, pour que les signalements puissent être examinés. Cela y reste 30 jours au plus.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Votre compte reste sur cet ordinateur, ce signalement aussi : personne ne l’examine. Pour nous joindre, écrivez à {supportEmail}.',
  'Terms of use': 'Conditions d’utilisation',
  'Songs and setlists that other musicians send you appear here.':
    'Les morceaux et setlists que d’autres musiciens vous envoient apparaissent ici.',
  'The report was stored on this computer.': 'Le signalement est enregistré sur cet ordinateur.',
  'Add a band': 'Ajouter un groupe',
  'Deleted bands': 'Groupes supprimés',
  'Description|band': 'Description',
  'Leave band': 'Quitter le groupe',
  'Delete band': 'Supprimer le groupe',
  'Create invite': 'Créer une invitation',
  'Another code': 'Un autre code',
  'No members yet.': 'Pas encore de membres.',
  'Each member is asked the same, and you can restore the band later.':
    'La même question est posée à chaque membre, et vous pourrez restaurer le groupe plus tard.',
  "Band '{bandName}' was deleted by its owner":
    'Le groupe « {bandName} » a été supprimé par son propriétaire',
  'An invite code has six characters. Please check it.':
    'Un code d’invitation a six caractères. Vérifiez-le.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Votre compte reste sur cet ordinateur : vous ne pouvez rejoindre que les groupes de ses autres comptes.',
  '{role}: one musician can join with this code.':
    '{role} : une seule personne peut rejoindre le groupe avec ce code.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Modifie tous les morceaux et setlists du groupe, invite et retire des membres.',
  'For those who play in the band: reads all songs and setlists.':
    'Pour qui joue dans le groupe : lit tous les morceaux et setlists.',
  'For guests and technicians: reads the same, and never leads.':
    'Pour les invités et les techniciens : lit la même chose, sans jamais diriger.',
  '{name} joins the band with her account at once.': '{name} rejoint aussitôt le groupe avec son compte.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'La partition n’est pas encore sur cet appareil. Réessayez quand elle s’ouvre ici.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ et ♯ ne valent que pour vous. Tonalité et capodastre changent le morceau pour tout le groupe.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ et ♯ ne valent que pour vous. La tonalité et le capodastre du groupe sont réglés par ceux qui le gèrent.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Le groupe n’a pas pu prendre votre modification de « {title} » : votre rôle ne le permet pas. Ce que vous avez écrit est dans votre bibliothèque.',
  'You have left {bandName}.': 'Vous avez quitté le groupe {bandName}.',
  'Share “{title}” with {bandName}?': 'Partager « {title} » avec le groupe {bandName} ?',
  'The band gets the setlist with its songs, but not these:':
    'Le groupe reçoit la setlist avec ses morceaux, sauf ceux-ci :',
  'The other members cannot read {titles}.': 'Les autres membres ne peuvent pas lire {titles}.',
  'It is a song of another band': 'C’est un morceau d’un autre groupe',
  'The pages of the sheet stay with you': 'Les pages de la partition restent chez vous',
  'Take “{title}” out of {bandName}?': 'Retirer « {title} » du groupe {bandName} ?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Elle revient à qui l’a créée, et les autres membres la perdent. Ses morceaux restent au groupe.',
  'Take out|setlist': 'Retirer',
  '“{title}” is now a setlist of {bandName}.': '« {title} » est maintenant une setlist du groupe {bandName}.',
} satisfies Translations
