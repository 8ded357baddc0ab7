import { spawn } from 'node:child_process';

/**
 * Starts a program that is stopped together with this one. Ctrl+C reaches every program of a
 * terminal by itself, other stops only this one.
 */
export function startProgram(program, programArguments, options) {
  const child = spawn(program, programArguments, options);
  const stop = () => {
    child.kill('SIGINT');
    child.on('close', () => {
      const isLast = process.listenerCount('SIGTERM') === 0;
      if (isLast) process.exit(143);
    });
  };
  process.on('SIGTERM', stop);
  child.on('close', () => process.off('SIGTERM', stop));
  return child;
}

/** Runs a program to its end, and keeps what it says. */
export function runProgram(program, programArguments, options) {
  return new Promise((resolve) => {
    const output = [];
    const child = startProgram(program, programArguments, options);
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('error', (error) => resolve({ succeeded: false, output: String(error) }));
    child.on('close', (code) =>
      resolve({ succeeded: code === 0, output: Buffer.concat(output).toString() }),
    );
  });
}
