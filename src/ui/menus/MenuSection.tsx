import { compact } from 'es-toolkit';
import { Menu } from './Menu';
import type { MenuRow } from './MenuOption';
import { SectionHeader } from './SectionHeader';

/** A row that does its own work. `value` tells it from the others of its section. */
export type ActionRow = MenuRow & { value: string; onPress: () => unknown };

interface MenuSectionProps extends Pick<MenuRow, 'hasChevron'> {
  header?: string;
  /** Those that are false are left out. */
  rows: readonly (ActionRow | false | undefined)[];
}

/** A menu under its heading. Without rows it draws nothing. */
export function MenuSection({ header, rows, hasChevron }: MenuSectionProps) {
  const shown = compact(rows);
  if (shown.length === 0) return null;
  return (
    <>
      {header ? <SectionHeader>{header}</SectionHeader> : null}
      <Menu
        options={shown}
        hasChevron={hasChevron}
        onConfirm={(value) => shown.find((row) => row.value === value)?.onPress()}
      />
    </>
  );
}
