/*
 * Builds paths of the form `assets/<folder>/<path>/<size>/<key>.<type>`. The picture helpers for
 * users, teams, emoji and the like choose a category and a default width, then end in
 * `GetImagePath`, which finds the folder and, unless a size is given, derives it from the width.
 * Videos take their own way through `GetVideoPath`, where the size never depends on a width. A
 * missing key means null for a picture but a failed check for a video.
 */
import { ActivityEntities, ImageSizes, MediaCategories, VideoSizes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { invariant } from './invariant';

/**
 * Empty text and 0 count as no key, just like null.
 */
type MediaKey = string | number | null | undefined;

interface ImagePathOptions {
  category: MediaCategories;
  key: MediaKey;
  /** The folder itself; left out, it follows from `dimension`. */
  size?: ImageSizes;
  /** The width that the picture is drawn at, in points. */
  dimension?: number;
  /**
   * The file extension, without its dot.
   */
  type?: string;
  /**
   * The folder between category and size, 'default' when left out.
   */
  path?: string;
}

interface EntityImageOptions {
  avatar: MediaKey;
  type?: string;
  dimension?: number;
}

/**
 * The `Record` type makes the compiler ask for a folder whenever a category is added. These names
 * are parts of the paths, so renaming one changes where its pictures are looked for.
 */
const ImageFolders: Readonly<Record<MediaCategories, string>> = Object.freeze({
  [MediaCategories.Team]: 'teams',
  [MediaCategories.Player]: 'players',
  [MediaCategories.Game]: 'games',
  [MediaCategories.Emoji]: 'emoji',
  [MediaCategories.User]: 'user',
  [MediaCategories.UserBanner]: 'userbanners',
  [MediaCategories.Play]: 'playthumbnails',
  [MediaCategories.Album]: 'albums',
  [MediaCategories.CardAlbum]: 'cardalbums',
  [MediaCategories.CardAlbumBackground]: 'cardalbumbackgrounds',
  [MediaCategories.Group]: 'groups',
  [MediaCategories.UserPassEntity]: 'userpassentity',
  [MediaCategories.MetaImage]: 'metaimage',
});

/** Paths of pictures and videos, relative to the media address (`AppConfig.MediaEndpoint`). */
export class MediaTools {
  /** Null without a key: there is no picture to ask for. */
  static GetImagePath(options: ImagePathOptions): string | null {
    const { category, key, dimension, type = 'webp', path = 'default' } = options;
    // Comes before the key test, so a missing category is noticed even where there is no picture
    // to ask for.
    invariant(category, 'category is required');
    if (!key) return null;
    const folder = ImageFolders[category];
    if (!folder) throw new Error(`Invalid media category for image path: ${category}`);
    // A given size wins, and `dimension` is then ignored.
    const size = options.size ?? MediaTools.GetImageSize({ category, dimension });
    return `assets/${folder}/${path}/${size}/${key}.${type}`;
  }

  static GetVideoPath({
    category,
    key,
    size = VideoSizes.Medium,
    type = 'mp4',
    path = 'default',
  }: Omit<ImagePathOptions, 'size' | 'dimension'> & { size?: VideoSizes }): string {
    invariant(category, 'category is required');
    // The return type has no null, so callers must make sure of a key first.
    invariant(key, 'key is required');
    if (category !== MediaCategories.Play) {
      throw new Error(`Invalid media category for video path: ${category}`);
    }
    return `assets/playvideos/${path}/${size}/${key}.${type}`;
  }

  /** The smallest folder that still looks sharp at the drawn width. */
  static GetImageSize({ category, dimension }: Pick<ImagePathOptions, 'category' | 'dimension'>): ImageSizes {
    switch (category) {
      case MediaCategories.Team:
      case MediaCategories.User:
      case MediaCategories.Player:
      case MediaCategories.UserPassEntity:
        // An unknown width, or 0, gets the largest folder. Otherwise 73 gives large, 72 and 33
        // medium, 32 and 18 small, and 17 extra small.
        if (!dimension || dimension > 72) return ImageSizes.Large;
        if (dimension > 32) return ImageSizes.Medium;
        return dimension >= 18 ? ImageSizes.Small : ImageSizes.ExtraSmall;
      case MediaCategories.Emoji:
        // Here an unknown width gives medium, not large: 63 is still medium, 64 is large.
        return dimension && dimension >= 64 ? ImageSizes.Large : ImageSizes.Medium;
      case MediaCategories.Album:
      case MediaCategories.CardAlbum:
        return dimension && dimension >= 100 ? ImageSizes.Large : ImageSizes.Medium;
      // For the other categories the width plays no part.
      default:
        return ImageSizes.Medium;
    }
  }

  static GetEmojiPath(key: MediaKey, dimension = 30): string | null {
    return MediaTools.GetImagePath({ category: MediaCategories.Emoji, key, dimension });
  }

  static GetUserAvatarPath({
    id,
    avatarKey,
    type,
    dimension = 30,
  }: {
    id: string | number;
    avatarKey: MediaKey;
    type?: string;
    dimension?: number;
  }): string | null {
    // The `&&` keeps an empty key empty. Without it, user 5 with a null key would become '5_null',
    // a path instead of the answer null.
    const key = avatarKey && `${id}_${avatarKey}`;
    return MediaTools.GetImagePath({ category: MediaCategories.User, key, type, dimension });
  }

  static GetPlayThumbnailPath(key: MediaKey, type?: string, dimension = 320): string | null {
    return MediaTools.GetImagePath({ category: MediaCategories.Play, key, type, dimension });
  }

  static GetPlayVideoPath(key: MediaKey): string {
    return MediaTools.GetVideoPath({ category: MediaCategories.Play, key });
  }

  static GetTeamImagePath(options: EntityImageOptions) {
    return entityImagePath(MediaCategories.Team, options);
  }

  static GetGroupImagePath(options: EntityImageOptions) {
    return entityImagePath(MediaCategories.Group, options);
  }

  static GetPlayerImagePath(options: EntityImageOptions) {
    return entityImagePath(MediaCategories.Player, options);
  }

  static GetGameImagePath(options: EntityImageOptions) {
    return entityImagePath(MediaCategories.Game, options);
  }

  static GetUserPassEntityImagePath(options: EntityImageOptions) {
    return entityImagePath(MediaCategories.UserPassEntity, options);
  }

  /** A sport is pictured by its emoji. */
  static GetImagePathFromEntityType({
    entityType,
    sport,
    dimension = 72,
    ...image
  }: EntityImageOptions & { entityType: string; sport: string }): string | null {
    // Only the sport branch reads `sport`; the other two use the avatar and type. An entity of
    // another kind has no picture.
    switch (entityType) {
      case ActivityEntities.Player:
        return MediaTools.GetPlayerImagePath({ ...image, dimension });
      case ActivityEntities.Team:
        return MediaTools.GetTeamImagePath({ ...image, dimension });
      case ActivityEntities.Sport:
        // An unknown sport, or one without an emoji, gives no key and so null. The default width
        // of 72 is past the emoji limit of 64, so it asks for the large folder.
        return MediaTools.GetEmojiPath(
          SportTypeDisplay[sport as keyof typeof SportTypeDisplay]?.emojiId,
          dimension,
        );
      default:
        return null;
    }
  }
}

/**
 * A width of 72 is the highest that still gets the medium folder for teams and players. An
 * undefined `type` falls back to 'webp' in `GetImagePath`.
 */
function entityImagePath(category: MediaCategories, { avatar, type, dimension = 72 }: EntityImageOptions) {
  return MediaTools.GetImagePath({ category, key: avatar, type, dimension });
}
