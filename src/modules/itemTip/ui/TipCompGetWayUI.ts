import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { tipTitle } from "./tipNodes";

export class GetWayCell extends layout(ItemRender<number>, { width: 120, height: 116 }, [
  { type: "Image", var: "iconImg", x: 14, y: -8, width: 92, height: 92 },
  { type: "Text", var: "nameTxt", y: 82, width: 120, align: "center", fontSize: 20, color: "#b8bfc9" },
]) {}

export class TipCompGetWayUI extends layout(ItemRender<number>, { width: 600, height: 196 }, [
  tipTitle,
  { type: "List", var: "list", x: 24, y: 60, width: 552, height: 116, spaceX: 24, repeatY: 1, hScrollBarSkin: "" },
]) {}
