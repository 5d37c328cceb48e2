/*
 * Maps short English interface texts, such as button labels and notices about the app's own state,
 * to one fixed French string each. Unlike the counted messages, no entry here has variants or
 * placeholders, so a value can be shown exactly as it is stored.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after the bar in a key such as 'Delete|general' separates uses of one English word and
 * stays out of the French value. It belongs to the key, so dropping it makes a different key.
 * Identical translations, as with 'Versaloom' and 'Notifications', are deliberate entries.
 */
export default {
  Apply: 'Appliquer',
  Assign: 'Attribuer',
  Cancel: 'Annuler',
  Close: 'Fermer',
  Continue: 'Continuer',
  Copied: 'Copié',
  Custom: 'Perso',
  Customised: 'Personnalisé',
  'Decide later': 'Décider plus tard',
  'Default (100%)': 'Par défaut (100 %)',
  'Delete|general': 'Supprimer',
  'Dismiss|general': 'Fermer',
  'General|heading': 'Général',
  Layouts: 'Mises en page',
  'Loading chord library…': 'Chargement des accords…',
  Name: 'Nom',
  'None|general': 'Aucune',
  Notifications: 'Notifications',
  'Pin to sidebar': 'Épingler à la barre latérale',
  'Reconnecting…': 'Reconnexion…',
  'Reset|general': 'Réinitialiser',
  Save: 'Enregistrer',
  Show: 'Afficher',
  Skip: 'Ignorer',
  'Something went wrong. Please try again.': 'Quelque chose s’est mal passé. Réessayez.',
  'System default|general': 'Selon le système',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Cette fenêtre n’atteint plus Versaloom. Rouvrez Versaloom pour continuer.',
  '(unnamed)': '(sans nom)',
  'Unpin sidebar': 'Détacher de la barre latérale',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom ne s’est pas fermé correctement la dernière fois. Vérification de vos morceaux…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom a été interrompu. Vérifiez si l’action a abouti, et recommencez sinon.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom a été fermé. Cette fenêtre reprendra quand vous le rouvrirez.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Un autre programme utilise votre bibliothèque, rien n’a donc été changé. Réessayez dans un instant.',
} satisfies Translations
