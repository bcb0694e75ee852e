/*
 * Holds the lines that fans write and chooses those that fit a scene. remarksOn joins the lists by
 * what is talked about, asking first for a box score, then for a play, then for a game, and worded
 * puts the names into the chosen line. A list may hold only placeholders that its scenes can fill,
 * since worded leaves the others standing. Lines that make sense only with teams belong in the
 * lists that go through ofTeams.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Game, Play } from '../games/simulator/played';

// What the fans say. {player} and {team} are those of the play, {home} and {away} those of the game. Golfers and
// fighters have no bench, no ground and no defense.

const onGoodPlays = [
  '{player} are you KIDDING me',
  'nah {player} is different :fire',
  'I just woke up the whole house',
  ':goat :goat :goat',
  'watched it four times and it gets better every time',
  "that's going on the season highlight reel",
  'my dog thinks something is wrong with me',
  'the patience before it is what gets me. never rushed',
  "I'm in section 114 and my ears are still ringing",
  'cold. blooded. :cold_face',
  'need this one as a card immediately',
  'LETS GOOOOO',
  'my stream is 30 seconds behind and this app just spoiled it. worth it',
  'quietly having a monster month',
  '{player} appreciation thread, starts here :clapping_hands',
  'went to get a drink. missed it. never leaving the couch again',
  'act like you have been there before\n(I have not, I am screaming)',
  'that is a grown-up play from {player}',
  'put it in a museum',
  'neighbours just knocked. told them to turn their TV on',
  'I have run out of ways to describe {player}',
  'replay angle three is the one. trust me',
  'tell your grandkids about {player}',
  'that was rude :face_with_tears_of_joy',
  'the camera operator was not ready either',
  'woke the baby. no regrets',
  'slow motion does not make it any more possible',
  'I have watched this game since I was six and I have never seen that',
  'sat up so fast I spilled everything',
  'somebody frame that',
  '{player} does this once a week and I still shout every time',
  'my neighbour and I just high-fived over the fence',
  'no notes',
  'the sound it made. turn it up and listen',
  'that is going to look even better on a card',
  'I was looking at my phone. of course I was looking at my phone',
  'you cannot teach that. people have tried',
  '{player} made that look like a warm-up',
  'showed it to my mum, who does not watch. she said "oh"',
  'pausing it does not help, I have tried',
  'remember where you were for this one',
  'my knees hurt just from seeing it',
  'not one person here was sitting down',
  'everybody calm down. actually no, nobody calm down',
  '{player}, who hurt you',
  'sent this to four people before it was over',
  'an absolute menace :fire',
  'there it is. there. it. is.',
  'I take back what I said an hour ago',
  'the replay is somehow faster',
  'goosebumps, and I have seen it coming for a minute',
  '{player} does not do small moments',
];

/**
 * Added to onGoodPlays where the game has teams. These may use {team} beside {player}, and may
 * speak of a bench, a coach or a defense. {home} and {away} would be filled too, but a play is
 * about one side.
 */
const onGoodTeamPlays = [
  'been saying it since preseason, pay {player} whatever it takes',
  'and people wanted to trade {player} lol',
  'the bench reaction :face_with_tears_of_joy',
  "not even a {team} fan but that's filthy",
  'who was supposed to be on {player} there??',
  'momentum just flipped, you can feel it',
  'of course this happens the week I bench {player} in fantasy :loudly_crying_face',
  'ok {team}, I see you :eyes',
  'they ran the same thing earlier and it did nothing. great adjustment',
  'everybody in the building knew it was coming and it did not matter',
  'good luck sleeping after that one, defense :skull',
  'my coach would have benched me for trying that',
  'somebody check on the other bench',
  'been a {team} fan for thirty years. worth every one of them tonight',
  'one more of those and I am buying the jersey',
  'the last three minutes of {team} have been the best of their season',
  'that is what the training ground is for',
  'the other side needed a timeout from life after that',
  'their whole bench is up and so is my whole family',
  '{team} just remembered who they are',
  'spacing, patience, done. draw it on a board',
  'nobody picked {player} up and nobody will admit it',
  'two rows in front of me people are hugging strangers',
  'somewhere a defender is being asked a very long question',
  '{team} have been threatening that all night',
  'that started with a pass nobody will talk about. so let me talk about it',
  'if you blink against {team} that is what you get',
  'the captain did not even celebrate. terrifying',
  'put {player} on the poster for next season',
  '{team} smell it now',
];

/**
 * For plays whose value is below 0. As golfers and fighters get these as well, {player} is the
 * only name used, and a new line should not mention a team.
 */
const onBadPlays = [
  '{player} what was the plan there',
  "can't be doing that in a game like this",
  ':skull',
  'I have seen enough, and yet I will keep watching',
  'right idea, awful execution',
  'shake it off {player}, next one',
  'I looked away for your sake, {player}',
  'we do not speak of this one',
  'the slow motion is not helping',
  'that will be in the wrong kind of highlight reel',
  'happens to everybody. not usually in front of this many people',
  'I could have done that, and that is not a compliment',
  'deep breath. there is time',
  '{player} knows it too, look at that face',
];

