/*
 * Shows the scoring run that the game's activeRun holds, as one line with the leading team's
 * picture, the score of the run and a flame.
 */
import { observer } from 'mobx-react';
import { UsefulEmojis } from '@/constants/Emojis';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { Feat } from './Feat';

export const GameActiveRunWidget = observer(function GameActiveRunWidget({ game, style }: GameWidgetProps) {
  // Without a run there is no header either, as the whole widget is left out.
  if (!game.activeRun) return null;
  const { home, away, timeElapsedDisplay } = game.activeRun;
  // An even run, such as 0 - 0, goes to the away team. The figure puts the larger number first, so
  // it fits whichever team is picked here.
  const team = home > away ? game.homeTeam : game.awayTeam;
  return (
    <GameStatWidget header="Active run" style={style}>
      <Feat
        image={<TeamImage team={team} size={32} />}
        name={team?.name}
        figure={`${Math.max(home, away)} - ${Math.min(home, away)}`}
        detail={timeElapsedDisplay}
      >
        <KivoImage emojiId={UsefulEmojis.Fire} size={14} />
      </Feat>
    </GameStatWidget>
  );
});
