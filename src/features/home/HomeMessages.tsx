/*
 * Draws the cards above the home content: the notice about the sport's data and one pending
 * update, both built on the same Card. Pressing the notice opens the data detail; pressing an
 * update starts its action and reports the dismissal through onSkip. The list of updates belongs
 * to the caller, so the next one appears when a shorter list is passed in.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { HomeUpdateInfo } from '@/api/sockets/SocketPayloads';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { openWebAddress } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { showDataDetail } from '@/shared/contentDisplay/showDataDetail';
import { Content } from '@/shared/richText/Content';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface HomeUpdatesProps {
  /**
   * HomeUpdatesDisplay needs at least one entry, since it reads the first one's id straight away.
   * HomeMessages also accepts an empty list and checks the length first.
   */
  updates: readonly HomeUpdateInfo[];
  /** The first update is dismissed. */
  onSkip: () => void;
  style?: StyleProp<ViewStyle>;
}

const cardText = { type: 'bigBody', numberOfLines: null } as const;

/** The notice about the sport's data, and the first of the updates. */
export const HomeMessages = observer(function HomeMessages({
  updates,
  onSkip,
}: Omit<HomeUpdatesProps, 'style'>) {
  // Without this, the block's padding and border would show around nothing.
  if (!HomeStore.DataMessage && updates.length === 0) return null;
  return (
    <View style={[styles.block, ThemeStore.ItemBorderedStyle]}>
      {HomeStore.DataMessage ? <HomeDataMessage /> : null}
      {updates.length > 0 && <HomeUpdatesDisplay updates={updates} onSkip={onSkip} />}
    </View>
  );
});

export const HomeDataMessage = observer(function HomeDataMessage({ style }: Pick<CardProps, 'style'>) {
  const { primaryColor } = useContext(ThemeContext);
  // The wrapper is made once and kept in state, because its IsBusy flag drives the spinner and a
  // new wrapper on each render would lose it. The sport is read when the press comes, not when the
  // card mounts.
  const [showDetail] = useState(() => oneAtATime(() => showDataDetail(HomeStore.Sport)));
  return (
    <Card
      onPress={showDetail}
      end={showDetail.IsBusy ? <Spinner /> : <Icon name="question" fill={primaryColor} />}
      style={style}
    >
      <KivoText {...cardText}>{HomeStore.DataMessage}</KivoText>
    </Card>
  );
});

/** One at a time. */
export function HomeUpdatesDisplay({ updates: [update], onSkip, style }: HomeUpdatesProps) {
  const { primaryColor } = useContext(ThemeContext);
  return (
    <HomeUpdate key={update.id} update={update} onSkip={onSkip} style={style}>
      <Icon name="checkmark" fill={primaryColor} />
    </HomeUpdate>
  );
}

interface HomeUpdateProps extends Pick<HomeUpdatesProps, 'onSkip' | 'style'> {
  update: HomeUpdateInfo;
  /** At the card's end. */
  children?: ReactNode;
}

export function HomeUpdate({ update, onSkip, style, children }: HomeUpdateProps) {
  // The action is not awaited, so the update is dismissed at once, even when its address then
  // turns out not to open.
  const handlePress = () => {
    void follow(update);
    onSkip();
  };
  return (
    <Card onPress={handlePress} end={children} style={style}>
      {update.content ? (
        <Content {...cardText} content={update.content} />
      ) : (
        <KivoText {...cardText}>Please update the app</KivoText>
      )}
    </Card>
  );
}

/**
 * At most one target is followed, in the order path, url, sport. With path '/u/mara' and a url,
 * only the path is used; with none of them the press just dismisses the update.
 */
async function follow({ path, url, sportFavorite: sport }: HomeUpdateInfo) {
  if (path) {
    await Navigation.NavigateToPath(path);
  } else if (url) {
    // A falsy answer means that the address was not opened, and the toast is how the person learns
    // of it.
    if (!(await openWebAddress(url))) ToastStore.Error();
  } else if (sport) {
    await ModalStore.Modals.Favorite({ showInstructions: false, sport, header: 'Add favorites' });
  }
}

interface CardProps {
  onPress: () => unknown;
  end: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last, so it can override the card's own layout and background.
 */
function Card({ onPress, end, style, children }: CardProps) {
  const { primary33Background } = useContext(ThemeContext);
  return (
    <KivoTouchable hitSlop={null} onPress={onPress} style={[styles.card, primary33Background, style]}>
      <View style={styles.text}>{children}</View>
      {end}
    </KivoTouchable>
  );
}

const { ItemPadding, Row, BorderRadius } = StyleConstants;

const styles = StyleSheet.create({
  block: { ...ItemPadding, gap: 8 },
  card: { ...Row, ...ItemPadding, gap: 12, borderRadius: BorderRadius },
  text: { flex: 1 },
});
