/*
 * Registers the gods' controller, window and tab; the panel is imported only when its window is
 * needed, and window and tab share the id 901640.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { GushenCtrl } from "./GushenCtrl";

const ATLASES = ["common", "item", "skill_type"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => GushenCtrl.instance],
  windows: [[901640, PANEL, () => import("./GuShenPanel"), ATLASES, 1, 130]],
  tabs: [{ enterFuncId: 130, label: "古神", icon: "btn_gushen", panels: [[901640, "guShenRP"]] }],
} satisfies Feature;
