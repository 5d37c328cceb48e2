/*
 * Supplies the Spanish wording for signing up, signing in, changing or resetting a password,
 * unlocking encrypted cloud data and deleting an account. It is pure data: one default-exported
 * object whose property names are the English texts and whose values are the Spanish ones, with no
 * functions and no state. Names in braces, such as {email} or {date}, stand in both halves of an
 * entry and mark where a runtime value goes. The imported type serves only to check the object
 * while compiling, so this module loads nothing at run time. Entries are found by name, so their
 * order has no effect.
 */
import type { Translations } from '../../messages.ts'

/**
 * The English text is the property name itself, so a changed comma, dash or capital there makes a
 * different key; reword it together with the place that uses it. A part after a bar, as in
 * '|sign-in', belongs to the key alone and must stay out of the Spanish value. Placeholders keep
 * their exact spelling but may move within the sentence. The six-character password minimum is
 * written out in three entries, so a new limit has to reach each of them. Keep changing a password
 * apart from resetting it: after a reset, the texts say, songs already in the cloud stay locked
 * until a device with the key signs in.
 */
export default {
  'A reset will not unlock your cloud library': 'Otra contraseña no abrirá tu biblioteca de la nube',
  Account: 'Cuenta',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    '¡Cuenta creada! Hemos enviado un enlace de confirmación a {email}. Ábrelo y luego inicia sesión.',
  'Account restored. Welcome back!': 'Cuenta recuperada. ¡Qué bien verte de nuevo!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'La cuenta se eliminará el {date}. Entra antes de esa fecha para recuperarla.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Dirección confirmada. Sigue en el dispositivo donde pediste la confirmación.',
  'Address confirmed. Please sign in.': 'Dirección confirmada. Inicia sesión.',
  'Already have an account? Sign in': '¿Ya tienes cuenta? Inicia sesión',
  'An account with this email address already exists. Sign in with it instead.':
    'Ya existe una cuenta con este correo. Entra con ella.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Al menos 6 caracteres, con una minúscula, una mayúscula, una cifra y un carácter especial como !@#$%.',
  'Back to Sign In': 'Volver a iniciar sesión',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'También bloquea la cuenta: ya no podrá conectar contigo, enviarte nada ni añadirte a una banda',
  'Change password': 'Cambiar contraseña',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Al cambiar la contraseña se cierra la sesión en tus otros dispositivos. Conservan tu biblioteca y te pedirán la nueva contraseña.',
  'Check Your Email': 'Mira tu correo',
  'Choose a new password for your Sync account.': 'Elige otra contraseña para tu cuenta de sincronización.',
  'Confirm new password': 'Repetir la nueva contraseña',
  'Connection timed out. Please try again.': 'La conexión ha tardado demasiado. Inténtalo de nuevo.',
  'Could not reach the server. Check your internet connection.':
    'No se pudo llegar al servidor. Revisa tu conexión a internet.',
  'Create Account': 'Crear cuenta',
  'Current password': 'Contraseña actual',
  'Delete account': 'Eliminar cuenta',
  'Delete my account': 'Eliminar mi cuenta',
  'Delete this account?': '¿Eliminar esta cuenta?',
  Email: 'Correo',
  'Enter your email first.': 'Escribe primero tu correo.',
  'Enter your password to unlock your encrypted cloud data.':
    'Introduce tu contraseña para abrir tus datos cifrados de la nube.',
  'Forgot password?': '¿Has olvidado la contraseña?',
  'Hide password': 'Ocultar contraseña',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'El almacén seguro de este dispositivo no está disponible por ahora. Reinicia la aplicación e inténtalo de nuevo.',
  'New password': 'Nueva contraseña',
  'No account? Sign up': '¿No tienes cuenta? Créala',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    '¿No ha llegado? Mira primero en el correo no deseado; después vuelve a enviarlo o corrige la dirección.',
  Password: 'Contraseña',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Contraseña cambiada. No hubo que volver a cifrar tu biblioteca, así que fue cosa de segundos. Vuelve a entrar en tus otros dispositivos con la nueva.',
  'Password is too short (minimum 6 characters).': 'La contraseña es demasiado corta (mínimo 6 caracteres).',
  'Password reset email sent. Check your inbox.':
    'Te hemos enviado un correo para elegir otra contraseña. Mira tu bandeja de entrada.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Contraseña demasiado débil: al menos 6 caracteres, con una minúscula, una mayúscula, una cifra y un carácter especial.',
  'Password updated. You can now sign in with the new password.':
    'Contraseña actualizada. Ya puedes entrar con la nueva.',
  'Please confirm your email address first.': 'Confirma primero tu correo.',
  'Please enter your password to unlock encrypted cloud data.':
    'Introduce tu contraseña para abrir los datos cifrados de la nube.',
  'Please sign in to your Versaloom account first.': 'Inicia sesión primero en tu cuenta de Versaloom.',
  'Recovery link is missing a valid code.': 'Al enlace le falta un código válido.',
  'Restore my account': 'Recuperar mi cuenta',
  'Restore your account?': '¿Recuperar tu cuenta?',
  'Save password': 'Guardar contraseña',
  'Schedule your account for permanent deletion': 'Programar la eliminación definitiva de tu cuenta',
  'Secure connection failed (SSL error). Check your network.':
    'Falló la conexión segura (error SSL). Revisa tu red.',
  'Send email again': 'Reenviar correo',
  'Send reset email': 'Enviar correo',
  'Set a new password': 'Elegir otra contraseña',
  'Show password': 'Mostrar contraseña',
  'Sign In': 'Iniciar sesión',
  'Sign out': 'Cerrar sesión',
  'Sign out?': '¿Cerrar sesión?',
  'Sign out and let it proceed': 'Cerrar sesión y dejar que se elimine',
  'Sign-in link confirmed.': 'Enlace de inicio de sesión confirmado.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Al cerrar sesión se borran de este dispositivo tu sesión y tu clave de cifrado. Tendrás que volver a entrar para sincronizar tu biblioteca.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'No se pudo crear la cuenta: el servidor no responde. Inténtalo un poco más tarde o escribe a {supportEmail}',
  'The current password is incorrect.': 'La contraseña actual no es correcta.',
  'The new password does not meet these requirements yet.':
    'La nueva contraseña aún no cumple estos requisitos.',
  'The new password must be different from the current one.':
    'La nueva contraseña debe ser distinta de la actual.',
  'The passwords do not match.': 'Las contraseñas no coinciden.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'El servidor pide que vuelvas a iniciar sesión antes de aceptar otra contraseña, así que no se cambió nada. Escribe a {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Esta cuenta se creó con una versión más nueva de Versaloom. Actualiza la aplicación.',
  'This link has expired. Request a new confirmation email.':
    'Este enlace ha caducado. Pide otro correo de confirmación.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Esta contraseña no abre tus datos cifrados de la nube. No se cambió nada: prueba con la que tenías la última vez que se sincronizaron las canciones.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Este enlace no es válido o ya se usó. Pide otro correo y abre una sola vez el enlace más reciente.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Este enlace se pidió en otro dispositivo. Ábrelo allí o pide uno nuevo aquí.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Tu cuenta se eliminará definitivamente dentro de 30 días. Hasta entonces puedes entrar para recuperarla o escribir a {supportEmail}. Después del {date} se borrarán para siempre de nuestros servidores tus canciones, setlists, bandas, acordes propios y datos de tu plan.',
  'Too many attempts. Please wait a moment.|sign-in': 'Demasiados intentos. Espera un momento.',
  'Type your email ({email}) to confirm deletion.':
    'Escribe tu correo ({email}) para confirmar la eliminación.',
  'We sent the confirmation link to {email} again.': 'Hemos reenviado el enlace de confirmación a {email}.',
  'Wrong email or password.': 'Correo o contraseña incorrectos.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Diriges estas bandas con otras personas. Elige quién se queda con cada una: las bandas que son solo tuyas desaparecen con tu cuenta.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Se ha cerrado la sesión en este dispositivo: ocurre cuando se cambia la contraseña en otro. Vuelve a entrar con la contraseña actual.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Tu cuenta se eliminará el {date}. Recupérala ahora para conservarlo todo, o cierra sesión para que siga adelante.',
  'Your email is already confirmed — you are all set.': 'Tu correo ya está confirmado, todo listo.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Tus datos cifrados están abiertos por ahora, pero la clave no se pudo guardar en este dispositivo. Al reiniciar se te pedirá otra vez la contraseña.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Tus canciones se cifran con tu contraseña antes de salir del dispositivo, así que nadie puede abrirlas sin ella, tampoco nosotros. Con otra contraseña recuperas la cuenta, pero lo que ya está en la nube sigue cerrado hasta que entres en un dispositivo que aún tenga la clave. ¿Enviar el correo?',
  "You've been signed out": 'Se ha cerrado tu sesión',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Con una cuenta puedes compartir canciones y tocar en una banda. Vive en este ordenador: otros ordenadores y móviles no llegan a ella.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Con una cuenta tienes tu biblioteca en todos tus dispositivos y puedes compartir canciones.',
  'Mails of this computer': 'Correos de este ordenador',
  'Link from an email': 'Enlace de un correo',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Si el enlace de un correo no abre Versaloom, cópialo y pégalo aquí.',
  'Open link': 'Abrir enlace',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Esta cuenta vive en este ordenador: otros ordenadores y móviles no llegan a ella.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Tus canciones, etiquetas y diseños se cifran antes de salir de este dispositivo. El servidor puede leer los setlists, las notas y lo que compartes.',
  'How bandmates and friends see you.': 'Así te ven en tus bandas y tus contactos.',
  'Enter password': 'Introducir contraseña',
  'Go on without them': 'Seguir sin ellas',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Tu nueva contraseña todavía no puede abrir las canciones del servidor. Entra con ella en un dispositivo que las tenga: después se abrirán aquí solas.',
  'Add this device again': 'Volver a añadir este dispositivo',
  'Look again': 'Volver a comprobar',
  'This device was removed from your account on another one.':
    'Este dispositivo se quitó de tu cuenta desde otro.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Este no es un enlace de un correo de Versaloom. Copia el enlace entero y vuelve a pegarlo.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Las canciones aún no se pueden abrir. Entra primero en un dispositivo que las tenga.',
  'Go on without the songs on the server?': '¿Seguir sin las canciones del servidor?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Lo que ninguno de tus dispositivos puede abrir queda cerrado para siempre. Las canciones de este dispositivo se conservan.',
  'Go on': 'Continuar',
  'Your password closes the new key, so that your other devices can use it.':
    'Tu contraseña protege la nueva clave, para que tus otros dispositivos puedan usarla.',
  'Password of {email}': 'Contraseña de {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'El servidor de este ordenador no envía correos. Pulsa uno para abrir su enlace.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Aún no hay correos. El enlace para elegir otra contraseña aparecerá aquí cuando lo pidas.',
  'Last seen {time}': 'Visto {time}',
} satisfies Translations
