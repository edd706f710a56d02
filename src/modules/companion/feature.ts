import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { ATLASES } from "./screens";

/** What partners and pets share. */
export default {
  windows: [[527, DIALOG, () => import("./CompanionBattle"), ATLASES, 0, 0]],
} satisfies Feature;
