// Each opens a modal and answers with what was chosen there: null for "no filter", undefined if it was left.
import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { CollectionFilter } from './CollectionFilter';
import { choicesOf, type Options } from './filterMenu';

type Answer = Promise<CollectionFilter | null | undefined>;

/**
 * Answers with the bare id, not with a filter, because the caller files it under the facet's own
 * name. The current choice is passed along as the menu's selected value.
 */
export async function askForOption(options: Options | undefined, currentId?: Id | null) {
  const result = await ModalStore.Modals.Menu<Id>(choicesOf(options, currentId));
  return result.confirmed ? result.value : undefined;
}

export async function askForPlayer(sport: SportTypes): Answer {
  const result = await ModalStore.Modals.PlayerSearch({ sport, includeNoOneOption: false });
  // Confirming without a player counts as leaving, so this question never answers null.
  if (!result.confirmed || !result.playerId) return undefined;
  const label = result.player?.displayName ?? '';
  return { entityType: ActivityEntities.Player, entityId: result.playerId, label };
}

export async function askForTeam(sport: SportTypes): Answer {
  const result = await ModalStore.Modals.TeamSearch({ sport });
  if (!result.confirmed || !result.teamId) return undefined;
  // The short name comes first; `||` also passes over an empty one.
  const label = result.team.shortName || result.team.name || '';
  return { entityType: ActivityEntities.Team, entityId: result.teamId, label };
}

export async function askForRatingBounds(current?: CollectionFilter | null): Answer {
  const result = await ModalStore.Modals.Range({
    header: 'Rating (range)',
    description: 'Select a range of rating range to filter cards by',
    defaultValues: current?.ratingBounds,
  });
  if (!result.confirmed) return undefined;
  const { rangeValues } = result;
  // Confirmed without a range, the falsy value is passed on, and null then means no filter. A
  // range of 80 and 95 is copied into a new array and labelled "80 - 95".
  return rangeValues && { ratingBounds: [...rangeValues], label: rangeValues.join(' - ') };
}

export async function askForTraits(sport: SportTypes): Answer {
  const result = await ModalStore.Modals.TagSearch({ sport, type: 'all' });
  if (!result.confirmed) return undefined;
  const { tags, tagIds } = result;
  // Tags without a name get an empty one, so that the list helper is given text for each.
  const label = StringTools.GetCommaSeparatedList(tags.map(({ name = '' }) => ({ name })));
  // Confirming with no tags selected is a real answer: null, which takes the trait filter off.
  return tagIds.length > 0 ? { tagIds, label } : null;
}
