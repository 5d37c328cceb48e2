import LoaderCircle from 'lucide-react/icons/loader-circle'
import css from './Spinner.module.css'

/** Work that goes on. What it is stands in the text beside it. */
export function Spinner() {
  return <LoaderCircle className={css.spinner} />
}
