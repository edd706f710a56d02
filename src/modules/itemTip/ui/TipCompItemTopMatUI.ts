/*
 * Lays out the head of a material's tip: icon, name, power and two rows of label and value. The
 * label rows have no y because their place depends on what is shown above them: the test expects
 * the first one 45 lower when the power is visible. Their texts are left empty for the filling
 * code.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import { powerNumber, topGround, topLabel, topName, topValue } from "./tipNodes";

export class TipCompItemTopMatUI extends layout(ItemRender<ItemRecord>, { width: 608, height: 194 }, [
  topGround,
  { type: BaseItem, var: "item", x: 30, y: 47, needTip: false },
  { ...topName, var: "nameTxt", x: 152, y: 26 },
  {
    type: "HBox",
    var: "goPower",
    x: 152,
    y: 76,
    height: 36,
    space: 8,
    align: "middle",
    child: [
      { type: "Image", skin: "common/txt_common_zl.png", width: 70, height: 36 },
      { ...powerNumber, var: "scoreTxt" },
    ],
  },
  {
    type: "HBox",
    var: "goLabel1",
    x: 152,
    child: [
      { ...topLabel, var: "txtLabel1" },
      { ...topValue, var: "txtValue1" },
    ],
  },
  {
    type: "HBox",
    var: "goLabel2",
    x: 152,
    child: [
      { ...topLabel, var: "txtLabel2" },
      { ...topValue, var: "txtValue2" },
    ],
  },
]) {}
