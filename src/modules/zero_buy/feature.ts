/*
 * Registers the controller, window and tab of the packs.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ZerobuyCtrl } from "./ZerobuyCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The window number 902117 stands in the tab as well, and ZerobuyModel closes the function of the
 * same number.
 */
export default {
  controllers: [() => ZerobuyCtrl.instance],
  windows: [[902117, PANEL, () => import("./ZeroBuyPanel"), ATLASES, 1, 902117]],
  tabs: [{ enterFuncId: 902110, label: "0元购", icon: "btn_lingyuan", panels: [[902117, "zeroBuyRP"]], place: 4 }],
} satisfies Feature;
