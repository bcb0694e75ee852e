/*
 * Turns the server's suggestions for a sport into one flat list of feed rows: players, then teams,
 * then tags, each group led by a heading. `section` builds a group and `search` supplies the
 * button that some headings carry.
 */
import type { Id } from '@/api/records/common';
import type { FollowExamples } from '@/api/records/users';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { type ActivityEntities, FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { FeedItem, FeedItemFields } from '@/ui/lists/feed/FeedItem';

type Header = FeedItemFields['ActivityHeader'];
/**
 * `section` fills in the two omitted fields, so the callers cannot give a row a kind that differs
 * from its heading.
 */
type Entity = Omit<FeedItemFields['FollowEntity'], 'entityType' | 'sport'>;

/** The players, teams and tags that the server suggests, each kind under its heading. */
export function exampleRows(examples: FollowExamples, sport: SportTypes, skinId?: Id | null): FeedItem[] {
  const { players, teams, tags, canSearchTeams } = examples;
  // A sport without a display entry still gets readable words: its button says "Search sport
  // players".
  const sportLabel = SportTypeDisplay[sport]?.label ?? 'sport';
  const teamsWord = SportTypeDisplay[sport]?.pluralTeamDisplay ?? 'teams';

  const search = (modal: 'PlayerSearch' | 'TeamSearch', subject: string): Partial<Header> => ({
    buttonIcon: 'search',
    buttonText: `Search ${sportLabel} ${subject}`,
    onPress: () => void ModalStore.Modals[modal]({ sport, skinId, showFollowButton: true }),
  });

  // A missing list counts as empty, and an empty group loses its heading too. Three players give
  // four rows, none gives no row, and three empty groups give an empty array.
  const section = (entityType: FollowTypes, header: Header, entities: Entity[] = []): FeedItem[] => {
    const rows = entities.map((entity): FeedItem => {
      // The kind is part of the id, so player 7 and team 7 do not clash. The sport can be left
      // out, as the rows of one call share it.
      return { type: 'FollowEntity', id: `${entityType}_${entity.entityId}`, entityType, sport, ...entity };
    });
    return rows.length > 0 ? [{ type: 'ActivityHeader', id: entityType, ...header }, ...rows] : [];
  };

  // Spreading a false or undefined `canSearchTeams` adds nothing, so the teams' heading then has
  // no button.
  return [
    ...section(
      FollowTypes.Player,
      { header: 'Players', ...search('PlayerSearch', 'players') },
      players?.map((player) => ({
        entityId: player.id,
        label: PlayerDisplayTools.GetDisplayName(player),
        avatar: player.avatar,
        backgroundColor: player.backgroundColor,
      })),
    ),
    ...section(
      FollowTypes.Team,
      { header: StringTools.Capitalize(teamsWord), ...(canSearchTeams && search('TeamSearch', teamsWord)) },
      teams?.map(({ id, name = '', avatar }) => ({ entityId: id, label: name, avatar })),
    ),
    ...section(
      FollowTypes.Tag,
      { header: 'Tags' },
      tags?.map((tag) => ({
        entityId: tag.id,
        label: tag.label ?? '',
        tag,
        detail: ActivityEntityDisplay[tag.type as ActivityEntities],
      })),
    ),
  ];
}
