export { default as countedTexts } from './countedTexts.ts'
