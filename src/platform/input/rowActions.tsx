import { isEqual } from 'es-toolkit';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type RefObject,
  type SetStateAction,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import {
  type AccessibilityActionEvent,
  AccessibilityInfo,
  type GestureResponderEvent,
  Platform,
  type ViewInstance,
} from 'react-native';

interface RowAction {
  label: string;
  onPress: () => unknown;
}

const isIOS = Platform.OS === 'ios';

type Press = (event: GestureResponderEvent) => unknown;
type Handle = RefObject<ViewInstance | null>;

interface InnerButton {
  /** Without one it is called by the texts in it. */
  label?: string;
  press: Press;
}

/** For a view whose texts only repeat others: neither VoiceOver nor the name of a button has them. */
export const unspoken = { 'aria-hidden': true, nativeID: 'unspoken' } as const;

const textOf = (view: ViewInstance['children'][number]): string => {
  if (view.id === unspoken.nativeID) return '';
  return ['RN:Paragraph', 'RN:Text'].includes(view.tagName)
    ? view.textContent
    : [...view.children].map(textOf).filter(Boolean).join(', ');
};

const FollowingPosition = 4;
const byPosition = ([{ current: a }]: [Handle, unknown], [{ current: b }]: [Handle, unknown]) =>
  a && b && a.compareDocumentPosition(b) & FollowingPosition ? -1 : 1;

/** The buttons in one row. */
class InnerButtons {
  private readonly buttons = new Map<Handle, InnerButton>();
  /** Remembers former labels too: VoiceOver may have read out the last one just before it changed. */
  private readonly named = new Map<string, Handle>();
  private isOutdated = false;

  constructor(private readonly setNames: Dispatch<SetStateAction<readonly string[]>>) {}

  offer(view: Handle, button: InnerButton) {
    this.buttons.set(view, button);
    this.update();
    return () => {
      this.buttons.delete(view);
      this.update();
    };
  }

  press(name: string, event: GestureResponderEvent) {
    const view = this.named.get(name);
    if (view) this.buttons.get(view)?.press(event);
  }

  /** Once for all that come, change and go together. */
  private update() {
    if (this.isOutdated) return;
    this.isOutdated = true;
    queueMicrotask(() => {
      this.isOutdated = false;
      const names = this.nameAll();
      this.setNames((old) => (isEqual(old, names) ? old : names));
    });
  }

  /** All that iOS tells of a chosen action is its label, so no two may be alike. */
  private nameAll() {
    const names = new Set<string>();
    for (const [view, { label }] of [...this.buttons].sort(byPosition)) {
      const text = label || (view.current && textOf(view.current));
      if (!text) continue;
      let name = text;
      for (let count = 2; names.has(name); count++) name = `${text} (${count})`;
      names.add(name);
      this.named.set(name, view);
    }
    return [...names];
  }
}

/** Undefined while VoiceOver is off, null outside of all rows. */
const RowContext = createContext<InnerButtons | null | undefined>(undefined);

const none: readonly never[] = [];
const ActionsContext = createContext<readonly RowAction[]>(none);

/** Stands around the app, whose rows offer their buttons only while VoiceOver runs. */
export function VoiceOver({ children }: { children: ReactNode }) {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    if (!isIOS) return;
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    return () => listener.remove();
  }, []);
  return <RowContext value={isOn ? null : undefined}>{children}</RowContext>;
}

/** What else can be done with the row in it, by a gesture that a screen reader keeps for itself. */
export function RowActions({ actions, children }: { actions: readonly RowAction[]; children: ReactNode }) {
  return <ActionsContext value={actions}>{children}</ActionsContext>;
}

/** Lets the row around a button offer it. One that cannot be pressed now has no `press`. */
export function useInnerButton(view: Handle, label?: string, press?: Press) {
  const row = useContext(RowContext);
  const offered = row ? press : undefined;
  useEffect(
    () => (row && offered ? row.offer(view, { label, press: offered }) : undefined),
    [row, offered, label, view],
  );
}

/**
 * VoiceOver takes whatever can be pressed for one thing, and reaches no button in it: those become actions of the
 * outermost. TalkBack reaches them by itself. Answers with properties for the view, and what encloses its content.
 */
export function useRowActions(view: Handle, label?: string, press?: Press) {
  useInnerButton(view, label, press);
  const around = useContext(RowContext);
  const given = useContext(ActionsContext);
  const [names, setNames] = useState<readonly string[]>(none);
  const isRow = around === null;
  const own = useMemo(() => (isRow ? new InnerButtons(setNames) : undefined), [isRow]);

  const actions = [...given.map(({ label }) => label), ...(own ? names : none)];
  const offers = actions.length > 0 && {
    accessibilityActions: actions.map((name) => ({ name, label: name })),
    onAccessibilityAction(event: AccessibilityActionEvent) {
      const { actionName } = event.nativeEvent;
      const action = given.find(({ label }) => label === actionName);
      if (action) action.onPress();
      else own?.press(actionName, event as never);
    },
    // Otherwise iOS touches the middle of the row, where a button may lie.
    onAccessibilityTap: (press ?? (() => {})) as () => void,
  };
  // Also while VoiceOver is off, or the content would start afresh when it is switched on.
  const enclose = (content: ReactNode) =>
    isIOS ? <RowContext value={around ?? own}>{content}</RowContext> : content;
  return [offers, enclose] as const;
}
