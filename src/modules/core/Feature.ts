import type { Tab } from "../bottomTab/tabRows";
import type { BaseCtrl } from "../common/BaseCtrl";
import type { SceneKind } from "../dungeon/sceneKinds";
import type { EntryRule } from "../main/entryRules";
import type { WindowRow } from "./WindowConfig";
import type { Way, WindowRule } from "./windowRules";

/**
 * All that a feature says of itself: the default export of its `feature.ts`, which the game finds by its name.
 * What is said of a window or a function may also be said of those of other features.
 */
export interface Feature {
  /** In the order of their set-up. */
  readonly controllers?: readonly (() => BaseCtrl)[];
  /** Features whose controllers are set up before. Without a word the order is that of the folders' names. */
  readonly after?: readonly Feature[];
  readonly windows?: readonly WindowRow[];
  /** How some windows open otherwise than all others, by their ids. */
  readonly windowRules?: Readonly<Record<number, WindowRule>>;
  /** Functions that lead elsewhere: the function to go on with, or 0 when the way has done everything itself. */
  readonly ways?: Readonly<Record<number, Way>>;
  /** How entries on the main screen differ from all others, by their functions. */
  readonly entries?: Readonly<Record<number, EntryRule>>;
  readonly tabs?: readonly Tab[];
  /** Pages that stand in one strip although their tabs are in different rows. */
  readonly strips?: readonly (readonly number[])[];
  /** What is shown and done in its copies and other scenes, by scene type. */
  readonly scenes?: Readonly<Record<number, SceneKind>>;
  /** Panels that also light for the red points of other functions. */
  readonly collects?: Readonly<Record<number, readonly number[]>>;
}
