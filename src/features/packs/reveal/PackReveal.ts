import { randomInt, sample } from 'es-toolkit';
import { action, actionBound, observable } from 'mobx';
import { Animated } from 'react-native';
import type { BoosterCard, EntityCard, MintedPack } from '@/api/records/cards';
import { CollectingRarities } from '@/constants/SharedConstants';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AnimationTools, useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface Velocity {
  velocityX: number;
  velocityY: number;
}

export const FullScale = 1.2;
const Centre = { x: 0, y: 0 };
/** In points a second: a slower swipe lets the card spring back. */
const LeastSpeed = 100;

/** The rarer a card, the longer it keeps one waiting. */
const Entrances = [
  { from: 5, delay: 1200, duration: 3500 },
  { from: 4, delay: 700, duration: 2500 },
  { from: 3, delay: 400, duration: 1700 },
  { from: 2, delay: 200, duration: 1100 },
];
const PlainEntrance = { delay: 100, duration: 1100 };

const Flight = {
  stiffness: 1000,
  damping: 400,
  mass: 2.3,
  overshootClamping: true,
  restDisplacementThreshold: 0.5,
  restSpeedThreshold: 1.25,
  useNativeDriver,
};

const eitherWay = (amount: number) => sample([amount, -amount]);

/** A pack's cards, one at a time. Swipes and buttons share one move: while a card is leaving, none starts another. */
export class PackReveal {
  @observable accessor viewingIndex = 0;
  /** From a button's press until the next card has grown. */
  @observable accessor isLoadingNextCard = false;
  @observable accessor startingDegrees = 0;
  /** While a card is leaving: the one that follows it. */
  @observable accessor targetIndex: number | null = null;

  readonly pack: MintedPack;
  /** In the order of their showing, boosters included. */
  readonly allCards: readonly (EntityCard | BoosterCard)[];
  readonly scale = new Animated.Value(0);
  readonly shift = new Animated.ValueXY();
  readonly followFinger = Animated.event(
    [{ nativeEvent: { translationX: this.shift.x, translationY: this.shift.y } }],
    { useNativeDriver },
  );

  private isShown = false;
  private readonly onFinish: () => void;

  constructor(pack: MintedPack, onFinish: () => void) {
    this.pack = pack;
    this.onFinish = onFinish;
    this.allCards = pack.cards.flatMap((card, index) => [
      ...pack.boosterCards.filter(({ displayAtIndex }) => Number(displayAtIndex ?? Number.NaN) === index),
      card,
    ]);
  }

  get isAtLast() {
    return this.viewingIndex >= this.allCards.length - 1;
  }

  /** For the view: it goes on until the returned function is called. */
  start() {
    this.isShown = true;
    this.show(this.viewingIndex);
    return () => {
      this.isShown = false;
      this.shift.stopAnimation();
      this.scale.stopAnimation();
    };
  }

  @actionBound onNextCard() {
    if (!this.isLoadingNextCard && this.targetIndex === null) this.flyTo(this.viewingIndex + 1);
  }

  /** Answers false if there is no last card to look forward to. */
  @action onJumpToLast(): boolean {
    if (this.isAtLast || (this.allCards.at(-1)?.rarity ?? 0) < CollectingRarities.Epic) return false;
    this.flyTo(this.allCards.length - 1);
    return true;
  }

  @action release(velocity: Velocity, isLetGo: boolean) {
    if (this.targetIndex !== null) return;
    const speed = Math.max(Math.abs(velocity.velocityX), Math.abs(velocity.velocityY));
    if (isLetGo && speed >= LeastSpeed) this.leave(velocity, this.viewingIndex + 1);
    else AnimationTools.SpringToValue(this.shift, { toValue: Centre });
  }

  private flyTo(index: number) {
    this.isLoadingNextCard = true;
    this.leave({ velocityX: eitherWay(200), velocityY: eitherWay(200) }, index);
  }

  private leave({ velocityX, velocityY }: Velocity, index: number) {
    const isLeaving = this.targetIndex !== null;
    this.targetIndex = index;
    if (isLeaving) return;
    Animated.sequence([
      Animated.spring(this.shift, { ...Flight, toValue: { x: 2 * velocityX, y: 2 * velocityY } }),
      Animated.timing(this.scale, {
        toValue: 0,
        duration: 100,
        easing: StyleConstants.Easing2,
        useNativeDriver,
      }),
    ]).start(() => this.isShown && this.show(this.targetIndex ?? index));
  }

  @action private show(index: number) {
    const card = this.allCards.at(index);
    if (!card) return this.onFinish();
    this.scale.setValue(0);
    this.shift.setValue(Centre);
    this.targetIndex = null;
    this.viewingIndex = index;
    this.startingDegrees = eitherWay(randomInt(60, 121));
    HapticFeedbackTools.LightImpact();
    const { delay, duration } = Entrances.find(({ from }) => (card.rarity ?? 0) >= from) ?? PlainEntrance;
    const easing = StyleConstants.Easing1;
    Animated.timing(this.scale, { toValue: FullScale, delay, duration, easing, useNativeDriver }).start(
      action(() => {
        // A growth that the next move has cut short leaves it to that one's end.
        if (this.targetIndex === null) this.isLoadingNextCard = false;
      }),
    );
  }
}
