/*
 * Draws one round of a bracket as a scrolling column that fades in. groupsOf splits the entries
 * into groups with an upper and perhaps a lower matchup, and each group shares one connector
 * towards the next round. The first round has no lines coming in; the last has none going out and
 * may end with the champion.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { StandingsBracketEntry, StandingsBracketRecord } from '@/api/records/standings';
import { useNativeDriver } from '@/ui/AnimationTools';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { championOf, groupsOf, type Round } from './rounds';
import { StandingsBracketConnector } from './StandingsBracketConnector';
import { StandingsBracketMatchup } from './StandingsBracketMatchup';

interface StandingsBracketRoundProps {
  bracket: StandingsBracketRecord;
  round: Round;
  isFirst: boolean;
  isLast: boolean;
}

export const StandingsBracketRound = observer(function StandingsBracketRound({
  bracket,
  round,
  isFirst,
  isLast,
}: StandingsBracketRoundProps) {
  // Kept in state so that a redraw goes on with the same value instead of starting from 0.
  const [opacity] = useState(() => new Animated.Value(0));
  // opacity stays the same object, so the fade belongs to the mount: another round given to the
  // mounted component does not replay it.
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver });
    fade.start();
    // Ends a fade still running if the round unmounts within the 300 ms.
    return () => fade.stop();
  }, [opacity]);

  const { groups, isSingle } = groupsOf(round.entries);
  const champion = isLast && championOf(round.entries);
  // Looked up by round and then by the entry's position. If either is missing, the matchup has no
  // heading and no space is kept for one.
  const titleOf = ({ position }: StandingsBracketEntry) => {
    const title = bracket.regionTitles?.[round.round]?.[position];
    return title ? <KivoTextHeader style={styles.title}>{title}</KivoTextHeader> : null;
  };
  // Needs no key of its own: each matchup has a fixed place in its group, and the group is keyed
  // by its upper entry.
  const matchupOf = (entry: StandingsBracketEntry) => (
    <StandingsBracketMatchup entry={entry} sport={bracket.sport} hasStub={!isFirst} />
  );
  // Both matchups share the column to the left of the connector, which stretches to their joint
  // height and so grows when a series is opened.
  return (
    <Animated.View style={[styles.fill, { opacity }]}>
      <ScreenScrollView contentContainerStyle={styles.content}>
        {groups.map(([upper, lower]) => (
          <View key={upper.id}>
            {titleOf(upper)}
            <View style={styles.group}>
              <View style={styles.fill}>
                {matchupOf(upper)}
                {lower && (
                  <View style={styles.lower}>
                    {titleOf(lower)}
                    {matchupOf(lower)}
                  </View>
                )}
              </View>
              {!isLast && <StandingsBracketConnector upper={upper} lower={lower} isSingle={isSingle} />}
            </View>
          </View>
        ))}
        {champion && (
          <View style={styles.champion}>
            <Icon name="trophy" size={28} fill={ThemeStore.Colors.Primary} />
            <KivoText type="header" color="primary" bold style={styles.crown}>
              Champion
            </KivoText>
            <TeamImage team={champion} size={80} />
            <KivoText type="bigBody" bold style={styles.name}>
              {champion.displayName || champion.name}
            </KivoText>
          </View>
        )}
      </ScreenScrollView>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 48, gap: 24 },
  title: { marginBottom: 8 },
  group: { flexDirection: 'row' },
  lower: { marginTop: 8 },
  champion: { alignItems: 'center' },
  crown: { marginTop: 8, marginBottom: 12 },
  name: { marginTop: 6 },
});
