/*
 * Lays out a ranking row with place, name and score, where the place can be a picture or a number,
 * both centred on x 54. The row data puts the place ahead of the ScoreRow fields, so each of those
 * fields sits one index later here.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { ground, heading } from "../../jiazu/ui/guildParts";
import type { ScoreRow } from "../messages";

export class JiazuGameScoreItemUI extends layout(
  ItemRender<readonly [place: number, ...row: ScoreRow]>,
  { width: 640, height: 84 },
  [
    { ...ground, width: 640, height: 80 },
    { type: "Image", var: "rankImg", x: 24, y: 10, width: 60, height: 60 },
    { ...heading, var: "rankTxt", x: 14, y: 26, width: 80, align: "center" },
    { type: "HTMLDivElement", var: "nameTex", x: 130, y: 26, width: 330, height: 32, mouseEnabled: false },
    { ...heading, var: "scoreTxt", x: 460, y: 26, width: 150, align: "right" },
  ],
) {}
