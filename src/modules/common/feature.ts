/*
 * Declares the shared windows by id, each with its kind, a loader for its module and the atlases
 * it needs. The modules load only when their loader is called. Other code opens these windows by
 * bare number, as `alert` does with 12, so an id must change in both places.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

const COMMON = "res/atlas/common.atlas";

/**
 * Several ids share `RuleDialog`, yet `windowRules` goes by id, so each can have rules of its own.
 */
export default {
  windows: [
    [12, DIALOG, () => import("./ConfirmDialog"), COMMON, 0, 0],
    [422, DIALOG, () => import("./CommonMagicPosition"), COMMON, 0, 0],
    [510, DIALOG, () => import("./CommonAttributeAlert"), COMMON, 0, 0],
    [517, DIALOG, () => import("./CommonRankAlert"), [COMMON, "res/atlas/item.atlas"], 0, 0],
    [735, DIALOG, () => import("./CommonItemConsumeAlert"), [COMMON, "res/atlas/item.atlas"], 0, 0],
    [900805, DIALOG, () => import("./CommonNoticeTxtAlert"), COMMON, 0, 0],
    // Notices with a title and a text of their own.
    [1002, DIALOG, () => import("./RuleDialog"), COMMON, 0, 0],
    [1288, DIALOG, () => import("./RuleDialog"), COMMON, 0, 0],
    [2499, DIALOG, () => import("./RuleDialog"), COMMON, 0, 0],
    [900301, DIALOG, () => import("./RuleDialog"), COMMON, 0, 0],
    [900302, PANEL, () => import("./SuccessEffect"), null, 0, 0],
    [2662, DIALOG, () => import("./TopUpDialog"), COMMON, 0, 0],
  ],
  windowRules: {
    12: { isNeverHeld: true },
    1002: { isNeverHeld: true },
    1288: { rank: 3 },
    2499: { rank: 4 },
  },
} satisfies Feature;
