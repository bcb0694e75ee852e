/*
 * Puts up to three views of one football play under each other: replay, snap and drive chart. It
 * decides only whether there is anything to show and how wide the chart's field may be; each
 * section takes its data from the same play and can drop out by itself.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DriveChart } from './DriveChart';
import { EndzoneWidth } from './FootballFieldLines';
import { FootballPlayAnimation } from './FootballPlayAnimation';
import { FootballPlayFormation } from './FootballPlayFormation';

interface FootballDriveDisplayProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

/** A football play's replay, its snap and its drive: as many of them as are known. */
export const FootballDriveDisplay = observer(function FootballDriveDisplay(props: FootballDriveDisplayProps) {
  const { play, style } = props;
  const { playsInDrive, playParticipation, telemetry } = play.expandedInfo ?? {};
  // What is left between the end zones: at a width of 390 they take 48, and the screen padding
  // goes off twice as well.
  const fieldWidth = WindowStore.Width - 2 * (StyleConstants.ScreenPadding + EndzoneWidth);
  // Telemetry alone does not open the display; it takes a drive or a list of players.
  if (fieldWidth <= 0 || !(playsInDrive?.length || playParticipation?.players?.length)) return null;
  return (
    <View style={[styles.display, style]}>
      <ErrorBoundary resetKey={telemetry}>
        <FootballPlayAnimation play={play} style={styles.section} />
      </ErrorBoundary>
      <ErrorBoundary resetKey={playParticipation}>
        <FootballPlayFormation play={play} style={styles.section} />
      </ErrorBoundary>
      <DriveChart play={play} fieldWidth={fieldWidth} />
    </View>
  );
});

const styles = StyleSheet.create({
  display: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 8 },
  section: { marginBottom: 8 },
});
