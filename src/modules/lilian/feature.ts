/*
 * Registers the trials with the game: their controller, windows, hall tabs and what happens in
 * their scenes. Panels are loaded by import() when a window asks for them, each listed with the
 * atlases it needs. Scene types 5, 6 and 35 share one behaviour with a score window, while type 34
 * builds its own result from the partner data in LilianModel.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";
import { CommonResultUtil } from "../result/CommonResultUtil";
import type { CopyResult } from "../result/CopyResult";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";

/**
 * All four tabs below hang on this one function id.
 */
const HALL = 341;
/**
 * Each name becomes a path, such as res/atlas/lilian.atlas.
 */
const ATLASES = ["common", "item", "ride", "lilian"].map((name) => `res/atlas/${name}.atlas`);

const INSPIRATION = 901102;
const SCORE = 901128;
/**
 * Leaving passes null for the trial's state, so that the next score doesn't start from the numbers
 * of the last run.
 */
const trial: SceneKind = { windows: [INSPIRATION, SCORE], leave: () => LilianModel.instance.trialWent(null) };

/** The companion's own level counts, and what the trial says it has brought. */
function partnerTested(): CopyResult {
  const { instance: model } = LilianModel;
  const [toBigReward, picture] = model.getPartnerBossBigRewardInfo();
  const rewards = model.getPartnerBossJiesuanReward().map(([id, count]) => [id, count] as const);
  const [level, hasNext] = [model.getCurrentLvInfo(), model.getShowNextBtn()];
  // The big reward's number is kept while a next level exists, and at level 1 or below in any
  // case. Level 8 with no next level gives [8, false, 0].
  const floor = [level, hasNext, hasNext || level <= 1 ? toBigReward : 0] as const;
  return CommonResultUtil.getResultTower(floor, [true, rewards, []], picture);
}

export default {
  controllers: [() => LilianCtrl.instance],
  windows: [
    [901117, PANEL, () => import("./LilianGoldDupPanel"), ATLASES, 1, 370],
    [901118, PANEL, () => import("./LilianZhenqiDupPanel"), ATLASES, 1, 371],
    [901119, PANEL, () => import("./LilianXueqingDupPanel"), ATLASES, 1, 372],
    [1105, PANEL, () => import("./LilianHuobanDupPanel"), [...ATLASES, "res/atlas/big_tower.atlas"], 1, 20220],
    [
      901120,
      PANEL,
      () => import("./LilianSkyEyePanel"),
      [...ATLASES, "res/atlas/big_tower.atlas", "res/atlas/top.atlas"],
      1,
      109,
    ],
    [SCORE, PANEL, () => import("./TrialScore"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: HALL, label: "聚宝", icon: "btn_jubao", panels: [[901117, "goldDupRP"]], place: 1 },
    { enterFuncId: HALL, label: "凝元", icon: "btn_ningyuan", panels: [[901118, "zhenqiDupRP"]], place: 2 },
    { enterFuncId: HALL, label: "血魄", icon: "btn_xuepo", panels: [[901119, "xueqingDupRP"]], place: 3 },
    { enterFuncId: HALL, label: "天眼", icon: "btn_tianyanshilian", panels: [[901120]], place: 5 },
  ],
  scenes: { 5: trial, 6: trial, 35: trial, 34: { won: partnerTested } },
} satisfies Feature;
