/*
 * Contains the Brazilian Portuguese texts for viewing a song: fonts and spacing, layouts,
 * scrolling and page turns, theater mode, sticky notes, sheet downloads and the long explanations
 * of options. Every entry pairs an English key with one finished string, and the object carries no
 * state or logic. Many explanations give the effect of both switch positions, opening with
 * Desativado or Ativado, so the wording depends on which position is the default. They also quote
 * labels translated elsewhere, which ties this table to the button and section names used in the
 * other texts.
 */
import type { Translations } from '../../messages.ts'

/**
 * Case matters in keys: GRID and Grid are two properties, giving GRADE and Grade. The empty-song
 * text carries the escape \n in key and value, which puts the hint about the edit button on a
 * second line. Section names must agree across the help texts: VERSE is ESTROFE, CHORUS is REFRÃO,
 * BRIDGE is PONTE, so two verses are shown as ESTROFE 1 and ESTROFE 2. Inputs such as 3, 120 or
 * 3:45 are samples of what can be typed and keep their form. In 'Capo {number}: shapes of
 * {shapes}, sounds in {sounds}', exchanging the last two placeholders would reverse fingered and
 * heard chords.
 */
export default {
  'Above the lines': 'Acima das linhas',
  'Above the song': 'Acima da música',
  'Adjust the line spacing for this section (10% – 150% of the global default)':
    'Espaço entre linhas desta parte (10% – 150% do geral)',
  'Another layout has this name.': 'Outro layout já tem esse nome.',
  'Appearance|song view': 'Aparência',
  'Apply layout to all songs': 'Aplicar um layout a todas as músicas',
  'Automatic page-turn': 'Virada automática',
  'Automatic scrollback': 'Voltar ao início automaticamente',
  'Capo {number}': 'Capo {number}',
  'Capo {number}: shapes of {shapes}, sounds in {sounds}':
    'Capo {number}: posições de {shapes}, soa em {sounds}',
  'Choose a layout': 'Escolher um layout',
  'Chord diagram appearance': 'Aparência dos diagramas',
  'Continuous autoscroll': 'Rolagem contínua',
  'Could not download sheet': 'Não foi possível baixar a partitura',
  'Default layout': 'Layout padrão',
  'Delete note': 'Excluir nota',
  'Delete saved layout': 'Excluir layout',
  'Delete the saved layout "{layoutName}"?': 'Excluir o layout “{layoutName}”?',
  'Delete this saved layout': 'Excluir este layout',
  'Diagram appearance': 'Aparência dos diagramas',
  'Downloading sheet…': 'Baixando a partitura…',
  'During playback the song holds still and turns a full page at a time, splitting the playback duration evenly across pages.':
    'Durante a reprodução a música fica parada e vira uma página inteira por vez, dividindo a duração entre as páginas.',
  'During playback the song scrolls smoothly from top to bottom over its playback duration.':
    'Durante a reprodução a música rola suavemente do começo ao fim, ao longo de toda a duração.',
  'e.g. 3, 120 or 3:45': 'ex.: 3, 120 ou 3:45',
  'Enable specific layout for theater mode': 'Layout especial no modo palco',
  'Fetching the sheet file for this device. This usually only happens once.':
    'Trazendo o arquivo da partitura para este aparelho. Normalmente isso só acontece uma vez.',
  'Fold the capo in as well': 'Incluir também o capotraste',
  'Font size for this section.': 'O tamanho da fonte desta parte.',
  'Font|section style': 'Fonte',
  'Fonts|song view': 'Fontes',
  GRID: 'GRADE',
  Grid: 'Grade',
  'only for you': 'só para você',
  'In Theater mode, show this song with a layout you choose instead of the global Theater layout. Other songs are unaffected.':
    'No modo palco, esta música usa o layout que você escolher, em vez do geral. As outras não mudam.',
  Indentation: 'Recuo',
  "Indents this section's lines from the left.": 'Recua as linhas desta parte a partir da esquerda.',
  'Keep screen on in theater mode': 'Manter a tela ligada no modo palco',
  'Left margin: {margin} px — tap for the slider': 'Margem esquerda: {margin} px; toque para ajustar',
  'Line spacing within this section only.': 'O espaço entre linhas só desta parte.',
  'Line spacing|display style': 'Entrelinhas',
  'Line spacing|song view': 'Entrelinhas',
  'Manual 1/2 page-turn': 'Virada manual de meia página',
  'Manual page-turn': 'Virada manual',
  'Match dots to line colour': 'Pontos na cor das linhas',
  'Next page': 'Próxima página',
  'No ChordPro content yet.\nPress the edit button to add lyrics and chords.':
    'Nenhum texto ainda.\nToque no botão de editar para escrever letra e acordes.',
  'No other device found on this Wi-Fi. Open Versaloom on the device that has the sheet, make sure both are on the same network with WLAN sync on, then try again.':
    'Nenhum outro aparelho neste Wi-Fi. Abra o Versaloom no que tem a partitura, veja se os dois estão na mesma rede com a sincronização por Wi-Fi ligada e tente de novo.',
  'No saved layouts — save one from the Format sidebar first.':
    'Nenhum layout salvo: salve primeiro um no painel Formato.',
  'No saved layouts found. Create one from the Format panel.':
    'Nenhum layout salvo. Crie um no painel Formato.',
  'Notes are attached to the song sheet and scroll with it, disappearing off the top once you scroll past them. Setlist notes always stay pinned to the screen.':
    'As notas ficam coladas na música e rolam com ela, até sumirem por cima. As de uma setlist ficam sempre fixas na tela.',
  'Notes stay fixed at the same spot on screen while the song scrolls underneath them (default).':
    'As notas ficam no mesmo lugar da tela enquanto a música rola por baixo (padrão).',
  'Off (default): chord diagrams in the lyrics preview, used-chords panel, and exported PDF show only the fretted dots. On: print the suggested fingering number inside each dot (the Chords tab always shows them).':
    'Desativado (padrão): os diagramas da prévia, dos acordes usados e dos PDFs mostram só os pontos. Ativado: cada ponto mostra o número do dedo (na aba Acordes ele sempre aparece).',
  'Off (default): chord diagrams in the lyrics preview, used-chords panel, exported PDF, and related pickers use monochrome dots. On: use the same root, bass, and chord-tone colours as the Chords tab (the Chords tab is always colored).':
    'Desativado (padrão): os diagramas da prévia, dos acordes usados, dos PDFs e das telas de escolha têm pontos de uma cor só. Ativado: usam as cores da aba Acordes para a fundamental, o baixo e as outras notas (a aba Acordes é sempre colorida).',
  "Off (default): each Format → Fonts row shows only a size slider; adjust a section's line spacing from its “Aa” font popup, or use the global Appearance “Line spacing”. On: also show an inline line-spacing slider in every Fonts row.":
    'Desativado (padrão): cada linha de Formato → Fontes só tem o controle do tamanho. O espaço entre linhas de uma parte muda em “Aa”, o geral em Aparência. Ativado: cada linha tem também o controle do espaço.',
  'Off (default): every verse just reads "VERSE", every chorus "CHORUS". On: when a section type appears more than once it is numbered — VERSE 1, VERSE 2, CHORUS 1, CHORUS 2. A section type that appears only once stays unnumbered. (Verses are only numbered when "Show Verse label" is also on.)':
    'Desativado (padrão): toda estrofe diz “ESTROFE” e todo refrão “REFRÃO”. Ativado: o que se repete ganha número (ESTROFE 1, ESTROFE 2, REFRÃO 1, REFRÃO 2). O que aparece uma vez só fica sem número. (As estrofes só ganham número se o nome delas também aparecer.)',
  'Off (default): lines that start with # are editor comments — visible only while editing, never in the render view or exported PDF. On: show them as comments in the render view and PDF.':
    'Desativado (padrão): as linhas que começam com # são anotações que só aparecem na edição. Ativado: aparecem como comentários na tela e no PDF.',
  'Off (default): verse sections have no label — the most common section type stays visually quiet. On: shows a VERSE label above each verse, matching the CHORUS and BRIDGE labels.':
    'Desativado (padrão): as estrofes não têm nome, para a parte mais comum ficar discreta. Ativado: cada estrofe tem ESTROFE acima dela, como REFRÃO e PONTE.',
  'On (default): the vertical space between verses, choruses, bridges and other sections comes only from the blank lines in the song — render view and PDF match exactly. Off: the app adds its own automatic spacing between sections (the previous behaviour).':
    'Ativado (padrão): o espaço entre estrofes, refrões, pontes e outras partes vem só das linhas vazias do texto. Tela e PDF ficam iguais. Desativado: o app acrescenta um espaço próprio entre as partes.',
  'Only names it. To hear the song in another key, use ♭ and ♯.':
    'Só dá o nome do tom. Para ouvir a música em outro tom, use ♭ e ♯.',
  'Overwrites per-song display settings so every song uses the selected layout.':
    'Substitui a aparência própria de cada música pelo layout escolhido.',
  'Own layout for theater': 'Layout próprio para o palco',
  'Prevents sleep or screen lock while theater mode is on. When the app is in the background, the screen can sleep normally.':
    'Evita que a tela apague ou bloqueie no modo palco. Com o app em segundo plano, ela pode apagar como sempre.',
  "Removes the saved default layout so new songs fall back to Versaloom's built-in factory defaults.":
    'Remove o layout padrão que você salvou. As músicas novas passam a usar o de fábrica do Versaloom.',
  'Rename layout': 'Renomear layout',
  'Reset all songs to default layout': 'Voltar todas as músicas ao layout padrão',
  'Reset default layout to factory settings': 'Voltar o layout padrão ao de fábrica',
  'Resizes the whole song sheet at once.': 'Aumenta ou diminui a música toda de uma vez.',
  'Restore this song’s appearance to your saved default (Save defaults). Instrument, tuning, capo, and chord diagrams stay as they are. Only affects the open song; does not delete named layout presets.':
    'Devolve a esta música a aparência padrão que você salvou. Instrumento, afinação, capotraste e diagramas não mudam. Vale só para a música aberta e não exclui nenhum layout.',
  'Save layout': 'Salvar layout',
  'Save the current look as the default for songs without their own format. Instrument, tuning, capo, and per-chord diagrams are not stored — those stay per song.':
    'Salva a aparência atual como padrão das músicas sem formato próprio. Instrumento, afinação, capotraste e diagramas continuam sendo de cada música.',
  'Save the current look (fonts, scale, visibility, chord-diagram layout & colours, notation) as a named preset. Tick “Include instrument & tuning” to also switch the instrument when the preset is applied; capo and per-chord diagrams are never included.':
    'Salva a aparência atual (fontes, escala, visibilidade, diagramas e cores, notação) com um nome. Marque “Incluir instrumento e afinação” para mudar também o instrumento ao aplicar. O capotraste e os diagramas de cada acorde nunca são incluídos.',
  'Select a layout…': 'Escolha um layout…',
  'Select a song from the list': 'Escolha uma música na lista',
  'Copy its file straight from the device that has it, over Wi-Fi.':
    'Copie o arquivo por Wi-Fi, direto do aparelho que tem a partitura.',
  'Its file still has to be copied from the device that has it.':
    'O arquivo ainda precisa ser copiado do aparelho que tem ele.',
  'Sheet not on this device yet': 'A partitura ainda não está neste aparelho',
  'Show #comments in render view and PDF': 'Mostrar os #comentários na tela e no PDF',
  'Show floating sticky notes over the song in theater mode. Notes attach to a song, a setlist, or a setlist entry.':
    'Mostra notas adesivas sobre a música no modo palco. Elas são de uma música, de uma setlist ou de uma música dentro da setlist.',
  'Show per-section line-spacing sliders': 'Controle de espaço entre linhas em cada parte',
  'Show sticky notes in normal view': 'Notas adesivas também na tela normal',
  'Snaps only this slider to 5% steps so round values are easy to hit; other sliders are unaffected and the tick resets when the popover closes.':
    'Só este controle anda de 5 em 5%, para acertar valores redondos. Os outros não mudam, e a opção desmarca ao fechar.',
  'Song sheet': 'Na música',
  'Starting a setlist enters theater mode': 'Começar uma setlist abre o modo palco',
  'Sticky note deleted': 'Nota adesiva excluída',
  'Text size: {percent}% — tap for the slider': 'Tamanho do texto: {percent}%; toque para ajustar',
  "The file seems to be damaged, or it isn't really a PDF or image. Import the score again from the original file.":
    'O arquivo parece danificado, ou não é um PDF nem uma imagem de verdade. Importe a partitura de novo do arquivo original.',
  'The score could not be fetched from the cloud. Check your connection and try again.':
    'Não foi possível baixar a partitura da nuvem. Verifique a conexão e tente de novo.',
  'The score could not be fetched from the cloud. You can try again, or copy it straight from your other device over Wi-Fi.':
    'Não foi possível baixar a partitura da nuvem. Tente de novo, ou copie por Wi-Fi direto do seu outro aparelho.',
  'The song turns a full page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI.':
    'A música só vira a página quando você quiser: teclado, setas na tela, toque duplo, pedal ou MIDI.',
  'The song turns half a page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI. The bottom half of the previous view stays in sight after each turn.':
    'A música vira meia página, só quando você quiser: teclado, setas na tela, toque duplo, pedal ou MIDI. A metade de baixo continua à vista depois de cada virada.',
  'Theater layout of all other songs': 'Layout de palco das outras músicas',
  'Theater mode layout': 'Layout do modo palco',
  'This replaces the layout that has this name.': 'Substitui o layout que tem esse nome.',
  "This score can't be displayed": 'Não dá para mostrar esta partitura',
  'This text is too long to be shown as a song.': 'Este texto é longo demais para ser mostrado como música.',
  'Time signature': 'Fórmula de compasso',
  'Turn pages with a single tap': 'Virar páginas com um toque só',
  'When on, entering theater mode applies the chosen layout preset (fonts, scale, visibility, chord-diagram layout) and reverts to the previous look on exit. Instrument, tuning, capo, and per-song chord diagrams are not changed.':
    'Ativado: o modo palco usa o layout escolhido (fontes, escala, visibilidade, diagramas), e ao sair volta a aparência anterior. Instrumento, afinação, capotraste e diagramas das músicas não mudam.',
  'When on, stepping past the last song in a setlist wraps back to the first (and stepping before the first wraps to the last). When off, stepping stops at the ends.':
    'Ativado: depois da última música da setlist vem a primeira, e vice-versa. Desativado: para nas pontas.',
  'Whether a theater screen tap counts after one touch or two. Affects page turns and setlist steps alike; footswitch, MIDI and keyboard are unaffected.':
    'Se no modo palco basta um toque na tela ou são precisos dois. Vale para as páginas e para as músicas da setlist. Pedal, MIDI e teclado não mudam.',
  'Whether starting a set is one gesture or two. Only the Start Setlist gesture is affected — the theater button, the menu and the shortcut still work on their own.':
    'Começar uma setlist com um gesto ou com dois. Só afeta “Começar setlist”. O botão do palco, o menu e o atalho continuam iguais.',
  "While theater mode is on, tapping a chord does nothing, so you can't accidentally change a chord's shape or position during a performance. Turn it off to keep chords editable on stage.":
    'No modo palco, tocar em um acorde não faz nada, para você não mudar sem querer a digitação ou o lugar dele durante o show. Desative para poder editar no palco.',
  '♭ and ♯ change this place in the setlist only, the capo changes the song.':
    '♭ e ♯ mudam só este lugar na setlist. O capotraste muda a música.',
} satisfies Translations
