/*
 * Shows packs in two carousels of different scale, one pack still waiting for its art, and a burst
 * of emojis on demand. The packs are built once from a short table and shared by these samples.
 * Each carousel ties its scroll view to its packs through one animated value, while the burst is
 * switched by a flag in the page's state.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { CardPack } from '@/api/records/cards';
import { SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { CelebratoryFloatingEmojis } from '@/shared/cards/CelebratoryFloatingEmojis';
import { clientPackKey } from '@/shared/cards/packs/clientPackKey';
import { DynamicPackDisplay } from '@/shared/cards/packs/DynamicPackDisplay';
import { PackDisplay } from '@/shared/cards/packs/PackDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DynamicCardScrollView } from '@/ui/lists/DynamicCardScrollView';

/**
 * The league goes into the picture's path and the detail label alone: `nba` and `general` give
 * `assets/packs/nba-general.png` and `NBA 2025`. `sport` is the same for all six, so it does not
 * tell them apart; the kind does.
 */
const packs = [
  ['nba', 'general', 'General Pack'],
  ['nfl', 'starter', 'Starter Pack'],
  ['nhl', 'game', 'Game Pack'],
  ['mlb', 'player', 'Maximilian Featherstonehaugh'],
  ['epl', 'team', 'Team Pack'],
  ['pga', 'premium', 'Premium Pack'],
].map(
  ([league, kind, displayLabel]): CardPack => ({
    packIdentifer: kind,
    sport: SportTypes.NBA,
    season: 2025,
    packBackgroundSource: `assets/packs/${league}-${kind}.png`,
    packLoadingSource: 'assets/packs/loading.png',
    displayLabel,
    detailLabel: `${league.toUpperCase()} 2025`,
    headerLabel: '5 PLAY CARDS',
  }),
);

const namePack = ({ displayLabel }: CardPack) => ToastStore.Info({ message: displayLabel });

function Carousel({ scaleFactor }: { scaleFactor?: number }) {
  // The function form creates the value on the first render and keeps it, where a plain `new`
  // would build one each time. No setter is needed, as the value changes in place. Each carousel
  // has its own, so they scroll apart.
  const [offset] = useState(() => new Animated.Value(0));
  // Given to the scroll view and to each pack alike: both must work from the same offset and
  // scale.
  const shared = { animatedValue: offset, scaleFactor };
  return (
    <DynamicCardScrollView {...shared} style={styles.carousel}>
      {packs.map((pack, index) => (
        <DynamicPackDisplay
          key={clientPackKey(pack)}
          {...shared}
          pack={pack}
          index={index}
          onPress={namePack}
        />
      ))}
    </DynamicCardScrollView>
  );
}

export function PackSamples() {
  // The burst is mounted while this is true. `onComplete` takes it away and enables the button
  // again, so the next press mounts a fresh one.
  const [isCelebrating, setCelebrating] = useState(false);
  return (
    <Samples>
      <Carousel />
      <Carousel scaleFactor={0.65} />
      <Section title="Packs">
        <Sample label="Until the art has come">
          <PackDisplay pack={packs[0]} packLoadingSource={packs[0].packLoadingSource} scaleFactor={0.65} />
        </Sample>
        <Sample label="A burst">
          <View>
            <PrimaryButton text="Celebrate" isDisabled={isCelebrating} onPress={() => setCelebrating(true)} />
            {isCelebrating && <CelebratoryFloatingEmojis onComplete={() => setCelebrating(false)} />}
          </View>
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * A ScrollView grows by default; 0 keeps the carousel at the height of its packs.
 */
const styles = StyleSheet.create({ carousel: { flexGrow: 0, marginTop: 16 } });
