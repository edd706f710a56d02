import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export interface WheelPrize {
  readonly weight: number;
  readonly itemId: number;
  readonly count: number;
}

/** The prizes of the treasure wheels. */
export class DuobaoWeightCfg {
  static get instance(): DuobaoWeightCfg {
    return accessor(DuobaoWeightCfg);
  }

  /** In the order of the cells. */
  getDate(type: number, param: number): readonly WheelPrize[] {
    const row = DataCfg.getCfgByKeys("duobao_weight", type, param);
    return (row?.prizes ?? []).map(([weight = 0, itemId = 0, count = 0]) => ({ weight, itemId, count }));
  }
}
