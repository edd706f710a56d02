/*
 * Describes three small views: a bar with three counters, a single button, and a button that bears
 * the name of the map.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Has no width, so a text in a counter is as wide as its words.
 */
const text = {
  type: "Text",
  height: 34,
  valign: "middle",
  font: "SimHei",
  fontSize: 26,
  color: "#ffffff",
  stroke: 1,
} as const;
/**
 * The HBox puts label and value side by side, so neither has an `x`. The generic keeps names such
 * as "txtCostValue2" exact for the type of the view.
 */
const group = <N extends 1 | 2 | 3>(n: N, label: string) =>
  ({
    type: "HBox",
    var: `goCost${n}`,
    height: 34,
    space: 2,
    child: [
      { ...text, var: `txtCostLabel${n}`, text: label },
      { ...text, var: `txtCostValue${n}`, text: "2/3" },
    ],
  }) as const;

/**
 * `centerX: 0` holds the row of counters in the middle as their texts grow or shrink. At y 12 and
 * 34 high it leaves 12 above and below.
 */
export class ZDSixKarmaTimeWidgetUI extends layout(BaseView, { width: 580, height: 58 }, [
  { type: "Image", skin: "common/img_common_heidi.png", sizeGrid: "10,10,10,10", width: 580, height: 58 },
  {
    type: "HBox",
    var: "goCostCon",
    y: 12,
    height: 34,
    space: 20,
    centerX: 0,
    child: [group(1, "BOSS疲劳："), group(2, "助威奖励："), group(3, "威势值：")],
  },
]) {}

export class ZDSixKarmaGloveUI extends layout(BaseView, { width: 92, height: 104 }, [
  { type: "Button", var: "btnGlove", skin: "liudaolunhui/btn_ldlh_zhuwei.png", width: 92, height: 104 },
]) {}

/**
 * The name is a child of the button, so it moves with it. It starts at 58 and ends 10 before the
 * right edge.
 */
export class ZDSixKarmaMapWidgetUI extends layout(BaseView, { width: 190, height: 60 }, [
  {
    type: "Button",
    var: "btnSwitchMap",
    skin: "liudaolunhui/btn_ldlh_qiehuan.png",
    width: 190,
    height: 60,
    child: [
      {
        ...text,
        var: "txtMapName",
        x: 58,
        y: 13,
        width: 122,
        align: "center",
        fontSize: 24,
        bold: true,
        color: "#ffe9b8",
        stroke: 3,
        strokeColor: "#0a1416",
      },
    ],
  },
]) {}
