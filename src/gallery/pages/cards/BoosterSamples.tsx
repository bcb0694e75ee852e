/*
 * Draws one booster button in three states, with the same stat and rarity throughout, so that the
 * differences come from the state's own props. A press answers with a toast.
 */
import { ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { UserPassBoosterCardButton } from '@/shared/cards/boosters/UserPassBoosterCardButton';

const rarityGroup = {
  key: 3,
  rarity: 3,
  label: 'Rare',
  bgSource: 'assets/cardbackgrounds/default/large/rare.webp',
  multiplierDisplay: '2.5x',
};
const info = [
  { label: 'PTS', boostValue: '+4' },
  { label: 'AST', boostValue: '+12' },
];
const stat = { statBoostKey: 'pts', count: 12, info };
const onPress = () => ToastStore.Info({ message: 'Booster' });

/**
 * Spread onto the button as props. The first state is empty on purpose: without `onPress` the
 * button has nothing to call.
 */
const states = {
  'Only shown': {},
  'To be chosen': { onPress },
  'On the pass': { onPress, isSelected: true },
};

export function BoosterSamples() {
  return (
    <Samples>
      <Section title="Boosters of a pass">
        {Object.entries(states).map(([label, state]) => (
          <Sample key={label} label={label}>
            <UserPassBoosterCardButton stat={stat} rarityGroup={rarityGroup} {...state} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}
