import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { ThemeColors } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { AnimationTools } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Toasts } from '@/ui/feedback/Toasts';
import { TimeContext } from '@/ui/TimeContext';
import { ThemeColorToPrimaryColor } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Themed } from '@/ui/theme/Themed';
import { ThemeStore, Themes } from '@/ui/theme/ThemeStore';
import { BadgeSamples } from './BadgeSamples';
import { ButtonSamples } from './ButtonSamples';
import { IconSamples } from './IconSamples';
import { ImageSamples } from './ImageSamples';
import { LiveSamples, TimeSamples } from './LiveSamples';
import { StateSamples } from './StateSamples';
import { TextSamples } from './TextSamples';

const colors = Object.entries(ThemeColorToPrimaryColor) as [ThemeColors, string][];

/** What a page shows on a phone. */
const PhoneWidth = 390;

/** Every widget in every state, for those who build with them: add yours to the samples that it belongs to. */
export const Gallery = observer(function Gallery() {
  const [isPhoneWide, setIsPhoneWide] = useState(false);
  useEffect(() => AnimationTools.Initialize(), []);
  if (!ThemeStore.Initialized) return null;
  return (
    <Themed>
      <TimeContext.Provider value={TimeStore.ContextInfo}>
        <GestureHandlerRootView style={[styles.page, ThemeStore.Backgrounds.Background]}>
          <View style={[styles.bar, ThemeStore.Backgrounds.Gray0]}>
            {Object.values(Themes).map((theme) => (
              <PrimaryButton
                key={theme}
                size="sm"
                text={theme}
                isTertiary
                isTertiarySelected={theme === ThemeStore.Theme}
                onPress={() => ThemeStore.SetTheme(theme)}
              />
            ))}
            {colors.map(([name, backgroundColor]) => (
              <KivoTouchable
                key={name}
                aria-label={name}
                aria-selected={name === ThemeStore.ThemeColor}
                hitSlop={StyleConstants.DefaultSmallHitSlop}
                onPress={() => ThemeStore.SetThemeColor(name)}
                style={[styles.color, { backgroundColor }]}
              />
            ))}
            <PrimaryButton
              size="sm"
              text="phone width"
              isTertiary
              isTertiarySelected={isPhoneWide}
              onPress={() => setIsPhoneWide(!isPhoneWide)}
            />
          </View>
          <ScrollView contentContainerStyle={isPhoneWide && styles.phone}>
            <LiveSamples />
            <TextSamples />
            <TimeSamples />
            <ButtonSamples />
            <BadgeSamples />
            <ImageSamples />
            <StateSamples />
            <IconSamples />
          </ScrollView>
          <Toasts />
        </GestureHandlerRootView>
      </TimeContext.Provider>
    </Themed>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    ...StyleConstants.ItemPadding,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
  },
  color: { width: 24, height: 24, borderRadius: 12 },
  phone: { width: PhoneWidth, alignSelf: 'center' },
});
