/*
 * Registers the festival's controllers, windows and tabs. Controllers and windows are given as
 * functions, so reading this table creates no controller and loads no window. Tabs name their
 * windows by id, which has to be the same on both sides: 902221 is the ranking page in either
 * list.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouRankCtl } from "./ActivityCizhouRankCtl";

/**
 * Each name becomes a path, so "top" gives res/atlas/top.atlas. The ranking page takes this list,
 * as its layout names no skin under cizhou/.
 */
const ATLASES = ["common", "top"].map((name) => `res/atlas/${name}.atlas`);
/**
 * For the drop panel and the dialogs, several of which show pictures from cizhou/.
 */
const OWN = ["common", "item", "cizhou"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityCizhouCtl.instance, () => ActivityCizhouRankCtl.instance],
  windows: [
    [902221, PANEL, () => import("./CizhouRankPnl"), ATLASES, 1, 86110],
    [902229, PANEL, () => import("./ActivityCizhouDropPanel"), OWN, 1, 902229],
    [902235, DIALOG, () => import("./ActivityCizhouChargeDialog"), OWN, 0, 902235],
    [902236, DIALOG, () => import("./ActivityCizhouCollecionPayDialog"), OWN, 0, 902236],
    // For whichever activity has something to choose, to show or to celebrate.
    [2671, DIALOG, () => import("./ItemRewardChoosePanel"), OWN, 0, 0],
    [2672, DIALOG, () => import("./ActivityItemRewardPreviewDialog"), OWN, 0, 0],
    [2673, DIALOG, () => import("./ActivityBigRewardShowDialog"), OWN, 0, 0],
  ],
  tabs: [
    { enterFuncId: 86000, label: "排行", icon: "btn_paihang", panels: [[902221]] },
    {
      enterFuncId: 86000,
      label: "充值",
      icon: "btn_shengdianchongzhi",
      place: 6,
      panels: [
        [902231, "rpCizhou_cumulateRP 86180", "rpCizhou_firstDayRP"],
        [902232, "rpCizhou_ConsumeRP"],
        [902233, "rpCizhou_SinglePayRP"],
        [902234, "rpCizhou_continuePayRP"],
      ],
    },
    { enterFuncId: 86000, label: "掉落", icon: "btn_shengdiandiaoluo", panels: [[902229]], place: 8 },
  ],
} satisfies Feature;
