import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { LoginRewardCtrl } from "./LoginRewardCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => LoginRewardCtrl.instance],
  windows: [[2401, PANEL, () => import("./SyhLoginAddUpPanel"), ATLASES, 1, 902341]],
  // A page beside the wheel.
  tabs: [{ enterFuncId: 902340, label: "财神送礼", icon: "btn_caishen", panels: [[2401, "loginaddupRP"]], place: 1 }],
} satisfies Feature;
