/*
 * Gives the festival rank its lettered picture, 盛典榜, by key.
 */
import { type Drawings, lettered } from "../ui/drawing";

export default {
  "resources/icon/rank/rank_festival": lettered("盛典榜"),
} satisfies Drawings;
