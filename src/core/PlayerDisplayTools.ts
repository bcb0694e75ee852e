/*
 * Turns a player's record into a name or an age to display, with 'Player' or null where there is
 * nothing to show.
 */
import dayjs from 'dayjs';

/** Some players go by one name; it is then their last. */
interface NamedPlayer {
  firstName?: string | null;
  lastName: string;
}

export class PlayerDisplayTools {
  static GetDisplayName(player: NamedPlayer | null | undefined): string {
    if (!player) return 'Player';
    return player.firstName?.trim() ? `${player.firstName} ${player.lastName}` : player.lastName;
  }

  /** A. Doe */
  static GetShortName(player: NamedPlayer | null | undefined): string {
    if (!player) return 'Player';
    const firstName = player.firstName?.trim();
    return firstName ? `${firstName.charAt(0)}. ${player.lastName}` : player.lastName;
  }

  static GetAgeInYears(birthDate: string | null | undefined): number | null {
    // Day.js takes undefined for the present moment but null for an invalid date, so a missing
    // birth date gives null and not the age 0.
    const born = dayjs(birthDate ?? null);
    return born.isValid() ? dayjs().diff(born, 'years') : null;
  }
}
