/*
 * Gives the walk a backend whose behaviour it can change midway. `become` turns a mood into a
 * switch on the running backend, or replaces that backend by a new one.
 */
import type { DevSwitch } from '../../backend/dev/DevSwitches';
import type { Backend } from '../../backend/startBackend';
import type { Gateway } from '../support/openGateway';

const moods = {
  well: null,
  restarted: null,
  slow: { on: '*', delayMs: 1500 },
  refusing: { on: '*', refuse: { statusCode: 503, message: 'Refused by the walk' } },
  'cut off': { on: '*', drop: 'request', cut: true },
  'losing its answers': { on: '*', drop: 'reply' },
  terse: { on: '*', leaveOut: 0 },
} satisfies Record<string, DevSwitch | null>;

type Mood = keyof typeof moods;

/** One backend after another behind the same addresses. Sign-ins outlast a restart, and nothing else does. */
export class MoodyBackend {
  /**
   * A restart puts another backend here, so one kept from before is closed.
   */
  current: Backend;
  mood: Mood = 'well';
  private readonly startAnew: () => Promise<Backend>;

  private constructor(first: Backend, startAnew: () => Promise<Backend>) {
    this.current = first;
    this.startAnew = startAnew;
  }

  static async start(gateway: Gateway, sessionsFile: string) {
    const startAnew = () => gateway.startBackend({ sessionsFile });
    return new MoodyBackend(await startAnew(), startAnew);
  }

  /** Each number makes it leave out other fields while it is terse. */
  async become(mood: Mood, number = 0) {
    if (mood === 'restarted') {
      // Closed first, since the next one takes over the same addresses.
      await this.current.close();
      this.current = await this.startAnew();
    }
    const devSwitch = moods[mood];
    // Moods replace each other and do not add up.
    this.current.switches.reset();
    if (devSwitch)
      this.current.switches.set(mood === 'terse' ? { ...devSwitch, leaveOut: number } : devSwitch);
    // `restarted` has no switch, so it ends as `well`.
    this.mood = devSwitch ? mood : 'well';
  }
}
