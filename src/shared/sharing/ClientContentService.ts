/*
 * Builds the menus for plays, news items and box scores, and carries out what is chosen in them.
 * Each menu goes through `openMenu`, which shows the rows, waits for a choice and runs the action
 * behind it; only plays add rows for staff, according to the flags of the account. The staff
 * actions send their request through `sendAsStaff`, and the two that delete something ask for a
 * confirmation first. The same actions can also be called directly, without a menu.
 */
import { compact } from 'es-toolkit';
import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { NewsStore } from '@/models/sports/NewsStore';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { toggleReaction } from '@/shared/emojis/toggleReaction';
import type { MenuRow } from '@/ui/menus/MenuOption';

/**
 * The keys are also the property names that `Vault` looks for, and their order decides which item
 * it takes.
 */
const entityTypes = {
  play: ActivityEntities.Play,
  news: ActivityEntities.News,
  playerBoxScore: ActivityEntities.PlayerBoxScore,
  teamBoxScore: ActivityEntities.TeamBoxScore,
};

type Kind = keyof typeof entityTypes;
type Item = { id: Id };
type OfPlay = { play: PlayModel };

/**
 * What `openMenu` needs beyond the visible row: `value` finds the action again once the menu has
 * answered, so it has to be unique within a menu.
 */
interface MenuAction extends MenuRow {
  value: string;
  run(): unknown;
}

/**
 * Takes one item at most. The kinds are tried in the order of `entityTypes`, so with both a play
 * and a news item given, the play is taken. Without a login, or with no item at all, nothing
 * opens.
 */
async function Vault(content: { [Name in Kind]?: Item | null }) {
  if (!(await AuthStore.VerifyLoggedIn())) return;
  for (const kind of Object.keys(entityTypes) as Kind[]) {
    const item = content[kind];
    if (item) return ModalStore.Modals.VaultContent({ contentId: item.id, type: entityTypes[kind] });
  }
}

/** Answers whether it went through. Either way the user is told. */
async function sendAsStaff(request: Promise<boolean>, message: string) {
  // `Boolean` reduces the reply to yes or no before `send` judges it. A null from `send` means
  // that the request did not go through; the toast for that case is not raised here.
  const answer = await send(request.then(Boolean));
  if (answer) ToastStore.Success({ message });
  return answer !== null;
}

const confirm = async (text: string) => (await ModalStore.Modals.Confirmation({ text })).confirmed;

async function AdminBoostPlay({ play }: OfPlay) {
  await sendAsStaff(Api.Play.AdminBoostPlay({ playId: play.id }), 'Play boosted');
}

async function ClearVideo({ play }: OfPlay) {
  if (!(await confirm('Are you *for sure* that you want to delete this play video?'))) return;
  if (!(await sendAsStaff(Api.Play.DeletePlayVideo({ playId: play.id }), 'Play video deleted'))) return;
  // Reached only after a yes and a request that went through, so a refusal leaves the video in
  // place. One action clears both fields, so observers never see a thumbnail without its video.
  runInAction(() => {
    play.videoKey = null;
    play.videoThumbnail = null;
  });
}

async function DeletePlay({ play }: OfPlay) {
  if (!(await confirm('Are you *for sure* that you want to delete this play?'))) return;
  await sendAsStaff(Api.Play.DeletePlay({ playId: play.id }), 'Play deleted');
}

/**
 * `compact` drops the entries whose condition is not met. With all three flags and a play that is
 * already boosted, "Clear video" and "Delete" remain. The conditions are read when the menu is
 * built, not while it is open.
 */
function staffActions(play: PlayModel): MenuAction[] {
  const { canBoostPlays, canClearMedia, canDeletePlays } = AuthStore.Flags;
  return compact<MenuAction | false | undefined>([
    canBoostPlays &&
      !play.isBoosted && {
        value: 'boost',
        label: 'Boost',
        icon: 'rocket',
        run: () => AdminBoostPlay({ play }),
      },
    canClearMedia && {
      value: 'clearvideo',
      label: 'Clear video',
      icon: 'close',
      run: () => ClearVideo({ play }),
    },
    canDeletePlays && { value: 'delete', label: 'Delete', icon: 'trash', run: () => DeletePlay({ play }) },
  ]);
}

/**
 * An item that its store does not have opens no menu. The `further` rows stand between "Add to
 * album" and "Share".
 */
async function openMenu(kind: Kind, item: Item | null, further: MenuAction[] = []) {
  if (!item) return;
  // The page takes the request from here: it has the picture.
  const share = () => ProductStore.SetShareEntityInfo({ entityType: entityTypes[kind], entityId: item.id });
  const actions: MenuAction[] = [
    { value: 'vault', label: 'Add to album', icon: 'bookmark', run: () => Vault({ [kind]: item }) },
    ...further,
    { value: 'share', label: 'Share', icon: 'share', run: share },
  ];
  // The modal gets plain data only; the `run` functions stay here and are found again by `value`.
  const options = actions.map(({ value, label, icon }) => ({ value, label, icon }));
  const { value } = await ModalStore.Modals.Menu({ options });
  // A menu closed without a choice matches no action, and the `?.` then ends it quietly. The await
  // keeps the caller's promise open until the chosen action is done.
  await actions.find((action) => action.value === value)?.run();
}

/** What can be done with a play, a news item or a performance. The menus take their screen's params. */
export const ClientContentService = {
  OpenPlayMenu({ playId }: { playId: Id }) {
    // `staffActions` reads the model, so an unknown play gets an empty list, and `openMenu` then
    // returns at once.
    const play = PlayStore.Get(playId);
    return openMenu('play', play, play ? staffActions(play) : []);
  },
  OpenNewsMenu: ({ newsId }: { newsId: Id }) => openMenu('news', NewsStore.Get(newsId)),
  OpenPlayerBoxScoreMenu: ({ playerBoxScoreId }: { playerBoxScoreId: Id }) =>
    openMenu('playerBoxScore', PlayerBoxScoreStore.Get(playerBoxScoreId)),
  OpenTeamBoxScoreMenu: ({ teamBoxScoreId }: { teamBoxScoreId: Id }) =>
    openMenu('teamBoxScore', TeamBoxScoreStore.Get(teamBoxScoreId)),

  Vault,
  AdminBoostPlay,
  ClearVideo,
  DeletePlay,

  /** The id of the chosen emoji, or false. */
  async OpenPlayEmojiModal({ play }: OfPlay): Promise<string | false> {
    // Emojis whose count has fallen to 0 are left out. The user's own choice is looked up by the
    // play's id, so that the selector can mark it.
    const answer = await ModalStore.Modals.EmojiSelector({
      emojis: play.emojis?.filter(({ count }) => count > 0),
      activeEmojiId: PlayStore.emojiUsages[play.id],
      sport: play.sport,
    });
    return answer.emojiId ?? false;
  },

  ToggleEmoji: ({ emojiId, play }: OfPlay & { emojiId: string }) =>
    toggleReaction(
      { playId: play.id, emojiId, sport: play.sport, gameId: play.gameId },
      EmojiUsageStore.ToggleEmojiOnPlay,
      Api.Play.AddEmojiToPlay,
    ),
};
