import { Accounts } from './accounts/Accounts';
import { Directory } from './directory/Directory';
import { Schedule } from './games/Schedule';
import { Pushes } from './server/Pushes';

type State<Instance> = new (world: World) => Instance;

/** Everything the backend knows, in memory. Only what nearly every domain reads has a name here. */
export class World {
  /** Another number gives other pairings and plays; teams, players and people stay. */
  readonly seed = 1;
  readonly live = new Pushes();
  readonly directory = new Directory();
  readonly accounts = new Accounts(this);
  readonly schedule = new Schedule(this.directory, this.seed);
  private readonly states = new Map<State<unknown>, unknown>();

  /** A domain's state, made when it is first asked for: `world.of(Comments)`. */
  of<Instance>(Class: State<Instance>): Instance {
    if (!this.states.has(Class)) this.states.set(Class, new Class(this));
    return this.states.get(Class) as Instance;
  }
}
