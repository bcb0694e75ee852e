// The backend and the app in the browser, until Ctrl+C.
import { spawn } from 'node:child_process';

const children = [];
let stopping = false;

function stop(code = 0) {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
}

function launch(name, command, args) {
  const child = spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  child.on('exit', (code) => {
    if (!stopping) console.error(`\n${name} has stopped${code ? ` with code ${code}` : ''}.`);
    stop(code ?? 0);
  });
  children.push(child);
}

process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());

process.env.EXPO_NO_TELEMETRY ??= '1';
launch('The backend', 'npx', ['tsx', 'watch', '--clear-screen=false', 'backend/main.ts']);
launch('The app', 'npx', ['expo', 'start', '--web', '--port', '8081']);
