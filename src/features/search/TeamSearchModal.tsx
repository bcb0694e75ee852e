/*
 * Sets up the search sheet for teams, where choosing a row is what gives the answer. A choice
 * either opens the team's pass, leaving the modal unconfirmed, or confirms with the team and its
 * id.
 */
import { pick } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import type { SearchParams, Suggestion } from '@/ui/inputs/searches';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { type EntitySearchProps, opensPass } from './entitySearch';
import { SearchSheet } from './SearchSheet';
import { TeamSuggestion } from './TeamSuggestion';

/**
 * Feeds both the props type and `extraParams`, so the two cannot drift apart.
 */
const filters = ['gameId', 'pollId', 'searchType', 'season'] as const;

interface TeamSearchModalProps
  extends ModalProps<{ teamId: Id; team: Suggestion<'team'> }>,
    EntitySearchProps,
    Pick<SearchParams<'team'>, (typeof filters)[number]> {}

/** Picks one of a sport's teams. */
export function TeamSearchModal(props: TeamSearchModalProps) {
  const { sport, ignoredKeys, onConfirm, onClose } = props;
  const choose = (team: Suggestion<'team'>) => {
    if (!opensPass(props, ActivityEntities.Team, team.id)) onConfirm({ teamId: team.id, team });
  };
  // The confirm button closes without a team, as nothing is collected here. The heading uses the
  // sport's own word for its teams where there is one.
  return (
    <SearchSheet
      type="team"
      sport={sport}
      subject={SportTypeDisplay[sport]?.pluralTeamDisplay ?? 'teams'}
      autoFocus
      suggestionComponent={TeamSuggestion}
      suggestionParams={pick(props, ['showFollowButton', 'skinId'])}
      extraParams={pick(props, filters)}
      ignoredKeys={ignoredKeys}
      onSelect={choose}
      onDone={() => onClose()}
    />
  );
}
