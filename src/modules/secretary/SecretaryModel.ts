/*
 * Keeps the last state of the secretaries that the server sent and answers questions about it:
 * level, uncovered pieces, status of a bond, and whether a level can be paid. Each new state
 * replaces the old one whole, then the views are told and the red dots are set. Until the first
 * state arrives the getters answer with null, level 0 or an unreached bond.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { SecretaryCfg } from "../config/SecretaryCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Secretaries, SecretaryRecord } from "./messages";

const SECRETARIES = 622;

export const Bond = { unreached: 0, ready: 1, active: 2 } as const;

/** The secretaries that the player has won or is about to win, and the bonds between them. */
export class SecretaryModel {
  static get instance(): SecretaryModel {
    return ModulesUtil.getInstance(SecretaryModel);
  }

  readonly secretaryRP = "secretaryRP";
  readonly secretaryRelationRP = "secretaryRelationRP";
  private info: Secretaries | null = null;

  secretaryInfoReply(value: Secretaries): void {
    // Stored before the event goes out, because listeners read the new state back through the
    // getters.
    this.info = value;
    GlobalData.dispatcher.event("SecretaryUpdate");
    this.checkRP();
  }

  getSecretaryDataById(id: number): SecretaryRecord | null {
    return this.info?.[0].find(([secretary]) => secretary === id) ?? null;
  }

  getSecretaryLv(id: number): number {
    return this.getSecretaryDataById(id)?.[1] ?? 0;
  }

  /** Whether she can be brought further: a single item uncovers a piece of her portrait, a level costs them all. */
  checkSecretaryRp(id: number): boolean {
    const cfg = SecretaryCfg.instance;
    const level = this.getSecretaryLv(id);
    // The cost stands in the row of the present level, not in that of the next. A missing row
    // gives a count of 0 and so no dot.
    const [item = 0, count = 0] = cfg.getCfgByGroupAndLv(id, level)?.items ?? [];
    const canRise = cfg.getCfgByGroupAndLv(id, level + 1) !== null;
    // With a cost of 20 at level 0, one held item is enough; with a cost of 5 at level 1, four are
    // not. Without the test for count, a row that costs nothing would pass from level 1 on, as 0
    // >= 0.
    return canRise && count > 0 && getPropCountById(item) >= (level === 0 ? 1 : count);
  }

  getRelationStatus(id: number): number {
    const [, active = [], ready = []] = this.info ?? [];
    // Active is asked first, so an id that stands in both lists counts as active.
    return active.includes(id) ? Bond.active : ready.includes(id) ? Bond.ready : Bond.unreached;
  }

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(SECRETARIES, this.secretaryRP);
    RedPointCtrl.instance.registerFuncIDProperty(SECRETARIES, this.secretaryRelationRP);
  }

  checkRP(): void {
    const canRise = SecretaryCfg.instance.getGroupList().some((id) => this.checkSecretaryRp(id));
    RedPointCtrl.instance.setRPProperty(this.secretaryRP, canRise);
    RedPointCtrl.instance.setRPProperty(this.secretaryRelationRP, (this.info?.[2].length ?? 0) > 0);
  }
}
