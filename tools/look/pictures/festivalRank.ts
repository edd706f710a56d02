import { type Drawings, lettered } from "../ui/drawing";

export default {
  "resources/icon/rank/rank_bosses": lettered("斩魁榜"),
} satisfies Drawings;
