/*
 * Gives the story window's number a name and builds its row from it, with the panel imported on
 * demand.
 */
import { PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/story.atlas"];

export const STORY_WINDOW = 415;

export const storyWindows: readonly WindowRow[] = [[STORY_WINDOW, PANEL, () => import("./StoryPanel"), ATLASES, 0, 0]];
