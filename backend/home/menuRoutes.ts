/*
 * Builds the links of the home menu once, when the module loads, and gives everyone the same
 * answer.
 */
import type { MenuLink, SocialLink } from '../../src/api/records/home';
import type { IconName } from '../../src/constants/IconName';
import type { Route } from '../server/Route';
import { helpPages, helpUrlOf } from '../users/seedHelp';

/**
 * Each key must exist in helpPages, because its title is read without a check and a missing page
 * would throw on loading.
 */
const topics: Record<string, IconName> = {
  karmaUnlockables: 'caretUp',
  kivoRankings: 'kivo',
  virtualCurrency: 'virtualCurrency',
  comments: 'comment',
};

const options = Object.entries(topics).map(([id, icon]) => ({
  id,
  icon,
  label: `About ${helpPages[id].title}`,
  value: { url: helpUrlOf(id) },
}));

const socials = ['discord', 'instagram', 'twitter', 'youtube', 'tiktok'].map((icon) => ({
  id: icon,
  icon,
  url: helpUrlOf('discord'),
}));

export function menuRoutes(route: Route): void {
  route('GET /homemenu', (): { options: MenuLink[]; socials: SocialLink[] } => ({ options, socials }));
}
