/*
 * Holds the Brazilian Portuguese wording for accounts: signing up and in, confirming an address,
 * changing or resetting a password, unlocking encrypted cloud data, and deleting or restoring an
 * account. It is pure data, one default-exported object whose keys are the English sentences and
 * whose values are their translations. Several texts explain consequences before the user acts, so
 * their meaning matters as much as their tone. Terms are kept steady across entries, with “senha”
 * for password, “aparelho” for device and “excluir” for delete. The imported type serves the
 * compile-time check at the end of the object and disappears from the emitted JavaScript.
 */
import type { Translations } from '../../messages.ts'

/**
 * Warnings must keep their conditions when reworded: the reset text says that a new password
 * recovers the account, while songs already in the cloud stay locked until sign-in on a device
 * that still holds the key. Limits are plain text, not placeholders: the minimum of 6 characters
 * stands in three entries and the 30 days in the deletion notice, so a changed limit means editing
 * keys and values alike. {email}, {date} and {supportEmail} must survive unchanged. Two
 * differently worded English prompts for unlocking cloud data share one Portuguese sentence, yet
 * both keys are needed because each English wording is its own key.
 */
export default {
  'A reset will not unlock your cloud library': 'Uma nova senha não abre sua biblioteca na nuvem',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Conta criada! Enviamos um link de confirmação para {email}. Abra o link e depois entre na conta.',
  'Account restored. Welcome back!': 'Conta recuperada. Que bom ter você de volta!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'A conta será excluída em {date}. Entre antes disso se quiser recuperá-la.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Endereço confirmado. Continue no aparelho em que você pediu a confirmação.',
  'Address confirmed. Please sign in.': 'Endereço confirmado. Agora entre na conta.',
  'Already have an account? Sign in': 'Já tem conta? Entre',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Pelo menos 6 caracteres, com uma letra minúscula, uma maiúscula, um número e um caractere especial como !@#$%.',
  'Back to Sign In': 'Voltar para o login',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Bloqueia a conta ao mesmo tempo: ela não pode mais se conectar com você, enviar nada nem adicionar você a uma banda',
  'Change password': 'Mudar senha',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Ao mudar a senha, você sai da conta nos outros aparelhos. A biblioteca continua neles, e eles pedem a nova senha.',
  'Check Your Email': 'Confira seu e-mail',
  'Choose a new password for your Sync account.': 'Escolha uma nova senha para a sua conta de sincronização.',
  'Confirm new password': 'Repita a nova senha',
  'Connection timed out. Please try again.': 'A conexão demorou demais. Tente de novo.',
  'Could not reach the server. Check your internet connection.':
    'O servidor não responde. Verifique sua conexão com a internet.',
  'Current password': 'Senha atual',
  'Delete account': 'Excluir conta',
  'Delete my account': 'Excluir minha conta',
  'Delete this account?': 'Excluir esta conta?',
  'Enter your email first.': 'Digite primeiro seu e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Digite sua senha para abrir seus dados criptografados na nuvem.',
  'Forgot password?': 'Esqueceu a senha?',
  'Hide password': 'Ocultar senha',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'O armazenamento seguro deste aparelho não está disponível agora. Reinicie o app e tente de novo.',
  'New password': 'Nova senha',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Não chegou? Olhe primeiro no spam. Depois envie de novo ou corrija o endereço.',
  Password: 'Senha',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Senha mudada. Não foi preciso criptografar a biblioteca de novo, por isso levou só alguns segundos. Entre de novo nos outros aparelhos com a nova senha.',
  'Password is too short (minimum 6 characters).': 'A senha é curta demais (mínimo de 6 caracteres).',
  'Password reset email sent. Check your inbox.':
    'E-mail para escolher outra senha enviado. Confira sua caixa de entrada.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Senha fraca demais: use pelo menos 6 caracteres, com uma letra minúscula, uma maiúscula, um número e um caractere especial.',
  'Password updated. You can now sign in with the new password.':
    'Senha atualizada. Você já pode entrar com a nova.',
  'Please confirm your email address first.': 'Confirme primeiro seu e-mail.',
  'Please enter your password to unlock encrypted cloud data.':
    'Digite sua senha para abrir seus dados criptografados na nuvem.',
  'Please sign in to your Versaloom account first.': 'Entre primeiro na sua conta Versaloom.',
  'Recovery link is missing a valid code.': 'Falta um código válido no link.',
  'Restore my account': 'Recuperar minha conta',
  'Restore your account?': 'Recuperar sua conta?',
  'Save password': 'Salvar senha',
  'Schedule your account for permanent deletion': 'Agendar a exclusão definitiva da conta',
  'Secure connection failed (SSL error). Check your network.':
    'A conexão segura falhou (erro SSL). Verifique sua rede.',
  'Send email again': 'Enviar e-mail de novo',
  'Set a new password': 'Escolher nova senha',
  'Show password': 'Mostrar senha',
  'Sign In': 'Entrar',
  'Sign out': 'Sair',
  'Sign out?': 'Sair da conta?',
  'Sign out and let it proceed': 'Sair e deixar excluir',
  'Sign-in link confirmed.': 'Link de login confirmado.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Ao sair, sua chave de criptografia é apagada deste aparelho. Você vai precisar entrar de novo para sincronizar a biblioteca.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Não foi possível criar a conta: o servidor não responde. Tente mais tarde ou escreva para {supportEmail}',
  'The current password is incorrect.': 'A senha atual está incorreta.',
  'The new password does not meet these requirements yet.': 'A nova senha ainda não cumpre estes requisitos.',
  'The new password must be different from the current one.': 'A nova senha precisa ser diferente da atual.',
  'The passwords do not match.': 'As senhas não são iguais.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'O servidor pede um novo login antes de aceitar outra senha, por isso nada mudou. Escreva para {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Esta conta foi criada por uma versão mais nova do Versaloom. Atualize o app.',
  'This link has expired. Request a new confirmation email.':
    'Este link expirou. Peça outro e-mail de confirmação.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Esta senha não abre seus dados criptografados na nuvem. Nada mudou. Tente a senha que você usava na última sincronização das músicas.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Este link não é válido ou já foi usado. Peça outro e-mail e abra o link mais recente uma única vez.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Este link foi pedido em outro aparelho. Abra lá ou peça um novo aqui.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Sua conta será excluída para sempre em 30 dias. Até lá você pode entrar para recuperá-la ou escrever para {supportEmail}. Depois de {date}, suas músicas, setlists, bandas, acordes próprios e dados do plano são apagados para sempre dos nossos servidores.',
  'Too many attempts. Please wait a moment.|sign-in': 'Tentativas demais. Espere um momento.',
  'Type your email ({email}) to confirm deletion.': 'Digite seu e-mail ({email}) para confirmar a exclusão.',
  'We sent the confirmation link to {email} again.': 'Enviamos de novo o link de confirmação para {email}.',
  'Wrong email or password.': 'E-mail ou senha incorretos.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Você administra estas bandas com outras pessoas. Escolha quem fica com cada uma antes de continuar. As bandas que são só suas são excluídas com a conta.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Você saiu da conta neste aparelho. Isso acontece quando a senha é mudada em outro lugar. Entre de novo com a senha atual.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Sua conta será excluída em {date}. Recupere agora para manter tudo, ou saia e deixe a exclusão seguir.',
  'Your email is already confirmed — you are all set.': 'Seu e-mail já está confirmado, tudo pronto.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Seus dados criptografados estão abertos por enquanto, mas a chave não pôde ser salva neste aparelho. Quando você reiniciar, a senha será pedida de novo.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Suas músicas são criptografadas com a sua senha antes de sair do aparelho: sem ela ninguém consegue abrir, nem nós. Com uma nova senha você recupera a conta, mas o que já está na nuvem continua trancado até você entrar em um aparelho que ainda tenha a chave. Enviar o e-mail?',
  "You've been signed out": 'Você saiu da conta',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Com uma conta você compartilha músicas e toca em uma banda. Ela fica neste computador: outros computadores e celulares não têm acesso.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Com uma conta sua biblioteca fica em todos os seus aparelhos, e você pode compartilhar músicas.',
  'Link from an email': 'Link de um e-mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Se o link de um e-mail não abrir o Versaloom, copie e cole aqui.',
  'Open link': 'Abrir link',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Esta conta fica neste computador: outros computadores e celulares não têm acesso.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Suas músicas, etiquetas e layouts são criptografados antes de sair deste aparelho. O servidor pode ler setlists, notas e o que você compartilha.',
  'How bandmates and friends see you.': 'É assim que a banda e os amigos veem você.',
  'Enter password': 'Digitar senha',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Sua nova senha ainda não abre as músicas do servidor. Entre com ela em um aparelho que tenha as músicas, e elas abrem aqui também.',
  'Add this device again': 'Adicionar este aparelho de novo',
  'Look again': 'Verificar de novo',
  'This device was removed from your account on another one.':
    'Este aparelho foi removido da sua conta em outro aparelho.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Este link não é de um e-mail do Versaloom. Copie o link inteiro e cole de novo.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Ainda não dá para abrir as músicas. Entre primeiro em um aparelho que tenha elas.',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'O que nenhum dos seus aparelhos consegue mais abrir fica trancado para sempre. As músicas deste aparelho continuam aqui.',
  'Your password closes the new key, so that your other devices can use it.':
    'Sua senha protege a nova chave, para que seus outros aparelhos possam usá-la.',
  'Password of {email}': 'Senha de {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'O servidor deste computador não envia e-mails. Toque em um para abrir o link.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ainda não há e-mails. O link para escolher outra senha aparece aqui quando você pedir.',
} satisfies Translations
