/*
 * Declares the controllers, windows and tabs of the rankings and the hall of fame. Three windows
 * load the same RankListPlane module, which finds its server type by its own window id, so their
 * ids have to match RankingListUtil.panels. The imports stand inside functions, so a panel's
 * module isn't loaded along with this table.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { HallOfFrameCtrl } from "./HallOfFrameCtrl";
import { PlayerRankingCtrl } from "./PlayerRankingCtrl";

const ATLASES = ["common", "top", "ranking_list"].map((name) => `res/atlas/${name}.atlas`);
const RANKINGS = 901756;
/** Lit while rewards wait for what the best of this server have reached: in levels, the tomb and the tower. */
const MILESTONES = [2, 16777216, 2097152].map((rankType) => `rankGod0_${rankType}` as const);

/**
 * The three ranking rows differ in window id and function id alone.
 */
const ranking = (windowId: number, funcId: number): WindowRow => [
  windowId,
  PANEL,
  () => import("./RankListPlane"),
  ATLASES,
  1,
  funcId,
];

export default {
  controllers: [() => PlayerRankingCtrl.instance, () => HallOfFrameCtrl.instance],
  windows: [
    ranking(901713, RANKINGS),
    ranking(901714, 901760),
    ranking(901715, 901761),
    [901716, PANEL, () => import("./HallofFamePanel"), ATLASES, 1, 901762],
    [705, DIALOG, () => import("./HallOfFameMarkedWordsPanel"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: 901756, label: "本服", icon: "btn_paihang", panels: [[901713, ...MILESTONES]] },
    { enterFuncId: 901756, label: "战区", icon: "btn_zhanqu", panels: [[901714]] },
    { enterFuncId: 901756, label: "天下", icon: "btn_tianxia", panels: [[901715]] },
    {
      enterFuncId: 901756,
      label: "名人堂",
      icon: "btn_mingrentang",
      panels: [[901716, "halloffameRP", "halloffameRP2", "halloffameRP3"]],
    },
  ],
} satisfies Feature;
