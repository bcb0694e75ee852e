/*
 * Draws one tab per round of a bracket and hands each round its place in the list, so that the
 * first and the last can be told apart.
 */
import { useState } from 'react';
import type { StandingsBracketRecord } from '@/api/records/standings';
import { Tabs } from '@/ui/tabs/Tabs';
import type { Round } from './rounds';
import { StandingsBracketRound } from './StandingsBracketRound';

export function StandingsBracketTabs({
  bracket,
  rounds,
}: {
  bracket: StandingsBracketRecord;
  rounds: Round[];
}) {
  // Needs at least one round, as rounds[0].id is read when defaultTab matches no id. Ids look like
  // round_2.
  const [tab, setTab] = useState((rounds.find(({ id }) => id === bracket.defaultTab) ?? rounds[0]).id);
  return (
    <Tabs tabs={rounds} value={tab} onChange={(id) => setTab(id)} isSelectorScrollable>
      {rounds.map((round, index) => (
        <StandingsBracketRound
          key={round.id}
          bracket={bracket}
          round={round}
          isFirst={index === 0}
          isLast={index === rounds.length - 1}
        />
      ))}
    </Tabs>
  );
}
