import { PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/story.atlas"];

export const storyWindows: readonly WindowRow[] = [[415, PANEL, () => import("./StoryPanel"), ATLASES, 0, 0]];
