import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

const ATLASES = ["common", "item", "lanyuan"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [[901115, PANEL, () => import("./AdventureShopPanel"), ATLASES, 1, 149]],
} satisfies Feature;
