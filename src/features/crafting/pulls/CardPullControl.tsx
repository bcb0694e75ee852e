import { useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { CardPull, CardPullInfo, EntityCard } from '@/api/records/cards';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { send } from '@/core/screens/send';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { CardMintedDisplay } from '@/features/crafting/reveal/CardMintedDisplay';
import { cardBox } from '@/features/crafting/reveal/cardBox';
import { noSoonerThan } from '@/features/crafting/reveal/noSoonerThan';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { DarkColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CardPullControlProps {
  info: CardPullInfo;
  /** Key the control by it. */
  pull: CardPull;
  onCardPulled: () => void;
  style?: StyleProp<ViewStyle>;
}

const SuspenseMs = 1400;
const CycleMs = 300;
const ArtCount = 5;
/** The art is dark in every theme: the light one's secondary colour would be lost on it. */
const onArt = { color: DarkColors.TextSecondary };
const panel = { width: CardWidth - 32, height: 140 };

async function reveal({ id }: CardPull) {
  const { CardPullCount } = ActivityStore;
  const answer = await send(noSoonerThan(SuspenseMs, Api.Collecting.PullCard({ cardPullId: id })));
  // A count that the live channel has told meanwhile is the better one.
  if (answer && ActivityStore.CardPullCount === CardPullCount)
    ActivityStore.SetCardPullCount(Math.max(0, CardPullCount - 1));
  return answer?.card;
}

/** All are mounted and one is seen: a picture that was only asked for at its turn would come too late. */
function Art({ sources, turn, size }: { sources: string[]; turn: number; size: typeof panel }) {
  const shown = sources.slice(0, ArtCount);
  return shown.map((source, index) => (
    <KivoImage
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and may name a picture twice.
      key={index}
      source={source}
      {...size}
      style={[styles.art, index !== turn % shown.length && styles.unseen]}
    />
  ));
}

/** A pull, face down. Pressed, it runs through card art until its card has come, and then shows that. */
export function CardPullControl({ info, pull, onCardPulled, style }: CardPullControlProps) {
  const { itemBackground } = useContext(ThemeContext);
  const [isGenerating, setGenerating] = useState(false);
  const [turn, setTurn] = useState(0);
  const [card, setCard] = useState<EntityCard>();

  useEffect(() => {
    if (!isGenerating) return;
    const tick = () => {
      setTurn((held) => held + 1);
      HapticFeedbackTools.LightImpact();
    };
    tick();
    const timer = setInterval(tick, CycleMs);
    return () => clearInterval(timer);
  }, [isGenerating]);

  const handlePress = async () => {
    setGenerating(true);
    const pulled = await reveal(pull);
    setGenerating(false);
    setCard(pulled);
    if (pulled) onCardPulled();
  };

  return (
    <View style={style}>
      {card ? (
        <CardMintedDisplay card={card} />
      ) : (
        <KivoTouchable testID="card-pull" onPress={handlePress} style={[styles.tile, itemBackground]}>
          <Art sources={info.backgroundSources} turn={turn} size={{ width: CardWidth, height: CardHeight }} />
          <View style={styles.panel}>
            <View style={styles.traitArt}>
              <Art sources={info.traitSources} turn={turn} size={panel} />
            </View>
            {/* A browser draws a bare icon under the art. */}
            <View>
              <Icon name="question" size={64} fill={onArt.color} />
            </View>
          </View>
          <KivoText type="heading4" bold style={onArt}>
            {pull.sportLabel}
          </KivoText>
        </KivoTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { ...cardBox, gap: 20 },
  art: { position: 'absolute' },
  unseen: { opacity: 0 },
  panel: {
    ...panel,
    ...StyleConstants.BottomShadow3,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  traitArt: { ...StyleSheet.absoluteFill, borderRadius: 14, overflow: 'hidden' },
});
