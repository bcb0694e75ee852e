/*
 * Picks the drawing that suits a play's sport and type, or none. An error boundary surrounds the
 * choice, so an error thrown while rendering a picture stays inside it. Baseball and UFC rounds
 * are tested before the display's `showExpandedDisplay` flag and so do not depend on it; soccer
 * and hockey do.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MMAPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { AppConfig } from '@/core/AppConfig';
import type { PlayModel } from '@/models/sports/PlayModel';
import { BaseballPitchesList } from '@/shared/visuals/baseball/BaseballPitchesList';
import { BaseballStrikezoneDisplay } from '@/shared/visuals/baseball/BaseballStrikezoneDisplay';
import { UFCPlayDisplay } from '@/shared/visuals/fight/UFCPlayDisplay';
import { HockeyPlayContextDisplay } from '@/shared/visuals/hockey/HockeyPlayContextDisplay';
import { SoccerPlayContextDisplay } from '@/shared/visuals/soccer/SoccerPlayContextDisplay';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';

interface PlayExpandedDisplayProps {
  play: PlayModel;
  /** For an at-bat; the other sports keep their own distance. */
  style?: StyleProp<ViewStyle>;
}

/** The sport's picture under the texts of a play's card. If it cannot be drawn, the card goes without. */
export function PlayExpandedDisplay(props: PlayExpandedDisplayProps) {
  return (
    <ErrorBoundary>
      <Picture {...props} />
    </ErrorBoundary>
  );
}

const Picture = observer(function Picture({ play, style }: PlayExpandedDisplayProps) {
  const { sport } = play;
  // Goes by the sport alone, so any baseball play that gets here is drawn as an at-bat, whatever
  // its type.
  if (SportTransform[sport] === SportTypes.Baseball) return <AtBat play={play} style={style} />;
  if (sport === SportTypes.UFC && play.type === MMAPlayTypes.Round) return <UFCPlayDisplay play={play} />;
  if (!play.display.showExpandedDisplay) return null;
  if (sport === SportTypes.Soccer) return <SoccerMove play={play} />;
  if (sport !== SportTypes.NHL) return null;
  return (
    <View style={styles.below}>
      <HockeyPlayContextDisplay play={play} />
    </View>
  );
});

const AtBat = observer(function AtBat({ play, style }: PlayExpandedDisplayProps) {
  const { pitches } = play.mlbInfo;
  const { hasPitchTracking, strikezone, hotColdZoneMap, batSide } = play.additionalInfo ?? {};
  // Only an explicit false means untracked. A missing value, or no `additionalInfo` at all, counts
  // as tracked.
  const isTracked = hasPitchTracking !== false;
  // Without tracking there is only the list, which would be empty here. A tracked at-bat without
  // pitches is still drawn, as it has the strike zone beside the list.
  if (!isTracked && pitches.length === 0) return null;
  return (
    <View style={[styles.atBat, style]}>
      <BaseballPitchesList
        play={play}
        pitchesToShow={isTracked ? 5 : 10}
        wrap={!isTracked}
        style={styles.share}
      />
      {isTracked && (
        <BaseballStrikezoneDisplay
          pitches={pitches}
          strikezone={strikezone}
          hotColdZoneMap={hotColdZoneMap}
          batSide={batSide}
          style={[styles.share, { height: AppConfig.IsWeb ? 240 : 200 }]}
        />
      )}
    </View>
  );
});

/**
 * A component of its own because it keeps state: `Picture` returns early for other sports, so a
 * hook after those returns would not run on each render.
 */
function SoccerMove({ play }: { play: PlayModel }) {
  // Stays 0 until the first layout. The field is therefore rendered once with no width, and again
  // when `onLayout` reports the real one.
  const [viewWidth, setViewWidth] = useState(0);
  return (
    <View style={styles.below} onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width)}>
      <SoccerPlayContextDisplay
        play={play}
        viewWidth={viewWidth}
        fieldHorizontalMargin={0}
        playDiameter={14}
        playItemFontType="ultraFine"
        isExpanded
      />
    </View>
  );
}

/**
 * With `share` on both, the pitch list and the strike zone split the row evenly. An untracked
 * at-bat has the list alone, which then takes the full width, wraps and shows up to 10 pitches
 * instead of 5.
 */
const styles = StyleSheet.create({
  below: { marginTop: 4 },
  atBat: { flexDirection: 'row', alignItems: 'flex-start' },
  share: { flex: 1 },
});
