/*
 * Lays out one category of the ranking menu as a page tab with a red dot at its upper right
 * corner.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, redDot } from "../../common/ui/panelParts";
import type { RankSign } from "../../config/rankTables";
import { ItemRender } from "../../core/ItemRender";

export class RankingListBtnUI extends layout(ItemRender<RankSign>, { width: 140, height: 62, mouseEnabled: true }, [
  { ...pageTab, var: "btn", width: 140, height: 62, labelSize: 24 },
  { ...redDot, var: "dotImg", x: 116, y: -4 },
]) {}
