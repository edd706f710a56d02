/*
 * Lays out one row of the ranking: background, rank and player name.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { teamText } from "../../teamBattle/ui/teamParts";
import type { Place } from "../messages";

/**
 * RANK_ICON and RANK_TXT share one column, x 24 and width 76. Neither image has a skin here, so
 * the row's class must set them.
 */
export class XZLLPaihangbangItemUI extends layout(ItemRender<Place>, { width: 600, height: 92 }, [
  { type: "Image", var: "item_BG", width: 600, height: 88 },
  { type: "Image", var: "RANK_ICON", x: 24, y: 6, width: 76, height: 76 },
  {
    ...teamText,
    var: "RANK_TXT",
    x: 24,
    y: 26,
    width: 76,
    align: "center",
    fontSize: 38,
    bold: true,
    color: "#ffffff",
  },
  { ...teamText, var: "player_NAME", x: 140, y: 28, width: 400, fontSize: 26 },
]) {}
