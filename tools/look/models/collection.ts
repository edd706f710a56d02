/*
 * Draws every key under `skin/collection_` with the one figure function `treasure`.
 */
import type { Models } from "../world/models";
import { treasure } from "../world/treasures";

export default {
  "skin/collection_*": { figure: treasure },
} satisfies Models;
