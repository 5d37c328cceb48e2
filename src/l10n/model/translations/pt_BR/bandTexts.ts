/*
 * Maps English interface sentences about bands, contacts, sharing and live sessions to Brazilian
 * Portuguese, as one plain default-exported object. The English text itself is the property name,
 * so a lookup succeeds only with exactly the same characters, including curly or straight
 * apostrophes, the single-character ellipsis and the final full stop. Names in braces, such as
 * {bandName}, appear unchanged on both sides as slots for runtime values. The object holds no
 * state or logic, and its order carries no meaning. The type-only import is erased on compilation,
 * so loading the module pulls in nothing else.
 */
import type { Translations } from '../../messages.ts'

/**
 * A bar in a key separates the English text from a context and never reaches the Portuguese:
 * 'Remove|song' gives 'Remover', while 'Remove from band|library' and 'Remove from band|band
 * songs' stay separate entries despite equal values. Rewording a key means changing its callers
 * too. Slots may move or repeat but must keep their spelling. Limits such as 24 hours, 30 days, 25
 * MB and 200 sheets are plain text in key and value, so a changed limit needs both edited.
 * Contacts are “contatos” throughout, matching the tab name “Contatos” quoted in the Bands
 * setting. Titles take feminine agreement, as for “música”.
 */
