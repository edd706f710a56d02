/*
 * Registers the tower with the app: its controller, its windows, its tab and what scene type 33
 * opens. The windows are given as import functions, so their code loads when one of these is
 * called. The tab carries the red point teamAcientRewardRP, the same key the entrance page binds
 * to its goals button.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { TeamAcientCtrl } from "./TeamAcientCtrl";

const ATLASES = ["common", "item", "lilian", "ride", "teamacient"].map((name) => `res/atlas/${name}.atlas`);
const HALL = 341;
const TEAM = 1294;

export default {
  controllers: [() => TeamAcientCtrl.instance],
  windows: [
    [901219, PANEL, () => import("./TeamAcientPanel"), ATLASES, 1, 222],
    [2861, DIALOG, () => import("./TeamAcientRankDialog"), ATLASES, 0, 0],
    [2862, DIALOG, () => import("./TeamAcientAchievementDialog"), ATLASES, 0, 0],
    [2864, PANEL, () => import("./TeamAcientScene"), ATLASES, 0, 0],
    [2863, PANEL, () => import("./TeamAcientWaveInfo"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: HALL, label: "古墓", icon: "btn_zuduigumu", panels: [[901219, "teamAcientRewardRP"]], place: 6 },
  ],
  // The tower tells the end of a run itself.
  scenes: { 33: { windows: [TEAM], settle: () => {} } },
} satisfies Feature;
