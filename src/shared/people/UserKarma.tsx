import { observer } from 'mobx-react';
import { Navigation } from '@/navigation/Navigation';
import { Icon } from '@/ui/icons/Icon';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserFigure, type UserFigureLook } from './UserFigure';

/** A user's karma, with an arrow for its latest change. A press opens its history. */
export const UserKarma = observer(function UserKarma(props: UserFigureLook) {
  const { karma, karmaDelta = 0, userName, id: userId } = props.user ?? {};
  const { Green, Red } = ThemeStore.Colors;
  const open = () => Navigation.KarmaFeed.Push({ type: 'karma', karma, userName, userId });
  return (
    <UserFigure {...props} value={karma} label="Karma" onPress={open}>
      {karmaDelta > 0 && <Icon name="caretUp" size={18} fill={Green} />}
      {karmaDelta < 0 && <Icon name="caretDown" size={18} fill={Red} />}
    </UserFigure>
  );
});
