/*
 * Shows three secretaries as still pictures, by number.
 */
import { secretarySprite } from "../ui/secretaries";
import { pack } from "../world/atlas";
import type { Model, Models } from "../world/models";

/**
 * One sprite fills the atlas, so the loop shows the same picture throughout.
 */
const standing = (id: number): Model => ({ atlas: () => pack([secretarySprite(id)], { perSecond: 1, loop: true }) });

export default {
  "still/43001": standing(1),
  "still/43002": standing(2),
  "still/43003": standing(3),
} satisfies Models;
