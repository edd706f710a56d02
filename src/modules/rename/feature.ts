/*
 * Registers the rename controller and three dialogs. Each window's module loads through a dynamic
 * import when its loader is called, and all three share the same atlases.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { RenameCtrl } from "./RenameCtrl";

const ATLASES = ["common", "top", "zhujiemian", "rename"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RenameCtrl.instance],
  windows: [
    [1301, DIALOG, () => import("./ReminderAlert"), ATLASES, 0, 0],
    [1302, DIALOG, () => import("./SettingAlert"), ATLASES, 0, 901757],
    [901721, DIALOG, () => import("./IdeaDialog"), ATLASES, 0, 0],
  ],
} satisfies Feature;
