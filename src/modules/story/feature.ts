/*
 * Registers the story window, with its panel behind a dynamic import.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/story.atlas"];

export default {
  windows: [[415, PANEL, () => import("./StoryPanel"), ATLASES, 0, 0]],
} satisfies Feature;
