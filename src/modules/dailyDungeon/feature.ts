/*
 * Describes the daily dungeon feature as plain data: windows, a tab, ways and scenes. The panels
 * are imported on demand, when their loader is called. The two panels for use inside a copy are
 * tied to their scenes by the same ids that register them as windows.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";

const COMMON = ["common", "item", "lilian"].map((name) => `res/atlas/${name}.atlas`);
const HALL = 341;
const [INSIDE, STARS] = [901110, 901111];

/** They share one window. */
const COPIES = [24, 25, 219, 220, 221, 223, 20350, 20340];
/**
 * The scene types of the rows in dailyCopies that bring material. Such a copy added there needs
 * its type here too, or its scene names neither of the two panels.
 */
const SCENE_TYPES = [7, 8, 25, 26, 27, 28, 29, 30];

export default {
  windows: [
    [901116, PANEL, () => import("./DailyDungeonPanel"), COMMON, 1, 63],
    [INSIDE, PANEL, () => import("./PetRBPanel"), COMMON, 0, 0],
    [STARS, PANEL, () => import("./PetLTPanel"), COMMON, 0, 0],
  ],
  tabs: [{ enterFuncId: HALL, label: "资源", icon: "btn_ziyuanfuben", panels: [[901116, "DailyDungeonRP"]] }],
  ways: Object.fromEntries(COPIES.map((id) => [id, () => 63])),
  scenes: Object.fromEntries(SCENE_TYPES.map((type): [number, SceneKind] => [type, { windows: [INSIDE, STARS] }])),
} satisfies Feature;
