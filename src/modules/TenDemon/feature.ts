/*
 * Registers the controller, the panel with its tab and red point, and what happens when a fight in
 * scene 36 is won. For that, stageWon looks up the stage just played and passes its passLevel on
 * to the common result.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopyTenDemonCfg } from "../config/SceneCopyTenDemonCfg";
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import type { Ending } from "../dungeon/messages";
import { CommonResultUtil } from "../result/CommonResultUtil";
import type { CopyResult } from "../result/CopyResult";
import { TenDemonCtrl } from "./TenDemonCtrl";
import { TenDemonModule } from "./TenDemonModule";

const ATLASES = ["common", "item", "lilian", "big_tower"].map((name) => `res/atlas/${name}.atlas`);

function stageWon(ending: Ending): CopyResult {
  // The level is the fourth entry of enterScene; without a scene it is 0.
  const [, , , level = 0] = SceneModel.instance.enterScene ?? [];
  // A level that has no config gives a passLevel of 0 instead of failing.
  const { passLevel = 0 } = SceneCopyTenDemonCfg.instance.getCfgByLv(level, TenDemonModule.instance.isGMActivity) ?? {};
  return CommonResultUtil.getResultZanghai(ending, passLevel);
}

export default {
  controllers: [() => TenDemonCtrl.instance],
  windows: [[901122, PANEL, () => import("./TenDemonPanel"), ATLASES, 1, 901152]],
  tabs: [{ enterFuncId: 341, label: "十魔", icon: "btn_shimo", panels: [[901122, "tenDemonRP"]], place: 9 }],
  scenes: { 36: { won: stageWon } },
} satisfies Feature;
