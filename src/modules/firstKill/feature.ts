/*
 * Registers the first kill controller, the last hit dialog, the panel and its tab. The tab names
 * the panel by its window id, 901203, so the two have to stay equal. Its red point is the one that
 * FirstkillModel sets.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BOSS_ATLASES } from "../zongzi/bossWindows";
import { FirstKillCtrl } from "./FirstKillCtrl";

export default {
  controllers: [() => FirstKillCtrl.instance],
  windows: [
    [901217, DIALOG, () => import("./LastHitAwardAlert"), BOSS_ATLASES, 0, 0],
    [901203, PANEL, () => import("./FirstKillPanel"), BOSS_ATLASES, 1, 901203],
  ],
  tabs: [{ enterFuncId: 61, label: "首杀", icon: "btn_shousha", panels: [[901203, "firstKillRP"]], place: 3 }],
} satisfies Feature;
