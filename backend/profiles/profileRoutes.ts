/*
 * Lets people read profiles, and lets owners edit their name, bio, flair, sections, username and
 * extra banners. Edits that can concern a skin hand `skinId` to `Skins.changeFace`, which chooses
 * between skin and profile; sections and username go straight to the account. Input is cleaned or
 * checked before it is stored, and a refusal thrown on the way leaves the face as it was.
 */
import { mapValues, pick } from 'es-toolkit';
import type { Id, RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type {
  ActivityConnectionInfo,
  SocialLinks,
  UserNameChangeInfo,
  UserRecord,
  UserWithSkins,
} from '../../src/api/records/users';
import type { UserProfileSectionTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { checkEmoji } from '../emojis/knownEmojis';
import { listOf } from '../listOf';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import { textOf, visibleText } from '../visibleText';
import type { World } from '../World';
import { memberRecord, ownRecord } from './profileRecords';
import { Skins } from './Skins';

/**
 * Needed to set a flair, not to remove one. The refusal below spells the number out, so the two
 * have to change together.
 */
const karmaForFlair = 5000;

const nameEmojis =
  '🏀 🏈 ⚾ 🏒 ⚽ ⛳ 🥊 🎾 🏐 🏉 🥅 🏆 🥇 🥈 🥉 🏅 🎯 🎲 🔥 ⚡ ⭐ 🌟 💥 💯 👑 💎 🚀 🧊 🧱 🪣 🐐 🦅 🐻 🐺 🦁 🐯 🦈 🐍 🐝 🦌 🐎 🐬 🦊 🦉 🐉 😎 😤 🥶 🤖 👻 👀 💪 🙌 👏 🍀 🍿'.split(
    ' ',
  );

/** Profiles, and what their owners write on them. */
export function profileRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const skins = world.of(Skins);
  // Called after an edit, so the answer holds the new state of the account and all its skins.
  const changed = (account: Account): UserWithSkins => ({ user: account.user, skins: skins.of(account) });

  route(
    'GET /user',
    ({ account }): { user: UserRecord; activityConnectionInfo: ActivityConnectionInfo | null } => ({
      user: ownRecord(world, account),
      activityConnectionInfo: world.of(Unseen).of(account).activityConnectionInfo,
    }),
  );

  route('GET /user/:userName', ({ params: { userName }, query, viewer }): UserWithSkins => {
    // A mention keeps to its person, whoever has taken the name since.
    const account =
      accounts.get(query.mentionUserId ?? '') ?? accounts.findByName(userName) ?? accounts.asked(userName);
    return { user: memberRecord(world, account, viewer), skins: skins.of(account) };
  });

  route('PUT /user/profile', ({ session, account, body }): UserWithSkins => {
    const { name, skinId, ...fields } = body<SocialLinks & { name: string; skinId: Id }>();
    // The handles are the account's: a skin's form sends them along without showing them.
    const handles = skinId ? {} : pick(fields, ['instagram', 'twitter', 'tiktok', 'youtube']);
    // Without a name in the body the current one stays. Handles that were not sent keep their
    // value too, because `pick` leaves out absent keys and the old `additionalInfo` is spread
    // first.
    skins.changeFace(session, skinId, (face) => ({
      name: visibleText(name ?? face.name),
      additionalInfo: { ...face.additionalInfo, ...mapValues(handles, (handle) => textOf(handle)) },
    }));
    return changed(account);
  });

  route('PUT /user/bio', ({ session, account, body }): SuccessAnswer & UserWithSkins => {
    const { text, skinId } = body<{ text: string; skinId: Id }>();
    // Empty text, or text with nothing visible in it, gives undefined, which then overwrites the
    // old bio and so removes it.
    const bio = text && visibleText(text) ? toRichText(text, accounts) : undefined;
    // Copies the other details along, since the handles and the flair live in the same object.
    skins.changeFace(session, skinId, ({ additionalInfo }) => ({
      additionalInfo: { ...additionalInfo, bio },
    }));
    return { success: true, ...changed(account) };
  });

  route('PUT /user/topprofileemoji', ({ session, account, body }): SuccessAnswer & UserWithSkins => {
    const { emojiId = null, skinId } = body<{ emojiId: string | null; skinId: Id }>();
    // Null clears the flair and skips both checks, so that works at any karma. A body without
    // `emojiId` counts as null.
    if (emojiId && account.user.karma < karmaForFlair) throw new Refusal(403, 'A flair takes 5,000 karma.');
    if (emojiId) checkEmoji(emojiId);
    // Profiles read the one, rows of people the other.
    skins.changeFace(session, skinId, ({ additionalInfo }) => ({
      flairId: emojiId,
      additionalInfo: { ...additionalInfo, flairEmojiId: emojiId },
    }));
    return { success: true, ...changed(account) };
  });

  route('PUT /userprofilesectionpriority', ({ session, body }): SuccessAnswer => {
    const { profileSectionPriority } = body<{ profileSectionPriority: UserProfileSectionTypes[] }>();
    // The order of sections belongs to the account, so no skin is looked up.
    accounts.change(session, { profileSections: listOf(profileSectionPriority) });
    return { success: true };
  });

  // The answer is the same for everybody and the handler reads no account, so the need to be
  // signed in is stated as an option.
  route(
    'GET /user/changeusernameinfo',
    (): { info: UserNameChangeInfo } => ({
      info: {
        emojis: nameEmojis,
        emojiHeader: 'Add an emoji',
        description: 'Your old username becomes free for others.',
      },
    }),
    { needsAuth: true },
  );

  route('POST /user/changeusername', ({ session, account, body }): RefusableAnswer => {
    // What `freeName` returns is stored, not the raw input. When it returns no name, the client
    // gets an ordinary answer with `success: false` instead of a refusal.
    const userName = accounts.freeName(body<{ userName: string }>().userName, account);
    if (!userName) return { success: false, message: 'Username is not available' };
    accounts.change(session, { userName });
    return { success: true, message: `You are now @${userName}` };
  });

  route('DELETE /user/banner', ({ session, body }): { extraBannerKeys: string[] } => {
    const { bannerKey, skinId } = body<{ bannerKey: string; skinId: Id }>();
    // Compares whole keys, including the owner's id that extra banners start with. An unknown key
    // leaves the list as it was, and the main banner is not touched.
    return skins.changeFace(session, skinId, ({ extraBannerKeys = [] }) => ({
      extraBannerKeys: extraBannerKeys.filter((key) => key !== bannerKey),
    }));
  });
}
