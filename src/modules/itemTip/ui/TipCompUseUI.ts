/*
 * Lays out a 590 by 180 part of a tip where a count is typed or stepped and then confirmed with
 * the button below.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

/**
 * The look shared by the four step buttons; each spreads it and adds only its name, x and label,
 * so a change here reaches them together.
 */
const step = {
  type: "Button",
  skin: "common/btn_common_xiaolv.png",
  y: 6,
  width: 76,
  height: 44,
  labelSize: 24,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;

/**
 * The number field and the image before it share x 195 and a size of 200 by 56, so they have to be
 * moved together.
 */
export class TipCompUseUI extends layout(ItemRender<ItemRecord>, { width: 590, height: 180 }, [
  {
    type: "Box",
    var: "goNum",
    y: 16,
    child: [
      { ...step, var: "minusTenBtn", x: 20, label: "-10" },
      { ...step, var: "minusBtn", x: 102, label: "-1" },
      { type: "Image", skin: "common/tips_common_bg3.png", x: 195, width: 200, height: 56 },
      {
        type: "TextInput",
        var: "numInput",
        x: 195,
        width: 200,
        height: 56,
        fontSize: 28,
        align: "center",
        valign: "middle",
        color: "#ffffff",
        restrict: "0-9",
      },
      { ...step, var: "addBtn", x: 412, label: "+1" },
      { ...step, var: "addTenBtn", x: 494, label: "+10" },
    ],
  },
  {
    type: "Box",
    var: "conBtn",
    y: 90,
    child: [{ ...goldButton, var: "btnUse", x: 195, label: "使用", langCode: 1063001, labelSize: 32 }],
  },
]) {}
