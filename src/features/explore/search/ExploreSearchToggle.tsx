import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { type ExploreSearchOption, HomeStore } from '@/core/stores/HomeStore';
import { type PillTab, PillToggle } from '@/ui/inputs/PillToggle';

/** Null stands for all sports. */
type Scope = ExploreSearchOption | null;

interface ExploreSearchToggleProps {
  tab: Scope;
  onChange: (scope: Scope) => unknown;
  showMembers?: boolean;
  includeAll?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ExploreSearchToggle = observer(function ExploreSearchToggle(props: ExploreSearchToggleProps) {
  const { tab, onChange, showMembers, includeAll, style } = props;
  const tabs: PillTab<Scope>[] = HomeStore.AvailableSports.map((id) => ({
    id,
    label: SportTypeDisplay[id]?.label,
  }));
  if (includeAll) tabs.unshift({ id: null, label: 'All' });
  if (showMembers) tabs.unshift({ id: 'members', label: 'Members', labelIcon: 'users' });
  // Search opens in the sport of Home, which may lie beyond the edge: a new row starts with it in view.
  const key = showMembers ? 'search' : 'pages';
  return <PillToggle key={key} tabs={tabs} value={tab} onChange={onChange} isCompact style={style} />;
});
