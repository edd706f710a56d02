/*
 * Registers the exchange controller, its panel and a tab under the same enterFuncId as the
 * passport's, one place after it and without a red point.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ActivityCizhouExchangeCtrl } from "./ActivityCizhouExchangeCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

/** The shops of the festivals. */
export default {
  controllers: [() => ActivityCizhouExchangeCtrl.instance],
  windows: [[902228, PANEL, () => import("./ActivityCizhouExchangePanel"), ATLASES, 1, 902228]],
  tabs: [{ enterFuncId: 86000, label: "兑换", icon: "btn_shengdianduihuan", panels: [[902228]], place: 5 }],
} satisfies Feature;
