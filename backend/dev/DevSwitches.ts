import { Refusal } from '../server/Refusal';
import type { LeftOut } from './leaveOut';

/** Who asks. A switch that names one of these, with "*" as in `on`, leaves all others alone. */
export interface Asker {
  /** One sign-in. */
  deviceId?: string | null;
  /** One browser or page, signed in or not: a test gives each a name of its own. */
  userAgent?: string;
}

/**
 * Makes the backend misbehave on request. A switch says where and what:
 *
 *   { "on": "GET /home/*", "delayMs": 3000 }
 *   { "on": "POST /login", "refuse": { "statusCode": 400, "message": "Not today." }, "times": 1 }
 *   { "on": "*", "drop": "request", "userAgent": "*Firefox*" }
 *   { "on": "LIVE PredictionMarketOrder", "ackDelayMs": 2000 }
 *   { "on": "LIVE User", "omit": ["user"] }
 *   { "on": "GET /games/*", "leaveOut": "values" }
 *   { "on": "LIVE *", "cut": true, "refuse": { "statusCode": 503, "message": "Down" }, "forMs": 5000 }
 *
 * `on` is a method and a path, or LIVE and the type of a live connection. "*" stands for any text, alone
 * for every request and connection.
 */
export interface DevSwitch extends Asker {
  on: string;
  /** Waits before the answer; on a live connection before its first data. */
  delayMs?: number;
  /** A live connection that opens under it acknowledges that much later, with what held when it was asked. */
  ackDelayMs?: number;
  /** Answers with this error; a live connection is not let in, and the client goes on trying. */
  refuse?: { statusCode: number; message: string };
  /** Answers without any text, after doing what was asked. */
  empty?: boolean;
  /** Ends a request without an answer: "request" before anything is done, "reply" after. Either ends a handshake. */
  drop?: 'request' | 'reply';
  /** Cuts the open live connections, at once and once, as a lost network does. */
  cut?: boolean;
  /** Leaves these fields out of a live connection's first data. */
  omit?: string[];
  /**
   * Leaves out fields that the client's types call optional: all of them, or sends null in their place; only plain
   * values, so that every record is there, but bare; or a quarter, another one for each number.
   */
  leaveOut?: LeftOut;
  /** How often it works; without it, until it is reset. */
  times?: number;
  /** How long it works; without it, until it is reset. */
  forMs?: number;
}

interface ActiveSwitch extends DevSwitch {
  until: number;
}

export class DevSwitches {
  /** Called with a switch that cuts. */
  onCut: (devSwitch: DevSwitch) => void = () => {};
  private active: ActiveSwitch[] = [];

  set(devSwitch: DevSwitch): ActiveSwitch {
    if (typeof devSwitch?.on !== 'string') throw new Refusal(400, 'A switch needs "on": see GET /_dev');
    const until = devSwitch.forMs ? Date.now() + devSwitch.forMs : Number.POSITIVE_INFINITY;
    const added = { ...devSwitch, until };
    this.active.push(added);
    if (devSwitch.cut) this.onCut(devSwitch);
    return added;
  }

  get all(): readonly DevSwitch[] {
    return this.current.map(({ until, ...devSwitch }) => devSwitch);
  }

  /** All switches, or the one that `set` gave. */
  reset(only?: DevSwitch): void {
    this.active = only ? this.active.filter((each) => each !== only) : [];
  }

  /** What to do about "GET /user" or "LIVE Game": all that fits, later switches over earlier ones. */
  take(target: string, asker: Asker): Omit<DevSwitch, 'on'> {
    const fitting = this.current.filter((devSwitch) => fits(devSwitch, target, asker));
    for (const devSwitch of fitting) if (devSwitch.times !== undefined) devSwitch.times -= 1;
    return Object.assign({}, ...fitting);
  }

  private get current(): ActiveSwitch[] {
    this.active = this.active.filter(({ until, times }) => until > Date.now() && times !== 0);
    return this.active;
  }
}

export function fits({ on, deviceId, userAgent }: DevSwitch, target: string, asker: Asker): boolean {
  return (
    matches(on, target) &&
    matches(deviceId ?? '*', asker.deviceId ?? '') &&
    matches(userAgent ?? '*', asker.userAgent ?? '')
  );
}

export function matches(on: string, target: string): boolean {
  const pattern = on.replace(/[\\^$.|?+()[\]{}]/g, '\\$&').replaceAll('*', '.*');
  return new RegExp(`^${pattern}$`, 'i').test(target);
}
