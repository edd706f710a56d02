import type { RedPoint } from "../../base/GameEvents";
import type { PowerPart } from "../rankingList/powerParts";

/** What is ranked when a type has its days, by power in the sprints and by points after them. */
interface RankedLine {
  readonly name: string;
  /** Its name, drawn. */
  readonly picture: string;
  readonly part: PowerPart;
}

/** Type 0 is none. */
export const rankedLines: readonly (RankedLine | null)[] = [
  null,
  { name: "伙伴冲榜", picture: "icon_zjm_hbcb", part: "伙伴" },
  { name: "座驾冲榜", picture: "icon_zjm_zjcb", part: "座驾" },
  { name: "神武冲榜", picture: "icon_zjm_swcb", part: "神武" },
  { name: "背饰冲榜", picture: "icon_zjm_bscb", part: "背饰" },
  { name: "天眼冲榜", picture: "icon_zjm_tycb", part: "天眼" },
  { name: "纹身冲榜", picture: "icon_zjm_wscb", part: "纹身" },
  { name: "通灵冲榜", picture: "icon_zjm_tlcb", part: "通灵" },
  { name: "宠物冲榜", picture: "icon_zjm_cwcb", part: "宠物" },
  { name: "时装冲榜", picture: "icon_zjm_szcb", part: "时装" },
];

/** Beside each other in the order of their days: what shows a sprint, and what lights when its task can be claimed. */
export const sprintPages: readonly (readonly [type: number, funcId: number, panelId: number, redPoint: RedPoint])[] = [
  [1, 132, 180, "sprintRankXianQiRP"],
  [2, 133, 181, "sprintRankLingChongRP"],
  [3, 134, 182, "sprintRankShenBingRP"],
  [4, 135, 183, "sprintRankXianYiRP"],
  [5, 136, 184, "sprintRankFaBaoRP"],
  [6, 137, 185, "sprintRankEquipmentRP"],
  [7, 902401, 186, "sprintRankFighitingRP"],
];

/** The server's rankings have numbers of their own: types count on from here, by power and by points. */
export const [BY_POWER_FROM, BY_POINTS_FROM] = [2400, 2410];

/** Its task asks for power itself, not for a rank. */
export const SPIRIT = 7;
