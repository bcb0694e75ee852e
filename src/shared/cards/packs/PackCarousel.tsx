import { useState } from 'react';
import { Animated } from 'react-native';
import type { CardPack } from '@/api/records/cards';
import { DynamicCardScrollView } from '@/ui/lists/DynamicCardScrollView';
import { clientPackKey } from './clientPackKey';
import { DynamicPackDisplay } from './DynamicPackDisplay';

interface PackCarouselProps {
  packs: readonly CardPack[];
  scaleFactor?: number;
  onPress: (pack: CardPack) => unknown;
}

function Tiles({ packs, scaleFactor, onPress }: PackCarouselProps) {
  const [animatedValue] = useState(() => new Animated.Value(0));
  const place = { animatedValue, scaleFactor };
  return (
    <DynamicCardScrollView {...place}>
      {packs.map((pack, index) => (
        <DynamicPackDisplay
          key={clientPackKey(pack)}
          {...place}
          pack={pack}
          index={index}
          onPress={onPress}
        />
      ))}
    </DynamicCardScrollView>
  );
}

/** Packs side by side. A tile keeps the place that it was made for, so other packs begin a new carousel. */
export function PackCarousel(props: PackCarouselProps) {
  return <Tiles key={props.packs.map(clientPackKey).join()} {...props} />;
}
