import { EditorView } from '@codemirror/view'

/** The look of the text. Its colours tell chords and directives apart on light and on dark ground. */
export const textTheme = EditorView.theme({
  '&': { height: '100%', color: 'var(--color-text)' },
  '&.cm-focused': { outline: 'none' },
  '.cm-scroller': {
    font: 'var(--type-code)',
    fontSize: 'calc(0.8125rem * var(--font-scale))',
    lineHeight: '1.5',
    overflowY: 'auto',
    overscrollBehavior: 'contain',
  },
  '.cm-content': {
    padding: 'var(--space-small) 0 40vh',
    caretColor: 'var(--color-text)',
  },
  '.cm-line': { padding: '0 var(--space-medium)' },
  '.song-remark': { color: 'light-dark(#3f7320, #8bc34a)', fontStyle: 'italic' },
  '.song-section': { color: 'light-dark(#6a1b9a, #ce93d8)', fontWeight: '500' },
  '.song-directive': { color: 'light-dark(#0d47a1, #90caf9)', fontWeight: '500' },
  '.song-value': { color: 'light-dark(#1565c0, #64b5f6)' },
  '.song-bracket': { color: 'var(--color-text-secondary)' },
  '.song-chord': { color: 'light-dark(#c43e00, #ffab40)', fontWeight: '600' },
  '.song-unknown': { textDecoration: 'underline wavy light-dark(#c62828, #ef9a9a)' },
  '.song-drag-label, .song-drop-caret': {
    position: 'fixed',
    top: '0',
    left: '0',
    zIndex: 'var(--layer-drag)',
    pointerEvents: 'none',
  },
  '.song-drag-label': {
    padding: 'var(--space-tiny) var(--space-small)',
    borderRadius: 'var(--radius-control)',
    background: 'var(--color-popover)',
    boxShadow: 'var(--elevation-popover)',
    font: 'var(--type-small)',
    opacity: '0.9',
  },
  '.song-drop-caret': { width: '2px', background: 'var(--color-accent)' },
  '.song-selection': { backgroundColor: 'var(--color-accent-container)' },
})
