/** What lies on the song and wants the fingers for itself has `data-own-touch`: on stage they would turn its pages. */
export const answersByItself = ({ target }: Event): boolean =>
  (target as Element).closest('[data-own-touch]') !== null
