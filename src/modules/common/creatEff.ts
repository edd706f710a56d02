import type { Node } from "../../engine/display/Node";
import { CustomClip } from "./CustomClip";

/** Makes an effect of the pictures from `first` to `last`. It stands still until it is played. */
export const creatEff = (parent: Node | null, name: string, last: number, first = 0, loop = true): CustomClip =>
  CustomClip.createClip(name, parent, false, loop, [first, last]);