/**
 * Joined to the 14 lines of onBadPlays where there are teams, which makes 19 to choose from.
 */
const onBadTeamPlays = [
  '{team} are going to take years off my life',
  'that one is on the coach honestly',
  'every {team} fan just made the same sound',
  'they practise this. I have seen them practise this',
  'the bench has found something very interesting on the floor',
];

/**
 * Used for each game, whatever the sport and whether or not it has begun. The lines therefore name
 * nobody and say nothing about the score, the teams or how far the game has got.
 */
const onGames = [
  "who's watching from work :eyes",
  'calling it now, this comes down to the very end',
  'neutral here, just hoping for chaos :popcorn',
  'lucky jersey is on. unwashed since the streak began',
  'does anyone else only watch with the sound off',
  'told my boss I have a dentist appointment. wave if you see me',
  'whoever wins, my group chat loses',
  'woke up at four for this. worth it, probably',
  'grandma has picked her side and will not be reasoned with',
  'somebody promise me this one is close',
  'the whole bar just went quiet at once',
  'three generations on one couch tonight',
  'I have a good feeling. I always have a good feeling',
  'whatever happens, nobody text my brother first',
  'streaming it on a train, pray for my signal',
  'I said I would only watch a few minutes',
  'phone at nine percent, charger upstairs. we live dangerously',
];

/**
 * Takes the place of onFights in every sport but UFC, and is dropped where the game has no team
 * tabs. A line here must hold before the game as well as during it, as the choice does not look at
 * the time.
 */
const onTeamGames = [
  '{home} at home is just a different team',
  'travelled five hours for this, come on {away}',
  'if {away} pull this off I am never doubting them again (until Tuesday)',
  'depth is going to decide this one',
  "my heart can't do a whole season of this",
  'first game with my daughter tonight, be nice to us {home} :folded_hands',
  '{away} travel well, you can hear them from here',
  'grew up two streets from the {home} ground. still get nervous',
  'my {away} scarf has seen things',
  '{home} and {away} never give us a dull one',
  'half the office is {home}, the other half is wrong',
  'the {away} bus was late and so is my dinner',
  'named the cat after the {home} captain. she does not care',
  'wearing {away} colours in a {home} house tonight. send help',
  '{home} owe me one after last month',
  'my sister is {home}, her husband is {away}. dinner will be short',
];

/**
 * Chosen by sport and not passed through ofTeams, so these lines stay even where team tabs are
 * disabled. {home} and {away} are the two sides of the fight, so a line has to read well with a
 * fighter's name in either place.
 */
const onFights = [
  '{home} did not blink once during the walkout',
  '{away} by decision, and nobody will agree on it',
  'do not let {away} get comfortable',
  'my head says {home}, my heart says {away}',
  '{away} looks enormous at this weight',
  'whoever is in the corner of {home} deserves a raise',
  '{home} in front of this crowd is a different animal',
  'everybody sleeps on {away} until the bell',
  'I have had {home} against {away} on my wish list for two years',
  'not sure {away} has seen anybody like {home} before',
  'one of them goes home very sore, and I think it is {home}',
  '{away} has that look again. I know that look',
];

/**
 * Only for games that have yet to begin. These lines name no side, so they suit a golf tournament
 * as well as a match between teams.
 */
const beforeGames = [
  'is it time yet',
  'snacks are ready, nerves are not',
  'this is the one I circled when the schedule came out',
  'my pick is in and I already regret it',
  'parking costs more than the ticket did. see you in there',
  'the clock has been stuck for an hour, I am sure of it',
  'cleaned the whole flat to pass the time',
  'reading every preview twice, learning nothing',
  'I have changed my pick three times since lunch',
  'chairs arranged. positions assigned. nobody moves once it starts',
  'early dinner, early nerves',
];

/**
 * The counterpart of duringTeamGames for a game still ahead. With it, a team game that has not
 * begun has 17 + 16 + 11 + 3 = 47 lines to offer.
 */
const beforeTeamGames = [
  'nobody gives {away} a chance, which is exactly how they like it',
  '{home} need this one more than they will say',
  'painted the gate in {away} colours. the neighbours are {home}',
];

/**
 * Used whenever isAhead is not set, so these lines also appear after the end of a game if the
 * caller says nothing else. They name no side.
 */
const duringGames = [
  'the officials are having A Night',
  'whoever settles down first wins this',
  'I go to the fridge once and miss everything',
  'dinner is burning and I do not care',
  'heart rate app says I am jogging. I am on the couch',
  'missed the start, what did I miss. everything? everything',
  'I have not sat down in ten minutes',
  'somebody check if the clock is broken',
  'we are all going to need a day off tomorrow',
  'the commentators have run out of adjectives',
];

/**
 * Added to duringGames where there are teams. A team game that has begun then has 17 + 16 + 10 + 6
 * = 49 lines to offer.
 */
