import { ModulesUtil } from "../common/ModulesUtil";
import type { OnlineGift } from "./facts";

/** The gift for time online. */
export class GetYuwanModel implements OnlineGift {
  static get instance(): GetYuwanModel {
    return ModulesUtil.getInstance(GetYuwanModel);
  }

  /** Milliseconds until it can be claimed; NaN until the server has told. */
  time = Number.NaN;
  /** 0 while it isn't claimed. */
  awardStat = Number.NaN;

  get isClaimable(): boolean {
    return this.time <= 0 && this.awardStat === 0;
  }
}
