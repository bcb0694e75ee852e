import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { KivoText } from '@/ui/text/KivoText';
import { HeadWidth, PlayerBoxScoreSwitcherSelectorItem } from './PlayerBoxScoreSwitcherSelectorItem';
import { SwitcherStrip } from './SwitcherStrip';

interface PlayerBoxScoreSwitcherSelectorProps {
  ref?: Ref<SwitcherStrip<PlayerBoxScoreInfo>>;
  playerBoxScoreInfos?: readonly PlayerBoxScoreInfo[];
  selectedPlayerBoxScoreId?: Id | null;
  onChange?: (playerBoxScoreId: Id) => void;
  navigation: { goBack(): void };
  selectorWidth?: number;
  /** The players are its leaders, each with his score. */
  isTournament?: boolean;
  hasBackButton?: boolean;
  hasOptionsButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A strip of players' heads, each for one performance. */
export function PlayerBoxScoreSwitcherSelector(props: PlayerBoxScoreSwitcherSelectorProps) {
  const { playerBoxScoreInfos = [], selectedPlayerBoxScoreId: playerBoxScoreId, isTournament } = props;
  const { selectorWidth = HeadWidth, hasBackButton = true, hasOptionsButton = true } = props;
  const openMenu = () =>
    playerBoxScoreId && ClientContentService.OpenPlayerBoxScoreMenu({ playerBoxScoreId });
  return (
    <SwitcherStrip
      ref={props.ref}
      items={playerBoxScoreInfos}
      keyOf={(info) => info.playerBoxScoreId}
      selectedKey={playerBoxScoreId}
      onChange={(info) => props.onChange?.(info.playerBoxScoreId)}
      renderItem={(info, entry) => (
        <PlayerBoxScoreSwitcherSelectorItem
          {...entry}
          info={info}
          isTournament={isTournament}
          additionalContentWidth={selectorWidth - HeadWidth}
        />
      )}
      itemWidth={selectorWidth}
      height={48}
      initialLead={2}
      renderAheadOffset={500}
      placeholder={
        isTournament && (
          <View style={styles.placeholder}>
            <KivoText bold>Tournament</KivoText>
          </View>
        )
      }
      onBack={hasBackButton ? () => props.navigation.goBack() : null}
      onOptions={hasOptionsButton ? () => void openMenu() : null}
      style={props.style}
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
