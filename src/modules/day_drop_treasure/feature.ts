/*
 * Registers the treasure event: its controller, its windows and the two panels that belong to
 * scene 17. It is placed after the main feature. The hint and preview windows are not tied to the
 * scene here but opened by the panel with the coffins.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { DayDropTreasureCtrl } from "./DayDropTreasureCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas"];
const WITH_ITEMS = ["res/atlas/common.atlas", "res/atlas/item.atlas"];
/**
 * The same number under which the model registers its tries with the daily tasks.
 */
const FUNCTION = 131;
/**
 * Named because each id is used twice, once for the window and once for the scene, and both places
 * must agree.
 */
const [INFORMATION, COFFINS] = [901210, 901212];

/** Treasures fall from the sky, twice an hour. */
export default {
  after: [main],
  controllers: [() => DayDropTreasureCtrl.instance],
  windows: [
    [263, DIALOG, () => import("./DayDropTreasureEntrance"), ATLASES, 0, FUNCTION],
    [INFORMATION, PANEL, () => import("./DayDropTreasureRightPanel"), ATLASES, 0, 0],
    [901211, PANEL, () => import("./DayDropTreasureTipPanel"), "res/atlas/left_top.atlas", 0, 0],
    [COFFINS, PANEL, () => import("./DayDropTreasureBottomPanel"), ATLASES, 0, 0],
    [901213, DIALOG, () => import("./DayDropTreasureRewardAlert"), WITH_ITEMS, 0, 0],
    [901214, DIALOG, () => import("./DayDropTreasureResultAlert"), WITH_ITEMS, 0, 0],
  ],
  scenes: { 17: { windows: [INFORMATION, COFFINS] } },
} satisfies Feature;
