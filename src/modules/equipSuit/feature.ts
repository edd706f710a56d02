/*
 * Registers window 304 with its lazily imported panel and its atlases, the tab that leads there,
 * and a way under id 194 that opens it through EquipSuitCtrl.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { EquipSuitCtrl } from "./EquipSuitCtrl";

const ATLASES = ["common", "item", "equip_suit"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => EquipSuitCtrl.instance],
  windows: [[304, PANEL, () => import("./EquipSuitPanel"), ATLASES, 1, 194]],
  tabs: [{ enterFuncId: 194, label: "套装", icon: "btn_taozhuang", panels: [[304, "elevenequipsuitRP"]] }],
  ways: {
    194: () => {
      EquipSuitCtrl.instance.openPanel();
      return 0;
    },
  },
} satisfies Feature;
