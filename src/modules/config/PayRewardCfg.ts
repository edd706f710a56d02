import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What the wealth points of the wheel bring. */
export class PayRewardCfg {
  static get instance(): PayRewardCfg {
    return accessor(PayRewardCfg);
  }

  get rows(): readonly RowOf<"pay_reward">[] {
    return DataCfg.rows("pay_reward");
  }

  /** How many points a milestone needs. */
  get_condition(grade: number): number {
    return DataCfg.getCfgById("pay_reward", grade)?.need ?? 0;
  }
}

/** The prizes of the wheel, in the order of its slots. */
export class payRewardWeightCfg {
  static get instance(): payRewardWeightCfg {
    return accessor(payRewardWeightCfg);
  }

  getWeightCfgs(): readonly RowOf<"pay_reward_weight">[] {
    return DataCfg.rows("pay_reward_weight");
  }
}
