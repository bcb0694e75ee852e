import { useState } from 'react';
import { Platform, type ScrollViewProps, TextInput } from 'react-native';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { type Measurable, ScreenScroller } from '@/ui/lists/ScreenScroller';

/** By then the keyboard is up, and the form has made room for it. */
const KeyboardMs = 400;
const RoomBelowField = 8;

/** Only the form's own fields reach it, and one of them may have passed the focus on. */
function showField(scroller: ScreenScroller) {
  const form = scroller.view.current as Measurable | null;
  const field = TextInput.State.currentlyFocusedInput();
  form?.measureInWindow?.((_x, top, _width, height) => {
    const limit = top + height - RoomBelowField;
    field?.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
      const covered = fieldTop + fieldHeight - limit;
      if (covered > 0) scroller.scrollTo(scroller.scrollOffsetY + covered);
    });
  });
}

/** Scrolls a form, and the field in use above the keyboard. Android does that by itself. */
export function FormScrollView(props: ScrollViewProps) {
  const [scroller] = useState(() => new ScreenScroller());
  if (Platform.OS !== 'ios') return <ScrollView {...props} />;
  return (
    <ScrollView
      {...props}
      ref={scroller.view}
      scrollEventThrottle={16}
      onScroll={scroller.handleScroll}
      onFocus={() => setTimeout(() => showField(scroller), KeyboardMs)}
    />
  );
}
