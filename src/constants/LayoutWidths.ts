/** The sizes that the web build uses in place of the window's. */
export const LayoutWidths = Object.freeze({
  MultiViewMainWidth: 468,
  LargeMainWidth: 620,
  MainWidth: 560,
  ModalWidth: 528,
  ModalHeight: 720,
});
