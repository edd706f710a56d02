/*
 * Registers the controllers, windows and tabs of the feature as plain data. Controllers are given
 * as functions and pages as dynamic imports, so nothing is created or loaded until one of them is
 * called. SprintGiftPage stands behind two windows and tells them apart by their id.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ActivityNewServerCtrl } from "./ActivityNewServerCtrl";
import { FundCtrl } from "./FundCtrl";

/**
 * The three tabs share this id and so hang on one entry.
 */
const ENTRY = 902410;
/**
 * The name common, for example, becomes res/atlas/common.atlas.
 */
const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityNewServerCtrl.instance, () => FundCtrl.instance],
  windows: [
    [561, PANEL, () => import("./ActivityNewServerLevel"), ATLASES, 1, 902411],
    [562, PANEL, () => import("./ActivityNewServerShop"), ATLASES, 1, 902412],
    [563, PANEL, () => import("./SprintGiftPage"), ATLASES, 1, 902413],
    [902414, PANEL, () => import("./SprintGiftPage"), ATLASES, 1, 902414],
    [902415, PANEL, () => import("./FundPage"), ATLASES, 1, 902415],
  ],
  tabs: [
    {
      enterFuncId: ENTRY,
      label: "冲阶",
      icon: "btn_chongjie",
      panels: [[561, "nesserverLvlUpRP"], [562, "nesserverShopFreeRP"], [563]],
    },
    { enterFuncId: ENTRY, label: "礼包", icon: "btn_chongjielibao", panels: [[902414, "nesserverCashRP"]], place: 1 },
    { enterFuncId: ENTRY, label: "投资", icon: "btn_kaifutouzi", panels: [[902415, "newserverFundRP"]], place: 2 },
  ],
} satisfies Feature;
