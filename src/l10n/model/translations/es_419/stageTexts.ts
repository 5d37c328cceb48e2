/*
 * Translates the texts for footswitch, MIDI and OSC mappings used to control the app from outside.
 */
import type { Translations } from '../../messages.ts'

/**
 * The empty-list hints walk through two controls in order, first +Agregar and then Aprender on the
 * new row. The first repeats the value of Add, so a new word there must reach the three hints as
 * well.
 */
export default {
  Add: 'Agregar',
  'Add target': 'Agregar destino',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Aún no hay acciones de pedal. Toca +Agregar y luego Aprender en la fila para captar una tecla.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Aún no hay asignaciones. Toca +Agregar y luego Aprender en la fila para captar un mensaje.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Aún no hay asignaciones. Toca +Agregar y luego Aprender en la fila para captar un mensaje OSC.',
  '— press Learn —': '— toca Aprender —',
  'No MIDI was found on this computer, or this browser does not know it.':
    'No hay MIDI en esta computadora, o este navegador no lo conoce.',
} satisfies Translations
