/*
 * Lays out one row of the task list: reward, description, progress and button. GushenItem fills it
 * from a row of the `gushen_task` table.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * `sureBtn` and `receivedImg` share the centre (562, 64), as one replaces the other. `rpImg` is a
 * child of the button, so it is placed relative to it and vanishes with it. The progress text
 * given here is overwritten as soon as a row is set.
 */
export class GushenItemUI extends layout(ItemRender<RowOf<"gushen_task">>, { width: 665, height: 128 }, [
  { type: "Image", skin: "skill_type/floor_jmcc_jianglidi.png", width: 665, height: 128 },
  { type: BaseItem, var: "gushenItem", x: 22, y: 19, scaleX: 0.9, scaleY: 0.9 },
  { type: "HTMLDivElement", var: "describeText", x: 136, y: 30, width: 330, height: 34, mouseEnabled: false },
  {
    type: "Text",
    var: "scheduleText",
    text: "(11/11)",
    x: 136,
    y: 72,
    width: 300,
    fontSize: 22,
    bold: true,
    color: "#2be45c",
  },
  {
    ...goldButton,
    var: "sureBtn",
    label: "前往",
    langCode: 466001,
    x: 486,
    y: 32,
    width: 152,
    height: 64,
    child: [{ ...redDot, var: "rpImg", x: 134, y: -8 }],
  },
  {
    type: "Image",
    var: "receivedImg",
    skin: "common/img_common_yilingqu.png",
    x: 496,
    y: 26,
    width: 132,
    height: 76,
    visible: false,
  },
]) {}
