import { act, render } from '@testing-library/react';
import dayjs from 'dayjs';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react';
import React from 'react';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { Indicator } from './badges/Indicator';
import { PrimaryButton } from './buttons/PrimaryButton';
import { EntityContext } from './EntityContext';
import { EmptyState } from './feedback/EmptyState';
import { PlayerImage } from './images/PlayerImage';
import { TeamImage } from './images/TeamImage';
import { UserAvatar } from './images/UserAvatar';
import { Checkbox } from './inputs/Checkbox';
import { TimeContext } from './TimeContext';
import { RotatingText } from './text/RotatingText';
import { Timestamp } from './text/Timestamp';
import { ThemeContext } from './theme/ThemeContext';
import { ThemeStore } from './theme/ThemeStore';

const sport = SportTypes.NBA;

const widgets = {
  button: <PrimaryButton text="Join" icon="plus" />,
  indicator: <Indicator type="success" />,
  checkbox: <Checkbox isSelected />,
  score: <RotatingText text={104} />,
  player: <PlayerImage player={{ sport, id: 5, lastName: 'Reyes' }} />,
  team: <TeamImage team={{ sport, id: 8, abbr: 'ALD' }} />,
  user: <UserAvatar userName="mara" />,
  empty: <EmptyState />,
  time: <Timestamp timestamp={dayjs().toISOString()} />,
};

/** Hands the theme, the user's passes and the clock down as the root does. */
const Page = observer(function Page({ children }: { children: React.ReactNode }) {
  return (
    <EntityContext value={AuthStore.EntityContextInfo}>
      <ThemeContext value={ThemeStore.ContextInfo}>
        <TimeContext value={TimeStore.ContextInfo}>{children}</TimeContext>
      </ThemeContext>
    </EntityContext>
  );
});

/** Whatever is drawn asks for its context. */
const draws = jest.spyOn(React, 'useContext');

test.each(Object.entries(widgets))('the %s is drawn again only for what it shows', (name, widget) => {
  render(<Page>{widget}</Page>);
  const isDrawnBy = (change: () => void) => {
    draws.mockClear();
    act(() => runInAction(change));
    return draws.mock.calls.length > 0;
  };
  const tick = () => {
    TimeStore.nowSeconds = dayjs();
  };
  const passMinute = () => {
    TimeStore.now = TimeStore.now.add(1, 'minute');
  };

  expect(isDrawnBy(() => ToastStore.Info({ message: 'Link copied' }))).toBe(false);
  expect(isDrawnBy(() => ThemeStore.SetFallbackSports([SportTypes.UFC]))).toBe(false);
  expect(isDrawnBy(() => AuthStore.SetShowThirdPartyContent(!AuthStore.showThirdPartyContent))).toBe(false);
  expect(isDrawnBy(tick)).toBe(false);
  expect(isDrawnBy(passMinute)).toBe(name === 'time');
  expect(isDrawnBy(() => ThemeStore.SetTheme(ThemeStore.IsLight ? 'gray' : 'light'))).toBe(true);
});
