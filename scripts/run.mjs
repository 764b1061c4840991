import { spawn } from 'node:child_process'

/** Runs a program to its end. What it says is shown only if it fails. */
export const run = (program, words, options) =>
  new Promise((resolve, reject) => {
    const child = spawn(program, words, options)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('error', reject)
    child.on('close', code => (code === 0 ? resolve() : reject(new Error(`${program} ${words.join(' ')}\n${output}`))))
  })

export const isRunning = ({ exitCode, signalCode }) => exitCode === null && signalCode === null
