/*
 * Registers the recharge controller, five windows and a tab for the pack panel, with a rule that
 * may lead from the store to another window. The window classes are imported when their loaders
 * are called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { LOCAL_STORE } from "./localStore";
import { RechargeCtrl } from "./RechargeCtrl";

const RECHARGE = 111;
const FIRST_PAY = 118;
/**
 * Gives the paths res/atlas/common.atlas, item.atlas and top.atlas.
 */
const ATLASES = ["common", "item", "top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RechargeCtrl.instance],
  windows: [
    [RECHARGE, PANEL, () => import("./RechargePanel"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 1, 0],
    [902101, PANEL, () => import("./RechargeAwardPanel"), ATLASES, 1, 902101],
    [902103, DIALOG, () => import("./CardOffersAlert"), ATLASES, 0, 0],
    [902102, PANEL, () => import("./RechargePayPanel"), ATLASES, 1, 0],
    [LOCAL_STORE, DIALOG, () => import("./LocalStoreAlert"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 0, 0],
  ],
  tabs: [{ enterFuncId: 902150, label: "直购", icon: "btn_zhigou", panels: [[902101]], place: 3 }],
  windowRules: {
    [RECHARGE]: {
      // Judged at each call: while giveState is 0 or less and the first-pay window can open, the
      // way leads there, otherwise to the store itself.
      way: () => (firstPayFacts.giveState() <= 0 && WindowManager.instance.canOpen(FIRST_PAY) ? FIRST_PAY : RECHARGE),
    },
  },
} satisfies Feature;
