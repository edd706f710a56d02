/*
 * Draws one row of the league's ranking: a ground picture, a place, a name and a score. The layout
 * makes the named parts, and setData fills them from one LeaguePlace.
 */
import { layout } from "../../engine/layout/layout";
import { bigNumToString } from "../common/numbers";
import { ItemRender } from "../core/ItemRender";
import { showRankPlace } from "../widgets/showRankPlace";
import type { LeaguePlace } from "./JiuMenWarModel";

/**
 * Shared by the three texts; what a text sets after the spread wins, as fontSize 30 does for
 * rankTxt.
 */
const text = { type: "Text", y: 34, height: 40, valign: "middle", fontSize: 26, bold: true, color: "#ffffff" } as const;

export class JiuMenWarRankItem extends layout(ItemRender<LeaguePlace>, { width: 646, height: 107 }, [
  { type: "Image", var: "imgBG", skin: "common/img_paihang_hong.png", width: 646, height: 107 },
  { type: "Image", var: "rankImg", x: 80, y: 53, width: 76, height: 76, anchorX: 0.5, anchorY: 0.5 },
  { ...text, var: "rankTxt", x: 20, width: 120, align: "center", fontSize: 30 },
  { ...text, var: "nameTxt", x: 200, width: 240 },
  { ...text, var: "scoreTxt", x: 470, width: 150, align: "center", color: "#ffd592" },
]) {
  override setData(place: LeaguePlace | null): void {
    super.setData(place);
    // With null the row keeps its former texts and pictures, as nothing below runs.
    if (!place) return;
    showRankPlace(place.rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = place.name;
    this.scoreTxt.text = bigNumToString(place.score);
  }
}
