import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { QingtongTreeCtrl } from "./QingtongTreeCtrl";

const ATLASES = ["common", "item", "ride", "qingtongtree"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => QingtongTreeCtrl.instance],
  windows: [
    [901220, PANEL, () => import("./QingTongTreePanel"), ATLASES, 1, 901220],
    [2605, DIALOG, () => import("./QingTongTreeReward"), ATLASES, 0, 0],
  ],
} satisfies Feature;
