/*
 * Feeds a team's data into the shared NameCell: logo and name, the record behind the name, then an
 * optional value and label as further caption parts. A press pushes the team's box score screen.
 * The team and its box score arrive separately, so the cell can be drawn from the team alone.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoValue } from '@/shared/stats/KivoValue';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { TeamImage } from '@/ui/images/TeamImage';
import { CaptionText } from './CaptionText';
import { NameCell } from './NameCell';
import { AvatarSize, Heights } from './table';

interface GameTeamBoxScoreDisplayProps {
  team?: TeamRecord | null;
  /** Without it the cell takes no presses. */
  teamBoxScore?: TeamBoxScoreModel;
  sport: SportTypes;
  /** Of the logo. */
  size?: number;
}

/** The head of the team's own row in its box score. */
export const GameTeamBoxScoreDisplay = observer(function GameTeamBoxScoreDisplay(
  props: GameTeamBoxScoreDisplayProps,
) {
  const { team, teamBoxScore, sport, size = AvatarSize } = props;
  // The empty object makes these fields undefined when there is no box score, so the record, value
  // and label are left out and NameCell counts 0 comments.
  const { commentCount, recordLabel, recordLabelColor, value, label, labelColor } = teamBoxScore ?? {};
  // The pass map goes into the nickname lookup, whose result comes first; the team's name follows,
  // then the word 'Team'. These steps fall through on null or undefined, so an empty name would be
  // shown as it is.
  const { passMap } = useContext(EntityContext);
  return (
    <NameCell
      avatar={<TeamImage team={team} size={size} />}
      name={EntityDisplayTools.GetTeamPassEntityNickname({ team, passMap }) ?? team?.name ?? 'Team'}
      suffix={
        recordLabel ? (
          <View style={styles.record}>
            <CaptionText color={recordLabelColor}>{recordLabel}</CaptionText>
          </View>
        ) : null
      }
      commentCount={commentCount}
      height={Heights.team}
      onPress={
        teamBoxScore && (() => Navigation.TeamBoxScore.Push({ teamBoxScoreId: teamBoxScore.id, sport }))
      }
    >
      {value ? <KivoValue value={value} type="label" /> : null}
      {label ? (
        <CaptionText color={labelColor} bold>
          {label}
        </CaptionText>
      ) : null}
    </NameCell>
  );
});

const styles = StyleSheet.create({
  record: { marginLeft: 3 },
});
