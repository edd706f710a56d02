/*
 * Lays out the strip that shows what is left of the three daily allowances. Nested HBoxes place
 * the parts, so neither labels nor values have an x of their own.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#ffffff", stroke: 1 } as const;
/**
 * The value follows its label at a distance of 2, however wide the label is; "2/3" is just the
 * text it starts with.
 */
const group = <N extends 1 | 2 | 3>(n: N, label: string) =>
  ({
    type: "HBox",
    var: `goCost${n}`,
    height: 34,
    space: 2,
    child: [
      { ...text, text: label },
      { ...text, var: `txtCostValue${n}`, text: "2/3" },
    ],
  }) as const;

export class ZDBossCityTimeWidgetUI extends layout(BaseView, { width: 560, height: 58 }, [
  { type: "Image", skin: "common/img_common_heidi.png", sizeGrid: "10,10,10,10", width: 560, height: 58 },
  {
    type: "HBox",
    var: "goCostCon",
    y: 12,
    height: 34,
    space: 20,
    centerX: 0,
    child: [group(1, "粽子疲劳："), group(2, "精绝水晶："), group(3, "龙帝水晶：")],
  },
]) {}
