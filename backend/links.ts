import Hashids from 'hashids';
import {
  DefaultLinkSalt,
  LinkIdLength,
  type RoutingTypes,
  RoutingTypesToValue,
  SportTypeToValue,
} from '../src/constants/LinkIds';
import { SportTypes } from '../src/constants/SharedConstants';

const ids = new Hashids(process.env.EXPO_PUBLIC_LINK_SALT ?? DefaultLinkSalt, LinkIdLength);
const webDomains = process.env.EXPO_PUBLIC_WEB_DOMAINS?.split(',') ?? [];

/** Where `npm start` serves the app. */
export const localSite = 'http://localhost:8081';

/** The path that opens the thing in the app. What the section stands for depends on the kind. */
export function pathTo(
  type: RoutingTypes,
  id: number,
  sport: SportTypes = SportTypes.General,
  section = 0,
): string {
  return `/${ids.encode(RoutingTypesToValue[type], SportTypeToValue[sport] ?? 0, section, id)}`;
}

/** The address that sharing the thing gives. */
export const linkTo: typeof pathTo = (...thing) => localSite + pathTo(...thing);

/** The path of an address, if it leads into the app. That runs on this machine, on whichever port was free. */
export function ownPathOf(address: string): string | undefined {
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]+)(\/[^?#]+)/.exec(address) ?? [];
  if (!/^(localhost|127\.0\.0\.1)(:\d+)?$/.test(host) && !webDomains.includes(host)) return undefined;
  const [, first] = path.split('/');
  const isLink = first === 'u' || first === 'p' || (ids.isValidId(first) && ids.decode(first).length === 4);
  return isLink ? path : undefined;
}
