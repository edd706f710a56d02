/*
 * Declares the jackpot wheel to the game: its controller, its window and its tab. The panel's code
 * is loaded only when the window's import function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { RotaryTableJiuZhouCtrl } from "./RotaryTableJiuZhouCtrl";

const ATLASES = ["common", "item", "ride", "payReward", "pay_plate", "rotary"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The same number with which the controller registers the red point.
 */
const JACKPOT = 217;

export default {
  controllers: [() => RotaryTableJiuZhouCtrl.instance],
  windows: [[902525, PANEL, () => import("./RotaryTableJiuZhouPanel"), ATLASES, 1, JACKPOT]],
  tabs: [{ enterFuncId: 902517, label: "九州", icon: "btn_jiuzhou", panels: [[902525, "jackpotTableRP"]], place: 2 }],
} satisfies Feature;
