import { Navigation } from '@/navigation/Navigation';
import { UserFigure, type UserFigureLook } from '@/shared/people/UserFigure';

/** How many cards a member has. A press opens them. */
export function UserCards({ user, style }: Pick<UserFigureLook, 'user' | 'style'>) {
  const open = () => user && Navigation.UserCardCollection.Push({ userId: user.id, userName: user.userName });
  return (
    <UserFigure
      user={user}
      value={user?.cardCount}
      label="Cards"
      fontSize={21}
      onPress={open}
      style={style}
    />
  );
}
