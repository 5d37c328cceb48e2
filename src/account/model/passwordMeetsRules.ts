/** The server asks for the same. Letters with accents and blanks are no signs. */
export const passwordMeetsRules = (password: string): boolean =>
  password.length >= 6 && [/[a-z]/, /[A-Z]/, /[0-9]/, /[!-/:-@[-`{-~]/].every((kind) => kind.test(password))
