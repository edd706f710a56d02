/*
 * Lays out a title above a single-row list; the height is 60 for the title, 116 for the list and
 * 20 below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { tipTitle } from "./tipNodes";

export class TipCompGetWayUI extends layout(ItemRender<number>, { width: 600, height: 196 }, [
  tipTitle,
  { type: "List", var: "list", x: 20, y: 60, width: 560, height: 116, spaceX: 16, repeatY: 1, hScrollBarSkin: "" },
]) {}
