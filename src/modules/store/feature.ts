import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { StoreCtrl } from "./StoreCtrl";

const ATLASES = ["common", "item", "draw", "store"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => StoreCtrl.instance],
  windows: [[900814, PANEL, () => import("./AppStoreView"), ATLASES, 1, 75]],
} satisfies Feature;
