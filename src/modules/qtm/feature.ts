/*
 * Declares the window of the level and its two result dialogs under the ids that the code opens
 * and closes, each with its atlases and a module imported on demand.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

const ATLASES = ["common", "qingtongmen"].map((name) => `res/atlas/${name}.atlas`);
const RESULT = ["common", "item", "jiesuan", "immortal"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [
    [3101, DIALOG, () => import("./QtmGame"), ATLASES, 0, 0],
    [3103, DIALOG, () => import("./QtmResultLoseDlg"), RESULT, 0, 0],
    [3104, DIALOG, () => import("./QtmResultWinDlg"), RESULT, 0, 0],
  ],
  windowRules: { 3101: { isNeverHeld: true }, 3103: { isNeverHeld: true }, 3104: { isNeverHeld: true } },
} satisfies Feature;
