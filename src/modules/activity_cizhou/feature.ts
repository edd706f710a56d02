import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouRankCtl } from "./ActivityCizhouRankCtl";

const ATLASES = ["common", "top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityCizhouCtl.instance, () => ActivityCizhouRankCtl.instance],
  windows: [[902221, PANEL, () => import("./CizhouRankPnl"), ATLASES, 1, 86110]],
  tabs: [{ enterFuncId: 86000, label: "排行", icon: "btn_paihang", panels: [[902221]] }],
} satisfies Feature;
