import { sexHeadIcon } from "../common/heads";
import { Kind } from "./messages";
import type { Piece } from "./pieces";

/** Heads look different for men and women, frames don't. */
export const pictureOf = (kind: number, { src }: Piece): string =>
  `resources/icon/showinfo/${kind === Kind.icon ? sexHeadIcon(src) : src}.png`;
