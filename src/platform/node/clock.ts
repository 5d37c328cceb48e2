import { type Clock, everyWith, type Release } from '../clock.ts'

// A timer of JavaScript holds 31 bits: a longer one would fire at once.
const longestTimer = 2_147_483_647

export const nodeClock: Clock = {
  now: () => Date.now(),
  // The same for all processes of the machine.
  steady: () => Number(process.hrtime.bigint()) / 1e6,
  after,
  every: everyWith(after),
}

function after(delay: number, callback: () => void): Release {
  // Timers that are due run one after the other, with those that fall due meanwhile: two tasks that each make way for
  // others would hand the thread to and fro, and no socket would be heard.
  if (delay <= 0) {
    const turn = setImmediate(callback)
    return () => clearImmediate(turn)
  }
  let timer: ReturnType<typeof setTimeout>
  const wait = (left: number) => {
    const part = Math.min(left, longestTimer)
    timer = setTimeout(() => (left > part ? wait(left - part) : callback()), part)
  }
  wait(delay)
  return () => clearTimeout(timer)
}
