/*
 * Holds the texts of the help and policy pages and derives from the help topics the links that
 * clients are given. Adding a help page is enough to add its link, as the links are mapped from
 * the same keys.
 */
import { mapValues } from 'es-toolkit';

/**
 * A key is both the topic in the page's path and the name of its link, so renaming one changes the
 * two together. The texts are put into HTML as they are, so a character such as < would be read as
 * markup.
 */
export const helpPages: Record<string, { title: string; text: string }> = {
  comments: {
    title: 'Comments',
    text: 'Talk about any play, game or post. Mention people with @, and be kind.',
  },
  discord: {
    title: 'Community',
    text: "This page stands for Kivo's chat and its pages on other networks.",
  },
  karmaUnlockables: {
    title: 'Karma',
    text: 'Upvotes and won polls earn karma, and karma unlocks more of Kivo.',
  },
  leaderboards: {
    title: 'Leaderboards',
    text: 'See who has earned the most in a game, on a day or in a season.',
  },
  polls: {
    title: 'Polls',
    text:
      'Pick an answer before the poll locks. Some let you wager karma on it. ' +
      'A spread is how much the favorite has to win by: with "Herons by 5.5" they need 6 points more. ' +
      'Pick the other team, and it may even lose, as long as it stays closer than that.',
  },
  kivoRankings: {
    title: 'Rankings',
    text: 'Each play has a value. Players and teams are ranked by their average rating.',
  },
  virtualCurrency: { title: 'Zib', text: 'Zib buys packs, cards and entries to contests.' },
};

/**
 * These pages have the same shape as the help pages, but helpUrls does not list them.
 */
export const policies: typeof helpPages = {
  'terms-of-use': {
    title: 'Terms of use',
    text: 'This backend is for development. Its games and people are made up.',
  },
  'privacy-policy': {
    title: 'Privacy policy',
    text: 'What you enter stays on this machine, until the backend stops.',
  },
};

/**
 * Host and port are fixed here, so the links work as long as the backend listens there and the
 * client runs on the same machine.
 */
export const helpUrlOf = (topic: string) => `http://localhost:9088/help/${topic}`;

/** Clients keep these and ask again when the version changes. */
export const helpUrls = {
  version: 3,
  urls: mapValues(helpPages, (_, topic) => helpUrlOf(topic)),
};
