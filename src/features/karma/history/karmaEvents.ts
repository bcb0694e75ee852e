/*
 * Turns karma events into what the history shows: typed list rows, a sentence for each event, and
 * menu options for its sources. The functions are pure and share no state; historyRows shapes the
 * list, while describeEvent and sourceOptionsOf serve a single row.
 */
import type { KarmaEventRecord, KarmaStats } from '@/api/records/achievements';
import type { Id } from '@/api/records/common';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { KarmaInteractionTypes, KarmaTypes } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { withHeaders } from '@/ui/lists/feed/rowGroups';

/**
 * The type tells which other field is present, so a renderer can check it and then read stats,
 * label or item.
 */
export type HistoryRow = { id: Id } & (
  | { type: 'Stats'; stats: KarmaStats }
  | { type: typeof FeedItemTypes.Timing; label: string }
  | { type: 'Karma'; item: KarmaEventRecord }
);

/** The events under the names of their sports days, by which the figures above them are counted too. */
export function historyRows(events: readonly KarmaEventRecord[], stats?: KarmaStats | null): HistoryRow[] {
  const rows = withHeaders(events, {
    // The group is the display text of the Eastern day, and the same text becomes both the
    // header's id and its label.
    groupOf: ({ createdAt }) => MomentTools.GetDisplayDate(MomentTools.GetEasternDayForTimestamp(createdAt)),
    headerOf: (label): HistoryRow => ({ type: FeedItemTypes.Timing, id: label, label }),
    rowOf: (item): HistoryRow => ({ type: 'Karma', id: item.id, item }),
  });
  return stats ? [{ type: 'Stats', id: 'stats', stats }, ...rows] : rows;
}

/**
 * Only the Watch text depends on the number of entities.
 */
const interactionTexts = (isSeveral: boolean) => ({
  [KarmaInteractionTypes.Comment]: 'Left a comment',
  [KarmaInteractionTypes.React]: 'Reacted to a play or performance',
  [KarmaInteractionTypes.Share]: 'Shared something with friends',
  [KarmaInteractionTypes.Watch]: `Watched ${isSeveral ? 'some games' : 'a game'}`,
});

export function describeEvent({ type, interactionType, amount, additionalInfo }: KarmaEventRecord) {
  const entities = additionalInfo?.entities ?? [];
  const isSeveral = entities.length > 1;
  // An empty display counts as none, so the first entity's text is tried next.
  const display = additionalInfo?.display || entities[0]?.display;
  switch (type) {
    case KarmaTypes.Comment:
      return `Upvotes from ${isSeveral ? 'comments' : 'a comment'}`;
    case KarmaTypes.Host:
      return 'Hosted a game';
    // A display text wins. Without one, an amount of 10 with three entities reads "Gains from 3
    // polls".
    case KarmaTypes.Poll:
      return (
        display ||
        `${amount > 0 ? 'Gains from' : 'Losses from'} ${isSeveral ? `${entities.length} polls` : 'a poll'}`
      );
    case KarmaTypes.Interact:
      // A missing or unlisted interaction type falls back to the event's own display; the
      // entities' texts are not used here.
      return (interactionType && interactionTexts(isSeveral)[interactionType]) || additionalInfo?.display;
    case KarmaTypes.General:
      return display;
    default:
      return undefined;
  }
}

/** Without ids, so that the menu keys them by position: two polls may be of one game. */
export function sourceOptionsOf({ type, additionalInfo }: KarmaEventRecord) {
  // Labels count from 1, and an amount of 0 or none leaves the description null. The whole entity
  // is the value, since navigation takes it as its target.
  return (additionalInfo?.entities ?? []).map((entity, index) => ({
    label: `${type === KarmaTypes.Poll ? 'Poll' : 'Item'} ${index + 1}`,
    description: entity.amount ? `${entity.amount > 0 ? 'Gained' : 'Lost'} ${entity.amount}` : null,
    hasChevron: true,
    value: entity,
  }));
}
