/*
 * Looks up the component for an item's type and passes it the props, apart from the style and the
 * branding flag, which are used here. A type that is missing or not in the table gets a request to
 * upgrade.
 */
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsTypes } from '@/constants/SharedConstants';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { KivoText } from '@/ui/text/KivoText';
import { NewsBirthdayDisplay } from './NewsBirthdayDisplay';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsGeneralDisplay } from './NewsGeneralDisplay';
import { NewsInjuryDisplay } from './NewsInjuryDisplay';
import { NewsStreakDisplay } from './NewsStreakDisplay';
import { NewsTradeDisplay } from './NewsTradeDisplay';

/**
 * The mapped type keeps the table complete: a type added to NewsTypes won't compile until it has a
 * display here.
 */
const Displays: { [Type in NewsTypes]: ComponentType<NewsDisplayProps<Type>> } = {
  General: NewsGeneralDisplay,
  Birthday: NewsBirthdayDisplay,
  Injury: NewsInjuryDisplay,
  Trade: NewsTradeDisplay,
  Streak: NewsStreakDisplay,
};

/** A news item of any kind. */
export const NewsItemDisplay = observer(function NewsItemDisplay(
  props: NewsDisplayProps & { showBranding?: boolean },
) {
  const { showBranding, style, ...shown } = props;
  const { type } = shown.news;
  // The cast adds undefined because data can hold a type outside NewsTypes at run time.
  const Display = type && (Displays[type] as ComponentType<NewsDisplayProps> | undefined);
  return (
    <View style={style}>
      {Display ? (
        <Display {...shown} />
      ) : (
        <KivoText color="secondary" numberOfLines={null}>
          Please upgrade the app to read this report
        </KivoText>
      )}
      <View style={styles.branding}>{showBranding && <ScreenshotBranding />}</View>
    </View>
  );
});

/**
 * The branding's View is there even without branding, so its padding of 4 remains.
 */
const styles = StyleSheet.create({
  branding: { flexDirection: 'row', justifyContent: 'center', paddingTop: 4 },
});
