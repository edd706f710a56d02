/*
 * Declares what the ride system adds to the game: its controller, windows, two tabs, ways and an
 * entry. Most of it is derived from the shared system description, so pages and red points follow
 * that. The controller is wrapped in a function and is created only when that is called.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "./pages";
import { RideCtrl } from "./RideCtrl";
import { systems } from "./systems";

const system = systems.ride;

export default {
  controllers: [() => RideCtrl.instance],
  windows: [
    ...pagesOf(system),
    [
      901410,
      DIALOG,
      () => import("../magic_weapon/MagicWeaponAutomaticPayAlert"),
      ["res/atlas/common.atlas", "res/atlas/item.atlas"],
      0,
      0,
    ],
  ],
  tabs: [
    { enterFuncId: 100, label: "座驾", icon: "btn_zuoqi", panels: [[126, ...rankRedPoints(system)]] },
    { enterFuncId: 100, label: "幻化", icon: "btn_zuoqihuanhua", panels: [[901401, ...skinRedPoints(system)]] },
  ],
  ways: {
    // Opens the bottom tab through the system's enterFuncID and then answers 0.
    106: () => {
      BottomTabCtrl.instance.openTabByFunc(system.enterFuncID, true);
      return 0;
    },
    100: toSkins(system),
  },
  entries: {
    106: {
      bar: { icon: "zhujiemian/icon_zjm_zuoqi.png" },
      flyFuncs: [16, 76, 29, 30, 31, 32, 33, 34, 106, 181, 182, 323, 174, 175, 176, 177, 178, 179, 194],
    },
  },
} satisfies Feature;
