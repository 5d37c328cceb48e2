/*
 * Takes the label of a recording, even an empty one, or else what follows the last slash or
 * backslash of its identifier.
 */
import type { MediaLink } from '../../song/model/mediaLink.ts'

export const audioName = ({ label, identifier }: MediaLink): string =>
  label ?? identifier.replace(/^.*[/\\]/, '')
