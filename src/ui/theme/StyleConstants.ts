import { Easing } from 'react-native';
import { Bullet, BulletSpaced } from '@/constants/EntityDisplay';
import { useNativeDriver } from '@/ui/AnimationTools';

const shadow = (height: number, shadowOpacity: number, shadowRadius: number) =>
  Object.freeze({
    shadowOffset: { width: 0, height },
    shadowOpacity,
    shadowRadius,
    shadowColor: 'black',
    elevation: shadowRadius,
  } as const);

const hitSlop = (top: number, left: number, bottom = top, right = left) =>
  Object.freeze({ top, left, bottom, right });

/** Measures in layout points, times in milliseconds. */
export const StyleConstants = Object.freeze({
  ScreenPadding: 16,
  VerticalItemPadding: 12,
  BorderRadius: 8,
  LargeBorderRadius: 16,
  ButtonBorderRadius: 3,
  DisabledOpacity: 0.2,
  TabBarHeight: 40,
  HeaderHeight: 44,
  UserScreenAvatarSize: 124,
  /** For controls that open on a quick hold. */
  FastLongPressMs: 140,
  /** A list scrolled less than this counts as at its top. */
  ScrolledTopBuffer: 20,
  MaxFontSizeMultiplier: 1.05,
  RefreshScrollThreshold: -80,
  GroupIconSize: 12,
  ItemPadding: Object.freeze({ paddingVertical: 12, paddingHorizontal: 16 }),
  Row: Object.freeze({ flexDirection: 'row', alignItems: 'center' } as const),
  BottomShadow1: shadow(1, 0.15, 3),
  BottomShadow2: shadow(2, 0.2, 4),
  BottomShadow3: shadow(2, 0.3, 5),
  TopShadow1: shadow(-1, 0.1, 2),
  TopShadow2: shadow(-2, 0.2, 4),
  TopShadow3: shadow(-2, 0.3, 5),
  Shadow3: shadow(0, 0.3, 5),
  TextShadow1: Object.freeze({
    textShadowOffset: { height: 1, width: 0 },
    textShadowRadius: 1,
    textShadowColor: 'black',
  }),
  Bullet,
  BulletSpaced,
  /** For the start or the end of a text, where browsers drop plain spaces. */
  BulletAtEdge: '\u00a0·\u00a0',
  /** For a text of several lines, none of which then begins with the dot. */
  BulletAfterWord: '\u00a0· ',
  OrderedListBullet: '•',
  DefaultHitSlop: hitSlop(7, 7),
  DefaultSmallHitSlop: hitSlop(4, 4),
  DefaultVerticalHitSlop: hitSlop(7, 0),
  LargeHitSlop: hitSlop(16, 16),
  ExtraLargeHitSlop: hitSlop(32, 32),
  LargeRectHitSlop: hitSlop(12, 16),
  LeftHitSlop: hitSlop(0, 12, 0, 0),
  RightHitSlop: hitSlop(0, 0, 0, 12),
  Easing1: Easing.bezier(0.23, 1, 0.32, 1),
  Easing2: Easing.bezier(0.215, 0.61, 0.355, 1),
  NiceSpringParameters: Object.freeze({
    stiffness: 1000,
    damping: 500,
    mass: 3,
    overshootClamping: true,
    restDisplacementThreshold: 20,
    restSpeedThreshold: 50,
    useNativeDriver,
  }),
});
