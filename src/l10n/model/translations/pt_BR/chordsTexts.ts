/*
 * Supplies the Brazilian Portuguese wording for chord diagrams, capo and notation settings,
 * tunings, flashcards and progressions, as a default-exported lookup object keyed by the English
 * sentence. Short labels sit beside long help texts that explain how a setting behaves, so a
 * change in that behaviour makes the matching key and value outdated together. Slots such as
 * {number}, {count} and {text} stand in both languages under the same name. The closing satisfies
 * check compares the object with Translations at compile time, yet leaves its own keys visible in
 * the exported type; it has no effect at runtime.
 */
import type { Translations } from '../../messages.ts'

/**
 * Symbols the user types or sees stay untranslated inside the sentences: x, 0 and D in the shape
 * format, o/x above a diagram, [G] and the A–G note names. Translating them would describe input
 * in a form the English help does not. “Digitação” renders shape, fingering and voicing alike, so
 * keep it consistent across entries. The capo help carries a worked case: an E shape with capo 3
 * sounds three semitones higher, E to F, F♯, G, which is why [G] appears as E when the option is
 * off. Altering the chord or the fret alone breaks that example.
 */
export default {
  'Add 6th': 'Adicionar 6ª',
  'Add 7th': 'Adicionar 7ª',
  'Add 9th': 'Adicionar 9ª',
  'Add at least one note before saving.': 'Adicione pelo menos uma nota antes de salvar.',
  'Add guitar chord shapes from a Gripnote .txt export. New fingerings are stored in your library (standard tuning). Shapes you already have are skipped.':
    'Adicione digitações de violão de um .txt exportado do Gripnote. As novas ficam na sua biblioteca (afinação padrão). As que você já tem são ignoradas.',
  'Adds 7th chords and more keys': 'Também com sétimas e mais tons',
  'All keys, extended & altered chords': 'Todos os tons, acordes estendidos e alterados',
  'Also changes the occurrences you gave their own shape':
    'Muda também os lugares em que você escolheu outra digitação',
  'Also converts the grip key into the sounding one and sets the capo (currently {number}) to 0.':
    'Também converte o tom das digitações no que soa e coloca o capotraste (agora {number}) em 0.',
  Beginner: 'Iniciante',
  'Best streak: {count}': 'Melhor sequência: {count}',
  Capo: 'Capotraste',
  'Capo · from song': 'Capotraste · da música',
  'Capo: chord shapes match the names': 'Capotraste: digitação segue o nome',
  'Changes only the chord you tapped — the others keep their shape':
    'Muda só o acorde em que você tocou. Os outros mantêm a digitação',
  'Choose file…|chord shapes': 'Escolher arquivo…',
  'Chord flashcards': 'Flashcards de acordes',
  'Chord name below the diagram': 'Nome do acorde abaixo do diagrama',
  'Chord notation': 'Notação das cifras',
  'Chords over lyrics': 'Acordes acima da letra',
  'This chord cannot be heard right now.': 'Não dá para ouvir este acorde agora.',
  "Couldn't read: {text}": 'Não deu para ler: {text}',
  'Custom colours for the root, bass, and chord-tone dots in every chord diagram — Chords tab, song preview, used-chords panel, and exported PDF. Each has a separate light- and dark-theme value.':
    'Cores próprias para a fundamental, o baixo e as outras notas em todos os diagramas: aba Acordes, música, acordes usados e PDF. Cada uma tem uma cor para o tema claro e outra para o escuro.',
  'Delete custom diagram': 'Excluir este diagrama',
  'Each chord is one line in this form. Positions use x for muted, 0 for open, or a fret number. Optional D marks the default voicing.':
    'Cada acorde é uma linha neste formato. As posições usam x para abafada, 0 para solta ou o número da casa. Um D opcional marca a digitação padrão.',
  Expert: 'Especialista',
  'Extend to 13': 'Estender até a 13ª',
  'Extend to 9': 'Estender até a 9ª',
  Flashcards: 'Flashcards',
  'Format help': 'Ajuda sobre o formato',
  Genre: 'Gênero',
  'Go back to gripping the open song’s capo instead of this fixed one':
    'Voltar a usar o capotraste da música aberta em vez deste',
  Guitar: 'Violão / guitarra',
  'Hide shapes that need a finger laid across the neck': 'Ocultar as digitações com pestana',
  'How chord names are displayed throughout the app. Stored ChordPro files and exports always use Western (A–G) notation so song sheets stay portable.':
    'Como os acordes aparecem em todo o app. Os arquivos ChordPro e as exportações usam sempre a notação A–G, para que as músicas possam ser lidas em qualquer lugar.',
  'How many chord shapes to show in the grid': 'Quantas digitações mostrar na grade',
  'Instrument — guitar, ukulele, mandolin, banjo, or piano diagrams':
    'Instrumento: diagramas para violão, ukulele, bandolim, banjo ou piano',
  'Key/Capo': 'Tom/capo',
  'Limit the list to one stretch of the neck': 'Limitar a lista a uma região do braço',
  'Long-press a selected note to mark it as the bass.': 'Segure uma nota escolhida para marcá-la como baixo.',
  'Monochrome chords': 'Acordes em preto',
  Mood: 'Clima',
  'My tuning': 'Minha afinação',
  'new chord grid': 'nova grade de acordes',
  'Next chord': 'Próximo acorde',
  'Next|flashcards': 'Próximo',
  'No chord shapes match the current filters.': 'Nenhuma digitação combina com os filtros.',
  'No custom tunings yet.': 'Nenhuma afinação própria ainda.',
  'No shapes saved for this chord yet.': 'Nenhuma digitação salva para este acorde ainda.',
  'No song could be read from that page. It may need JavaScript to display its content, block automated access, or simply not be a chord page.':
    'Não foi possível ler nenhuma música nessa página. Talvez ela precise de JavaScript, bloqueie acessos automáticos ou não tenha cifras.',
  'No song selected or no chords found.': 'Nenhuma música escolhida ou nenhum acorde encontrado.',
  'No valid chord definitions found in the selected file.':
    'Nenhum acorde válido encontrado no arquivo escolhido.',
  "Not available here: this transposition belongs to the band's copy of the song, not to the song itself — applying it would push one person's choice onto everyone in the band.":
    'Não é possível aqui: esta transposição é da cópia da banda, não da música. Aplicar imporia a escolha de uma pessoa a toda a banda.',
  'Not available here: this transposition belongs to the setlist entry, not to the song itself. Set it back to 0 with the middle transpose button, leave the setlist with the exit button next to the position display, then transpose the song and apply it.':
    'Não é possível aqui: esta transposição é da setlist, não da música. Coloque em 0 com o botão do meio, saia da setlist com o botão ao lado da posição, depois transponha a música e aplique.',
  'Off (default): the chord name sits above the diagram. On: the name sits below it, so stacked diagrams in a column line up evenly — the open/muted (o/x) markers at the top no longer leave uneven space between the name and the fretboard.':
    'Desativado (padrão): o nome do acorde fica acima do diagrama. Ativado: fica abaixo, e os diagramas de uma coluna ficam alinhados. As marcas de corda solta ou abafada (o/x) não afastam mais o nome do braço.',
  'Off (default): with a capo, chord diagrams are re-gripped to concert pitch, so a [G] with capo 3 shows an E shape. On: a chord keeps the shape its name implies — a [G] stays a G shape — with the capo drawn as a line, matching the chord name above the lyric.':
    'Desativado (padrão): com capotraste, os diagramas mostram o acorde que soa. Um [G] com capotraste na casa 3 aparece como E. Ativado: o acorde mantém a digitação do nome, um [G] continua G, e o capotraste aparece como uma linha, igual à cifra acima da letra.',
  "Pick the notes you're playing; the matching chord names appear below.":
    'Escolha as notas que você toca. Os acordes possíveis aparecem abaixo.',
  'Progression copied to a new song.': 'Progressão copiada para uma nova música.',
  'Remove favourite': 'Remover dos favoritos',
  'Sets the capo (currently {number}) to 0. The chords name what is heard already.':
    'Coloca o capotraste (agora {number}) em 0. Os acordes já mostram o que se ouve.',
  'Show only the shapes you created yourself': 'Mostrar só as digitações que você criou',
  'Show the chord flashcards trainer on the Chords tab.': 'Mostra os flashcards na aba Acordes.',
  'Show the chord progression builder on the Chords tab.': 'Mostra as progressões na aba Acordes.',
  'Show the status-bar tuner button that opens the chromatic / instrument tuner.':
    'Mostra na barra de status o botão do afinador, cromático ou por instrumento.',
  'Size of the chord-diagram boxes.': 'O tamanho dos diagramas de acordes.',
  'Slash bass — optional bass note below the slash (e.g. G/B)': 'Baixo depois da barra, opcional (ex.: G/B)',
  'Streak {count}': 'Sequência: {count}',
  'Substitutions are chords you can play in place of the selected one without breaking the harmony — its relative major/minor, parallel key, tritone or secondary dominant, or a richer voicing (6ths, 7ths, 9ths). Use them to add colour and variety, or to give a familiar progression a fresh sound. Each suggestion is labelled with the harmonic reason; tap one to see its diagram.':
    'Substituições são acordes que você pode tocar no lugar do escolhido sem quebrar a harmonia: o relativo maior ou menor, o tom paralelo, a substituição de trítono ou a dominante secundária, ou uma versão mais rica (6ª, 7ª, 9ª). Elas dão cor e renovam uma progressão conhecida. Cada sugestão traz a razão harmônica. Toque em uma para ver o diagrama.',
  'Tap a fret to place a note; top row toggles open/mute.':
    'Toque em uma casa para colocar uma nota. A linha de cima alterna entre solta e abafada.',
  "Tap the fretboard to place the notes you're holding; the matching chord names appear below.":
    'Toque no braço onde estão seus dedos. Os acordes possíveis aparecem abaixo.',
  'Tap|chord progression': 'Tap',
  'Text size of the chord names above the lyrics.': 'O tamanho dos acordes acima da letra.',
  'The song is transposed — this diagram applies to the current key. Each key keeps its own diagrams.':
    'A música está transposta: este diagrama vale para o tom atual. Cada tom tem seus próprios diagramas.',
  "These are the chords that naturally belong to the selected key — the diatonic triads (or seventh chords) built on each step of the scale. Most songs in a key draw from this set, so it's a reliable palette for writing a progression or finding a chord that fits. Tap any chord to see its diagram; use the Major/Minor and Triads/7ths toggles to refine the set.":
    'Estes são os acordes que pertencem ao tom escolhido: as tríades (ou acordes com sétima) de cada grau da escala. A maioria das músicas usa esses acordes, por isso são uma escolha segura para escrever uma progressão ou achar um acorde que encaixe. Toque em um acorde para ver o diagrama. Alterne entre Maior/Menor e Tríades/Sétimas.',
  "This chord name isn't recognised — shape editor unavailable.":
    'Este nome de acorde não é reconhecido, por isso não dá para editar a digitação.',
  "This diagram couldn't be saved. Please try again.":
    'Não foi possível salvar este diagrama. Tente de novo.',
  'Type chords, e.g. Am F C G': 'Digite acordes, ex.: Am F C G',
  'What is this?': 'O que é isso?',
  'Wrap in chord grid': 'Colocar em uma grade de acordes',
} satisfies Translations
