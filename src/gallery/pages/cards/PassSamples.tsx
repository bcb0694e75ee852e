/*
 * Draws user passes in four groups: a full card per rarity, small tiles for unusual field
 * combinations, rows of past earnings, and a card that is mounted afresh when pressed. The sample
 * passes come from passOf plus overriding fields. The tile and earnings data are built once at
 * module load, so the flip count is the only state here.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { homeTeam, passOf, rarities } from '@/gallery/sampleCards';
import { longText } from '@/gallery/sampleData';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { UserCardHistoricalEarningsItem } from '@/shared/cards/UserCardHistoricalEarningsItem';
import { UserPassCard } from '@/shared/cards/UserPassCard';

/**
 * The keys serve both as captions and as React keys, so they must stay unique. In the boosted
 * entry, boostInfo is spread from another passOf(5) because the override names the whole object;
 * giving isCardBoosted alone would lose its other fields.
 */
const kinds = Object.entries({
  team: passOf(4, {
    entityType: ActivityEntities.Team,
    entity: homeTeam,
    label: homeTeam.name,
    entityLabel: 'Team',
    infoDetail: undefined,
  }),
  'sport, no boost, no owner': passOf(3, {
    entityType: ActivityEntities.Sport,
    label: 'NBA',
    entityLabel: 'Sport',
    infoDetail: undefined,
    boostInfo: undefined,
    user: undefined,
  }),
  'nickname, booster, locked': passOf(5, {
    nickname: 'The Closer',
    untouchable: true,
    dayLabel: true,
    boostInfo: { ...passOf(5).boostInfo, isCardBoosted: true },
  }),
  'long name': passOf(2, { nickname: longText }),
});

/**
 * The fields after the spread win over those of passOf(3). The figures agree with the multiplier
 * used below: 24 × 1.5 = 36. Nothing computes them, so change the total, the claim text and the
 * multiplier together.
 */
const earning = {
  ...passOf(3),
  earnings: 24,
  totalEarnings: 36,
  claimDisplay: 'Claim 36',
  performances: [1, 2],
};
const onPick = { isCompact: true, showLabel: false, isClaimable: false };

export function PassSamples() {
  // Used as the card's key, so a press from 0 to 1 makes React drop the old card and mount a new
  // one with fresh internal state. It also picks the callback: undefined on the first mount, noop
  // from the first press on.
  const [flips, setFlips] = useState(0);
  return (
    <Samples>
      <Section title="Levels">
        {rarities.map(({ rarity }) => (
          <UserPassCard key={rarity} pass={passOf(rarity)} />
        ))}
      </Section>
      <Section title="Tiles">
        {kinds.map(([label, pass]) => (
          <Sample key={label} label={label}>
            <CompactEntityCardDisplay card={pass} isUserPass />
          </Sample>
        ))}
      </Section>
      <Section title="Earnings">
        <UserCardHistoricalEarningsItem passEarning={earning} />
        <Sample label="on this pick">
          <UserCardHistoricalEarningsItem passEarning={earning} {...onPick} multiplier={1.5} isSelected />
        </Sample>
        <Sample label="on another pick">
          <UserCardHistoricalEarningsItem
            passEarning={{ ...earning, disabledMessage: 'That poll has locked' }}
            {...onPick}
            isBadged
          />
        </Sample>
      </Section>
      <Section title="Flip-in">
        <Sample label="press it">
          <UserPassCard
            key={flips}
            pass={passOf(5)}
            onPress={() => setFlips(flips + 1)}
            onCompleteAnimation={flips ? noop : undefined}
            isQuickAnimation
          />
        </Sample>
      </Section>
    </Samples>
  );
}
