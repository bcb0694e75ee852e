import { compact } from 'es-toolkit';
import type { EntityAdditionalInfo } from '@/api/records/stats';
import type { SocialLinks } from '@/api/records/users';
import type { IconName } from '@/constants/IconName';
import type { MenuOption } from '@/ui/menus/MenuOption';

type Option = MenuOption<string>;

const link = (icon: IconName, label: string, value: string): Option => ({ label, icon, value });
/** Somebody's name on several sites is told apart by their icons alone. */
const handle = (icon: IconName, site: string, name: string, value: string): Option => ({
  ...link(icon, name, value),
  'aria-label': `${name} on ${site}`,
});
const list = (icon: IconName, label: string, value: string): Option => ({
  label,
  icon,
  value,
  hasChevron: true,
});

/** A handle is somebody's own text, and must not choose another page of the site. */
const pageOf = (site: string, handle: string) => site + encodeURIComponent(handle).replaceAll('%40', '@');

/** The row says only "YouTube", so it must lead nowhere else: any other text counts as a channel's id. */
const channelOf = (youtube: string) =>
  /^https?:\/\/((www|m|music)\.)?(youtube\.com|youtu\.be)(\/|$)/i.test(youtube)
    ? youtube
    : pageOf('https://www.youtube.com/channel/', youtube);

/** Turns the links of a person, a team or a player into the options of a menu. */
export class AdditionalInfoTools {
  static GetSocialOptions({ instagram, twitter, youtube, tiktok, website }: SocialLinks): Option[] {
    return compact([
      instagram &&
        handle('instagram', 'Instagram', instagram, pageOf('https://www.instagram.com/', instagram)),
      twitter && handle('twitter', 'Twitter', twitter, pageOf('https://twitter.com/', twitter)),
      youtube && link('youtube', 'YouTube', channelOf(youtube)),
      tiktok && handle('tiktok', 'TikTok', tiktok, pageOf('https://www.tiktok.com/@', tiktok)),
      website && link('link', website, website),
    ]);
  }

  /** Null where there are none. The values "charities" and "fanPages" stand for the lists of those names. */
  static GetOptions(info: EntityAdditionalInfo | null | undefined): Option[] | null {
    if (!info) return null;
    const options = compact([
      ...AdditionalInfoTools.GetSocialOptions(info),
      info.charities?.length && list('handHoldingHeart', 'Charities', 'charities'),
      info.fanPages?.length && list('megaphone', 'Fan pages', 'fanPages'),
    ]);
    return options.length > 0 ? options : null;
  }
}
