/*
 * Registers the rune windows under their numbers, together with the controller and the tab that
 * leads to window 135. Each window's module is imported when its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { RuneCtrl } from "./RuneCtrl";

/**
 * Turns "fuwen" into "res/atlas/fuwen.atlas"; the windows all share this one list.
 */
const ATLASES = ["common", "item", "fuwen"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RuneCtrl.instance],
  windows: [
    [135, PANEL, () => import("./RuneInlayPanel"), ATLASES, 1, 163],
    [136, DIALOG, () => import("./RuneAllAlert"), ATLASES, 0, 0],
    [137, DIALOG, () => import("./RuneBagAlert"), ATLASES, 0, 0],
    [141, DIALOG, () => import("./RuneResolveAlert"), ATLASES, 0, 0],
    [2657, DIALOG, () => import("./RuneViewPanel"), ATLASES, 0, 0],
    [148, DIALOG, () => import("./RuneHintResolveAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 163, label: "灵宝", icon: "btn_lingbao", panels: [[135, "runeRP"]] }],
} satisfies Feature;
