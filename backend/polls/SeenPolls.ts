import { PerAccount } from '../accounts/PerAccount';

/** The sports whose general polls each person has looked at. */
export class SeenPolls {
  readonly sports = new PerAccount(() => new Set<string>());
}
