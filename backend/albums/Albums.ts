/*
 * Keeps references to saved things and turns them into full records when an album is read. The
 * inherited shelf holds the albums, `save` puts items in them, and `contentOf` resolves each item
 * through `lookUp`. `save` does not check that the content exists, so a caller has to run `lookUp`
 * first.
 */
import type { AlbumContentRecord } from '../../src/api/records/albums';
import type { Id } from '../../src/api/records/common';
import type { ContentDocument } from '../../src/api/records/documents';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { News } from '../news/News';
import { Performances } from '../performances/Performances';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { type Album, Shelf } from './Shelf';

export interface Saveable {
  type: ActivityEntities;
  contentId: Id;
}

/**
 * The id numbers the saved item, not the content; removing, captioning and reordering go by it.
 */
interface Saved extends Saveable {
  id: number;
  caption: ContentDocument | null;
}

/**
 * Ids compare as text because those from a path are strings: 12 and '12' are the same. The type
 * counts too, as a play and a game may share a number.
 */
export const isSame = (a: Saveable, b: Saveable) =>
  a.type === b.type && `${a.contentId}` === `${b.contentId}`;

/** Albums of saved plays, games, performances and news. They keep ids, so what they show is up to date. */
export class Albums extends Shelf<Saved> {
  private readonly world: World;
  /**
   * Counts over all albums, so no two saved items share an id.
   */
  private lastItemId = 0;

  constructor(world: World) {
    super();
    this.world = world;
  }

  /** Without a text, what the album holds already keeps its caption. */
  save(album: Album<Saved>, content: Saveable, text = ''): void {
    let saved = album.items.find((each) => isSame(each, content));
    if (!saved) {
      this.lastItemId += 1;
      // A new item goes first, and without a text its caption stays null.
      saved = { ...content, id: this.lastItemId, caption: null };
      album.items.unshift(saved);
    }
    if (visibleText(text)) saved.caption = toRichText(text, this.world.accounts);
  }

  /** Without the plays that staff has deleted. */
  contentOf(album: Album<Saved>): AlbumContentRecord[] {
    // The filter has to run before `lookUp`, which refuses a missing play and would fail the whole
    // album for it.
    return album.items
      .filter(
        ({ type, contentId }) =>
          type !== ActivityEntities.Play || this.world.schedule.play(Number(contentId)),
      )
      .map(({ contentId, ...saved }) => ({
        ...saved,
        albumId: album.id,
        ...this.lookUp({ type: saved.type, contentId }),
      }));
  }

  /** Refuses what does not exist, or cannot be saved. */
  lookUp({ type, contentId }: Saveable): Partial<AlbumContentRecord> {
    const { world } = this;
    switch (type) {
      case ActivityEntities.Play:
        return { play: world.schedule.askedPlay(contentId) };
      case ActivityEntities.Game:
        return { game: world.schedule.numbered(contentId).game };
      case ActivityEntities.PlayerBoxScore:
        return { playerBoxScore: world.of(Performances).player(contentId) };
      case ActivityEntities.TeamBoxScore:
        return { teamBoxScore: world.of(Performances).team(contentId) };
      case ActivityEntities.News:
        return { news: world.of(News).asked(String(contentId)) };
      // Types can come from a path with only a cast, so text outside the enum ends here as well.
      default:
        throw new Refusal(400, 'That cannot be added to an album.');
    }
  }
}
