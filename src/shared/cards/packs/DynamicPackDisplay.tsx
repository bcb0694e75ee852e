import { memo } from 'react';
import type { CardPack } from '@/api/records/cards';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { type CarouselPlace, DynamicCardWrapper } from './DynamicCardWrapper';
import { PackDisplay } from './PackDisplay';

interface DynamicPackDisplayProps extends CarouselPlace {
  pack: CardPack;
  onPress: (pack: CardPack) => unknown;
}

/** A pack on offer, as a tile of a carousel. */
export const DynamicPackDisplay = memo(function DynamicPackDisplay(props: DynamicPackDisplayProps) {
  const { pack, animatedValue, index, scaleFactor, onPress } = props;
  return (
    <DynamicCardWrapper animatedValue={animatedValue} index={index} scaleFactor={scaleFactor}>
      <KivoTouchable hitSlop={null} onPress={() => onPress(pack)}>
        <PackDisplay
          pack={pack}
          packLoadingSource={pack.packLoadingSource}
          packBackgroundSource={pack.packBackgroundSource}
          scaleFactor={scaleFactor}
        />
      </KivoTouchable>
    </DynamicCardWrapper>
  );
});
