/*
 * Registers the tower with the game: its controller, its two windows, the challenge tab it shares
 * with two other ladders, and the result of a won scene of kind 2. The windows sit behind dynamic
 * imports, so their code loads when it is asked for.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { BigTowerCtrl } from "./BigTowerCtrl";
import { BigTowerModel } from "./BigTowerModel";

const ATLASES = ["common", "item", "ride", "lilian", "top", "big_tower"].map((name) => `res/atlas/${name}.atlas`);
const FLOOR_BANNER = 119;

export default {
  controllers: [() => BigTowerCtrl.instance],
  windows: [
    [38, PANEL, () => import("./BigTowerPlanel"), ATLASES, 1, 59],
    [FLOOR_BANNER, PANEL, () => import("./BigTowerLevelPanle"), ATLASES, 0, 0],
  ],
  // All ladders share a tab; the strip on their pages leads from one to the next.
  tabs: [
    {
      enterFuncId: 341,
      label: "挑战",
      icon: "btn_tiaozhan",
      panels: [
        [38, "bigTowerRP"],
        [139, "runeCopyRP"],
        [1105, "huoban_shilianRP"],
      ],
      place: 4,
    },
  ],
  scenes: {
    2: {
      // Reads the model when the win is handled, so the result tells the progress known at that
      // moment.
      won: (ending) => CommonResultUtil.getResultTower(BigTowerModel.instance.getResultInfo(), ending),
    } as SceneKind,
  },
} satisfies Feature;
