import { Api } from '@/api/Api';

/** The server's search for each kind of thing that can be chosen. */
const searches = () => ({
  user: Api.User.Search,
  userMention: Api.User.SearchMentions,
  player: Api.Player.SearchPlayers,
  poll: Api.Poll.SearchOptions,
  team: Api.Team.SearchTeams,
  groups: Api.Group.SearchGroups,
  groupMembers: Api.Group.SearchGroupMembers,
  tag: Api.Tag.SearchTags,
});

type Searches = ReturnType<typeof searches>;
export type SearchType = keyof Searches;
export type SearchParams<Type extends SearchType> = Partial<Parameters<Searches[Type]>[0]>;
export type Suggestion<Type extends SearchType> = Awaited<ReturnType<Searches[Type]>>[number];

/** Each search takes of `args` what it knows. */
export function search<Type extends SearchType>(type: Type, args: object) {
  return searches()[type](args as never) as Promise<Suggestion<Type>[]>;
}

/** What a search gives the row of each thing that it has found. */
export interface SuggestionProps<Type extends SearchType> {
  suggestion: Suggestion<Type>;
  /** `text` is what a mention of it would begin with. */
  onChoose: (text: string, suggestion: Suggestion<Type>) => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  isCheckbox?: boolean;
}
