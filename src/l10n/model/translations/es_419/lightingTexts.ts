/*
 * Gives Spanish wording for the lighting editor, chiefly the hints shown while a list is still
 * empty.
 */
import type { Translations } from '../../messages.ts'

/**
 * The steps hint quotes «Agregar paso», the value of its own entry, so change both together. The
 * closing «uno» or «una» follows the noun: «foco» is masculine, «escena» and «secuencia» feminine.
 */
export default {
  'Add a fixture first — scenes set channel values on the fixtures in your rig.':
    'Agrega primero un foco: las escenas ponen valores a los canales de tus focos.',
  'Add a fixture, scene, or chase from the sidebar to start editing.':
    'Agrega un foco, una escena o una secuencia en la barra lateral para empezar.',
  'Add step': 'Agregar paso',
  'No chases yet — tap + to add one.': 'Aún no hay secuencias: toca + para agregar una.',
  'No fixtures yet — tap + to add one.': 'Aún no hay focos: toca + para agregar uno.',
  'No scenes yet — tap + to add one.': 'Aún no hay escenas: toca + para agregar una.',
  'No steps yet — tap "Add step" to begin.': 'Aún no hay pasos: toca «Agregar paso» para empezar.',
} satisfies Translations
