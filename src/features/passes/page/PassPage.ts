import { actionBound, observableRef } from 'mobx';
import type { PassInfo, UserPassRecord } from '@/api/records/passes';
import { isSameId } from '@/core/tools/isSameId';

/** What a pass's page shows: an entity and a season, and the pass on view if there is one. */
export class PassPage {
  @observableRef accessor pass: UserPassRecord | null = null;
  @observableRef accessor info: PassInfo | null = null;

  @actionBound show({ pass, info }: { pass?: UserPassRecord | null; info: PassInfo }) {
    this.pass = pass ?? null;
    this.info = info;
  }

  /** The page may have gone on to another season while the mint was under way. */
  @actionBound addMinted(pass: UserPassRecord) {
    const { info } = this;
    if (!info || this.pass || !isSameId(pass.season, info.season)) return;
    this.pass = pass;
    this.info = { ...info, count: (info.count ?? 0) + 1 };
  }

  /** What comes is a whole pass: it has a booster only if it names one. */
  @actionBound update(changed: UserPassRecord) {
    if (!isSameId(changed.id, this.pass?.id)) return;
    this.pass = { ...this.pass, ...changed, boosterCardInfo: changed.boosterCardInfo };
  }
}
