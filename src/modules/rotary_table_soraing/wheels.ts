import { DataCfg } from "../config/DataCfg";
import { DuobaoRewardCfg } from "../config/duobaoTables";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import { RotaryTableJiuZhouCtrl } from "../rotary_table_jiuzhou/RotaryTableJiuZhouCtrl";
import { RotaryTableJiuZhouModel } from "../rotary_table_jiuzhou/RotaryTableJiuZhouModel";
import type { RotaryCtrl } from "./RotaryCtrl";
import type { RotaryModel } from "./RotaryModel";
import { RotaryTableSoaringCtrl } from "./RotaryTableSoaringCtrl";
import { RotaryTableSoaringModel } from "./RotaryTableSoaringModel";

/** The ranking by the points of a week's draws. */
export const WEEK_POINTS = 902600;

export interface Milestone {
  readonly grade: number;
  readonly need: number;
  readonly rewards: readonly (readonly [itemId: number, count: number])[];
}

/** What the pages and dialogs of a treasure wheel need to know of it. */
export interface WheelKind {
  readonly model: RotaryModel;
  readonly ctrl: RotaryCtrl;
  readonly currency: number;
  readonly milestones: readonly Milestone[];
  readonly tip: string;
  /** Its windows: rewards for points, the player's record, and the ranking where there is one. */
  readonly windows: { readonly rewards: number; readonly record: number; readonly ranking: number };
}

export const soaringWheel = (): WheelKind => {
  const { instance: model } = RotaryTableSoaringModel;
  return {
    model,
    ctrl: RotaryTableSoaringCtrl.instance,
    currency: BOUND_INGOT,
    tip: "每次抽奖可获得10积分",
    milestones: (DuobaoRewardCfg.instance.getDateArr(model.type, model.param) ?? []).map((row) => ({
      grade: row.grade,
      need: row.score,
      rewards: row.rewards,
    })),
    windows: { rewards: 316, record: 317, ranking: 318 },
  };
};

export const jackpotWheel = (): WheelKind => ({
  model: RotaryTableJiuZhouModel.instance,
  ctrl: RotaryTableJiuZhouCtrl.instance,
  currency: INGOT,
  milestones: DataCfg.rows("jz_duobao_reward"),
  tip: "每次抽奖可获得10点积分,积分每日0点重置",
  windows: { rewards: 337, record: 338, ranking: 0 },
});
