/*
 * Registers the demon module: its controller, window 901124 with the atlases it needs, and the tab
 * that leads there. The window number in the tab's panels must match the one in windows.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { DailyDemonCtrl } from "./DailyDemonCtrl";

const ATLASES = ["common", "item", "daily_demon"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The controller is wrapped in a function, so it is created when called and not on import.
 */
export default {
  controllers: [() => DailyDemonCtrl.instance],
  windows: [[901124, PANEL, () => import("./DailyDemonPanel"), ATLASES, 1, 901151]],
  tabs: [{ enterFuncId: 60, label: "伏魔", icon: "btn_fumo", panels: [[901124, "dailyDemonRP"]], place: 2 }],
} satisfies Feature;
