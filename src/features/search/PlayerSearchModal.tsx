/*
 * Sets up the search sheet for players and turns its result into the modal's answer. For a single
 * choice, a chosen row either opens that player's pass or confirms with the player; for several,
 * the confirm button hands over the collected list.
 */
import { pick } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { PlayerSuggestion } from '@/shared/people/PlayerSuggestion';
import type { SearchParams, Suggestion } from '@/ui/inputs/searches';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { type EntitySearchProps, opensPass } from './entitySearch';
import { SearchSheet } from './SearchSheet';

/**
 * These props are copied into `extraParams`, and the props type is derived from the same list, so
 * a name added here becomes both.
 */
const filters = ['position', 'teamId', 'gameId', 'pollId', 'gameIds', 'searchType', 'season'] as const;

type Player = Suggestion<'player'>;

interface PlayerSearchModalProps
  extends ModalProps<{ playerId?: Id; player?: Player; players?: readonly Player[] }>,
    EntitySearchProps,
    Pick<SearchParams<'player'>, (typeof filters)[number] | 'includeClearOption'> {
  message?: string | null;
  /** Answers with `players`, in place of `playerId` and `player`. */
  isMultiSelect?: boolean;
  /** On, unless it is false. */
  includeNoOneOption?: boolean | null;
}

/** Picks one of a sport's players, or several. */
export function PlayerSearchModal(props: PlayerSearchModalProps) {
  const { isMultiSelect, includeNoOneOption, includeClearOption, onConfirm, onClose } = props;
  // If the pass was opened, the modal is not confirmed.
  const choose = (player: Player) => {
    if (!opensPass(props, ActivityEntities.Player, player.id)) onConfirm({ playerId: player.id, player });
  };
  // In single choice `onDone` has no player to report and just closes; in multiple choice
  // `onSelect` is left undefined.
  return (
    <SearchSheet
      {...pick(props, ['sport', 'message', 'ignoredKeys'])}
      type="player"
      subject="players"
      autoFocus
      suggestionComponent={PlayerSuggestion}
      suggestionParams={pick(props, ['showFollowButton', 'skinId'])}
      extraParams={{
        ...pick(props, filters),
        includeNoOneOption: includeNoOneOption !== false,
        includeClearOption,
      }}
      onSelect={isMultiSelect ? undefined : choose}
      onDone={(players) => (isMultiSelect ? onConfirm({ players }) : onClose())}
    />
  );
}
