import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { TreasureCtrl } from "./TreasureCtrl";

const ATLASES = ["common", "item", "treasure", "longmaixunbao", "ride"].map((name) => `res/atlas/${name}.atlas`);
const HUNT = 92;

const panel = (id: number, funcId: number): WindowRow => [
  id,
  PANEL,
  () => import("./TreasurePanel"),
  ATLASES,
  1,
  funcId,
];

export default {
  controllers: [() => TreasureCtrl.instance],
  windows: [
    panel(93, HUNT),
    panel(115, 93),
    panel(116, 94),
    [94, DIALOG, () => import("./TreasureAlert"), ATLASES, 0, 0],
    [95, DIALOG, () => import("./TreasureGetAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: HUNT,
      label: "寻宝",
      icon: "btn_xunbao",
      panels: [
        [93, "treasureRp0"],
        [115, "treasureRp1"],
        [116, "treasureRp2"],
      ],
    },
  ],
} satisfies Feature;
