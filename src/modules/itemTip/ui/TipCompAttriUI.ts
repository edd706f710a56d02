/*
 * Puts attribute names and values in two separate HTML columns below a title; lines match up only
 * while both columns break alike.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { tipTitle } from "./tipNodes";

export class TipCompAttriUI extends layout(ItemRender, { width: 600, height: 60, mouseEnabled: false }, [
  tipTitle,
  { type: "HTMLDivElement", var: "txtNames", x: 28, width: 190 },
  { type: "HTMLDivElement", var: "txtValues", x: 220, width: 370 },
]) {}
