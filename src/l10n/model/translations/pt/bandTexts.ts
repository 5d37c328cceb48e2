/*
 * Supplies the European Portuguese wording for bands, invites, live sessions, contacts, sharing,
 * blocking and reports. As a plain object it pairs English interface text with its translation,
 * and the English text doubles as the lookup key. Names, counts and titles appear as brace tokens
 * that are repeated in the translation, while a bar in a key separates the English words from a
 * context tag. Many entries depend on each other through shared vocabulary: a person one connects
 * with is a 'contacto' throughout, and the live session texts speak of 'líder' and 'liderança'.
 * The imported type is used for checking alone and leaves nothing at runtime.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys differ by as little as one character: 'New Band' and 'New band' are separate entries, as
 * are 'Delete band…' and 'Delete band', and ' - offline' keeps its leading space in key and value.
 * Values may repeat, so they can't identify an entry: 'Accept' and 'Approve' both give 'Aceitar',
 * and 'Remove from band' has two tagged keys with the same result. Some sentences name a button by
 * its translation and must change with it: 'Toque em Adicionar' relies on Connect being
 * 'Adicionar', and “Seguir o líder” repeats the value of 'Follow leader'. Brace tokens such as
 * {bandName} may move within a sentence but not be renamed.
 */
export default {
  '1 hour': '1 hora',
  '24 hours': '24 horas',
  '30 days': '30 dias',
  '6-char code (e.g. AB23YZ)': 'Código de 6 caracteres (p. ex. AB23YZ)',
  '7 days': '7 dias',
  'A live session is already active for {band}. Join it now?':
    'Já há uma sessão ao vivo para {band}. Entrar agora?',
  Accept: 'Aceitar',
  'Accept and continue': 'Aceitar e continuar',
  'Active Live sessions': 'Sessões ao vivo ativas',
  'Add member': 'Adicionar membro',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'As músicas e as setlists são eliminadas com a banda. Se a recuperar, voltam também.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Todas as músicas e setlists da banda saem já deste dispositivo. Não pode ser anulado.',
  'All bands': 'Todas as bandas',
  'Also block this account': 'Bloquear também esta conta',
  'Also remove from band?': 'Retirar também da banda?',
  Approve: 'Aceitar',
  'Ask the current leader to hand leadership over to you': 'Pedir ao líder que lhe passe a liderança',
  Band: 'Banda',
  "Band '{bandName}' deleted": 'Banda “{bandName}” eliminada',
  'Band filter: {name}': 'Banda: {name}',
  'Band list': 'Lista de bandas',
  'Band members|general': 'Membros de bandas',
  'Band name|band': 'Nome da banda',
  'Band real-time sync is disabled — please update the app.':
    'A sincronização da banda em tempo real está desativada: atualize a aplicação.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'As setlists e definições da banda mudam-se no dispositivo que envia. Ou ponha este em “Enviar e receber”.',
  'Band songs': 'Músicas da banda',
  'Bands|general': 'Bandas',
  'Before you share': 'Antes de partilhar',
  Block: 'Bloquear',
  'Block {name}?': 'Bloquear {name}?',
  'Blocked accounts': 'Contas bloqueadas',
  'Blocked accounts…': 'Contas bloqueadas…',
  'Blocking failed. Check your connection and try again.':
    'Não foi possível bloquear. Verifique a ligação e tente de novo.',
  'Cancel request': 'Cancelar pedido',
  'Change role': 'Mudar o papel',
  Connect: 'Adicionar',
  'Connect with a musician': 'Adicionar contacto',
  'Connected with {name}.': '{name} é seu contacto.',
  'Connection (optional)': 'Contacto (opcional)',
  'Contact email': 'E-mail de contacto',
  'Copied to your library': 'Copiada para a biblioteca',
  'Copy code': 'Copiar código',
  'Could not end the live session.': 'Não foi possível terminar a sessão ao vivo.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Não foi possível terminar a sessão: já não a lidera. Quem lidera agora pode terminá-la.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Não foi possível ligar. Verifique a ligação e as suas permissões na banda, e tente de novo.',
  'Could not send the request. You may already have a pending request.':
    'Não foi possível enviar o pedido. Talvez já tenha um pendente.',
  'Could not send the share. Check your connection and try again.':
    'Não foi possível enviar. Verifique a ligação e tente de novo.',
  'Could not start the live session.': 'Não foi possível iniciar a sessão ao vivo.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} das músicas escolhidas são partilhadas com {bandNames}. Ao eliminá-las aqui perde só as suas cópias: as bandas mantêm a última versão publicada.',
  'Create new live session': 'Criar uma sessão ao vivo',
  'Create new live session for {band}': 'Criar uma sessão ao vivo para {band}',
  Decline: 'Recusar',
  'Decline and block': 'Recusar e bloquear',
  'Delete band…': 'Eliminar banda…',
  "Delete band '{bandName}'?": 'Eliminar a banda “{bandName}”?',
  'Delete band content': 'Eliminar o conteúdo da banda',
  'Delete band content with the band': 'Eliminar o conteúdo com a banda',
  Disconnect: 'Remover contacto',
  'Disconnect and block': 'Remover contacto e bloquear',
  'Disconnect from {name}?': 'Remover o contacto {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Não foi possível remover o contacto. Verifique a ligação e tente de novo.',
  'Display name': 'Nome visível',
  'Don’t remind me again': 'Não voltar a lembrar',
  'Edit member': 'Editar membro',
  'e.g. Vocals, Bass, Keys': 'p. ex. voz, baixo, teclas',
  'End session': 'Terminar sessão',
  'End the live session for everyone': 'Terminar a sessão ao vivo para todos',
  "Enter someone's code": 'Introduzir o código de alguém',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Cada música da banda que ainda consegue ler é copiada para a sua biblioteca. As setlists da banda não ficam.',
  'Expires {when}': 'Expira {when}',
  'Filter bands …': 'Filtrar bandas…',
  'Filter by band': 'Filtrar por banda',
  'Follow leader': 'Seguir o líder',
  'Following the leader': 'Segue o líder',
  'From {senderName}': 'De {senderName}',
  'Generate a code to share': 'Criar um código para partilhar',
  'Harassment or hate': 'Assédio ou ódio',
  'Illegal content or copyright infringement': 'Conteúdo ilegal ou violação de direitos de autor',
  'Incoming shares': 'Recebido',
  'Invite code': 'Código de convite',
  'Invite code has expired.': 'O código de convite expirou.',
  'Invite code is invalid or already used.': 'O código de convite não é válido ou já foi usado.',
  'Invite service is unavailable in this environment.': 'O serviço de convites não existe aqui.',
  'Invite to band': 'Convidar para a banda',
  'Join a band': 'Entrar numa banda',
  'Join a band with an invite code': 'Entrar numa banda com um código',
  'Join session': 'Entrar na sessão',
  "Join the leader's live session — your app follows their song and transport":
    'Entrar na sessão ao vivo: a aplicação segue a música e o avanço do líder',
  'Jump back to the song the leader is currently on': 'Voltar à música em que o líder está',
  'Keep as personal copies': 'Manter como cópias próprias',
  'Keep in band': 'Deixar na banda',
  'Known musicians': 'Músicos conhecidos',
  Leader: 'Líder',
  'Leader appears offline': 'O líder parece estar offline',
  'Leader: {name}': 'Líder: {name}',
  'Leave band …': 'Sair da banda…',
  "Leave band '{bandName}'?": 'Sair da banda “{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Saia da sua sessão ao vivo, ou termine-a, antes de entrar noutra.',
  'Leave session': 'Sair da sessão',
  'Leave the live session — you stop following the leader, the session continues':
    'Sair da sessão ao vivo: deixa de seguir o líder, a sessão continua',
  'Live: {name} is leading': 'Ao vivo: {name} lidera',
  'Live session': 'Sessão ao vivo',
  Member: 'Membro',
  "Member '{name}' added": '{name} faz parte da banda',
  "Member '{name}' removed": '{name} já não faz parte da banda',
  Members: 'Membros',
  'More actions': 'Mais ações',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} deixa de poder contactá-lo, enviar-lhe algo ou adicioná-lo a uma banda, e o contrário também. O contacto termina e o que estiver pendente entre ambos é retirado. {name} não é avisado. As bandas em que estão os dois ficam como estão; pode sair delas.',
  '{name} is blocked.': 'A conta de {name} está bloqueada.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} já não é seu contacto. Nada foi enviado.',
  '{name} wants to lead the session': '{name} quer liderar a sessão',
  'New Band': 'Nova banda',
  'New band': 'Nova banda',
  'No active session': 'Nenhuma sessão ativa',
  'No band': 'Sem banda',
  'No bands': 'Sem bandas',
  '(no connection)': '(sem contacto)',
  'No connections yet.': 'Ainda não há contactos.',
  'No connections yet. Tap Connect to add a musician.':
    'Ainda não há contactos. Toque em Adicionar para se ligar a um músico.',
  'No new shares.': 'Nada de novo.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Ainda não há músicas partilhadas com esta banda. Adicione-as a uma das setlists dela para as partilhar.',
  'Not following': 'Não segue',
  'Observer only — viewers cannot start a session.': 'Quem só lê não pode iniciar uma sessão.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · sem ligação ao vivo',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Um dos contactos escolhidos já não o é. Nada foi enviado.',
  'online · no peers visible': 'online · mais ninguém à vista',
  'online · peers visible': 'online · outros à vista',
  "Only the band's owner can do this.": 'Só o proprietário da banda pode fazer isto.',
  "Only the band's owner or admin can do this.": 'Só o proprietário e os admins da banda podem fazer isto.',
  Paused: 'Em pausa',
  Playing: 'A tocar',
  'Read the full terms': 'Ler os termos completos',
  'Read-only band song': 'Música da banda, só de leitura',
  'Refresh connections': 'Atualizar contactos',
  'Refresh incoming shares': 'Atualizar o recebido',
  Reject: 'Recusar',
  'Relink to a library song': 'Ligar a outra música',
  'Remove from band?': 'Retirar da banda?',
  'Remove from band|band songs': 'Retirar da banda',
  'Remove from band|library': 'Retirar da banda',
  'Remove member': 'Retirar da banda',
  'Remove member?': 'Retirar da banda?',
  'Remove {name} from the band? They will lose access immediately.':
    'Retirar {name} da banda? O acesso termina logo.',
  'Remove session member': 'Retirar da sessão',
  'Remove|song': 'Retirar',
  'Report…': 'Denunciar…',
  'Report {name}': 'Denunciar {name}',
  'Request session lead': 'Pedir a liderança',
  'Required — the name shown in this band': 'Obrigatório: o nome mostrado nesta banda',
  'Restore this archived band to the active list': 'Repor esta banda arquivada na lista ativa',
  'Role / instrument': 'Papel / instrumento',
  'Role for the invitee': 'Papel da pessoa convidada',
  'Search connections…': 'Procurar contactos…',
  'Select a band from the sidebar, or create one.': 'Escolha uma banda na barra lateral ou crie uma.',
  'Send report|member': 'Enviar denúncia',
  'Send|share': 'Enviar',
  'Sexual or violent content': 'Conteúdo sexual ou violento',
  'Share "{name}"': 'Partilhar “{name}”',
  'Share setlist': 'Partilhar setlist',
  'Share setlist "{name}"': 'Partilhar a setlist “{name}”',
  'Share song': 'Partilhar música',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Passe este código como preferir. Quem o tiver pode usá-lo.',
  'Share|general': 'Partilhar',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Na partilha, nos contactos e nas bandas troca músicas, setlists e notas com outras pessoas. Ao continuar, aceita os termos de utilização do Versaloom. Em resumo: partilhe só o que pode partilhar, nada de ilegal, sexual, violento ou de ódio, e não contacte quem não quer. Pode denunciar conteúdos e bloquear contas a qualquer momento; analisamos as denúncias em 24 horas.',
  'Sharing is suspended for your account. Please contact support.':
    'A partilha está suspensa para a sua conta. Contacte o suporte.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Mostra o separador Bandas com as suas bandas e as sessões ao vivo. Se o desativar, chama-se “Contactos” e fica só com os músicos com quem partilha.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Seis caracteres, maiúsculas ou minúsculas. Os hífenes não contam.',
  'Snap to leader': 'Voltar ao líder',
  'Something else': 'Outra coisa',
  'Song no longer available': 'A música já não está disponível',
  'Source in trash': 'Original no lixo',
  'Spam or unwanted contact': 'Spam ou contacto indesejado',
  'Start a live session — you become the leader and other members follow you':
    'Inicie uma sessão ao vivo: passa a liderar e os outros seguem',
  'Start live session': 'Iniciar sessão ao vivo',
  'Syncing band song…': 'A sincronizar a música da banda…',
  'Take over': 'Assumir a liderança',
  'Take over leadership — only available when the leader looks offline':
    'Assumir a liderança, só quando o líder parece estar offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Diga-nos o que está mal. Analisamos cada denúncia em 24 horas. {name} não sabe de quem vem.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Obrigado, a denúncia foi enviada. Analisamo-la em 24 horas.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'A chave da banda ainda não chegou a este dispositivo. Chega assim que outro membro abrir uma versão atual do Versaloom.',
  "The item you're looking for is no longer available.": 'O que procura já não está disponível.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'É o líder que inicia e para a música. Desative “Seguir o líder” para tocar por sua conta.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'A música original está no lixo. A banda continua a ver a última versão publicada; o que mudar só lhe chega quando restaurar a música, ligar outra ou a retirar.',
  'The report could not be sent. Check your connection and try again.':
    'Não foi possível enviar a denúncia. Verifique a ligação e tente de novo.',
  'The report includes the shared content, so we can see what you saw.':
    'A denúncia inclui o conteúdo partilhado, para vermos o mesmo que viu.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'O serviço de partilha não responde de momento. Numa versão de desenvolvimento, publique a função “direct-connect”.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Esta setlist da banda é só de leitura para si. Só o proprietário e os admins a podem mudar.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Esta pessoa já não é seu contacto, por isso não pode ser adicionada à banda.',
  '“{title}” is now the source for this band song': '“{title}” é agora o original desta música da banda',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” é partilhada com a banda {bandName}. Ao eliminá-la aqui perde só a sua cópia: a banda mantém a última versão publicada.',
  '“{title}” removed from {bandName}': '“{title}” retirada da banda {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” sai das setlists da banda {bandName} e deixa de ser partilhada. Os membros deixam de a ver. A sua cópia fica na biblioteca.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Esta música não está em nenhuma setlist da banda. Os outros na sessão não a veem.',
  'Too many attempts. Please wait a moment.|invite': 'Demasiadas tentativas. Aguarde um momento.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Demasiados convites seguidos. Aguarde um minuto e tente de novo.',
  'Transfer band ownership': 'Passar a banda a outra pessoa',
  Unblock: 'Desbloquear',
  'Unblocking failed. Check your connection and try again.':
    'Não foi possível desbloquear. Verifique a ligação e tente de novo.',
  'Unknown account': 'Conta desconhecida',
  Validity: 'Validade',
  Viewer: 'Leitor',
  'Waiting for the current leader to respond…': 'À espera da resposta do líder…',
  'What happened? (optional)': 'O que aconteceu? (opcional)',
  'What should happen to the songs and setlists this band contains?':
    'Que fazer com as músicas e setlists desta banda?',
  '(you)': '(eu)',
  'You are leading.': 'Está a liderar.',
  'You are now a member of this band.': 'Já faz parte desta banda.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Enquanto segue uma sessão ao vivo sem a liderar, não pode criar, importar nem editar músicas. Peça a liderança ou saia da sessão.',
  "You can't redeem your own invite.": 'Não pode usar o seu próprio convite.',
  'You do not have permission for this action.': 'Não tem permissão para isto.',
  "You don't have permission to redeem invites.": 'Não tem permissão para usar convites.',
  'You have not blocked anyone.': 'Não bloqueou ninguém.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Deixam de se ver nos contactos e de poder partilhar até se ligarem com um código novo.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Não foi possível guardar a sua aceitação. Verifique a ligação e tente de novo.',
  'Your connect code': 'O seu código de contacto',
  "Your role in this band doesn't allow this action.": 'O seu papel nesta banda não o permite.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Com uma conta pode enviar músicas e setlists a outros músicos e receber os deles.',
  'This is your own code. The other musician enters it.':
    'Este é o seu próprio código. É a outra pessoa que o introduz.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Está danificado, por isso nada foi adicionado. Peça que lho enviem de novo.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'É demasiado grande para enviar. Uma partitura pode ter até 25 MB, e uma setlist até 200 partituras.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Não foi possível carregar o que recebeu. Atualize ou tente mais tarde.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Ligue-se a um músico com um código. Depois podem enviar músicas e setlists um ao outro.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'A conta vive neste computador: só as outras contas deste computador podem usar o código.',
  'The code connects you with one musician. For the next one, make another.':
    'O código liga-o a uma só pessoa. Para a seguinte, crie outro.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'O que envia não fica cifrado no servidor, para que as denúncias possam ser analisadas. Fica lá até 30 dias.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'A conta vive neste computador, e esta denúncia também: ninguém a analisa. Para falar connosco, escreva para {supportEmail}.',
  'Terms of use': 'Termos de utilização',
  'Songs and setlists that other musicians send you appear here.':
    'As músicas e setlists que outros músicos lhe enviam aparecem aqui.',
  'The report was stored on this computer.': 'A denúncia ficou guardada neste computador.',
  'Add a band': 'Adicionar uma banda',
  'Deleted bands': 'Bandas eliminadas',
  'Description|band': 'Descrição',
  'Leave band': 'Sair da banda',
  'Delete band': 'Eliminar banda',
  'Create invite': 'Criar convite',
  'Another code': 'Outro código',
  'No members yet.': 'Ainda não há membros.',
  'Each member is asked the same, and you can restore the band later.':
    'A mesma pergunta é feita a cada membro, e a banda pode ser recuperada mais tarde.',
  "Band '{bandName}' was deleted by its owner": 'A banda “{bandName}” foi eliminada pelo proprietário',
  'An invite code has six characters. Please check it.':
    'Um código de convite tem seis caracteres. Verifique-o.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'A conta vive neste computador: só pode entrar nas bandas das outras contas dele.',
  '{role}: one musician can join with this code.': '{role}: uma pessoa pode entrar com este código.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Muda todas as músicas e setlists da banda, e convida e retira membros.',
  'For those who play in the band: reads all songs and setlists.':
    'Para quem toca na banda: lê todas as músicas e setlists.',
  'For guests and technicians: reads the same, and never leads.':
    'Para convidados e técnicos: lê o mesmo e nunca lidera.',
  '{name} joins the band with her account at once.': '{name} entra logo na banda com a sua conta.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'A partitura ainda não está neste dispositivo. Tente quando ela se abrir aqui.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ e ♯ são só para si. O tom e o capo mudam a música para toda a banda.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ e ♯ são só para si. O tom e o capo da banda são definidos por quem a gere.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'A banda não pôde receber a sua alteração a “{title}”: o seu papel não o permite. O que escreveu está na biblioteca.',
  'You have left {bandName}.': 'Saiu da banda {bandName}.',
  'Share “{title}” with {bandName}?': 'Partilhar “{title}” com a banda {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'A banda recebe a setlist com as músicas, menos estas:',
  'The other members cannot read {titles}.': 'Os outros membros não conseguem ler {titles}.',
  'It is a song of another band': 'É uma música de outra banda',
  'The pages of the sheet stay with you': 'As páginas da partitura ficam consigo',
  'Take “{title}” out of {bandName}?': 'Tirar “{title}” da banda {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Volta a quem a fez, e os outros membros perdem-na. As músicas ficam na banda.',
  'Take out|setlist': 'Tirar',
  '“{title}” is now a setlist of {bandName}.': '“{title}” é agora uma setlist da banda {bandName}.',
} satisfies Translations
