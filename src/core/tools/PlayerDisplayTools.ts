/*
 * Turns a player record into texts for display, with "Player" when no name is left, and a birth
 * date into completed years at `TimeStore.Present`.
 */
import dayjs from 'dayjs';
import { TimeStore } from '@/core/stores/TimeStore';

/** Some players go by one name; it is then their last. */
interface NamedPlayer {
  firstName?: string | null;
  lastName?: string | null;
}

export class PlayerDisplayTools {
  static GetDisplayName(player: NamedPlayer | null | undefined): string {
    return [player?.firstName, player?.lastName].filter((name) => name?.trim()).join(' ') || 'Player';
  }

  /** A. Doe */
  static GetShortName(player: NamedPlayer | null | undefined): string {
    const initial = player?.firstName?.trim().charAt(0);
    return PlayerDisplayTools.GetDisplayName({
      firstName: initial && `${initial}.`,
      lastName: player?.lastName,
    });
  }

  static GetAgeInYears(birthDate: string | null | undefined): number | null {
    // `dayjs(undefined)` is the current time and would give age 0; null is invalid and leads to
    // null.
    const born = dayjs(birthDate ?? null);
    return born.isValid() ? dayjs(TimeStore.Present).diff(born, 'years') : null;
  }
}
