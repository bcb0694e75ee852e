/*
 * Holds the emoji shapes and the picture keys that the app refers to by itself, without loading
 * the large catalogue. Lists for celebrations, holidays and skin tones are put together from these
 * keys while the module loads, so each constant must stand below those it reads. Different names
 * may share one key, as `Dead` and `Skull` do, or `RedX` and `Crossmark`; a key therefore does not
 * lead back to a single name. `EmojiCatalogue` takes its category icons from here, and its test
 * compares the first 22 entries of `AllEmojis` with the standard selection, so new entries belong
 * after those.
 */
import { EmojiModifiers } from './SharedConstants';
import type { Table } from './Table';

/** Of a meme emoji there is no more than id and name. */
export interface Emoji {
  /** The key of its picture, and what a reaction sends. */
  id: string;
  /** What a comment holds after the colon. */
  name: string;
  /** Other short codes that a search finds it by. */
  tags?: readonly string[] | null;
  /** Its place in Unicode's order. */
  priority?: number;
  /**
   * The character itself. The built-in meme emojis have none, so code that inserts text needs
   * another way for them.
   */
  unicode?: string | null;
  /** It takes skin tones, and is offered under those in `modifiers`. */
  modifiable?: boolean;
  /**
   * Optional apart from `modifiable`, so the type allows one without the other. `toEmoji` in the
   * catalogue sets neither.
   */
  modifiers?: readonly EmojiModifiers[];
}

/**
 * One section of emojis. The same emoji may stand in several, as `goat` does in the standard
 * selection and in its own kind, so an id is not unique across sections.
 */
export interface EmojiCategory {
  /**
   * The catalogue's headings, such as 'Food & Drink', are written out here as they read, not as
   * keys.
   */
  category: string;
  /**
   * The order matters where `categoryEmojiId` is missing, since the first emoji then becomes the
   * icon. Such a section must not be empty.
   */
  emojis: readonly Emoji[];
  /** Its icon; without one, its first emoji. */
  categoryEmojiId?: string;
  /**
   * Set on the catalogue's four sport selections, for example 'nba'; the standard selection and
   * the kinds leave it out.
   */
  sport?: string;
}

