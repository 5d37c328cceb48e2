/*
 * Supplies the French wording for the life of an account: signing up, confirming an address,
 * signing in and out, changing or resetting a password, unlocking encrypted cloud data, and
 * deleting or restoring the account. It is a constant lookup object from English text to French
 * text, with no logic of its own. Some entries speak of an account that lives on this computer
 * alone, others of one that spans several devices, so similar sentences are not interchangeable.
 * Many messages tell the user what is lost or kept, which makes their exact meaning matter more
 * than a literal rendering.
 */
import type { Translations } from '../../messages.ts'

/**
 * Limits are written out as plain text, not placeholders: 6 characters stands in three password
 * entries and 30 days in the deletion notice. If such a limit changes, both the key and the French
 * value need the new number, and the key must still match the English text used to look it up.
 * Values in braces are different: {email}, {date}, {supportEmail} and {time} must keep their
 * spelling, and 'Vu {time}' adds no preposition, so the inserted time has to read well straight
 * after "Vu". Keep the distinction between regaining the account and reopening encrypted songs: a
 * reset does only the first.
 */
export default {
  'A reset will not unlock your cloud library':
    'Un nouveau mot de passe n’ouvrira pas votre bibliothèque dans le cloud',
  Account: 'Compte',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Votre compte est créé ! Un lien de confirmation est parti à l’adresse {email}. Ouvrez-le, puis connectez-vous.',
  'Account restored. Welcome back!': 'Compte restauré. Content de vous revoir !',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Le compte sera supprimé le {date}. Connectez-vous avant cette date pour le restaurer.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adresse confirmée. Continuez sur l’appareil où vous avez demandé la confirmation.',
  'Address confirmed. Please sign in.': 'Adresse confirmée. Vous pouvez vous connecter.',
  'Already have an account? Sign in': 'Déjà un compte ? Se connecter',
  'An account with this email address already exists. Sign in with it instead.':
    'Il existe déjà un compte avec cette adresse. Connectez-vous avec lui.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Au moins 6 caractères, dont une minuscule, une majuscule, un chiffre et un caractère spécial comme !@#$%.',
  'Back to Sign In': 'Retour à la connexion',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Bloque aussi le compte : il ne pourra plus vous contacter, vous envoyer de partages ni vous ajouter à un groupe',
  'Change password': 'Changer le mot de passe',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Changer de mot de passe vous déconnecte de vos autres appareils. Ils gardent votre bibliothèque et vous demanderont de vous reconnecter avec le nouveau.',
  'Check Your Email': 'Consultez vos e-mails',
  'Choose a new password for your Sync account.':
    'Choisissez un nouveau mot de passe pour votre compte de synchronisation.',
  'Confirm new password': 'Confirmer le nouveau mot de passe',
  'Connection timed out. Please try again.': 'La connexion a pris trop de temps. Réessayez.',
  'Could not reach the server. Check your internet connection.':
    'Serveur injoignable. Vérifiez votre connexion Internet.',
  'Create Account': 'Créer un compte',
  'Current password': 'Mot de passe actuel',
  'Delete account': 'Supprimer le compte',
  'Delete my account': 'Supprimer mon compte',
  'Delete this account?': 'Supprimer ce compte ?',
  Email: 'E-mail',
  'Enter your email first.': 'Saisissez d’abord votre e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Saisissez votre mot de passe pour déverrouiller vos données chiffrées dans le cloud.',
  'Forgot password?': 'Mot de passe oublié ?',
  'Hide password': 'Masquer le mot de passe',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Le stockage sécurisé de cet appareil est momentanément indisponible. Redémarrez l’application et réessayez.',
  'New password': 'Nouveau mot de passe',
  'No account? Sign up': 'Pas de compte ? En créer un',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Rien reçu ? Regardez d’abord dans les indésirables, puis renvoyez l’e-mail ou corrigez l’adresse.',
  Password: 'Mot de passe',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Mot de passe changé. Il n’a pas fallu chiffrer à nouveau votre bibliothèque, c’était donc l’affaire de quelques secondes. Reconnectez vos autres appareils avec le nouveau mot de passe.',
  'Password is too short (minimum 6 characters).':
    'Le mot de passe est trop court (6 caractères au minimum).',
  'Password reset email sent. Check your inbox.':
    'L’e-mail pour choisir un nouveau mot de passe est parti. Consultez votre messagerie.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Mot de passe trop faible : au moins 6 caractères, dont une minuscule, une majuscule, un chiffre et un caractère spécial.',
  'Password updated. You can now sign in with the new password.':
    'Mot de passe mis à jour. Vous pouvez vous connecter avec le nouveau.',
  'Please confirm your email address first.': 'Confirmez d’abord votre adresse e-mail.',
  'Please enter your password to unlock encrypted cloud data.':
    'Saisissez votre mot de passe pour déverrouiller les données chiffrées dans le cloud.',
  'Please sign in to your Versaloom account first.': 'Connectez-vous d’abord à votre compte Versaloom.',
  'Recovery link is missing a valid code.': 'Il manque un code valable dans ce lien.',
  'Restore my account': 'Restaurer mon compte',
  'Restore your account?': 'Restaurer votre compte ?',
  'Save password': 'Enregistrer le mot de passe',
  'Schedule your account for permanent deletion': 'Programmer la suppression définitive de votre compte',
  'Secure connection failed (SSL error). Check your network.':
    'La connexion sécurisée a échoué (erreur SSL). Vérifiez votre réseau.',
  'Send email again': 'Renvoyer l’e-mail',
  'Send reset email': 'Envoyer l’e-mail',
  'Set a new password': 'Nouveau mot de passe',
  'Show password': 'Afficher le mot de passe',
  'Sign In': 'Se connecter',
  'Sign out': 'Se déconnecter',
  'Sign out?': 'Se déconnecter ?',
  'Sign out and let it proceed': 'Me déconnecter et laisser supprimer',
  'Sign-in link confirmed.': 'Lien de connexion confirmé.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'La déconnexion efface de cet appareil votre session et votre clé de chiffrement. Il faudra vous reconnecter pour synchroniser votre bibliothèque.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Inscription impossible : le serveur ne répond pas. Réessayez un peu plus tard ou écrivez à {supportEmail}',
  'The current password is incorrect.': 'Le mot de passe actuel est incorrect.',
  'The new password does not meet these requirements yet.':
    'Le nouveau mot de passe ne remplit pas encore ces conditions.',
  'The new password must be different from the current one.':
    'Le nouveau mot de passe doit être différent de l’actuel.',
  'The passwords do not match.': 'Les mots de passe ne sont pas identiques.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Le serveur demande une nouvelle connexion avant d’accepter un autre mot de passe : rien n’a été changé. Écrivez à {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Ce compte a été créé avec une version plus récente de Versaloom. Mettez l’application à jour.',
  'This link has expired. Request a new confirmation email.':
    'Ce lien a expiré. Demandez un nouvel e-mail de confirmation.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Ce mot de passe n’ouvre pas vos données chiffrées dans le cloud. Rien n’a été changé : essayez celui de la dernière synchronisation des morceaux.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Ce lien n’est pas valable ou a déjà servi. Demandez un nouvel e-mail et ouvrez une seule fois le lien le plus récent.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Ce lien a été demandé sur un autre appareil. Ouvrez-le là-bas, ou demandez-en un nouveau ici.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Votre compte sera supprimé définitivement dans 30 jours. D’ici là, connectez-vous pour le restaurer, ou écrivez à {supportEmail}. Après le {date}, vos morceaux, setlists, groupes, accords personnels et votre formule seront effacés de nos serveurs pour toujours.',
  'Too many attempts. Please wait a moment.|sign-in': 'Trop de tentatives. Patientez un instant.',
  'Type your email ({email}) to confirm deletion.':
    'Saisissez votre e-mail ({email}) pour confirmer la suppression.',
  'We sent the confirmation link to {email} again.':
    'Le lien de confirmation est reparti à l’adresse {email}.',
  'Wrong email or password.': 'E-mail ou mot de passe incorrect.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Vous dirigez ces groupes avec d’autres membres. Choisissez qui prendra la suite dans chacun : un groupe dont vous êtes seul responsable disparaît avec votre compte.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Cet appareil a été déconnecté : c’est ce qui arrive quand le mot de passe du compte est changé ailleurs. Reconnectez-vous avec le mot de passe actuel.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Votre compte sera supprimé le {date}. Restaurez-le maintenant pour tout garder, ou déconnectez-vous pour laisser la suppression suivre son cours.',
  'Your email is already confirmed — you are all set.': 'Votre adresse est déjà confirmée, tout est prêt.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Vos données chiffrées dans le cloud sont déverrouillées pour cette fois, mais la clé n’a pas pu être enregistrée sur cet appareil. Votre mot de passe vous sera redemandé au prochain démarrage.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Vos morceaux sont chiffrés avec votre mot de passe avant de quitter l’appareil : sans lui, personne ne peut les ouvrir, nous non plus. Un nouveau mot de passe vous rend votre compte, mais ce qui est déjà dans le cloud reste verrouillé tant que vous ne vous connectez pas sur un appareil qui a encore la clé. Envoyer l’e-mail ?',
  "You've been signed out": 'Votre session a pris fin',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Avec un compte, vous pouvez partager des morceaux et jouer en groupe. Il reste sur cet ordinateur : les autres ordinateurs et téléphones ne peuvent pas l’atteindre.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Avec un compte, votre bibliothèque vous suit sur tous vos appareils et vous pouvez partager des morceaux.',
  'Mails of this computer': 'E-mails de cet ordinateur',
  'Link from an email': 'Lien reçu par e-mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Si le lien d’un e-mail n’ouvre pas Versaloom, copiez-le et collez-le ici.',
  'Open link': 'Ouvrir le lien',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Ce compte reste sur cet ordinateur : les autres ordinateurs et téléphones ne peuvent pas l’atteindre.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Vos morceaux, étiquettes et mises en page sont chiffrés avant de quitter cet appareil. Le serveur peut lire les setlists, les notes et ce que vous partagez.',
  'How bandmates and friends see you.': 'Le nom que voient les membres de vos groupes et vos amis.',
  'Enter password': 'Saisir le mot de passe',
  'Go on without them': 'Continuer sans eux',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Votre nouveau mot de passe n’ouvre pas encore les morceaux du serveur. Connectez-vous avec lui sur un appareil qui les a : ils s’ouvriront ensuite ici d’eux-mêmes.',
  'Add this device again': 'Ajouter à nouveau cet appareil',
  'Look again': 'Vérifier à nouveau',
  'This device was removed from your account on another one.':
    'Cet appareil a été retiré de votre compte depuis un autre.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Ce n’est pas un lien d’un e-mail de Versaloom. Copiez le lien en entier et collez-le à nouveau.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Les morceaux ne peuvent pas encore s’ouvrir. Connectez-vous d’abord sur un appareil qui les a.',
  'Go on without the songs on the server?': 'Continuer sans les morceaux du serveur ?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Ce qu’aucun de vos appareils ne peut plus ouvrir reste fermé pour toujours. Les morceaux de cet appareil sont conservés.',
  'Go on': 'Continuer',
  'Your password closes the new key, so that your other devices can use it.':
    'Votre mot de passe protège la nouvelle clé, pour que vos autres appareils puissent s’en servir.',
  'Password of {email}': 'Mot de passe de {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Le serveur de cet ordinateur n’envoie pas d’e-mails. Touchez-en un pour ouvrir son lien.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Aucun e-mail pour l’instant. Le lien pour choisir un nouveau mot de passe apparaîtra ici dès que vous l’aurez demandé.',
  'Last seen {time}': 'Vu {time}',
} satisfies Translations
