import type { Backend } from '../../backend/startBackend';
import type { Stop } from '../tour/stops';
import type { Frame, NativeView } from './nativeViews';

/** The part of the package `ws` that is used. */
interface Socket {
  on(event: string, listen: (...details: unknown[]) => void): void;
  send(text: string): void;
  close(): void;
}

interface Outside {
  backend: Backend;
  stops: Stop[];
  layOut(
    root: NativeView,
    room: { width: number; height: number },
    tell: (view: NativeView, frame: Frame) => void,
  ): void;
  fetch: typeof fetch;
  WebSocket: new (url: string) => Socket;
}

/** What `environment.js` has put around the phone. It is not there yet while the phone is set up. */
export const outside = () => (globalThis as typeof globalThis & { outside: Outside }).outside;
