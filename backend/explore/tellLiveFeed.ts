import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import { SocketTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { World } from '../World';

type Pushes = SocketPushes<'LiveFeed'>;

/** To those who follow this sport, and those who follow all. */
export function tellLiveFeed<Event extends keyof Pushes>(
  { live }: World,
  sport: string,
  event: Event,
  data: Pushes[Event],
): void {
  for (const topic of [sport, SportTypes.All]) live.send(SocketTypes.LiveFeed, { topic }, event, data);
}
