import type { Ref } from 'react';
import { CommentMentionSuggestion } from '@/shared/comments/composer/CommentMentionSuggestion';
import { SearchSelector, type SearchSelectorProps } from '@/ui/inputs/SearchSelector';
import { UserSearchInviteUpsell } from './UserSearchInviteUpsell';

/** What its owner holds of it: `items` are the chosen users, and observable. */
export type UserSearchSelector = SearchSelector<'user'>;

type Passed =
  'header' | 'defaultUsers' | 'ignoredKeys' | 'isSingleSelect' | 'showDone' | 'isDisabled' | 'style';

interface UserSearchSelectorProps extends Pick<SearchSelectorProps<'user', object>, Passed> {
  /** Offers the referrals while nothing is typed. */
  upsellInvite?: boolean;
  onGetRef?: Ref<UserSearchSelector>;
}

/** Those to whom the user may write. */
const ExtraParams = { type: 'messages' };

/** Lets the user find and choose people to write to. */
export function UserSearchSelector(props: UserSearchSelectorProps) {
  const { header = 'Members', upsellInvite, onGetRef, ...passed } = props;
  return (
    <SearchSelector
      {...passed}
      ref={onGetRef}
      header={header}
      type="user"
      extraParams={ExtraParams}
      suggestionComponent={CommentMentionSuggestion}
    >
      {upsellInvite && <UserSearchInviteUpsell />}
    </SearchSelector>
  );
}
