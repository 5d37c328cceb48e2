export { default as countedTexts } from './countedTexts.ts'
export { default as setlistTexts } from './setlistTexts.ts'
