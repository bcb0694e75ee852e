import type { Ref } from 'react';
import { CommentMentionSuggestion } from '@/shared/comments/composer/CommentMentionSuggestion';
import { SearchSelector, type SearchSelectorProps } from '@/ui/inputs/SearchSelector';
import { UserSearchInviteUpsell } from './UserSearchInviteUpsell';

type UserSearch = 'user' | 'userMention';

/** What its owner holds of it: `items` are the chosen users, and observable. */
export type UserSearchSelector = SearchSelector<UserSearch>;

type Passed =
  'header' | 'defaultUsers' | 'isSingleSelect' | 'showDone' | 'isDisabled' | 'style' | 'extraParams';

interface UserSearchSelectorProps extends Pick<SearchSelectorProps<UserSearch, object>, Passed> {
  type?: UserSearch;
  /** Offers the referrals while nothing is typed. */
  upsellInvite?: boolean;
  onGetRef?: Ref<UserSearchSelector>;
}

/** Lets the user find and choose people. */
export function UserSearchSelector(props: UserSearchSelectorProps) {
  const { header = 'Members', type = 'user', upsellInvite, onGetRef, ...passed } = props;
  return (
    <SearchSelector
      {...passed}
      ref={onGetRef}
      header={header}
      type={type}
      suggestionComponent={CommentMentionSuggestion}
    >
      {upsellInvite && <UserSearchInviteUpsell />}
    </SearchSelector>
  );
}
