/*
 * Holds the fixed choices for notifications: the kinds of subject, the switches of each kind, and
 * the kinds of rule for a sport. A switch is one bit, and those that are on are kept as one number
 * for each `param`, so the values within a breakout must be different powers of two. Game and
 * performance options can share 1 and 4 because no breakout has both groups.
 */
import type { CustomNotificationOption, NotificationOptionGroup } from '../../src/api/records/notifications';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { tags } from '../tags/seedTags';

const { Team, Player, Game, Sport } = ActivityEntities;

export const breakouts = [
  { id: Team, label: 'Teams' },
  { id: Player, label: 'Players' },
  { id: Game, label: 'Games' },
  { id: Sport, label: 'General' },
];

export type Breakout = (typeof breakouts)[number]['id'];

const always = { param: 'always', label: 'Always', priority: 1 };
const whenClose = [always, { param: 'closeGames', label: 'Close games only', priority: 2 }];

const game: NotificationOptionGroup = {
  category: 'Game',
  params: whenClose,
  options: [
    { value: 1, label: 'Final score' },
    { value: 2, label: 'Lead changes' },
    { value: 4, label: 'Big plays', description: 'The few plays that everybody will talk about' },
  ],
};

/**
 * With `always` as its one param, this group offers no 8 or 16 under `closeGames`.
 */
const news: NotificationOptionGroup = {
  category: 'News',
  params: [always],
  options: [
    { value: 8, label: 'Injuries' },
    { value: 16, label: 'Trades and signings' },
  ],
};

const performance: NotificationOptionGroup = {
  category: 'Performance',
  params: whenClose,
  options: [
    { value: 1, label: 'Final stat line' },
    { value: 4, label: 'Big plays' },
    { value: 32, label: 'On fire', description: 'When they cannot miss' },
  ],
};

/**
 * The groups of a breakout share one number: a team's 1 | 16 = 17 is the final score from the
 * first group and trades from the second.
 */
export const optionGroups: Record<Breakout, NotificationOptionGroup[]> = {
  [Team]: [game, news],
  [Player]: [performance, news],
  [Game]: [game],
  [Sport]: [game, news],
};

/** What a new setting has on. */
export const firstBits: Partial<Record<Breakout, Record<string, number>>> = {
  [Team]: { always: 1 | 16, closeGames: 2 },
  [Player]: { always: 1 | 4 | 8 },
  [Game]: { always: 1 | 2 | 4 },
};

/**
 * Made anew at each call, because the tags depend on the sport. A threshold's `value` is the key
 * under which a rule sends its number.
 */
export const ruleTypesOf = (sport: SportTypes): CustomNotificationOption[] => [
  {
    type: 'play',
    label: 'Plays',
    thresholds: [
      {
        value: 'rating',
        defaultLabel: 'Any rating',
        label: 'Rated {value} or more',
        defaultValue: 6,
        min: 1,
        max: 10,
        increment: 0.5,
      },
      {
        value: 'period',
        defaultLabel: 'Any period',
        label: 'From the {ordinalValue} period on',
        min: 1,
        max: 4,
      },
    ],
    tags: tags
      .filter((tag) => tag.sport === sport)
      .map(({ id, hashTag }) => ({ id, hashTag: hashTag ?? '' })),
  },
  {
    type: 'closeGame',
    label: 'Close games',
    thresholds: [
      {
        value: 'margin',
        defaultLabel: 'Usual margin',
        label: 'Within {value} point',
        pluralLabel: 'Within {value} points',
        defaultValue: 5,
        min: 0,
        max: 15,
      },
    ],
  },
];
