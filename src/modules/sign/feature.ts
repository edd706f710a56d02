/*
 * Declares the sign-in's controller, windows, tabs and entries as plain data. Window code sits
 * behind import functions, so a panel is loaded when its function is called and not along with
 * this table.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { signFacts } from "./facts";
import { SignCtrl } from "./SignCtrl";

const WELFARE = 902150;
const [SIGN, APP_SIGN, REBATE, APP_TIPS] = [7, 5201, 902422, 5402];
const ATLASES = ["common", "item", "sign"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Outside the app the entries that use this count as over.
 */
const isOver = (): boolean => !DeviceInfoManager.isApp;

/**
 * Windows 902420 and 902421 load the same SignPanel, which picks its track by window id; these ids
 * must therefore stay equal to the panelId values in the tracks.
 */
export default {
  controllers: [() => SignCtrl.instance],
  windows: [
    [902420, PANEL, () => import("./SignPanel"), ATLASES, 1, SIGN],
    [902421, PANEL, () => import("./SignPanel"), ATLASES, 1, APP_SIGN],
    [902422, PANEL, () => import("./AppRebatePanel"), ATLASES, 1, REBATE],
    [902423, DIALOG, () => import("./AppTipsDialog"), ATLASES, 0, APP_TIPS],
  ],
  tabs: [
    { enterFuncId: WELFARE, label: "签到", icon: "btn_qiandao", panels: [[902420, "signRP"]], place: -1 },
    { enterFuncId: APP_SIGN, label: "签到", icon: "btn_qiandao", panels: [[902421, "appSignRP"]] },
    { enterFuncId: APP_SIGN, label: "返利", icon: "btn_fanli", panels: [[902422, "appFanliRP"]] },
  ],
  entries: {
    [APP_SIGN]: { isOver },
    5401: { isNew: () => true },
    [APP_TIPS]: { isOver, isNew: () => signFacts.start() <= GlobalData.serverTime },
  },
} satisfies Feature;
