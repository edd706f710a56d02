import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { XianfuCtrl } from "./XianfuCtrl";

const ATLASES = ["common", "item", "pankou"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => XianfuCtrl.instance],
  windows: [[170, PANEL, () => import("./XianfuShengjiPanel"), ATLASES, 1, 116]],
  tabs: [{ enterFuncId: 116, label: "盘口", icon: "btn_pankou", panels: [[170, "xianfuShengjiRP"]], place: -1 }],
} satisfies Feature;
