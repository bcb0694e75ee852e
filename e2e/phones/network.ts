/*
 * Takes the app's requests and sockets, as the native modules would, and passes them on to the
 * backend that `outside()` gives. `realAddress` translates each address first, and `begin` lists
 * it in `loadsUnderWay` until its load has ended. Socket events reach the app through
 * `DeviceEventEmitter`, marked with the socket's id.
 */
import { outside } from './outside';

const computer = process.env.EXPO_OS === 'android' ? 'http://10.0.2.2' : 'http://localhost';
const Origin = /^\w+:\/\/[^/]+/;

/** From the addresses at which a simulator finds the computer that it runs on. */
function realAddress(url: string) {
  const { apiUrl, mediaUrl } = outside().backend;
  const addresses: Record<string, string> = { [`${computer}:9088`]: apiUrl, [`${computer}:8090`]: mediaUrl };
  const origin = Origin.exec(url.replace(/^ws/, 'http'))?.[0] ?? '';
  if (!addresses[origin]) throw new Error(`This phone cannot reach ${url}`);
  return url.replace(Origin, addresses[origin]);
}

/** The addresses that the app waits for. */
export const loadsUnderWay = new Set<{ url: string }>();

function begin(url: string) {
  // The set tells loads apart by object, so two loads of one address are listed twice and end
  // separately. Ending one twice does no harm.
  const load = { url };
  loadsUnderWay.add(load);
  return () => void loadsUnderWay.delete(load);
}

const { SharedObject } = (
  globalThis as unknown as {
    expo: { SharedObject: new () => { emit(event: string): void } };
  }
).expo;

class NativeResponse extends SharedObject {
  reply!: Response;
  content!: ArrayBuffer;

  get status() {
    return this.reply.status;
  }

  get _rawHeaders() {
    return [...this.reply.headers];
  }

  async arrayBuffer() {
    return this.content;
  }

  async text() {
    return Buffer.from(this.content).toString();
  }
}

class NativeRequest extends SharedObject {
  private readonly response: NativeResponse;
  /**
   * It can only reject, so the race in `start` ends with the load or with the cancellation.
   */
  private readonly cancelled = Promise.withResolvers<never>();

  constructor(response: NativeResponse) {
    super();
    this.response = response;
  }

  async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
    const end = begin(url);
    const load = async () => {
      this.response.reply = await outside().fetch(realAddress(url), { method, headers, body });
      // The body is read in full before `start` resolves, so the response's getters and methods
      // can answer from memory.
      this.response.content = await this.response.reply.arrayBuffer();
    };
    try {
      await Promise.race([load(), this.cancelled.promise]);
    } finally {
      end();
      // From now on nothing cancels it any more.
      this.response.emit('readyForJSFinalization');
    }
  }

  cancel() {
    this.cancelled.reject(new Error('The request was cancelled'));
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };

const sockets = new Map<number, InstanceType<ReturnType<typeof outside>['WebSocket']>>();

export const WebSocketModule = {
  addListener() {},
  removeListeners() {},

  connect(url: string, _protocols: unknown, _options: object, id: number) {
    // Required only on connecting, so that loading this module does not load React Native too
    // early.
    const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
    const tell = (event: string, details?: object) =>
      DeviceEventEmitter.emit(`websocket${event}`, { id, ...details });
    const end = begin(url);
    const socket = new (outside().WebSocket)(realAddress(url));
    sockets.set(id, socket);
    socket.on('open', () => tell('Open'));
    socket.on('message', (data) => {
      const text = String(data);
      // A live connection has loaded with its first event (42) or its refusal (44).
      if (/^4[24]/.test(text)) end();
      tell('Message', { type: 'text', data: text });
    });
    socket.on('error', (error) => tell('Failed', { message: String(error) }));
    socket.on('close', (code) => {
      // Covers a socket that closes before either event; after one of them it changes nothing.
      end();
      tell('Closed', { code });
    });
  },

  send: (text: string, id: number) => sockets.get(id)?.send(text),
  close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
};
