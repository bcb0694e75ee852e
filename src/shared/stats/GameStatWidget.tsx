import { observer } from 'mobx-react';
import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import type { GameRecord } from '@/api/records/content';
import { MomentTools } from '@/core/tools/MomentTools';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GameStatWidgetProps {
  header?: string;
  secondaryHeader?: string;
  headerStyle?: StyleProp<TextStyle>;
  game?: GameRecord;
  showScoreDisplay?: boolean;
  /** Score and date stand at the two ends of one row. */
  isCondensed?: boolean;
  /** Brings the widths of the borders; their colour is the frame's. */
  style?: StyleProp<ViewStyle>;
  /** The frame's view, to take a picture of. */
  ref?: Ref<ViewInstance>;
  children?: ReactNode;
}

/** The titled frame around a game's charts and figures. */
export const GameStatWidget = observer(function GameStatWidget(props: GameStatWidgetProps) {
  const { header, secondaryHeader, headerStyle, game, showScoreDisplay, isCondensed, style, ref } = props;
  return (
    <View ref={ref} collapsable={false} style={[styles.frame, ThemeStore.Borders.Gray0, style]}>
      <View style={StyleConstants.Row}>
        {header ? (
          <KivoText color="secondary" bold numberOfLines={2} style={[styles.header, headerStyle]}>
            {header}
            {secondaryHeader ? (
              <KivoText color="secondary" normal numberOfLines={null}>
                {StyleConstants.BulletSpaced + secondaryHeader}
              </KivoText>
            ) : null}
          </KivoText>
        ) : null}
        {showScoreDisplay && game && (
          <View style={isCondensed ? styles.spreadScore : styles.centredScore}>
            <PlayScoreDisplay game={game} type="label" size={18} />
            <KivoText type="timestamp" bold>
              {MomentTools.GetDisplayDate(game.dateTime)}
            </KivoText>
          </View>
        )}
      </View>
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flexShrink: 0 },
  header: { flexShrink: 1, marginBottom: 8 },
  spreadScore: { ...StyleConstants.Row, flex: 1, justifyContent: 'space-between', marginBottom: 8 },
  centredScore: { position: 'absolute', left: 0, right: 0, alignItems: 'center', paddingBottom: 8 },
});
