/*
 * Compares the time to mount 300 pressable texts built from plain React Native parts with that for
 * the app's own components. Each way hands its row function to mount, which draws through the
 * bench page and returns the milliseconds.
 */
import { range } from 'es-toolkit';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { compare, type Draw } from './support/compare';

const Rows = 300;
const onPress = () => {};

const mount = (row: (index: number) => ReactNode) => async (draw: Draw) => {
  // Modules run when they are first used, which is not what is measured here.
  await draw(row(0));
  const start = performance.now();
  // The root changes from a single row to a ScrollView, so React mounts all 300 rows afresh. The
  // wait ends after painting, which is therefore part of the time.
  await draw(<ScrollView>{range(Rows).map(row)}</ScrollView>);
  return { ms: performance.now() - start };
};

compare({
  title: `Mounting ${Rows} texts that can be pressed`,
  ways: {
    'Pressable and Text': mount((index) => (
      <Pressable key={index} onPress={onPress}>
        <Text numberOfLines={1}>{index}</Text>
      </Pressable>
    )),
    'KivoTouchable and KivoText': mount((index) => (
      <KivoTouchable key={index} onPress={onPress}>
        <KivoText>{index}</KivoText>
      </KivoTouchable>
    )),
  },
});
