/*
 * Registers the mail controller, the list as window 20, the detail dialog that a row opens as
 * 901717, and the tab that carries the emailRP point; each panel is imported when its loader runs.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { EmailCtrl } from "./EmailCtrl";

const ATLASES = ["common", "item", "email"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => EmailCtrl.instance],
  windows: [
    [20, PANEL, () => import("./EmailPanel"), ATLASES, 1, 901755],
    [901717, DIALOG, () => import("./EmailDetailPanel"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 901755, label: "邮件", icon: "btn_youjian", panels: [[20, "emailRP"]] }],
} satisfies Feature;
