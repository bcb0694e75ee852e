// The backend and the app in the browser, until Ctrl+C.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';

const address = 'http://localhost:8081';
const children = [];
let isStopping = false;

const isTaken = (port) =>
  new Promise((resolve) => {
    const socket = connect(port, 'localhost', () => {
      socket.destroy();
      resolve(true);
    });
    socket.on('error', () => resolve(false));
  });

function stop(code = 0) {
  if (isStopping) return;
  isStopping = true;
  process.exitCode = code;
  for (const child of children) child.kill();
}

// One line for each feature as it is compiled would push the addresses and accounts out of sight.
const isNews = (line) => !line.startsWith('Web Bundled ');

/** Without a shell between, and out of the terminal's reach: each program is told to stop once, by us. */
function launch(name, program, ...args) {
  const child = spawn(process.execPath, [`node_modules/${program}`, ...args], {
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: process.platform !== 'win32',
  });
  createInterface({ input: child.stdout }).on('line', (line) => isNews(line) && console.log(line));
  child.on('exit', () => {
    if (!isStopping) console.error(`\n${name} has stopped.`);
    stop(1);
  });
  children.push(child);
}

/**
 * The app is compiled when it is first asked for: asked here, the browser does not open on a blank page.
 * Answers with the app's script.
 */
async function compileApp() {
  while (!isStopping) {
    try {
      const page = await fetch(address, { headers: { accept: 'text/html' } });
      const [, script] = /<script src="([^"]+)"/.exec(await page.text());
      return await (await fetch(new URL(script, address))).text();
    } catch {
      await wait(300);
    }
  }
}

/** So is each feature, whose address stands in the app's script: asked here, none keeps its first visitor waiting. */
async function compileFeatures(app) {
  for (const path of new Set(app.match(/\/src\/[^"\s]+\.bundle\?[^"\s]+/g))) {
    if (isStopping) return;
    const answer = await fetch(new URL(path, address));
    await answer.arrayBuffer();
  }
}

for (const port of [8081, 9088, 8090]) {
  if (await isTaken(port)) {
    console.error(`Port ${port} is in use. Is "npm start" running already?`);
    process.exit(1);
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop());
// Whoever started this may be ended without passing it on, as npm is by some editors.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(), 1000).unref();
process.env.EXPO_NO_TELEMETRY ??= '1';
// Else Expo fetches a debugger for phones from the Internet, and goes on with that when it has ended.
process.env.EXPO_UNSTABLE_HEADLESS ??= '1';
console.log('Starting the backend and compiling the app. The first time, this takes half a minute…');
launch('The backend', 'tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'backend/main.ts');
launch('The app', 'expo/bin/cli', 'start', '--port', '8081');
const app = await compileApp();

if (!isStopping) {
  console.log(`
The app is ready:
  iOS      ${address}
  Android  ${address}/?as=android
  Web      ${address}/?as=web
Ctrl+C stops it and the backend.
`);
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform] ?? 'xdg-open';
  // Where there is no browser to open, the addresses above will do.
  if (process.stdout.isTTY) {
    const browser = spawn(opener, [address], { stdio: 'ignore', detached: true });
    browser.on('error', () => {}).unref();
  }
}

// Whatever does not compile says so to who opens it.
if (app) compileFeatures(app).catch(() => {});
