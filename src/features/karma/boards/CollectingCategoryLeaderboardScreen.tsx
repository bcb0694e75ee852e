/*
 * Shows the ranking for the card category named by the route's params. `PagedBoard` calls
 * `request` for each page, and the last row's `pagedRank` tells the API where to go on.
 */
import { Api } from '@/api/Api';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { ScreenProps } from '@/navigation/ScreenProps';
import type { BoardRequest } from './Board';
import { PagedBoard } from './PagedBoard';

/** The best collectors of one category of cards. */
export class CollectingCategoryLeaderboardScreen extends ScreenComponent<
  ScreenProps<'CollectingCategoryLeaderboard'>
> {
  private readonly request: BoardRequest = async ({ pagedRank }) => {
    // `userScore` is renamed because `Board` keeps the user's amount as `userAmount`.
    const { userScore, ...page } = await Api.Collecting.GetCategoryLeaderboard({
      ...this.props.route.params,
      before: pagedRank,
    });
    return { ...page, userAmount: userScore };
  };

  override render() {
    return <PagedBoard request={this.request} />;
  }
}
