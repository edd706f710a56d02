import type { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import type { Ending } from "./messages";

/** How a kind of scene differs from all others. A feature says it of its own scene types, in its `feature.ts`. */
export interface SceneKind {
  /** Windows that open with the scene, beside the way out, and close with it. */
  readonly windows?: readonly number[];
  /** The scene leads out by itself: there is no button for it. */
  readonly hasOwnExit?: boolean;
  /** Players are fought here: the role looks for them by itself, as it does for monsters elsewhere. */
  readonly isDuel?: boolean;
  /** The fight begins. Without a word its time is shown. */
  readonly begin?: () => void;
  /** A boss has come. Without a word the player is warned. */
  readonly bossComes?: () => void;
  /** The player has chosen the way out; he is still there. */
  readonly exit?: () => void;
  /** The player has left. */
  readonly leave?: () => void;
  /** Describes a victory. Without a word it names the copy, what the player's units have done, and the rewards. */
  readonly won?: (ending: Ending) => CommonResultDlgVO;
  /** Shows the end in windows of its own. */
  readonly settle?: (ending: Ending) => void;
}

const kinds = new Map<number, SceneKind>();

/** What several features say of one scene type comes together, but each thing only one of them may say. */
export function addSceneKinds(added: Readonly<Record<number, SceneKind>>): void {
  for (const [type, kind] of Object.entries(added)) {
    const known = sceneKind(Number(type));
    const twice = Object.keys(kind).filter((what) => what !== "windows" && what in known);
    if (twice.length > 0) throw new Error(`two features say "${twice}" of scene type ${type}`);
    const windows = [...(known.windows ?? []), ...(kind.windows ?? [])];
    kinds.set(Number(type), { ...known, ...kind, windows });
  }
}

export const sceneKind = (type: number): SceneKind => kinds.get(type) ?? {};
