import { type Drawings, lettered } from "../ui/drawing";

export default {
  "cizhou/txt_rank_bosses": lettered("斩魁榜"),
} satisfies Drawings;
