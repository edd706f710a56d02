/*
 * Describes the jade pages to the program: one controller, four windows and three tabs. The
 * windows' code sits behind import() and is fetched when a loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { ZXianYuCtrl } from "./ZXianYuCtrl";

/**
 * Each name becomes a path, "ride" giving res/atlas/ride.atlas; all four windows list the same
 * set.
 */
const ATLASES = ["common", "item", "treasure", "longmaixunbao", "ride", "zxian_yu"].map(
  (name) => `res/atlas/${name}.atlas`,
);
const JADE = 233;
/**
 * The function id comes last. The first page shares 233 with the tabs, whereas prayers and store
 * have ids of their own.
 */
const panel = (id: number, funcId: number, load: WindowRow[2]): WindowRow => [id, PANEL, load, ATLASES, 1, funcId];

export default {
  controllers: [() => ZXianYuCtrl.instance],
  windows: [
    panel(902529, JADE, () => import("./ZXianYuPanel")),
    panel(902530, 902530, () => import("./ZXianYuTreasurePanel")),
    panel(902531, 902531, () => import("./ZXianYuStorePanel")),
    [373, DIALOG, () => import("../treasure/TreasureAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: JADE, label: "仙玉", icon: "btn_xianyu", panels: [[902529]] },
    {
      enterFuncId: JADE,
      label: "祈福",
      icon: "btn_qifu",
      panels: [[902530, "zxianYuTreasurePanelRP", "zxianYuBagPanelRP"]],
      place: 1,
    },
    { enterFuncId: JADE, label: "珍宝阁", icon: "btn_zhenbaoge", panels: [[902531]], place: 2 },
  ],
} satisfies Feature;
