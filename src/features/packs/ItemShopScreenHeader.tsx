/*
 * Lays out the menu button, the title with its card count, and up to two icon buttons that push
 * further screens. It holds no state: both counts are read from stores during render, so the
 * observer wrapper redraws it when they change. The caller decides on the earnings button, and the
 * number of waiting pulls decides on the other.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { NumberedBadge } from '@/ui/badges/NumberedBadge';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** Of the Cards tab: how many cards the user has, and the ways to past earnings and to the waiting pulls. */
export const ItemShopScreenHeader = observer(function ItemShopScreenHeader(props: {
  /**
   * Left out, it hides the calendar button just as false does.
   */
  showEarningsIcon?: boolean;
}) {
  const { gray0Border, secondaryTextColor } = useContext(ThemeContext);
  // Undefined and 0 both hide the icon and the number. The condition below ends in null because a
  // bare 0 would be drawn as text outside a text element, which React Native rejects.
  const cardCount = AuthStore.Info?.cardCount;
  const pulls = ActivityStore.CardPullCount;
  // Shared by both icon buttons, so that they keep the same height and padding.
  const button = { hitSlop: null, style: styles.button };
  return (
    <View style={[styles.header, WindowStore.TopInsetPadding, ThemeStore.ScreenHeaderStyle]}>
      <MainMenuButton />
      <View style={styles.title}>
        <KivoText type="heading4" bold role="heading">
          Cards
        </KivoText>
        {cardCount ? (
          <>
            <Icon name="cards" size={12} fill={secondaryTextColor} style={styles.countIcon} />
            <KivoText bold color="secondary">
              {StringTools.GetNumberAbbreviation(cardCount)}
            </KivoText>
          </>
        ) : null}
      </View>
      {props.showEarningsIcon && (
        <TouchableIcon
          {...button}
          name="calendar"
          aria-label="Past earnings"
          onPress={() => Navigation.UserCardHistoricalEarnings.Push()}
        />
      )}
      {pulls > 0 && (
        <TouchableIcon
          {...button}
          name="arrowsSpin"
          aria-label={`Card pulls, ${pulls}`}
          onPress={() => Navigation.UserCardPulls.Push()}
        >
          <NumberedBadge count={pulls} border={gray0Border} style={styles.number} />
        </TouchableIcon>
      )}
    </View>
  );
});

/**
 * The title's flex takes up the free width and so pushes the icon buttons to the far end. The
 * zIndex lifts the row over siblings that overlap it.
 */
const styles = StyleSheet.create({
  header: { ...StyleConstants.Row, zIndex: 1 },
  title: { ...StyleConstants.Row, flex: 1 },
  countIcon: { marginLeft: 10, marginRight: 4 },
  button: { height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  number: { top: 0, right: 4 },
});