/** Media keys of the emoji pictures that the app itself refers to. */
export const AllEmojis = Object.freeze({
  Smile: 'fc42af5bf0facfbf1f44a0d74ff20c5a',
  SweatSmile: '60a0730a719e236d00623542ce61f09f',
  Laughing: '0a0f0f63cc00854feec8898f2dd51f0f',
  Thinking: 'c111ac3bdc86ad6e7934cb386bd3f2eb',
  ColdFace: '84788772e26eff74bee926fe4dbc2a05',
  ExplodingHead: 'cd78fb4b81d8fbe3ded98697a51c9feb',
  Frown: 'c4200c5e333b90050e2cfdf287152875',
  Flushed: '657d6826920f7a738a80ae48c90c1de2',
  Crying: 'ed2729e4b06ba29d4ac847e95f108059',
  Tough: 'ed9ef250f6e3ca42cb80c063fbc6e9ef',
  Angry: 'b886ed292e35cc3211318e9b73e4dafa',
  Dead: '42ced5d9f2d5dc6edd09ce4a4ae70802',
  PileOfPoo: 'fe0c2f9be33edd50b72687e5d0da2bac',
  BrokenHeart: '21385b2dc7d3853c1dc34e4aeb444ca2',
  OneHundred: 'cfa69bc5777549728ace9f6508fea97c',
  Pray: 'a0efb39488b7dc752f98f5253762c980',
  Brain: 'b95736252565b26cb496070f58b7a35f',
  Eyes: '16a9f9ac0df506389fb13ab2efe4ac15',
  Goat: 'f1d970662ea8b873a9ddf4e2a963fc31',
  Plane: '50c27221b83d1992151083c13d242f50',
  Fire: '77a21946b8d82a2fea4c63c9c69975c9',
  Money: '0bdca9a388a25a4b76e9666ca94f51eb',
  MoneyMouthFace: '2b95ae16eb52124f344a5ab33be3062d',
  Gift: 'de8b2a1f2aaed750d413ffea56e01e4e',
  Brick: '8eb21ca7f94af3da7af6f196865cc1eb',
  RedX: 'f9c18744182354579bfa67bf3bee4bde',
  Star: '9ade5bdafb5b25502294e0ecc9e340fb',
  Skull: '42ced5d9f2d5dc6edd09ce4a4ae70802',
  AlarmClock: '6168d8cb330df0fa0d3983ca921b9aa4',
  PersonWalking: 'e09f8a324aac07b601cb6bbe7f1afce6',
  Cloud: 'cbe6a538ca1b8f043f7f36668168bdb3',
  BowAndArrow: '4bdf11e692f1048eb09455728aae0038',
  TV: 'a70c4aef65bc09ea12beff11c724a8fe',
  Warning: 'b25f3ca94d23a6054225a5b653769c10',
  PoliceCarLight: '9142242c5e9deffdbe983784f2de47d4',
  Rocket: '34e267d6c12c32b3387bc8ff10efa412',
  Firecracker: 'c7c482e8a04b5e94cc87ac074d9d0ce9',
  Checkmark: '54b9d7247027c781de9e5e4100cb6697',
  Crossmark: 'f9c18744182354579bfa67bf3bee4bde',
  Disguise: 'e85c9df62fca182f14498dc2e9d1355d',
  FramedPicture: '4d65d5effa8555c2e9dad91f5219d08e',
  Pass: '0932c166cd437b755fdb8fbf0ce97a32',
  Medal: '397e4b8ed9e82e141f51bb324d0ece26',
  Ice: 'edb58b22527a227ca92cca5e9d93c410',
  Pumpkin: 'cb73f18040aca324978772a153655170',
  GreenCircle: '5ce861d629ceb26c7e76ea229906dadf',
  RedCircle: 'b80d6f0d3332c2c3fd81baf500d29c7f',
  VideoCamera: 'f14d159cfdd7877382d643351121d7ee',
  Football: '1cced5370558ad14b7c2ff0879ca4c7b',
  Basketball: 'eacdf0ca88e774abe108a9350576ccee',
  Baseball: '2752933dcfb0634e5dee70bcc42998d9',
  Hockey: 'f94f83fb3f4f327be0b5e4cca26f4d37',
  GraduationCap: '4deb78c2d9c2cdf01365f5fad07000c0',
  Shoe: 'a86bb717f41c3ec1c7f95fce7fe5e4eb',
  Repeat: '74bcd2b1ef6bc739240598ab00e6ae9d',
  Trophy: '35335e1c69ce77a2f02a476bff8d86ca',
  Hands: '862be495d0afbbb6cc4814b046d1f015',
  BoxingGloves: 'c9eaeee7b37ab5b0e204ec0c8820462e',
  PersonRunning: '6be26c6ec8c13036ff2e324f9b4b539d',
  Collision: '942aaebb4b5c5d52b8c9362bff636056',
  Moon: '3feccd06051b70e65c17c83c7e8ca9a2',
  House: '87affc0d7929e6f9274ccff848e2bfe6',
  Muscle: '9bcf32761030516650b10e029aa7d3ce',
  Three: 'a87246db85d2cc97461778f4c5a127b4',
  Two: '3930e8ed8b3baa03d1bcf599960db331',
  Unicorn: 'f902bcb076a95e1009e2ab29af03fc09',
  SoccerBall: '3c7db681d382f81439ada125b4692487',
  GolfFlagHole: '89e2416f1d658e7961736315784d27bb',
  Eagle: 'c0ea823c637dec6ee68aaa0fcb43e26f',
  BabyChick: 'd1dc997950785c79fb8ce8f76fbda543',
  HashTag: '62a2cb10a00dad73b14eba61beb8396b',
  Pin: '9c5fa558e978067a5ce923da9a5880d7',
  UpArrow: '1b5a66513eb87cf2d7de41acc52bf849',
  BarChart: '02b7a3fd1f3b7c975524d31a72bc5e32',
  Joker: '6ae945df4e42dd0debd1292e1fef84c7',
  Sunglasses: '47a9b86aca34b13d5a5a085d5dca75e0',
  Handshake: '99bfef5e2557d238e85eed9472b49f8c',
});

/** A picture that the server has among the emojis, though no picker offers it. */
export const RedCardEmojiId = '945bd8fc5e6dd79a23e61e9771ce9832';

/**
 * Four entries repeat keys of `AllEmojis`; the other six are found only here. `HolidayEmojiMap`
 * reads three of those six while the module loads, so this has to stay above it.
 */
export const UsefulEmojis = Object.freeze({
  Crying: AllEmojis.Crying,
  PileOfPoo: AllEmojis.PileOfPoo,
  Robot: 'b3b59ea860103f0850cd6148dcab6406',
  ManBouncingBall: 'a897a39e8525a62a20e98addd21ec5ab',
  Star: AllEmojis.Star,
  Fire: AllEmojis.Fire,
  Balloon: 'e19e14ae67e883936cf12a379b3eaa2f',
  ConfettiBall: '95871ed94ff9ba6920d44f18f574bfd7',
  Champagne: '2f0b6deb02b39e946f2e89458150dc2b',
  PartyFace: '4f94b0248608d358ea95d87ae29291bf',
});

/** Drawn from at random: what stands twice comes up twice as often. */
export const CelebratoryEmojis: readonly string[] = Object.freeze([
  AllEmojis.OneHundred,
  AllEmojis.ColdFace,
  AllEmojis.Fire,
  AllEmojis.Money,
  AllEmojis.OneHundred,
  AllEmojis.ExplodingHead,
  AllEmojis.Goat,
  AllEmojis.Pray,
]);

