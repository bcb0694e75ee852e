import type { Id } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import { UserPassModel } from '@/models/cards/UserPassModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';

export interface PassMenuProps {
  /** A shared model follows changes by itself; whoever holds a plain record applies those that it is told of. */
  pass: UserPassRecord;
  /** For a featured pass. */
  onRemoveCard?: (pass: UserPassRecord) => unknown;
  onPassUpdated?: (change: { pass: UserPassRecord }) => unknown;
  onPassResold?: (sale: { userPassId: Id }) => unknown;
}

/** Opens a pass's menu, and carries out the choices that the menu leaves to its opener. */
export async function openPassMenu(props: PassMenuProps, taker: ScreenshotTaker) {
  const { pass, onRemoveCard, onPassUpdated, onPassResold } = props;
  const userPassId = pass.id;

  function apply(changed?: UserPassRecord) {
    if (!changed) return;
    if (pass instanceof UserPassModel) pass.update(changed);
    onPassUpdated?.({ pass: changed });
  }

  const choice = await ModalStore.Modals.UserPassControl({ pass, hasRemoveOption: Boolean(onRemoveCard) });
  switch (choice.value) {
    case 'member':
      return pass.user && Navigation.User.Push({ userName: pass.user.userName });
    case 'boostercard':
      return apply(choice.userPass);
    case 'manage': {
      const settings = await ModalStore.Modals.UserPassSettings({ userPassId }, { isGestureDisabled: true });
      return settings.isResold ? onPassResold?.({ userPassId }) : apply(settings.pass);
    }
    case 'removefeatured':
      return onRemoveCard?.(pass);
    case 'share':
      return ShareService.ShareUserPass({ userPassId, screenshotInfo: await taker.Take() });
  }
}
