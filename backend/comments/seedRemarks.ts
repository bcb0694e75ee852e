import type { Game, Play } from '../games/simulator/played';
import type { Random } from '../Random';

// What the fans say. {player} and {team} are those of the play, {home} and {away} those of the game.

const onGoodPlays = [
  '{player} are you KIDDING me',
  'nah {player} is different :fire',
  'I just woke up the whole house',
  'been saying it since preseason, pay {player} whatever it takes',
  ':goat :goat :goat',
  'watched it four times and it gets better every time',
  "that's going on the season highlight reel",
  'and people wanted to trade {player} lol',
  'the bench reaction :face_with_tears_of_joy',
  "not even a {team} fan but that's filthy",
  'my dog thinks something is wrong with me',
  'who was supposed to be on {player} there??',
  'the patience before it is what gets me. never rushed',
  "I'm in section 114 and my ears are still ringing",
  'momentum just flipped, you can feel it',
  'of course this happens the week I bench {player} in fantasy :loudly_crying_face',
  'cold. blooded. :cold_face',
  'ok {team}, I see you :eyes',
  'need this one as a card immediately',
  'they ran the same thing earlier and it did nothing. great adjustment',
  'LETS GOOOOO',
  'my stream is 30 seconds behind and this app just spoiled it. worth it',
  'quietly having a monster month',
  'everybody in the building knew it was coming and it did not matter',
  '{player} appreciation thread, starts here :clapping_hands',
  'went to get a drink. missed it. never leaving the couch again',
  'act like you have been there before\n(I have not, I am screaming)',
  'that is a grown-up play from {player}',
  'good luck sleeping after that one, defense :skull',
  'put it in a museum',
  'neighbours just knocked. told them to turn their TV on',
  'I have run out of ways to describe {player}',
  'replay angle three is the one. trust me',
  'my coach would have benched me for trying that',
  'somebody check on the other bench',
  'tell your grandkids about {player}',
  'that was rude :face_with_tears_of_joy',
  'been a {team} fan for thirty years. worth every one of them tonight',
  'the camera operator was not ready either',
  'woke the baby. no regrets',
  'one more of those and I am buying the jersey',
  'slow motion does not make it any more possible',
];

const onBadPlays = [
  '{player} what was the plan there',
  "can't be doing that in a game like this",
  ':skull',
  'I have seen enough, and yet I will keep watching',
  'right idea, awful execution',
  '{team} are going to take years off my life',
  'shake it off {player}, next one',
  'that one is on the coach honestly',
];

const onGames = [
  '{home} at home is just a different team',
  'travelled five hours for this, come on {away}',
  "who's watching from work :eyes",
  'calling it now, this comes down to the very end',
  'neutral here, just hoping for chaos :popcorn',
  'lucky jersey is on. unwashed since the streak began',
  'if {away} pull this off I am never doubting them again (until Tuesday)',
  'depth is going to decide this one',
  "my heart can't do a whole season of this",
  'first game with my daughter tonight, be nice to us {home} :folded_hands',
  'does anyone else only watch with the sound off',
  'told my boss I have a dentist appointment. wave if you see me',
  'whoever wins, my group chat loses',
];

const beforeGames = [
  'is it time yet',
  'snacks are ready, nerves are not',
  'this is the one I circled when the schedule came out',
  'my pick is in and I already regret it',
  'nobody gives {away} a chance, which is exactly how they like it',
  'parking costs more than the ticket did. see you in there',
];

const duringGames = [
  '{away} fans real quiet all of a sudden',
  'the officials are having A Night',
  'whoever settles down first wins this',
  '{home} have to stop giving it away so cheaply',
  'this crowd sounds like the playoffs',
  'I go to the fridge once and miss everything',
  'dinner is burning and I do not care',
];

const onAnything = [
  'did not have this on my bingo card',
  'saw it coming a mile away tbh',
  'curious what this looks like a month from now',
  'the group chat is in shambles',
  'nobody is talking about this enough',
  'small sample, but I am choosing to believe',
  'well that changes things :eyes',
  'came straight to the comments :popcorn',
];

const onPerformances = [
  'the numbers only tell half of it',
  'that rating feels about right',
  'rating is way off, watch the game',
  'screenshotting this line for later',
  'my fantasy team noticed',
  'look at it period by period, it tells a story',
  'quietly one of the stories of the day',
  'I need to see this three games in a row',
  'go watch the top plays and then come back',
  'nobody is talking about this enough',
  'the box score scouts have logged on',
  'better than last week at least',
];

const replies = [
  'this',
  'exactly what I was thinking',
  'you said the opposite last week lol',
  'respectfully, no',
  "let's see it against a good team first",
  'saving this comment for the playoffs',
  ':face_with_tears_of_joy :face_with_tears_of_joy',
  'the numbers back it up too',
  'finally somebody says it',
  'ok that is fair',
  'recency bias is undefeated',
  'were we watching the same game?',
  'I was there, it looked even better live',
  'bold. wrong, but bold',
  'came here to say this :hundred_points',
  'you two have this argument every single game',
  'my dad says the same thing, and he is never right',
  'screenshot taken :eyes',
  'counterpoint: no',
  'you had me until the second half of that',
  'ask me again in a month',
  'somebody had to say it',
  'that is one way to look at it',
  'louder for the people in the back',
  'source?',
  'I will allow it',
];

interface Scene {
  game?: Game;
  play?: Play;
  isPerformance?: boolean;
  /** The game has yet to begin. */
  isAhead?: boolean;
}

/** All that a fan might say there, in any order. */
export function remarksOn({ game, play, isPerformance, isAhead }: Scene, random: Random): string[] {
  // A golfer or a fighter plays for nobody else, and never at home.
  const sides = game?.teamTabsDisabled ? undefined : game;
  const names: Record<string, string | undefined> = {
    player: play?.primaryPlayer?.lastName,
    team: sides && play?.team?.shortName,
    home: sides?.homeTeam.shortName,
    away: sides?.awayTeam.shortName,
  };
  const onPlay = play && (play.value >= 0 ? onGoodPlays : onBadPlays);
  const onGame = game && [...onGames, ...(isAhead ? beforeGames : duringGames)];
  if (isPerformance) return random.shuffled(onPerformances);
  return random
    .shuffled(onPlay ?? onGame ?? onAnything)
    .map((line) => line.replace(/\{(\w+)\}/g, (blank, name) => names[name] ?? blank))
    .filter((line) => !line.includes('{'));
}

export const repliesInAnyOrder = (random: Random) => random.shuffled(replies);
