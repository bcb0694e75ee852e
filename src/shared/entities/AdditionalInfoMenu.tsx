/*
 * Shows a record's links as a menu and opens the one that is picked. The entries for charities and
 * fan pages open no link themselves but lead to a second menu with the links of everyone on that
 * list.
 */
import type { EntityAdditionalInfo } from '@/api/records/stats';
import { tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Menu } from '@/ui/menus/Menu';
import { AdditionalInfoTools } from './AdditionalInfoTools';

/** The links of a team, a player or a person; nothing if there are none. */
export function AdditionalInfoMenu({ info }: { info: EntityAdditionalInfo | null | undefined }) {
  const options = AdditionalInfoTools.GetOptions(info);
  if (!options) return null;

  const open = async (value?: string) => {
    if (value !== 'charities' && value !== 'fanPages') return tryOpenUrl(value);
    // The value doubles as the field's name, so the links of all entries are joined into one flat
    // menu.
    const links = info?.[value]?.flatMap(AdditionalInfoTools.GetSocialOptions) ?? [];
    const choice = await ModalStore.Modals.Menu({ options: links });
    if (choice.confirmed) await tryOpenUrl(choice.value);
  };
  return <Menu options={options} onConfirm={(value) => void open(value)} />;
}
