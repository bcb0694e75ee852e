import { observer } from 'mobx-react';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';
import { Icon } from '@/ui/icons/Icon';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserFigure, type UserFigureLook } from './UserFigure';

const open = () => Navigation.UserVirtualCurrency.Push({ userName: AuthStore.UserName ?? undefined });

/** A user's balance. A press opens that of whoever is signed in: nobody sees another's. */
export const UserVirtualCurrency = observer(function UserVirtualCurrency(props: UserFigureLook) {
  const balance = props.user?.virtualCurrencyBalance ?? 0;
  return (
    <UserFigure {...props} value={balance} label={VirtualCurrencyLabel} onPress={open}>
      <Icon name="virtualCurrency" size={14} fill={ThemeStore.Colors.Primary} />
    </UserFigure>
  );
});
