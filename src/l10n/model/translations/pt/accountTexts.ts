/*
 * Supplies the European Portuguese wording for accounts: signing up and in, changing or resetting
 * a password, deleting and restoring an account, and unlocking encrypted cloud data. It is a
 * static object keyed by the full English message, with no functions or state, and its type-only
 * import leaves no dependency at run time. Several entries describe one process from different
 * moments, for instance the deletion warning, the scheduled date and the restore prompt, so their
 * terms need to agree. Values are often freer and shorter than the English, which leaves the
 * placeholders as the part that must carry over exactly.
 */
import type { Translations } from '../../messages.ts'

/**
 * Braces in these quoted strings are ordinary characters, not template interpolation, so {email},
 * {date} and {supportEmail} remain until a caller replaces them; a renamed one no longer matches
 * its English key. Limits such as 6 characters and 30 days are fixed text, so a changed limit
 * means editing both key and value in each entry that states it. Reset messages must keep one
 * distinction: a new password regains the account, but does not open songs already encrypted in
 * the cloud. 'Continuar sem elas' is feminine plural because it refers to "músicas", which the
 * English "them" hides. Entry order does not affect access by key.
 */
export default {
  'A reset will not unlock your cloud library': 'Outra palavra-passe não abre a biblioteca na nuvem',
  Account: 'Conta',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Conta criada! Enviámos uma ligação de confirmação para {email}. Abra-a e depois inicie sessão.',
  'Account restored. Welcome back!': 'Conta recuperada. É bom vê-lo de volta!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'A conta será eliminada em {date}. Entre antes dessa data para a recuperar.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Endereço confirmado. Continue no dispositivo em que pediu a confirmação.',
  'Address confirmed. Please sign in.': 'Endereço confirmado. Inicie sessão.',
  'Already have an account? Sign in': 'Já tem conta? Inicie sessão',
  'An account with this email address already exists. Sign in with it instead.':
    'Já existe uma conta com este e-mail. Entre com ela.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Pelo menos 6 caracteres, com uma minúscula, uma maiúscula, um algarismo e um carácter especial como !@#$%.',
  'Back to Sign In': 'Voltar ao início de sessão',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Bloqueia também a conta: deixa de poder contactá-lo, enviar-lhe algo ou adicioná-lo a uma banda',
  'Change password': 'Alterar palavra-passe',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Ao alterar a palavra-passe, a sessão termina nos outros dispositivos. A biblioteca fica lá, e é pedida a nova palavra-passe.',
  'Check Your Email': 'Veja o seu e-mail',
  'Choose a new password for your Sync account.':
    'Escolha outra palavra-passe para a conta de sincronização.',
  'Confirm new password': 'Repetir a nova palavra-passe',
  'Connection timed out. Please try again.': 'A ligação demorou demasiado. Tente de novo.',
  'Could not reach the server. Check your internet connection.':
    'Não foi possível chegar ao servidor. Verifique a ligação à internet.',
  'Create Account': 'Criar conta',
  'Current password': 'Palavra-passe atual',
  'Delete account': 'Eliminar conta',
  'Delete my account': 'Eliminar a minha conta',
  'Delete this account?': 'Eliminar esta conta?',
  Email: 'E-mail',
  'Enter your email first.': 'Escreva primeiro o seu e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Introduza a palavra-passe para abrir os dados cifrados na nuvem.',
  'Forgot password?': 'Esqueceu-se da palavra-passe?',
  'Hide password': 'Ocultar palavra-passe',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'O armazenamento seguro deste dispositivo não está disponível de momento. Reinicie a aplicação e tente de novo.',
  'New password': 'Nova palavra-passe',
  'No account? Sign up': 'Não tem conta? Crie uma',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Não chegou? Veja primeiro no lixo eletrónico; depois reenvie ou corrija o endereço.',
  Password: 'Palavra-passe',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Palavra-passe alterada. Não foi preciso cifrar de novo a biblioteca, por isso bastaram segundos. Volte a entrar nos outros dispositivos com a nova.',
  'Password is too short (minimum 6 characters).': 'A palavra-passe é demasiado curta (mínimo 6 caracteres).',
  'Password reset email sent. Check your inbox.':
    'Enviámos um e-mail para escolher outra palavra-passe. Veja a caixa de entrada.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Palavra-passe demasiado fraca: pelo menos 6 caracteres, com uma minúscula, uma maiúscula, um algarismo e um carácter especial.',
  'Password updated. You can now sign in with the new password.':
    'Palavra-passe atualizada. Já pode entrar com a nova.',
  'Please confirm your email address first.': 'Confirme primeiro o seu e-mail.',
  'Please enter your password to unlock encrypted cloud data.':
    'Introduza a palavra-passe para abrir os dados cifrados na nuvem.',
  'Please sign in to your Versaloom account first.': 'Inicie primeiro sessão na conta Versaloom.',
  'Recovery link is missing a valid code.': 'Falta um código válido na ligação.',
  'Restore my account': 'Recuperar a minha conta',
  'Restore your account?': 'Recuperar a conta?',
  'Save password': 'Guardar palavra-passe',
  'Schedule your account for permanent deletion': 'Agendar a eliminação definitiva da conta',
  'Secure connection failed (SSL error). Check your network.':
    'A ligação segura falhou (erro SSL). Verifique a rede.',
  'Send email again': 'Reenviar e-mail',
  'Send reset email': 'Enviar e-mail',
  'Set a new password': 'Escolher outra palavra-passe',
  'Show password': 'Mostrar palavra-passe',
  'Sign In': 'Iniciar sessão',
  'Sign out': 'Terminar sessão',
  'Sign out?': 'Terminar sessão?',
  'Sign out and let it proceed': 'Terminar sessão e deixar eliminar',
  'Sign-in link confirmed.': 'Ligação de início de sessão confirmada.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Ao terminar a sessão, ela e a chave de cifra são apagadas deste dispositivo. Terá de voltar a entrar para sincronizar a biblioteca.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Não foi possível criar a conta: o servidor não responde. Tente um pouco mais tarde ou escreva para {supportEmail}',
  'The current password is incorrect.': 'A palavra-passe atual não está certa.',
  'The new password does not meet these requirements yet.':
    'A nova palavra-passe ainda não cumpre estes requisitos.',
  'The new password must be different from the current one.':
    'A nova palavra-passe tem de ser diferente da atual.',
  'The passwords do not match.': 'As palavras-passe não coincidem.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'O servidor pede um novo início de sessão antes de aceitar outra palavra-passe, por isso nada mudou. Escreva para {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Esta conta foi criada por uma versão mais recente do Versaloom. Atualize a aplicação.',
  'This link has expired. Request a new confirmation email.':
    'Esta ligação expirou. Peça outro e-mail de confirmação.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Esta palavra-passe não abre os dados cifrados na nuvem. Nada mudou: experimente a que estava em uso na última sincronização das músicas.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Esta ligação não é válida ou já foi usada. Peça outro e-mail e abra uma só vez a ligação mais recente.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Esta ligação foi pedida noutro dispositivo. Abra-a lá ou peça uma nova aqui.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'A conta será eliminada definitivamente dentro de 30 dias. Até lá pode entrar para a recuperar ou escrever para {supportEmail}. Depois de {date}, as músicas, setlists, bandas, acordes próprios e dados do plano são apagados para sempre dos nossos servidores.',
  'Too many attempts. Please wait a moment.|sign-in': 'Demasiadas tentativas. Aguarde um momento.',
  'Type your email ({email}) to confirm deletion.':
    'Escreva o seu e-mail ({email}) para confirmar a eliminação.',
  'We sent the confirmation link to {email} again.': 'A ligação de confirmação foi reenviada para {email}.',
  'Wrong email or password.': 'E-mail ou palavra-passe incorretos.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Gere estas bandas com outras pessoas. Escolha quem fica com cada uma: as bandas que são só suas desaparecem com a conta.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'A sessão terminou neste dispositivo: acontece quando a palavra-passe é alterada noutro lado. Volte a entrar com a palavra-passe atual.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'A conta será eliminada em {date}. Recupere-a agora para manter tudo, ou termine a sessão e a eliminação segue o seu curso.',
  'Your email is already confirmed — you are all set.': 'O endereço já está confirmado, está tudo pronto.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Os dados cifrados estão abertos por agora, mas a chave não pôde ser guardada neste dispositivo. No próximo arranque a palavra-passe será pedida outra vez.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'As músicas são cifradas com a palavra-passe antes de saírem do dispositivo: sem ela ninguém as abre, nem nós. Com outra palavra-passe recupera a conta, mas o que já está na nuvem continua fechado até entrar num dispositivo que ainda tenha a chave. Enviar o e-mail?',
  "You've been signed out": 'A sessão terminou',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Com uma conta pode partilhar músicas e tocar numa banda. A conta vive neste computador: outros computadores e telemóveis não chegam a ela.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Com uma conta tem a biblioteca em todos os dispositivos e pode partilhar músicas.',
  'Mails of this computer': 'E-mails deste computador',
  'Link from an email': 'Ligação de um e-mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Se a ligação de um e-mail não abrir o Versaloom, copie-a e cole-a aqui.',
  'Open link': 'Abrir ligação',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Esta conta vive neste computador: outros computadores e telemóveis não chegam a ela.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'As músicas, etiquetas e esquemas são cifrados antes de saírem deste dispositivo. O servidor pode ler setlists, notas e o que partilhar.',
  'How bandmates and friends see you.': 'É assim que as bandas e os contactos o veem.',
  'Enter password': 'Introduzir palavra-passe',
  'Go on without them': 'Continuar sem elas',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'A nova palavra-passe ainda não abre as músicas do servidor. Entre com ela num dispositivo que as tenha: depois abrem-se também aqui.',
  'Add this device again': 'Voltar a adicionar este dispositivo',
  'Look again': 'Verificar de novo',
  'This device was removed from your account on another one.':
    'Este dispositivo foi retirado da conta a partir de outro.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Isto não é uma ligação de um e-mail do Versaloom. Copie a ligação inteira e volte a colá-la.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'As músicas ainda não se abrem. Entre primeiro num dispositivo que as tenha.',
  'Go on without the songs on the server?': 'Continuar sem as músicas do servidor?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'O que nenhum dos seus dispositivos consegue abrir fica fechado para sempre. As músicas deste dispositivo mantêm-se.',
  'Go on': 'Continuar',
  'Your password closes the new key, so that your other devices can use it.':
    'A palavra-passe protege a nova chave, para que os outros dispositivos a possam usar.',
  'Password of {email}': 'Palavra-passe de {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'O servidor deste computador não envia e-mails. Prima um para abrir a ligação.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ainda não há e-mails. A ligação para escolher outra palavra-passe aparece aqui quando a pedir.',
  'Last seen {time}': 'Visto {time}',
} satisfies Translations
