/*
 * Ties the controller, the window 901310 and its tab together; the tab finds the window by that
 * number, so both entries must keep the same one.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { PlayerHeadCtrl } from "./PlayerHeadCtrl";

const ATLASES = ["common", "item", "player_title"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PlayerHeadCtrl.instance],
  windows: [[901310, PANEL, () => import("./PlayerHeadPanel"), ATLASES, 1, 238]],
  tabs: [{ enterFuncId: 101, label: "头像", icon: "btn_touxiang", panels: [[901310, "playerHeadRP"]], place: 6 }],
} satisfies Feature;
