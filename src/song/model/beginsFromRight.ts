const beginning =
  /^\P{L}*[\p{Script=Hebrew}\p{Script=Arabic}\p{Script=Syriac}\p{Script=Thaana}\p{Script=Nko}]/u

/** Whether a line is read from right to left: its first letter tells. */
export const beginsFromRight = (text: string): boolean => beginning.test(text)