/**
 * Characters to put into text, not media keys, so they cannot stand in for the entries of
 * `CelebratoryEmojis`. None stands twice here, whereas `OneHundred` fills two of the eight places
 * there and comes up in a quarter of even draws.
 */
export const ExcitedUnicodeEmojis: readonly string[] = Object.freeze([
  '🤯',
  '😤',
  '💯',
  '🐐',
  '🔥',
  '🥶',
  '😳',
  '👀',
  '💸',
  '🧨',
  '💥',
  '💪',
  '🙌',
  '💰',
  '🚀',
  '📈',
]);

/** By month and day, or by a full date where the holiday moves. */
export const HolidayEmojiMap: Table<readonly string[]> = Object.freeze({
  '10-31': [
    AllEmojis.Pumpkin,
    AllEmojis.Moon,
    AllEmojis.House,
    AllEmojis.Dead,
    AllEmojis.Eyes,
    AllEmojis.Brain,
    AllEmojis.Disguise,
    AllEmojis.ExplodingHead,
    AllEmojis.Flushed,
    AllEmojis.Fire,
  ],
  '2025-11-27': [
    AllEmojis.Football,
    AllEmojis.House,
    AllEmojis.Smile,
    AllEmojis.Pray,
    AllEmojis.Hands,
    AllEmojis.PersonRunning,
    AllEmojis.Plane,
    AllEmojis.Trophy,
    AllEmojis.Laughing,
    AllEmojis.Fire,
  ],
  '12-25': [
    AllEmojis.Star,
    AllEmojis.Ice,
    AllEmojis.ColdFace,
    AllEmojis.House,
    AllEmojis.Gift,
    AllEmojis.Basketball,
    AllEmojis.Smile,
    UsefulEmojis.ConfettiBall,
    UsefulEmojis.Champagne,
    UsefulEmojis.PartyFace,
  ],
});

/**
 * The icon of the catalogue's 'Standard' section. It is a key of its own, found nowhere in
 * `AllEmojis`; without it the section would show its first emoji, `grinning_face`.
 */
export const StandardCategoryEmojiId = '047cde73e6ec73e1052474bd06051c0a';

/** Offered until the server has sent a user's own. */
export const BuiltInMemeEmojis: readonly Emoji[] = Object.freeze([
  { name: 'dub', id: 'ee1f013dc6aa743331a6217507cb4621' },
  { name: 'success', id: '2eb0aed2b8e900cb5a0396fde0f04e52' },
  { name: 'cooked', id: '6e15d54d659a74f6b60b3d295bd445c9' },
]);

/** A raised hand in each skin tone. */
export const SkinToneHands = Object.freeze({
  Default: '24b2f2a9e4d7f8052fa5df84b389fd3a',
  Light: '45823385d9725323fee50556054e7429',
  MediumLight: '7b76538f20d0e6167012adbf28c87b15',
  Medium: 'c27be4eff98c24bfa0beed00134a8221',
  MediumDark: '42a5e3d06c86a3e36bfd979b5258225c',
  Dark: '1516c36033c4ed0cd0816b02ba74b2a9',
});

/**
 * Builds one choice of the skin tone picker. The value is repeated inside the entry because an
 * object's keys come back as strings when it is walked, while this keeps the enum member as it is.
 */
function modifier(value: EmojiModifiers, key: string) {
  // The path is relative and made from the key alone, so a picture under exactly that name has to
  // exist in the folder. Each entry is frozen here because freezing the outer table does not reach
  // into it.
  return Object.freeze({ value, imageSource: `assets/emoji/default/medium/${key}.png` });
}

/** Walked in this order by the skin tone picker. */
export const EmojiModifierDisplay = Object.freeze({
  [EmojiModifiers.Default]: modifier(EmojiModifiers.Default, SkinToneHands.Default),
  [EmojiModifiers.LightSkinTone]: modifier(EmojiModifiers.LightSkinTone, SkinToneHands.Light),
  [EmojiModifiers.MediumLightSkinTone]: modifier(
    EmojiModifiers.MediumLightSkinTone,
    SkinToneHands.MediumLight,
  ),
  [EmojiModifiers.MediumSkinTone]: modifier(EmojiModifiers.MediumSkinTone, SkinToneHands.Medium),
  [EmojiModifiers.MediumDarkSkinTone]: modifier(EmojiModifiers.MediumDarkSkinTone, SkinToneHands.MediumDark),
  [EmojiModifiers.DarkSkinTone]: modifier(EmojiModifiers.DarkSkinTone, SkinToneHands.Dark),
});

/** The most favourite emoji that a user can keep. */
export const NumFavoriteEmojis = 50;
