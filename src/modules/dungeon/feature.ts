import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { DungeonCtrl } from "./DungeonCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas", "res/atlas/item.atlas"];

export default {
  // Its window of a fight stands above the main screen.
  after: [main],
  controllers: [() => DungeonCtrl.instance],
  windows: [[28, PANEL, () => import("./DungeonLBPanel"), ATLASES, 0, 0]],
} satisfies Feature;
