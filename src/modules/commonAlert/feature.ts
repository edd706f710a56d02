import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

export default {
  windows: [
    [
      900808,
      DIALOG,
      () => import("./PropAlert"),
      ["res/atlas/common.atlas", "res/atlas/item.atlas", "res/atlas/tips.atlas"],
      0,
      0,
    ],
  ],
} satisfies Feature;
