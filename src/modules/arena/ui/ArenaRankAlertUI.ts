/*
 * Lays out a ranking dialog from the shared frame, three column heads and a list whose rows are
 * drawn by ArenaRankItem.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { ArenaRankItem } from "../ArenaRankItem";
import { frame, head } from "./rankParts";

/**
 * The list begins at 132, below the heads, and ends at 822 of 860.
 */
export class ArenaRankAlertUI extends layout(BaseDialog, { width: 660, height: 860 }, [
  ...frame("竞技排行"),
  { ...head, text: "排名", x: 30, y: 96, width: 110 },
  { ...head, text: "玩家", x: 140, y: 96, width: 200 },
  { ...head, text: "每日奖励", x: 400, y: 96, width: 200 },
  { type: CustomList, var: "list", x: 30, y: 132, width: 600, height: 690, itemRender: ArenaRankItem, spaceY: 4 },
]) {}
