import { type NativeView, screen } from './nativeViews';

interface Pan {
  config: Record<string, number | boolean>;
  viewTag?: number;
  /** 2 stands for a pan whose moves go to the native driver alone. */
  actionType?: number;
}

interface Mapping {
  nativeEventPath: string[];
  animatedValueTag: number;
}

export interface Way {
  x?: number;
  y?: number;
}

const pans = new Map<number, Pan>();
/** By the tags of the views whose pans drive them. */
const drivenValues = new Map<number, Mapping[]>();

const nothing = () => {};

export const RNGestureHandlerModule = {
  flushOperations: nothing,
  configureRelations: nothing,
  createGestureHandler: (name: string, tag: number, config: Pan['config']) =>
    name === 'PanGestureHandler' && pans.set(tag, { config }),
  attachGestureHandler: (tag: number, viewTag: number, actionType: number) =>
    Object.assign(pans.get(tag) ?? {}, { viewTag, actionType }),
  setGestureHandlerConfig: (tag: number, config: Pan['config']) =>
    Object.assign(pans.get(tag) ?? {}, { config }),
  dropGestureHandler: (tag: number) => pans.delete(tag),
};

/** The part of the native driver that listens to gestures. */
export const animatedEvents = {
  addAnimatedEventToView(viewTag: number, event: string, mapping: Mapping) {
    if (event !== 'onGestureHandlerEvent') return;
    drivenValues.set(viewTag, [...(drivenValues.get(viewTag) ?? []), mapping]);
  },
  removeAnimatedEventFromView(viewTag: number, _event: string, valueTag: number) {
    const left = drivenValues.get(viewTag)?.filter(({ animatedValueTag }) => animatedValueTag !== valueTag);
    drivenValues.set(viewTag, left ?? []);
  },
};

const isBeyond = (config: Pan['config'], offset: string, distance: number) =>
  distance < Number(config[`${offset}Start`]) || distance > Number(config[`${offset}End`]);

const follows = ({ config }: Pan, x: number, y: number) =>
  config.enabled !== false &&
  !isBeyond(config, 'failOffsetX', x) &&
  !isBeyond(config, 'failOffsetY', y) &&
  (config.minDist !== undefined ||
    isBeyond(config, 'activeOffsetX', x) ||
    isBeyond(config, 'activeOffsetY', y));

const holds = (outer: NativeView, view: NativeView): boolean =>
  outer.handle === view.handle || outer.children.some((child) => holds(child, view));

const [Undetermined, Began, Active, End] = [0, 2, 4, 5];

/**
 * Drags a view and lets go at rest. The innermost pan that such a move starts follows; without any, false is the
 * answer. As on an iPhone, the app hears nothing of the moves but the values that the native driver sets.
 */
export function drag(view: NativeView, { x = 0, y = 0 }: Way) {
  const { DeviceEventEmitter } = require('react-native');
  const around = screen.views.filter((outer) => holds(outer, view)).reverse();
  const [found] = around.flatMap(({ tag }) =>
    [...pans].filter(([, pan]) => pan.viewTag === tag && follows(pan, x, y)),
  );
  if (!found) return false;
  const [handlerTag, { viewTag, actionType }] = found;
  expect(actionType).toBe(2);

  const way: Record<string, number> = { translationX: x, translationY: y, velocityX: 0, velocityY: 0 };
  const turn = (oldState: number, state: number) =>
    DeviceEventEmitter.emit('onGestureHandlerStateChange', { ...way, handlerTag, oldState, state });
  turn(Undetermined, Began);
  turn(Began, Active);
  for (const { nativeEventPath, animatedValueTag } of drivenValues.get(viewTag as number) ?? []) {
    DeviceEventEmitter.emit('onAnimatedValueUpdate', {
      tag: animatedValueTag,
      value: way[nativeEventPath[0]],
    });
  }
  turn(Active, End);
  return true;
}
