import { action, computed, computedStruct, observable, observableStruct } from 'mobx';
import { AppState, type AppStateStatus, Dimensions } from 'react-native';
import { CardHeight, CardWidth, UserBannerSize } from '@/constants/LayoutSizes';
import { LayoutWidths } from '@/constants/LayoutWidths';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { BrowserTools } from '@/core/tools/BrowserTools';
import { readWindowSize } from '@/platform/app/appWindow';

interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** From this window width on, the web build shows its wider column. */
const LargeWindowWidth = 1280;
/** What a row of cards leaves free at its sides and between the cards. */
const CardRowSpacing = 32 + 24;

/** The window, and every size that views derive from it. */
class WindowStoreClass {
  @observableStruct accessor dimensions = readWindowSize();
  @observableStruct accessor insets: Insets = { top: 0, bottom: 0, left: 0, right: 0 };
  @observable accessor appState: AppStateStatus = 'active';
  @observable accessor isNetworkLoading = false;
  readonly isMobile = BrowserTools.GetIsMobile();

  constructor() {
    const handleResize = action(() => {
      this.dimensions = readWindowSize();
    });
    const handleAppState = action((state: AppStateStatus) => {
      this.appState = state;
    });
    Dimensions.addEventListener('change', handleResize);
    AppState.addEventListener('change', handleAppState);
  }

  /** Returns null: the safe-area consumer renders what this answers. */
  @action SetInsets(insets: Insets) {
    // Phones with this notch have a home indicator, also where its inset is not reported.
    this.insets = { ...insets, bottom: insets.top === 44 ? Math.max(34, insets.bottom) : insets.bottom };
    return null;
  }

  @action SetIsNetworkLoading() {
    this.isNetworkLoading = true;
    return true;
  }

  @action ClearIsNetworkLoading() {
    this.isNetworkLoading = false;
    return false;
  }

  /** The width of the content: on a wide web page that is a column, not the window. */
  @computed get Width() {
    const { width } = this.dimensions;
    if (!AppConfig.IsWeb || this.isMobile) return width;
    const column = width >= LargeWindowWidth ? LayoutWidths.LargeMainWidth : LayoutWidths.MainWidth;
    return Math.min(column, width);
  }

  @computed get Height() {
    return this.dimensions.height;
  }

  @computed get Dimensions() {
    return this.dimensions;
  }

  /** A phone's browser on its side, or a window at 200 %: what usually stands above a list leaves it no room. */
  @computed get IsLow() {
    return this.Width > this.Height;
  }

  @computed get BoundedHeight() {
    return this.Height - this.insets.top - this.insets.bottom;
  }

  /** Fixed, unless the window is too low for it: the drawer's top could not be reached. */
  private get webDrawerHeight() {
    return Math.min(LayoutWidths.ModalHeight, Math.floor(this.BoundedHeight - 50));
  }

  @computedStruct get MaxDrawerHeightStyle() {
    if (AppConfig.IsWeb) return { height: this.webDrawerHeight };
    return { maxHeight: Math.floor(this.BoundedHeight - 50) };
  }

  @computedStruct get LargeDrawerHeightStyle() {
    return { height: AppConfig.IsWeb ? this.webDrawerHeight : Math.floor(this.BoundedHeight - 50) };
  }

  @computedStruct get MediumDrawerHeightStyle() {
    return {
      height: AppConfig.IsWeb ? this.webDrawerHeight : Math.floor(this.BoundedHeight - this.Height / 5),
    };
  }

  @computed get Aspect16To9Height() {
    return Math.ceil((this.Width * 9) / 16);
  }

  @computedStruct get Aspect16To9Style() {
    return { height: this.Aspect16To9Height };
  }

  @computedStruct get WidthStyle() {
    return { width: this.Width };
  }

  @computedStruct get TopInsetPadding() {
    return { paddingTop: this.insets.top };
  }

  @computedStruct get TopInsetPaddingWithBuffer() {
    return { paddingTop: this.insets.top + (PlatformInfo.IsAndroid ? 12 : 8) };
  }

  @computedStruct get TopInsetPaddingWithConditionalBuffer() {
    return { paddingTop: this.insets.top || 8 };
  }

  @computedStruct get BottomInsetPadding() {
    return { paddingBottom: this.insets.bottom };
  }

  @computedStruct get BottomInsetPaddingWithBuffer() {
    return { paddingBottom: this.insets.bottom + (PlatformInfo.IsAndroid ? 12 : 8) };
  }

  @computedStruct get VerticalInsetPadding() {
    return { paddingTop: this.insets.top, paddingBottom: this.insets.bottom };
  }

  @computed get HasTopInset() {
    return this.insets.top !== 0;
  }

  @computed get CompactCardWidth() {
    return this.getCardWidth(AppConfig.IsWeb ? 3 : 2, 140);
  }

  @computed get UltraCompactCardWidth() {
    return this.getCardWidth(AppConfig.IsWeb ? 3.7 : 3, 90);
  }

  private getCardWidth(cardsPerRow: number, minimum: number) {
    const share = (this.Width - CardRowSpacing) / cardsPerRow;
    return Math.round(Math.max(minimum, Math.min(CardWidth, share)));
  }

  @computed get CompactCardFactor() {
    return this.CompactCardWidth / CardWidth;
  }

  @computed get UltraCompactCardFactor() {
    return this.UltraCompactCardWidth / CardWidth;
  }

  @computed get CompactCardHeight() {
    return Math.round(this.CompactCardFactor * CardHeight);
  }

  @computed get UltraCompactCardHeight() {
    return Math.round(this.UltraCompactCardFactor * CardHeight);
  }

  @computedStruct get CompactCardStyle() {
    return { height: this.CompactCardHeight, width: this.CompactCardWidth };
  }

  @computed get BannerHeight() {
    const height = (this.Width * UserBannerSize.Height) / UserBannerSize.Width;
    return PlatformInfo.IsAndroid ? height - 20 : height;
  }

  @computed get MaxWidthMessage() {
    return Math.ceil(this.Width * 0.75);
  }

  @computedStruct get WidthMessageStyle() {
    return { width: this.MaxWidthMessage, maxWidth: '100%' } as const;
  }

  @computedStruct get MaxWidthMessageStyle() {
    return { maxWidth: this.MaxWidthMessage + 24 };
  }

  @computed get IsNetworkLoading() {
    return this.isNetworkLoading;
  }

  @computed get IsFocused() {
    return this.appState === 'active';
  }
}

export const WindowStore = new WindowStoreClass();
