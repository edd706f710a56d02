/*
 * Lays out one row of a player ranking, with the value in one of several forms.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { RankEraUI } from "./RankEraUI";
import { rowGround, rowHead, rowMedal, rowName, rowPlace, rowPower, rowVacant } from "./rankParts";

type Place = readonly [rankType: number, place: number, serverType: number];

/**
 * powerBox, eraBox and descTxt all start at x 330 and would cover each other, so a row may show
 * only one.
 */
export class PlayerRankingItemUI extends layout(ItemRender<Place>, { width: 536, height: 88 }, [
  rowGround,
  rowMedal,
  rowPlace,
  rowHead,
  { ...rowName, var: "nameTxt", x: 172, y: 30 },
  rowPower,
  { type: RankEraUI, var: "eraBox", x: 330, y: 24 },
  { type: "Text", var: "descTxt", x: 330, y: 31, fontSize: 24, color: "#ffd592" },
  rowVacant,
]) {}
