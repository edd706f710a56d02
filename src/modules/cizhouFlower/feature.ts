/*
 * Declares the flower feature as plain data: one controller, its windows, two tabs under function
 * 88000 and the flash text for that entry. Windows and controller stand behind functions, so
 * listing them here neither loads a window's code nor creates the controller. The flash text is a
 * function too, so it reads the model when it is called and not when this data is built.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getItemNameById } from "../common/items";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";

/**
 * Gives three paths, the first being res/atlas/common.atlas.
 */
const ATLASES = ["common", "item", "top"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The ranking panel does without the item atlas.
 */
const RANKS = ["common", "top"].map((name) => `res/atlas/${name}.atlas`);

/** Flowers that players send each other, and who gets most of them. */
export default {
  controllers: [() => ActivityCizhouFlowerGameCtrl.instance],
  windows: [
    [902250, PANEL, () => import("./ActivityCizhouFlowerReceiveRankPanel"), RANKS, 1, 88010],
    [902251, PANEL, () => import("./ActivityCizhouFlowerShopPanel"), ATLASES, 1, 88040],
    [2694, DIALOG, () => import("./ActivityCizhouFlowerGiftsDialog"), ATLASES, 0, 0],
    [2696, DIALOG, () => import("./ActivityCizhouFlowerHelpSignalDialog"), ATLASES, 0, 0],
    [2697, DIALOG, () => import("./ActivityCizhouFlowerHelperRankDialog"), ATLASES, 0, 0],
    [26991, DIALOG, () => import("./ActivityCizhouFlowerRewardDialog"), ATLASES, 0, 0],
    [902252, DIALOG, () => import("./ActivityCizhouFlowerSeachDialog"), ATLASES, 0, 0],
    [902253, DIALOG, () => import("./ActivityCizhouFlowerHistoryDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: 88000, label: "收花榜", icon: "btn_paihang", panels: [[902250]] },
    { enterFuncId: 88000, label: "商店", icon: "btn_meiguishangdian", panels: [[902251]], place: 1 },
  ],
  entries: { 88000: { flash: { event: "ActivityCizhouFlowerSend", html: whatHasCome } } },
} satisfies Feature;

/** Names the flower that this time's activity is about. */
function whatHasCome(): string | null {
  // A flower of 0 or less means there is nothing to announce, and null is returned instead of a
  // text.
  const { flower } = ActivityCizhouFlowerGameModel.instance;
  return flower > 0 ? `收到了很多${formatHtmlStrByColor("#2be45e", getItemNameById(flower))},来看看是谁送的吧` : null;
}
