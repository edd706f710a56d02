/*
 * Puts the module's two controllers, its windows and its two tabs before the core. Window classes
 * are behind import functions, so they load on demand, and a tab leads to its windows by their
 * ids.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { SyhCtrl } from "./SyhCtrl";
import { ZhizunCtrl } from "./ZhizunCtrl";

/**
 * The name ride, for example, becomes res/atlas/ride.atlas.
 */
const ATLASES = ["common", "item", "immortal", "ride", "shangyehua", "zhujueguanghuan"].map(
  (name) => `res/atlas/${name}.atlas`,
);
const TIERS = 71002;
/**
 * Six ids get the same panel class, atlases and last field 71002, so the rows differ by nothing
 * but the id.
 */
const tiersOn = (id: number): WindowRow => [id, PANEL, () => import("./SyhPrivilegePanel"), ATLASES, 1, TIERS];

export default {
  controllers: [() => ZhizunCtrl.instance, () => SyhCtrl.instance],
  windows: [
    [351, DIALOG, () => import("./ZhizunAlert"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 0, 0],
    [902333, PANEL, () => import("./JmtdGiftView"), [...ATLASES, "res/atlas/jiumentidu.atlas"], 1, 902333],
    // The function opens the last one, with the first tier.
    ...[24073000, 24072000, 24071000, 24073, 24072, 24071].map(tiersOn),
  ],
  tabs: [
    {
      enterFuncId: 37000,
      label: "主角特权",
      icon: "btn_zhujuetequan",
      place: 3,
      panels: [[24071, "syh_priviege_rp1", "syh_priviege_rp2", "syh_priviege_rp3"], [24072], [24073]],
    },
    { enterFuncId: 384, label: "总督豪礼", icon: "btn_zongduhaoli", panels: [[902333]], place: 9 },
  ],
} satisfies Feature;
