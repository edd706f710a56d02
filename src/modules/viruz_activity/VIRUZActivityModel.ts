import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RechargeModel } from "../recharge/RechargeModel";
import type { deposited } from "./messages";

/** What players of the app's own channel have put into its store and bought. */
export class VIRUZActivityModel {
  static get instance(): VIRUZActivityModel {
    return ModulesUtil.getInstance(VIRUZActivityModel);
  }

  private store: Replied<typeof deposited> = [0, 0];

  get held(): number {
    return this.store[0];
  }

  /** How much more the store takes today. */
  get free(): number {
    return this.store[1];
  }

  update(store: Replied<typeof deposited>): void {
    this.store = store;
    GlobalData.dispatcher.event("VIRUZ_ACTIVITY_UPDATE");
  }

  /** A task is to buy something; its id is that of the product. */
  isOperationSetFinish(taskID: number): boolean {
    return (RechargeModel.instance.getRechargeCountByIndex(taskID) ?? 0) > 0;
  }
}
