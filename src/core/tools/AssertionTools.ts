/*
 * Guards that hand a condition and a message to `invariant`. Most signatures carry `asserts`, so
 * after the call TypeScript treats the argument as the checked type; the two function checks and
 * `ArrayWithItems` leave the type as it was. Checks against a constant table all go through
 * `isMember`.
 */
import { NetworkTypes } from '@/constants/NetworkTypes';
import {
  ActivityEntities,
  KarmaInteractionTypes,
  KarmaLeaderboardTypes,
  KarmaTypes,
  MediaCategories,
  MediaTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { invariant } from './invariant';

/**
 * Looks among the values, not the keys, and converts nothing: the text '1' does not match the
 * number 1.
 */
const isMember = (table: object, value: unknown) => Object.values(table).includes(value);

/** Argument checks for programming errors, with fixed messages. */
export class AssertionTools {
  /**
   * Built once, when the class loads.
   */
  static readonly Sports: readonly SportTypes[] = Object.values(SportTypes);

  /** A compiled asynchronous function looks like any other, so none is refused for being synchronous. */
  static AsyncFunction(value: unknown, message = 'async function is required') {
    // An empty value gets this fixed message; the caller's own is used only for something that is
    // there but is no function.
    invariant(value, 'function is required');
    invariant(typeof value === 'function', message);
  }

  static Function(value: unknown, message = 'function is required') {
    invariant(typeof value === 'function', message);
  }

  static SportType(value: unknown): asserts value is SportTypes {
    invariant(isMember(SportTypes, value), 'valid sport is required');
  }

  /**
   * `name` opens the message: 'Users' gives "Users array is required". An empty array passes.
   */
  static Array(value: unknown, name = 'An'): asserts value is unknown[] {
    invariant(Array.isArray(value), `${name} array is required`);
  }

  /**
   * Tests the length alone, so null, undefined and an empty list all fail.
   */
  static ArrayWithItems(value: unknown, name = 'An') {
    invariant((value as ArrayLike<unknown> | null)?.length, `${name} array with items is required`);
  }

  /**
   * NaN and the infinities pass, being of type number.
   */
  static Number(value: unknown, name: string): asserts value is number {
    invariant(typeof value === 'number', `${name} number is required`);
  }

  /**
   * `typeof null` is 'object' too, hence the second test. Arrays pass, functions do not.
   */
  static Object(value: unknown, name: string): asserts value is object {
    invariant(typeof value === 'object' && value !== null, `${name} object is required`);
  }

  static MediaType(value: unknown): asserts value is MediaTypes {
    invariant(isMember(MediaTypes, value), 'valid media type is required');
  }

  static MediaCategory(value: unknown): asserts value is MediaCategories {
    invariant(isMember(MediaCategories, value), 'valid media category is required');
  }

  static KarmaType(value: unknown): asserts value is KarmaTypes {
    invariant(isMember(KarmaTypes, value), 'valid karma type is required');
  }

  static KarmaInteractionType(value: unknown): asserts value is KarmaInteractionTypes {
    invariant(isMember(KarmaInteractionTypes, value), 'valid karma interaction type is required');
  }

  static Network(value: unknown): asserts value is NetworkTypes {
    invariant(isMember(NetworkTypes, value), 'valid network is required');
  }

  static ActivityEntity(value: unknown): asserts value is ActivityEntities {
    invariant(isMember(ActivityEntities, value), 'valid activity entity is required');
  }

  static KarmaLeaderboardType(value: unknown): asserts value is KarmaLeaderboardTypes {
    invariant(isMember(KarmaLeaderboardTypes, value), 'valid karma leaderboard type is required');
  }
}