const duringTeamGames = [
  '{away} fans real quiet all of a sudden',
  '{home} have to stop giving it away so cheaply',
  'this crowd sounds like the playoffs',
  '{home} look tired, {away} look hungry',
  'every {home} fan I know has stopped answering',
  '{away} will want to talk about this stretch tomorrow',
];

/**
 * The last resort, for a scene without a box score, play or game, such as a piece of news that
 * belongs to no game. There is nothing to take names from, so a placeholder in these lines would
 * stay visible.
 */
const onAnything = [
  'did not have this on my bingo card',
  'saw it coming a mile away tbh',
  'curious what this looks like a month from now',
  'the group chat is in shambles',
  'nobody is talking about this enough',
  'small sample, but I am choosing to believe',
  'well that changes things :eyes',
  'came straight to the comments :popcorn',
  'read it twice and still not sure what it means for us',
  'somebody wake me up when it is official',
  'file this under things I will quote back at people',
  'my brother-in-law is going to be unbearable about this',
  'not a word about it on the radio, and then this',
  'there goes my evening',
  'I had this exact conversation last week and got laughed at',
  'good for them, honestly',
  'every season has one of these',
  'so who is telling the fantasy league',
];

/**
 * For box scores of a team or a player alike. The scene carries no name of whom the numbers belong
 * to, so the lines speak of "that line" or "the numbers" and use no placeholders.
 */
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
  'the box score scouts have logged on',
  'better than last week at least',
  'somebody did their homework',
  'the minutes tell you who the coach trusts',
  'looks better on paper than it felt. or the other way round',
  'one number in there is carrying the rest',
  'you could see the effort, whatever it says here',
  'compare it with the last one before you celebrate',
  'sneaky good',
  'the kind of line you only notice the next morning',
  "put that next to anybody else's tonight",
];

/**
 * Answers to another comment. They are not chosen by scene, so they must fit under any remark in
 * any sport, and they hold no placeholders.
 */
export const replies = [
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
  'delete this before they see it',
  'I read this in my own voice, worrying',
  'we are getting matching shirts with that on it',
  'wrong, but I respect the energy',
  'tell that to my blood pressure',
  'my thoughts in fewer words',
  'this comment has not aged an hour and already looks good',
  'bookmarked for when it goes wrong',
  'you are new here, are you',
  'strong words from somebody with that flair',
  "couldn't have put it more politely",
  'agree, and it hurts',
];

/**
 * What is known about the place of a comment. All fields are optional, and several can be set at
 * once: a play usually comes with its game, which is why remarksOn asks for them in a fixed order.
 */
export interface Scene {
  game?: Game;
  play?: Play;
  /**
   * Set for box scores. It outranks the play and the game, because a box score belongs to a game
   * too and would otherwise get the lines about that game.
   */
  isPerformance?: boolean;
  /** The game has yet to begin. */
  isAhead?: boolean;
}

/** All that a fan might say there. */
export function remarksOn({ game, play, isPerformance, isAhead }: Scene): string[] {
  // Empties the lists about teams when the game has its team tabs disabled. Without a game the
  // flag cannot be read and the lines stay in, so a play that comes without its game counts as one
  // between teams.
  const ofTeams = (lines: string[]) => (game?.teamTabsDisabled ? [] : lines);
  // This is the shared list itself and not a copy, as is onAnything below, so callers must not
  // sort or change what they get.
  if (isPerformance) return onPerformances;
  // A play is asked for before its game, so that the talk is about what just happened. A value of
  // exactly 0 counts as good.
  if (play)
    return play.value >= 0
      ? [...onGoodPlays, ...ofTeams(onGoodTeamPlays)]
      : [...onBadPlays, ...ofTeams(onBadTeamPlays)];
  if (!game) return onAnything;
  // General lines come first, then those of the sport, then those of the time. A fight without
  // team tabs that is still ahead gets 17 + 12 + 11 = 40 lines, as ofTeams leaves nothing of the
  // last list.
  return [
    ...onGames,
    ...(game.sport === SportTypes.UFC ? onFights : ofTeams(onTeamGames)),
    ...(isAhead ? beforeGames : duringGames),
    ...ofTeams(isAhead ? beforeTeamGames : duringTeamGames),
  ];
}

/** With the names that belong there. */
export function worded(line: string, { game, play }: Scene): string {
  // Player and team come from the play, so they are undefined when a game alone is talked about.
  // Likewise, home and away are undefined without a game.
  const names: Record<string, string | undefined> = {
    player: play?.primaryPlayer?.lastName,
    team: play?.team?.shortName,
    home: game?.homeTeam.shortName,
    away: game?.awayTeam.shortName,
  };
  // A name that is not known leaves its placeholder as it was: "{team} smell it now" without a
  // team keeps its braces, which lets a caller notice that the line does not fit. Because a
  // function gives the replacement, a "$" in a name is taken literally.
  return line.replace(/\{(\w+)\}/g, (blank, name) => names[name] ?? blank);
}
