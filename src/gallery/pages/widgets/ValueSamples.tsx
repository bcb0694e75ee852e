/*
 * Shows the widgets for values: avatars of plays, scores, amounts and people. The records at the
 * top are built once from the shared sample team and player and handed to several widgets, so a
 * change to game or play shows in more than one sample. Scores derives its variants by spreading
 * these records and never changes them. Amounts alone holds state, a number that its plus button
 * raises.
 */
import dayjs from 'dayjs';
import { type ComponentProps, useState } from 'react';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, longText, player, team, user } from '@/gallery/sampleData';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { FootballYardLines } from '@/shared/games/FootballYardLines';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { PlayContextDisplay } from '@/shared/plays/PlayContextDisplay';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { KivoValue } from '@/shared/stats/KivoValue';
import { PlusIcon } from '@/ui/buttons/PlusIcon';

/**
 * Keeps the id, key and avatar of the sample team and adds the name that it lacks.
 */
const homeTeam = { ...team, name: 'Port Alder' };
/**
 * Overrides whatever tells one team from another, but keeps the sport and the colour, so both
 * sides are drawn from the same primaryColorKivo.
 */
const awayTeam = { ...team, id: 102, name: 'Marlow', key: 'MRL', abbr: 'MRL', avatar: 'nbamrl' };
/**
 * Needs its own id and avatar: otherwise it could not be told from the main player where the two
 * are stacked.
 */
const secondaryPlayer = { ...player, id: 30101, avatar: 'player30101' };
/**
 * The away side leads 101 to 98, so a display that swaps the sides is easy to spot.
 */
const game = { id: 5001, sport: team.sport, homeTeam, awayTeam, homeTeamScore: 98, awayTeamScore: 101 };
/**
 * Spreads the game first, so the play has the game's teams and score, and its id 5001 as well. The
 * gameId repeats that number because a play names its game in a field of its own. The time is
 * worked out once as the module loads: it starts at twelve minutes ago and grows older while the
 * gallery stays open.
 */
const play = {
  ...game,
  gameId: game.id,
  homeTeamId: homeTeam.id,
  awayTeamId: awayTeam.id,
  teamId: homeTeam.id,
  points: 3,
  value: 7.449,
  kivoCreatedAt: dayjs().subtract(12, 'minute').toISOString(),
  display: { clock: { period: 'Q4', time: '0:42', isClutchTime: true } },
};

/**
 * Each key is both label and React key, so it must be unique. The entries 'assisted' and 'two
 * alike' have the same two players and differ just in avatarStackType; 'nobody' passes no props at
 * all, which the avatar has to bear.
 */
const avatars: Record<string, ComponentProps<typeof PlayAvatar>> = {
  'with badges': { player, team, emojiId, shouldAnimate: true, avatarTopLeftDisplay: 'PG' },
  assisted: { player, team, secondaryPlayer, avatarStackType: 'primary' },
  'two alike': { player, team, secondaryPlayer },
  team: { team },
  'two teams': { team: homeTeam, opponentTeam: awayTeam, isAvatarStacked: true },
  nobody: {},
  small: { player, team, emojiId, size: 22 },
};

/**
 * Six ids, more than the small sample lets through with its maxToDisplay of 2.
 */
const emblemIds = ['verified', 'staff', 'moderator', 'host', 'champion', 'founder'];

export function ValueSamples() {
  return (
    <Samples>
      <Section title="Avatars of plays">
        {Object.entries(avatars).map(([label, props]) => (
          <Sample key={label} label={label}>
            <PlayAvatar {...props} canNavigate />
          </Sample>
        ))}
      </Section>
      <Scores />
      <Amounts />
      <Section title="People">
        <Sample label="name">
          <UserNameAvatarDisplay user={user} isClickable />
        </Sample>
        <Sample label="emblems">
          <EmblemDisplay emblemIds={emblemIds} />
        </Sample>
        <Sample label="small, two at most">
          <EmblemDisplay emblemIds={emblemIds} isSmall maxToDisplay={2} />
        </Sample>
        <Sample label="long name, no picture" isWide>
          <UserNameAvatarDisplay user={{ userName: longText }} size={24} type="label" />
        </Sample>
      </Section>
    </Samples>
  );
}

function Scores() {
  // Still carries the 98 and 101 of the game, next to isScheduled and display texts that name the
  // teams. The sample thus shows what the display does when a record holds both.
  const scheduled = {
    ...game,
    isScheduled: true,
    display: { awayScoreDisplay: 'MRL', homeScoreDisplay: 'ALD' },
  };
  // The sample of a context stacks three variants of one play: as it is, with a long detail and no
  // images, and with a short detail, a callout and no score. The nested spread of display keeps
  // the clock, which a plain override would drop.
  return (
    <Section title="Scores">
      <Sample label="game">
        <PlayScoreDisplay game={game} />
      </Sample>
      <Sample label="scheduled">
        <PlayScoreDisplay game={scheduled} />
      </Sample>
      <Sample label="play, opens the game">
        <PlayScoreDisplay play={play} canNavigate />
      </Sample>
      <Sample label="a play's context" isWide>
        <PlayContextDisplay play={play} canNavigate />
        <PlayContextDisplay play={{ ...play, display: { ...play.display, detail: longText } }} hideImages />
        <PlayContextDisplay
          play={{ ...play, smallContextDetail: '3rd & 7', calloutLabel: 'Record' }}
          hideScoreDisplay
          bold
        />
      </Sample>
      <Sample label="yard lines" isWide>
        <FootballYardLines />
      </Sample>
    </Section>
  );
}

function Amounts() {
  // Feeds both the Zib amount and the stat, which are marked isDynamic. A press on the plus below
  // takes the two from 12 to 13 in the same render, so their change can be watched side by side.
  const [amount, setAmount] = useState(12);
  return (
    <Section title="Values and amounts">
      <Sample label="tap for decimals">
        <KivoValue value={3.456} isToggleable />
      </Sample>
      <Sample label="fine">
        <KivoValue value={-1.25} type="fine" color="secondary" />
      </Sample>
      <Sample label="Zib">
        <VirtualCurrencyAmountDisplay amountDisplay={amount} isDynamic color="green" />
      </Sample>
      <Sample label="with everything" isStaged>
        <VirtualCurrencyAmountDisplay
          amountDisplay="1,250"
          badgeLabel="Top"
          icon="lock"
          loading
          label="vol"
        />
      </Sample>
      <Sample label="stat">
        <ChartStatValue value={amount} stat={{ label: 'pts' }} isDynamic secondaryValue="5-9" />
      </Sample>
      <Sample label="by sign">
        <ChartStatValue value={-4} stat={{ label: '+/-', colored: true }} size="sm" />
      </Sample>
      <Sample label="add">
        <PlusIcon onPress={() => setAmount(amount + 1)} />
      </Sample>
      <Sample label="dimmed">
        <PlusIcon isDisabled size={16} buttonSize={24} />
      </Sample>
    </Section>
  );
}
