/*
 * Draws one contest card for each of the day's drafts. It fetches nothing itself: the contests
 * come in through info, and a counter per contest in ProductStore decides when a card is mounted
 * anew.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentConfig } from '@/api/records/home';
import { PlayerRatingContestTypes } from '@/constants/SharedConstants';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { ProductStore } from '@/core/stores/ProductStore';
import { SectionGap } from '@/shared/contentDisplay/sectionStyles';
import { PlayerRatingContest } from '@/shared/contests/PlayerRatingContest';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface HomeDraftControlProps extends Pick<SocketProps, 'navigation'> {
  info: NonNullable<ContentConfig['dailyDraftInfo']>;
  style?: StyleProp<ViewStyle>;
}

/** The day's drafts. A card loads anew when its lineup was saved or cleared, wherever that was. */
export const HomeDraftControl = observer(function HomeDraftControl({
  info,
  navigation,
  style,
}: HomeDraftControlProps) {
  // The nonce is part of the key, so a new one makes React drop the card and mount another.
  // Contest 7 starts as "7_default" and becomes "7_1" with a nonce of 1; a nonce of 0 would count
  // too, as ?? replaces only null and undefined. Without contests the view stays empty. One
  // boundary holds all the cards, so an error in one takes its neighbours along but stops there.
  return (
    <View style={style}>
      <ErrorBoundary>
        {info.contests?.map(({ id, source }) => (
          <PlayerRatingContest
            key={`${id}_${ProductStore.sportRatingContestNonces[id] ?? 'default'}`}
            contestId={id}
            source={source}
            navigation={navigation}
            contestType={PlayerRatingContestTypes.Sport}
            isHomeModule
            style={styles.card}
          />
        ))}
      </ErrorBoundary>
    </View>
  );
});

/**
 * The minimum height keeps a card from shrinking below 156 when it has little to show.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 156,
    marginTop: SectionGap,
    paddingTop: 0,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
});
