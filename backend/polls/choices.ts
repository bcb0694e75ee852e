/*
 * Turns teams, players and plain labels into the choices that a poll offers.
 */
import { MediaCategories } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import type { Choice } from './Poll';

export const teamChoice = (team: Team): Choice => ({
  id: team.id,
  label: team.shortName ?? team.key,
  imageCategory: MediaCategories.Team,
  imageKey: team.avatar ?? undefined,
  team,
});

export const playerChoice = (player: Player): Choice => ({
  id: player.id,
  label: player.displayName ?? player.lastName,
  player,
});

/**
 * Ids count from 1 and the weights repeat 2, 1, 3: at index 2, 5 % 3 is 2, plus 1.
 */
export const textChoices = (...labels: string[]): Choice[] =>
  labels.map((label, index) => ({ id: index + 1, label, weight: 1 + ((index * 2 + 1) % 3) }));
