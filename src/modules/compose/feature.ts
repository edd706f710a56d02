import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ComposeCtrl } from "./ComposeCtrl";

const ATLASES = ["common", "item", "compose"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ComposeCtrl.instance],
  windows: [
    [418, PANEL, () => import("./ForgePanel"), ATLASES, 1, 252],
    [41800, DIALOG, () => import("./ForgeDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 104,
      label: "打造",
      icon: "btn_dazao",
      panels: [[418, "forgeEquipRP", "redEquipComposeRP"]],
      place: 3,
    },
  ],
} satisfies Feature;
