/*
 * Lets the mouse carry the selected text of a CodeMirror view to another offset, which is handed
 * to a callback; the document is not changed here. A press on the selection is claimed, and the
 * window is then listened to until the button is released or the window loses focus. Moving far
 * enough turns the press into a drag with a preview, while a release before that is replayed as a
 * click. The last such click is kept between presses, so that a quick second one selects a word.
 */
import { EditorSelection, type Extension } from '@codemirror/state'
import { EditorView } from '@codemirror/view'

/** In pixels; what moves less is a click. */
const dragDistance = 4
const clickPause = 300
const clickDistance = 100
const longestLabel = 28

const distance = (a: MouseEvent, b: MouseEvent) => Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)

/**
 * The mouse takes selected words to another place. The presses that do so never reach the text, so the clicks among
 * them are told apart here as well.
 */
export function dragOfSelection(moveSelection: (target: number) => void): Extension {
  let lastClick: { readonly event: MouseEvent; readonly count: number } | undefined

  const isPointerInSelection = (event: MouseEvent, view: EditorView) => {
    const { from, to } = view.state.selection.main
    const offset = view.posAtCoords({ x: event.clientX, y: event.clientY })
    // The end is exclusive, and an empty selection contains nothing: with 3 to 7 selected, offset
    // 6 can be grabbed and offset 7 cannot.
    return offset !== null && from <= offset && offset < to
  }

  const click = (event: MouseEvent, view: EditorView) => {
    const goesOn =
      lastClick &&
      event.timeStamp - lastClick.event.timeStamp < clickPause &&
      distance(event, lastClick.event) < clickDistance
    const count = goesOn ? lastClick!.count + 1 : 1
    lastClick = { event, count }
    // With false, the nearest position is returned instead of null, so a click beside the text
    // still places the caret.
    const offset = view.posAtCoords({ x: event.clientX, y: event.clientY }, false)
    const word = count > 1 ? view.state.wordAt(offset) : null
    view.dispatch({ selection: word ?? EditorSelection.cursor(offset) })
    view.focus()
  }

  const mousedown = (down: MouseEvent, view: EditorView): boolean => {
    const hasModifier = down.shiftKey || down.ctrlKey || down.altKey || down.metaKey
    const isSecondClick =
      lastClick !== undefined &&
      down.timeStamp - lastClick.event.timeStamp < clickPause &&
      distance(down, lastClick.event) < clickDistance
    // A first click collapses the selection, so the second is no longer inside it and has to be
    // claimed by time and distance. Returning false leaves the press to CodeMirror.
    if (down.buttons !== 1 || (!isSecondClick && (hasModifier || !isPointerInSelection(down, view)))) {
      lastClick = undefined
      return false
    }

    const listening = new AbortController()
    const { signal } = listening
    let preview: ReturnType<typeof showPreview> | undefined
    const end = () => {
      listening.abort()
      preview?.remove()
    }
    const move = (event: MouseEvent) => {
      // Once there is a preview, coming back close to the start does not turn the drag into a
      // click again.
      if (!preview && distance(event, down) <= dragDistance) return
      preview ??= showPreview(view)
      preview.moveTo(event)
    }
    const drop = (event: MouseEvent) => {
      end()
      // end() removes the preview's elements but leaves the variable set, so it still tells a drag
      // from a click.
      if (!preview) return click(down, view)
      lastClick = undefined
      const target = view.dom.contains(event.target as Node)
        ? view.posAtCoords({ x: event.clientX, y: event.clientY })
        : null
      if (target !== null) moveSelection(target)
    }
    addEventListener('mousemove', move, { signal })
    addEventListener('mouseup', drop, { signal })
    addEventListener('blur', end, { signal })
    return true
  }

  return EditorView.domEventHandlers({
    mousedown,
    mousemove: (event, view) => {
      const isGrabbable = event.buttons === 0 && isPointerInSelection(event, view)
      view.contentDOM.style.cursor = isGrabbable ? 'grab' : ''
      return false
    },
    // The browser would drag a copy of its own.
    dragstart: () => true,
  })
}

/** A caret where the words would fall, and the words beside the pointer. */
function showPreview(view: EditorView) {
  const words = view.state.sliceDoc(view.state.selection.main.from, view.state.selection.main.to)
  const text = words.replaceAll('\n', ' ').trim()
  const label = document.createElement('div')
  label.className = 'song-drag-label'
  // A text of 40 characters is cut to its first 27 and the ellipsis, which makes 28.
  label.textContent = text.length > longestLabel ? `${text.slice(0, longestLabel - 1)}…` : text
  const caret = document.createElement('div')
  caret.className = 'song-drop-caret'
  view.dom.append(label, caret)
  view.contentDOM.style.cursor = 'grabbing'
  return {
    moveTo: ({ clientX: x, clientY: y }: MouseEvent) => {
      label.style.translate = `${x + 14}px ${y + 14}px`
      const offset = view.posAtCoords({ x, y })
      const place = offset === null ? null : view.coordsAtPos(offset)
      caret.hidden = !place
      if (!place) return
      caret.style.translate = `${place.left}px ${place.top}px`
      caret.style.height = `${place.bottom - place.top}px`
    },
    remove: () => {
      label.remove()
      caret.remove()
      view.contentDOM.style.cursor = ''
    },
  }
}
