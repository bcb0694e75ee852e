import { ObjectTools } from '@/core/tools/ObjectTools';

/** How a modal is presented. */
export const ModalTypes = ObjectTools.Freeze({
  /** Fills the screen, rises from the bottom. */
  Sheet: 'sheet',
  /** As tall as its contents, at the bottom. */
  Drawer: 'drawer',
  /** Fills the screen, fades in. */
  Overlay: 'overlay',
  RightOverlay: 'rightoverlay',
});
export type ModalTypes = (typeof ModalTypes)[keyof typeof ModalTypes];

/** The axis of the swipe that dismisses a modal. */
export const ModalDirections = ObjectTools.Freeze({ Vertical: 'vertical', Horizontal: 'horizontal' });
export type ModalDirections = (typeof ModalDirections)[keyof typeof ModalDirections];

export const ModalTypeToDirection: Readonly<Record<ModalTypes, ModalDirections>> = ObjectTools.Freeze({
  sheet: ModalDirections.Vertical,
  drawer: ModalDirections.Vertical,
  overlay: ModalDirections.Horizontal,
  rightoverlay: ModalDirections.Horizontal,
});
