/*
 * Describes the halo to the window system: its controller, windows, tabs and the countdown on its
 * entry. Window code is imported only when its loader is called. The tabs name their panels by
 * window id, so 2606 and 902315 must agree in both lists.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { guanghuanFacts } from "./facts";
import { GuangHuanCtrl } from "./GuangHuanCtrl";

const PRIVILEGES = 37000;
/**
 * Turns each short name into a path, such as res/atlas/ride.atlas for "ride".
 */
const ATLASES = ["common", "item", "guanghuan", "ride"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The entry's key repeats the value of PRIVILEGES, so both have to change together.
 */
export default {
  controllers: [() => GuangHuanCtrl.instance],
  windows: [
    [2606, PANEL, () => import("./GuangHuanPrivilegePanel"), ATLASES, 1, 431],
    [902315, PANEL, () => import("./GuangHuanRankPanel"), ATLASES, 1, 434],
    [902316, DIALOG, () => import("./GuangHuanSignRewardShow"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: PRIVILEGES,
      label: "光环",
      icon: "btn_guanghuan",
      place: 1,
      panels: [[2606, "guanghuanPrivilegeRp"]],
    },
    {
      enterFuncId: PRIVILEGES,
      label: "光环进阶",
      icon: "btn_guanghuanjinjie",
      place: 2,
      panels: [[902315, "guanghuanSignRp", "guanghuanRankRp"]],
    },
  ],
  entries: {
    37000: {
      countdown: { kind: 0, event: "GuangHuanUpdate", left: () => guanghuanFacts.end() - GlobalData.serverTime },
    },
  },
} satisfies Feature;
