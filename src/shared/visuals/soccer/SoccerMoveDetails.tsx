/*
 * Joins possession figures, contributor faces and the build-up pitch of one move, tied together by
 * a single selected player id. A press on a face sets the id, which swaps the figures and heading
 * to that player's and narrows the touches passed to the pitch. The faces read their list from the
 * play itself, so they all stay on show. The selection lives as long as the component is mounted,
 * so a parent showing another play has to give it a new key.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { touchesOf } from './buildUpDrawing';
import { PlayBuildUpDisplay, type PlayBuildUpDisplayProps } from './PlayBuildUpDisplay';
import { SoccerPossessionContributors } from './SoccerPossessionContributors';
import { SoccerPossessionStats } from './SoccerPossessionStats';

interface SoccerMoveDetailsProps extends PlayBuildUpDisplayProps {
  wrapContributors: boolean;
  /** Stands beside the figures. */
  shot?: ReactNode;
}

/** A move on its play's page. A press on a face leaves that player's figures and touches alone in view. */
export const SoccerMoveDetails = observer(function SoccerMoveDetails(props: SoccerMoveDetailsProps) {
  const { wrapContributors, shot, ...drawing } = props;
  const { play, additionalInfo } = drawing;
  const [selectedContributorId, select] = useState<Id>();
  // Pressing the selected face again clears the choice: 1, then 1 gives none; 1, then 2 gives 2.
  const handleContributorSelect = (playerId: Id) => select((id) => (id === playerId ? undefined : playerId));

  const { buildUp, possessionStats } = additionalInfo;
  const selectedContributor = possessionStats?.contributors?.find(
    ({ playerId }) => playerId === selectedContributorId,
  );
  // The empty object lets this run with nobody selected; the heading then joins whichever parts
  // exist.
  const { firstName, lastName, jersey } = selectedContributor?.player ?? {};
  // A shallow copy replaces the touches and leaves the play's own record untouched.
  const filteredAdditionalInfo =
    buildUp && selectedContributorId !== undefined
      ? { ...additionalInfo, buildUp: touchesOf(buildUp, selectedContributorId) }
      : additionalInfo;
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.possession}>
          <SoccerPossessionStats
            play={play}
            showTitle
            stats={selectedContributor?.playerPossessionStats}
            headerLabel={[firstName, lastName, jersey].filter(Boolean).join(' ')}
          />
          <SoccerPossessionContributors
            play={play}
            onContributorPress={handleContributorSelect}
            selectedContributorId={selectedContributorId}
            wrap={wrapContributors}
          />
        </View>
        {shot}
      </View>
      <PlayBuildUpDisplay
        {...drawing}
        additionalInfo={filteredAdditionalInfo}
        style={[styles.pitch, drawing.style]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  possession: { flex: 1 },
  pitch: { marginTop: 4 },
});
