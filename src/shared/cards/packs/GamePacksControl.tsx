import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { CardPack, GamePacksInfo } from '@/api/records/cards';
import type { GameKey } from '@/api/records/games';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PackCarousel } from './PackCarousel';

interface GamePacksControlProps extends GameKey {
  header?: string;
  style?: StyleProp<ViewStyle>;
}

/** The packs of one game, and how many are left. It is an extra of its page: without an answer it draws nothing. */
@FetchEnabled
@observer
export class GamePacksControl extends ScreenComponent<GamePacksControlProps> {
  @observableRef private accessor info: GamePacksInfo | null = null;

  Fetch = { Default: () => Api.Collecting.GetGamePacksInfo(this.props) };

  HandleFetch: FetchHandlers<GamePacksControl> = {
    Default: ({ info }) => {
      this.info = info;
    },
  };

  private readonly open = async ({ packIdentifer, sport, season, entityId }: CardPack): Promise<void> => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    const pack = { packIdentifer, sport, season, entityId };
    await ModalStore.Modals.PackPurchase({ ...pack, gameId: this.props.gameId, source: 'reservation' });
    void this.Request();
  };

  override render() {
    const { header, style } = this.props;
    const { packs, packsRemaining, remainingDisplay, description } = this.info ?? {};
    if (!packs?.length) return null;
    return (
      <View testID="game-packs" style={[styles.box, style]}>
        {header ? <KivoTextHeader style={styles.header}>{header}</KivoTextHeader> : null}
        <PackCarousel packs={packs} scaleFactor={0.75} onPress={this.open} />
        <View style={styles.remaining}>
          <RotatingText text={packsRemaining} type="heading1" bold />
          <KivoText type="label" color="secondary">
            {remainingDisplay}
          </KivoText>
          {description ? (
            <KivoText type="fine" color="secondary" centered numberOfLines={null} style={styles.description}>
              {description}
            </KivoText>
          ) : null}
        </View>
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  box: { paddingVertical: ScreenPadding, gap: 8 },
  header: { marginHorizontal: ScreenPadding },
  remaining: { alignItems: 'center', paddingHorizontal: ScreenPadding },
  description: { marginTop: 8, maxWidth: 300 },
});
