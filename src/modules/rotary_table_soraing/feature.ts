/*
 * Registers the soaring wheel with the window system: its controller, its windows, a tab, and the
 * way in for function 195. Views sit behind dynamic imports, so their code loads when a window
 * asks for it. The reward and record dialogs are registered twice under different ids, because
 * both wheels share the same classes.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { RotaryTableSoaringCtrl } from "./RotaryTableSoaringCtrl";
import { RotaryTableSoaringModel } from "./RotaryTableSoaringModel";

const ATLASES = ["common", "item", "ride", "payReward", "immortal", "liaoyangyuan", "rotary"].map(
  (name) => `res/atlas/${name}.atlas`,
);
const SOARING = 195;
const [SECOND_FACE, FIRST_FACE] = [314, 566];
const dialog = (id: number, load: WindowRow[2]): WindowRow => [id, DIALOG, load, ATLASES, 0, 0];
const rewards: WindowRow[2] = () => import("./RotaryRewardAlert");
const record: WindowRow[2] = () => import("./RotaryRecordAlert");

/** The wheel has another face in later weeks. */
function openWheel(): number {
  // Type 1 opens window 314, and every other type, also one not yet filled in, opens 566.
  WindowManager.instance.open(RotaryTableSoaringModel.instance.type === 1 ? SECOND_FACE : FIRST_FACE);
  return 0;
}

export default {
  controllers: [() => RotaryTableSoaringCtrl.instance],
  windows: [
    [SECOND_FACE, PANEL, () => import("./RotaryTableSoaringPanel"), ATLASES, 1, SOARING],
    [FIRST_FACE, PANEL, () => import("./ActivityNewServerDuobao"), ATLASES, 1, SOARING],
    dialog(316, rewards),
    dialog(317, record),
    dialog(318, () => import("./RotaryRankAlert")),
    dialog(337, rewards),
    dialog(338, record),
  ],
  tabs: [
    {
      enterFuncId: SOARING,
      label: "夺宝",
      icon: "btn_duobaozhuanpan",
      panels: [[FIRST_FACE, "soaringTableRP"], [SECOND_FACE]],
    },
  ],
  ways: { [SOARING]: openWheel },
} satisfies Feature;
