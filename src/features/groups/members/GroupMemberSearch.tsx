/*
 * Narrows the shared `SearchSelector` to group members: the caller gives the query, the row
 * parameters and the select handler.
 */
import type { Ref } from 'react';
import { SearchSelector, type SearchSelectorProps } from '@/ui/inputs/SearchSelector';
import { GroupMemberSuggestion, type MemberRights } from './GroupMemberSuggestion';

export type GroupMemberSearch = SearchSelector<'groupMembers', MemberRights>;

type Passed = Pick<
  SearchSelectorProps<'groupMembers', MemberRights>,
  'extraParams' | 'suggestionParams' | 'onSelect'
>;

/** Lists a group's members at once, and searches them as the user types. */
export function GroupMemberSearch(props: Passed & { ref?: Ref<GroupMemberSearch> }) {
  // These props come after the spread, so a caller's value for one of them would lose.
  return (
    <SearchSelector<'groupMembers', MemberRights>
      {...props}
      type="groupMembers"
      placeholder="Search by username..."
      showDone
      showsVerticalScrollIndicator={false}
      suggestionComponent={GroupMemberSuggestion}
    />
  );
}
