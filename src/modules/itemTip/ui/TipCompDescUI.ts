/*
 * Lays out a title and one HTML text, whose length decides the final height.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { tipTitle } from "./tipNodes";

export class TipCompDescUI extends layout(ItemRender, { width: 600, height: 60 }, [
  tipTitle,
  { type: "HTMLDivElement", var: "txtDesc", x: 28, width: 555 },
]) {}
