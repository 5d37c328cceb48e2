/*
 * Maps English editor texts to Brazilian Portuguese, with one plain string per message and no
 * plural forms. The texts cover saving and save conflicts, moving typed key, capo, transpose and
 * play-time lines into their fields, searching, and wrapping text in section blocks. Several
 * strings quote the label of another control, so entries depend on each other's wording even
 * though the code does not link them. The import brings in a type only and is gone at runtime,
 * which leaves a constant object as the module's whole content.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are matched by their exact text, so the straight quotes in '"{title}" has unsaved changes…'
 * belong to the key, while the translation is free to use “ ”. A part after a bar, as in
 * 'Auto-save|full', belongs to the key as well and does not appear in the Portuguese. The hint
 * about keeping lines in the song text quotes the label "Tom, capotraste, transposição e duração
 * têm campos próprios" word for word, so both must change together. Key names such as Am, F# and
 * Bb stay untranslated because they show what the user has to type. "e mais {count} como ela"
 * reads correctly for 1 and for 4, so it needs no plural forms.
 */
export default {
  'A key, capo, transpose or play time line you type into the song text is moved into its field — the Key field, the Capo slider, the sharp/flat buttons, the play-time setting — and the line leaves the text. Exports write the line back for you. Turn this off to keep those lines in the text; the fields then edit the lines in place.':
    'Uma linha de tom, capotraste, transposição ou duração digitada no texto vai para o campo dela (Tom, Capotraste, botões ♯/♭, duração) e sai do texto. As exportações escrevem a linha de volta. Desative para deixar essas linhas no texto. Os campos então mudam as linhas ali mesmo.',
  'Auto-save interval': 'Espera antes de salvar',
  'Auto-save|full': 'Salvar automaticamente',
  'Capo — Capo slider in the Format sidebar': 'Capotraste: controle no painel Formato',
  'Changes are written a short while after you stop typing. Pick the delay below.':
    'As alterações são salvas pouco depois de você parar de digitar. Escolha a espera abaixo.',
  "Changes stay in memory until you save them yourself with Cmd/Ctrl+S or the Save action. A dot marks songs with unsaved changes. When you close the app or switch to another song, you'll be asked to Save, Don't Save, or Cancel. On phones and tablets, unsaved changes are saved automatically when the app goes to the background — but a crash while you are editing can still lose them.":
    'As alterações ficam na memória até você salvar com Cmd/Ctrl+S ou com Salvar. Um ponto marca as músicas com alterações não salvas. Ao fechar o app ou mudar de música, você decide o que fazer. Em celulares e tablets elas são salvas quando o app vai para o segundo plano, mas uma falha durante a edição ainda pode causar perda.',
  'Keep these words?': 'Manter este texto?',
  'You wrote them in "{title}" and had not saved them. That song is no longer here.':
    'Você escreveu em “{title}” e não salvou. Essa música não está mais aqui.',
  'Close search': 'Fechar a busca',
  'Closing Versaloom — saving your work…': 'Fechando o Versaloom, salvando seu trabalho…',
  "Don't Save": 'Não salvar',
  "Don't save automatically": 'Não salvar automaticamente',
  "Don't show this again": 'Não mostrar de novo',
  'Every change is written to disk and queued for sync as you type.':
    'Cada alteração é salva e colocada na fila da sincronização enquanto você digita.',
  'Every chord in the song text is rewritten to {key}, and the transposition goes back to zero. The sharp/flat spelling the app chose becomes permanent — only Undo in the editor takes this back.':
    'Todos os acordes do texto são reescritos em {key}, e a transposição volta a zero. Os sustenidos ou bemóis escolhidos ficam definitivos. Só Desfazer no editor volta atrás.',
  'Export auto-detected key': 'Exportar o tom detectado',
  Find: 'Buscar',
  'Find in text': 'Buscar no texto',
  'Key, capo, transpose & play time live in their fields':
    'Tom, capotraste, transposição e duração têm campos próprios',
  'Line {line}: “{directive}” is not a directive Versaloom knows — this line is removed when the song is saved.':
    'Linha {line}: o Versaloom não conhece a diretiva “{directive}”. Esta linha sai quando a música é salva.',
  'Line {line}: “{directive}” is not a directive Versaloom knows — this line is removed when the song is saved ({count} more like it).':
    'Linha {line}: o Versaloom não conhece a diretiva “{directive}”. Esta linha sai quando a música é salva (e mais {count} como ela).',
  'lyrics-only block': 'bloco só com letra',
  'Maximize editor (hide sidebar and preview)': 'Ampliar o editor (oculta a barra lateral e a prévia)',
  'Moved into its field': 'Foi para o campo dela',
  'new custom block': 'novo bloco personalizado',
  'Next match': 'Próximo resultado',
  'Not a key — use a root note A to G, optionally with # or b, and m for minor (for example Am, F#, Bb, C#m). The song keeps the key it had.':
    'Não é um tom: use uma nota de A a G, com # ou b se precisar, e m para menor (ex.: Am, F#, Bb, C#m). A música fica com o tom que tinha.',
  'Not saved: "{title}" was changed elsewhere while you were editing.':
    'Não foi salva: “{title}” foi alterada em outro lugar enquanto você editava.',
  'Place the key directive — with capo, tempo, play time and transpose — after the song body instead of at the top, so the title and artist stay on the first lines. Applies to ChordPro exports and to the lines the app writes back into the song text.':
    'Coloca o tom, com capotraste, andamento, duração e transposição, depois do texto e não no início: título e artista ficam nas primeiras linhas. Vale para as exportações ChordPro e para as linhas que o app escreve no texto.',
  'Play time — Playback settings': 'Duração: configurações de reprodução',
  'Prefer to keep these lines in the song text? Turn off “Key, capo, transpose & play time live in their fields” in Preferences → General.':
    'Prefere deixar estas linhas no texto? Desative “Tom, capotraste, transposição e duração têm campos próprios” em Preferências → Geral.',
  'Save after a pause': 'Salvar depois de uma pausa',
  'Save changes': 'Salvar alterações',
  'Save instantly': 'Salvar na hora',
  Saved: 'Salvo',
  'Separate filters per tab': 'Filtros próprios em cada aba',
  'Show sidebar and preview again': 'Mostrar de novo a barra lateral e a prévia',
  'Show the tag filter and the per-song tag editor. When off, existing tags are kept but hidden.':
    'Mostra o filtro de etiquetas e as etiquetas de cada música. Desativado, as que já existem continuam, mas ficam ocultas.',
  'This song was changed elsewhere': 'Esta música foi alterada em outro lugar',
  '"{title}" has unsaved changes. What would you like to do?':
    '“{title}” tem alterações não salvas. O que você quer fazer?',
  '"{title}" was changed elsewhere in the meantime. That version stays; yours is kept as a new song, "{copy}".':
    '“{title}” foi alterada em outro lugar nesse meio-tempo. Aquela versão fica. A sua foi salva como uma música nova, “{copy}”.',
  'Transpose — Transpose buttons in the status bar': 'Transposição: botões da barra de status',
  Undo: 'Desfazer',
  'Versaloom moved the line you typed into its own field and removed it from the song text:':
    'O Versaloom levou a linha que você digitou para o campo dela e tirou do texto da música:',
  'What the insert menu writes for chorus, verse and the other section pairs. Versaloom reads both spellings everywhere — this only changes what gets inserted, so you can pick whichever is easier to read.':
    'O que o menu de inserção escreve para refrão, estrofe e as outras partes. O Versaloom lê as duas formas em qualquer lugar: escolha a que for mais fácil de ler.',
  'When exporting ChordPro, also write the automatically detected key as a key directive for songs that have no explicit key. Songs that already carry a key always keep it.':
    'Ao exportar em ChordPro, escrever também o tom detectado nas músicas que não indicam nenhum. As que já têm um tom sempre ficam com ele.',
  'When on, the Songs tab and the setlist song picker each keep their own search, star, tag and sort filters. When off, both tabs share one set of filters (the previous behaviour).':
    'Ativado: a aba Músicas e a escolha de músicas de uma setlist têm cada uma sua busca, estrelas, etiquetas e ordem. Desativado: as duas usam os mesmos filtros.',
  'While you were editing "{title}", a newer version of its text arrived — from another device or a band member. Which version should be kept?':
    'Enquanto você editava “{title}”, chegou uma versão mais nova do texto, de outro aparelho ou de alguém da banda. Qual você quer manter?',
  'Wrap in bridge block': 'Colocar em uma ponte',
  'Wrap in chorus block': 'Colocar em um refrão',
  'Wrap in comment block': 'Colocar em um bloco de comentário',
  'Wrap in custom block': 'Colocar em um bloco personalizado',
  'Wrap in lyrics-only block': 'Colocar em um bloco só com letra',
  'Wrap in pre-chorus block': 'Colocar em um pré-refrão',
  'Wrap in tab staff': 'Colocar em uma tablatura',
  'Wrap in verse block': 'Colocar em uma estrofe',
  'Your version is on the clipboard.': 'Sua versão está na área de transferência.',
} satisfies Translations