export default {
  '6-char code (e.g. AB23YZ)': 'Código de 6 caracteres (ex.: AB23YZ)',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Todas as músicas e setlists são excluídas com a banda. Se você recuperar a banda, elas voltam.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Todas as músicas e setlists da banda saem deste aparelho na hora. Não dá para desfazer.',
  'Also remove from band?': 'Remover também da banda?',
  'Ask the current leader to hand leadership over to you': 'Pedir ao líder que passe a liderança para você',
  "Band '{bandName}' deleted": 'Banda “{bandName}” excluída',
  'Band real-time sync is disabled — please update the app.':
    'A sincronização da banda em tempo real está desativada: atualize o app.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'As setlists e configurações da banda mudam no aparelho que envia. Ou coloque este em “Enviar e receber”.',
  'Before you share': 'Antes de compartilhar',
  'Blocking failed. Check your connection and try again.':
    'Não foi possível bloquear. Verifique a conexão e tente de novo.',
  'Change role': 'Mudar a função',
  Connect: 'Conectar',
  'Connect with a musician': 'Conectar-se a um músico',
  'Connected with {name}.': '{name} agora é seu contato.',
  'Connection (optional)': 'Contato (opcional)',
  'Contact email': 'E-mail de contato',
  'Could not end the live session.': 'Não foi possível encerrar a sessão ao vivo.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Não foi possível encerrar a sessão: você não lidera mais. Quem lidera agora pode encerrar.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Não foi possível vincular. Verifique a conexão e suas permissões na banda, e tente de novo.',
  'Could not send the request. You may already have a pending request.':
    'Não foi possível enviar o pedido. Talvez você já tenha um pendente.',
  'Could not send the share. Check your connection and try again.':
    'Não foi possível enviar. Verifique a conexão e tente de novo.',
  'Could not start the live session.': 'Não foi possível começar a sessão ao vivo.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} das músicas escolhidas são compartilhadas com {bandNames}. Excluir aqui remove só as suas cópias: as bandas ficam com a última versão publicada.',
  'Create new live session': 'Criar sessão ao vivo',
  'Create new live session for {band}': 'Criar sessão ao vivo para {band}',
  'Delete band…': 'Excluir banda…',
  "Delete band '{bandName}'?": 'Excluir a banda “{bandName}”?',
  'Delete band content': 'Excluir o conteúdo da banda',
  'Delete band content with the band': 'Excluir o conteúdo com a banda',
  Disconnect: 'Desconectar',
  'Disconnect and block': 'Desconectar e bloquear',
  'Disconnect from {name}?': 'Desconectar de {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Não foi possível desconectar. Verifique a conexão e tente de novo.',
  'Display name': 'Nome exibido',
  'Don’t remind me again': 'Não lembrar de novo',
  'e.g. Vocals, Bass, Keys': 'ex.: voz, baixo, teclado',
  'End session': 'Encerrar sessão',
  'End the live session for everyone': 'Encerrar a sessão ao vivo para todos',
  "Enter someone's code": 'Digitar o código de alguém',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Cada música da banda que você ainda consegue ler é copiada para a sua biblioteca. As setlists da banda não ficam.',
  'Following the leader': 'Seguindo o líder',
  'Generate a code to share': 'Criar um código para compartilhar',
  'Illegal content or copyright infringement': 'Conteúdo ilegal ou violação de direitos autorais',
  'Incoming shares': 'Recebidos',
  'Invite service is unavailable in this environment.': 'Os convites não estão disponíveis aqui.',
  'Join a band': 'Entrar em uma banda',
  'Join a band with an invite code': 'Entrar em uma banda com um código',
  "Join the leader's live session — your app follows their song and transport":
    'Entrar na sessão ao vivo do líder: o app acompanha a música e a reprodução dele',
  'Jump back to the song the leader is currently on': 'Voltar para a música em que o líder está',
  'Keep as personal copies': 'Manter como cópias minhas',
  'Keep in band': 'Manter na banda',
  'Known musicians': 'Músicos que você conhece',
  'Leave or end your current live session before joining another.':
    'Saia da sua sessão ao vivo, ou encerre-a, antes de entrar em outra.',
  'Leave the live session — you stop following the leader, the session continues':
    'Sair da sessão ao vivo: você deixa de seguir o líder, e a sessão continua',
  "Member '{name}' added": '{name} agora faz parte da banda',
  "Member '{name}' removed": '{name} não faz mais parte da banda',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} não pode mais se conectar com você, enviar nada nem adicionar você a uma banda, e você também não. O contato termina, e o que estiver pendente entre vocês é cancelado. {name} não fica sabendo. As bandas em que vocês dois estão ficam como estão. Você pode sair delas.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} não é mais seu contato. Nada foi enviado.',
  '(no connection)': '(sem contato)',
  'No connections yet.': 'Nenhum contato ainda.',
  'No connections yet. Tap Connect to add a musician.':
    'Nenhum contato ainda. Toque em Conectar para adicionar um músico.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Nenhuma música compartilhada com esta banda ainda. Adicione músicas a uma das setlists dela para compartilhar.',
  'Not following': 'Não está seguindo',
  'Observer only — viewers cannot start a session.': 'Quem só lê não pode começar uma sessão.',
  'offline · no live connectivity': 'offline · sem conexão ao vivo',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Um dos contatos escolhidos não é mais seu contato. Nada foi enviado.',
  'online · no peers visible': 'online · ninguém mais à vista',
  "Only the band's owner can do this.": 'Só quem é dono da banda pode fazer isso.',
  "Only the band's owner or admin can do this.": 'Só quem é dono ou admin da banda pode fazer isso.',
  Playing: 'Tocando',
  'Read-only band song': 'Música da banda, somente leitura',
  'Refresh connections': 'Atualizar contatos',
  'Refresh incoming shares': 'Atualizar recebidos',
  'Relink to a library song': 'Vincular a uma música da biblioteca',
  'Remove from band?': 'Remover da banda?',
  'Remove from band|band songs': 'Remover da banda',
  'Remove from band|library': 'Remover da banda',
  'Remove member': 'Remover da banda',
  'Remove member?': 'Remover da banda?',
  'Remove {name} from the band? They will lose access immediately.':
    'Remover {name} da banda? O acesso termina na hora.',
  'Remove session member': 'Remover da sessão',
  'Remove|song': 'Remover',
  'Request session lead': 'Pedir para liderar',
  'Required — the name shown in this band': 'Obrigatório: o nome que aparece nesta banda',
  'Restore this archived band to the active list': 'Tirar esta banda do arquivo',
  'Role / instrument': 'Função / instrumento',
  'Role for the invitee': 'Função da pessoa convidada',
  'Search connections…': 'Buscar contatos…',
  'Share "{name}"': 'Compartilhar “{name}”',
  'Share setlist': 'Compartilhar setlist',
  'Share setlist "{name}"': 'Compartilhar a setlist “{name}”',
  'Share song': 'Compartilhar música',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Envie este código do jeito que preferir. Quem tiver o código pode usar.',
  'Share|general': 'Compartilhar',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Com o compartilhamento, os contatos e as bandas você troca músicas, setlists e notas com outras pessoas. Ao continuar, você aceita os termos de uso do Versaloom. Em resumo: compartilhe só o que pode compartilhar, nada ilegal, sexual, violento ou de ódio, e não procure quem não quer contato. Você pode denunciar conteúdo e bloquear contas a qualquer momento. Analisamos as denúncias em até 24 horas.',
  'Sharing is suspended for your account. Please contact support.':
    'O compartilhamento está suspenso na sua conta. Fale com o suporte.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Mostra a aba Bandas com suas bandas e as sessões ao vivo. Desativada, a aba se chama “Contatos” e mostra só os músicos com quem você compartilha.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Seis caracteres, maiúsculas ou minúsculas. Hifens não contam.',
  'Song no longer available': 'A música não está mais disponível',
  'Source in trash': 'Original na lixeira',
  'Spam or unwanted contact': 'Spam ou contato indesejado',
  'Start a live session — you become the leader and other members follow you':
    'Comece uma sessão ao vivo: você lidera e os outros acompanham',
  'Start live session': 'Começar sessão ao vivo',
  'Syncing band song…': 'Sincronizando a música da banda…',
  'Take over': 'Assumir',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Conte o que está errado. Analisamos cada denúncia em até 24 horas. {name} não fica sabendo quem denunciou.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Agradecemos sua denúncia. Vamos analisar em até 24 horas.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'A chave da banda ainda não chegou a este aparelho. Ela chega assim que alguém da banda abrir uma versão atual do Versaloom.',
  "The item you're looking for is no longer available.": 'O que você procura não está mais disponível.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'É o líder que começa e para a música. Desative “Seguir o líder” para tocar por conta própria.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'A música original está na lixeira. A banda continua vendo a última versão publicada. O que você mudar só chega lá quando você restaurar a música, vincular outra ou remover.',
  'The report could not be sent. Check your connection and try again.':
    'Não foi possível enviar a denúncia. Verifique a conexão e tente de novo.',
  'The report includes the shared content, so we can see what you saw.':
    'A denúncia inclui o conteúdo compartilhado, para vermos o mesmo que você viu.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'O serviço de compartilhamento não responde agora. Em uma versão de desenvolvimento, publique a função “direct-connect”.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Você só pode ler esta setlist da banda. Só quem é dono ou admin da banda pode mudar.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Esta pessoa não é mais seu contato, por isso não pode ser adicionada à banda.',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” é compartilhada com a banda {bandName}. Excluir aqui remove só a sua cópia: a banda fica com a última versão publicada.',
  '“{title}” removed from {bandName}': '“{title}” removida da banda {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” sai das setlists da banda {bandName} e deixa de ser compartilhada. Os membros não veem mais a música. Sua cópia continua na biblioteca.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Esta música não está em nenhuma setlist da banda. Os outros na sessão não veem a música.',
  'Too many attempts. Please wait a moment.|invite': 'Tentativas demais. Espere um momento.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Convites demais em pouco tempo. Espere um minuto e tente de novo.',
  'Transfer band ownership': 'Passar a banda para outra pessoa',
  'Unblocking failed. Check your connection and try again.':
    'Não foi possível desbloquear. Verifique a conexão e tente de novo.',
  'Waiting for the current leader to respond…': 'Esperando a resposta do líder…',
  'What should happen to the songs and setlists this band contains?':
    'O que fazer com as músicas e setlists desta banda?',
  '(you)': '(você)',
  'You are leading.': 'Você está liderando.',
  'You are now a member of this band.': 'Agora você faz parte desta banda.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Enquanto acompanha uma sessão ao vivo sem liderar, você não pode criar, importar nem editar músicas. Peça para liderar ou saia da sessão.',
  "You can't redeem your own invite.": 'Você não pode usar seu próprio convite.',
  'You do not have permission for this action.': 'Você não tem permissão para isso.',
  "You don't have permission to redeem invites.": 'Você não tem permissão para usar convites.',
  'You have not blocked anyone.': 'Você não bloqueou ninguém.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Vocês deixam de se ver nos contatos e só podem compartilhar de novo quando se conectarem com um novo código.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Não foi possível salvar seu aceite. Verifique a conexão e tente de novo.',
  'Your connect code': 'Seu código de contato',
  "Your role in this band doesn't allow this action.": 'Sua função nesta banda não permite isso.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Com uma conta você envia músicas e setlists para outros músicos e recebe as deles.',
  'This is your own code. The other musician enters it.':
    'Este é o seu próprio código. É a outra pessoa que digita.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'O conteúdo está danificado, por isso nada foi adicionado. Peça para enviarem de novo.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Isso é grande demais para enviar. Uma partitura pode ter até 25 MB, e uma setlist até 200 partituras.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Não foi possível carregar o que você recebeu. Atualize ou tente mais tarde.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Conecte-se a um músico com um código. Depois vocês podem enviar músicas e setlists um para o outro.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Sua conta fica neste computador: só as outras contas deste computador podem usar o código.',
  'The code connects you with one musician. For the next one, make another.':
    'O código conecta você a uma só pessoa. Para a próxima, crie outro.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'O que você envia não fica criptografado no servidor, para que as denúncias possam ser analisadas. Fica lá por até 30 dias.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Sua conta fica neste computador, e esta denúncia também: ninguém analisa. Para falar com a gente, escreva para {supportEmail}.',
  'Terms of use': 'Termos de uso',
  'Songs and setlists that other musicians send you appear here.':
    'As músicas e setlists que outros músicos enviam para você aparecem aqui.',
  'The report was stored on this computer.': 'A denúncia ficou salva neste computador.',
  'Deleted bands': 'Bandas excluídas',
  'Delete band': 'Excluir banda',
  'No members yet.': 'Nenhum membro ainda.',
  'Each member is asked the same, and you can restore the band later.':
    'Cada membro responde à mesma pergunta, e você pode recuperar a banda depois.',
  "Band '{bandName}' was deleted by its owner": 'A banda “{bandName}” foi excluída por quem é dono dela',
  'An invite code has six characters. Please check it.': 'Um código de convite tem seis caracteres. Confira.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Sua conta fica neste computador: você só pode entrar nas bandas das outras contas dele.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Muda todas as músicas e setlists da banda, convida e remove membros.',
  'For guests and technicians: reads the same, and never leads.':
    'Para convidados e técnicos: lê o mesmo, mas nunca lidera.',
  '{name} joins the band with her account at once.': '{name} entra na banda na hora com a própria conta.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'A partitura ainda não está neste aparelho. Tente de novo quando ela abrir aqui.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ e ♯ valem só para você. O tom e o capotraste mudam a música para toda a banda.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ e ♯ valem só para você. O tom e o capotraste da banda são definidos por quem cuida dela.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'A banda não pôde receber sua mudança em “{title}”: sua função não permite. O que você escreveu está na sua biblioteca.',
  'You have left {bandName}.': 'Você saiu da banda {bandName}.',
  'Share “{title}” with {bandName}?': 'Compartilhar “{title}” com a banda {bandName}?',
  'The pages of the sheet stay with you': 'As páginas da partitura ficam com você',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Ela volta para quem fez, e os outros membros perdem a setlist. As músicas ficam na banda.',
} satisfies Translations
