/*
 * Lists earlier games between two teams, each as a date beside a score that can be pressed to open
 * that game. The order is that of the array passed in; nothing is sorted or filtered here.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import { MomentTools } from '@/core/tools/MomentTools';
import { sideBySide } from '@/features/game/stats/gameWidgets';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface PreviousMeetingsProps {
  games?: readonly GameRecord[];
  style?: StyleProp<ViewStyle>;
}

export const PreviousMeetings = observer(function PreviousMeetings({ games, style }: PreviousMeetingsProps) {
  // Missing and empty lists both remove the whole section, header and border included.
  if (!games?.length) return null;
  return (
    <View style={[styles.list, ThemeStore.Borders.Gray0, style]}>
      <KivoTextHeader>Previous meetings</KivoTextHeader>
      {games.map((game) => (
        <View key={game.id} style={sideBySide}>
          <KivoText style={styles.date}>{MomentTools.GetDisplayDate(game.dateTime)}</KivoText>
          <PlayScoreDisplay game={game} type="default" size={20} canNavigate />
        </View>
      ))}
    </View>
  );
});

/**
 * The least width of the date makes the scores start at the same place in each row, as long as no
 * date is wider.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  date: { minWidth: 104 },
});
