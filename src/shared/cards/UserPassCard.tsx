/*
 * Lays out a pass as a header, an avatar with its name, and a foot with the owner and the boost,
 * all inside a card frame. A press goes to the caller's handler, the pass's page or the menu, in
 * that order of preference. One screenshot taker links the parts: its ref sits on the frame, its
 * flag adds the branding, and the menu receives it. When a flip style exists, the finished card is
 * wrapped in a turning view.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserPassRecord } from '@/api/records/passes';
import { serverIcon } from '@/constants/IconName';
import { Navigation } from '@/navigation/Navigation';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { Icon } from '@/ui/icons/Icon';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CardFrame } from './face/CardFrame';
import { CardText } from './face/CardText';
import { CardInset, cardStyles } from './face/cardStyles';
import { RarityTab } from './face/RarityTab';
import { openPassMenu, type PassMenuProps } from './pass/openPassMenu';
import { PassOwnerRow } from './pass/PassOwnerRow';
import { useFlipIn } from './pass/useFlipIn';
import { UserPassBoostDisplay } from './UserPassBoostDisplay';
import { UserPassEntityAvatar } from './UserPassEntityAvatar';

/**
 * It extends the menu's props because a press hands the whole object to the menu. The pass and
 * callbacks such as onPassUpdated come in that way.
 */
export interface UserPassCardProps extends PassMenuProps {
  /** False for a card that takes no presses. */
  canNavigate?: boolean;
  /** In place of the menu. */
  onPress?: (pass: UserPassRecord) => unknown;
  /** A press opens the pass's page, not its menu. */
  navigateViewOnly?: boolean;
  /** A card that is created with it flips in. */
  onCompleteAnimation?: () => unknown;
  isQuickAnimation?: boolean;
  hideUser?: boolean;
  hideEarningDisplay?: boolean;
  style?: StyleProp<ViewStyle>;
}

const AvatarSize = 120;
const { White } = DefaultColors;

/** A pass at its full size. A press opens its menu. */
export const UserPassCard = observer(function UserPassCard(props: UserPassCardProps) {
  const { pass, canNavigate = true, onPress, hideUser, hideEarningDisplay, style } = props;
  const { entityType, entity, sport, entityAvatar, nickname, label, boostInfo } = pass;
  const { itemBackground } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  // This is either a style for the turning view or nothing. The result decides below both the
  // wrapping and which view takes the caller's style.
  const flip = useFlipIn(props.onCompleteAnimation, props.isQuickAnimation);
  // The label moves to this line only when a nickname has taken its place as the name. With
  // nickname "Ice" and label "Imani Chen", the name reads "Ice" and this line starts with "Imani
  // Chen". Without a nickname the label is the name, and compact drops the empty piece so that no
  // stray bullet appears. With no parts at all the string is empty and the line is left out.
  const detail = compact([nickname && label, pass.infoDetail]).join(StyleConstants.BulletSpaced);

  // The first match wins, so a caller's onPress also overrides navigateViewOnly. With canNavigate
  // false the frame gets no handler, and none of the three branches can run, not even the
  // caller's.
  function press() {
    if (onPress) onPress(pass);
    else if (props.navigateViewOnly) Navigation.UserPassViewer.Push({ userPassId: pass.id, entityType });
    else openPassMenu(props, taker);
  }

  // Built once as an element, so both returns below share it. With a flip, the caller's style goes
  // to the outer view instead of the frame; on both, a scale would apply twice.
  const card = (
    <CardFrame
      testID="pass-card"
      background={pass.backgroundSource}
      backgroundFlair={pass.backgroundFlairSource}
      ground={itemBackground}
      onPress={canNavigate ? press : undefined}
      pictureRef={taker.ref}
      style={!flip && style}
    >
      <RarityTab rarityLabel={boostInfo?.rarityLabel} rarityColor={boostInfo?.rarityColor} />
      <View style={[cardStyles.header, styles.header]}>
        {pass.sportIcon ? (
          <Icon name={serverIcon(pass.sportIcon)} size={14} fill={White} />
        ) : (
          <CardText bold>{pass.sportLabel}</CardText>
        )}
        <CardText style={cardStyles.wide}>{pass.entityLabel}</CardText>
        {pass.untouchable && <Icon name="lock" size={10} fill={White} />}
        <CardText bold>{pass.seasonDisplay}</CardText>
      </View>
      <View style={styles.middle}>
        <UserPassEntityAvatar
          entityType={entityType}
          entity={entity}
          sport={sport}
          avatar={entityAvatar}
          size={AvatarSize}
        />
        <CardText type="heading4" bold centered style={[styles.line, styles.name]}>
          {nickname || label}
        </CardText>
        {detail ? (
          <CardText type="fine" uppercase centered style={styles.line}>
            {detail}
          </CardText>
        ) : null}
      </View>
      <View style={styles.foot}>
        <PassOwnerRow pass={pass} hideUser={hideUser} />
        {boostInfo && <UserPassBoostDisplay pass={pass} hideEarningDisplay={hideEarningDisplay} />}
      </View>
      {taker.isScreenshotting && (
        <ScreenshotBranding type="ultraFine" color="white" style={styles.branding} />
      )}
    </CardFrame>
  );
  // The caller's style may scale the card, so the turn has a view of its own.
  return flip ? (
    <View style={[cardStyles.size, style]}>
      <Animated.View style={flip}>{card}</Animated.View>
    </View>
  ) : (
    card
  );
});

/**
 * The middle takes the height that the header and the foot leave, which holds those two at the
 * card's edges. The branding is positioned absolutely, so its appearance during a screenshot does
 * not shift the rest.
 */
const styles = StyleSheet.create({
  header: { height: 38, paddingTop: 14 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { alignSelf: 'stretch' },
  name: { marginTop: 8, marginBottom: 1 },
  foot: { paddingBottom: 12, gap: 5 },
  branding: { position: 'absolute', top: 6, left: CardInset },
});
