/*
 * Lays out one row of the picking list, 588 wide like the list that RuneBagAlertUI gives it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

const line = { type: "Text", x: 126, fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Both state texts and the button share the centre 486 (398 + 88 and 412 + 74), so showing more
 * than one of them makes them overlap.
 */
const state = { type: "Text", x: 398, y: 48, width: 176, align: "center", fontSize: 22 } as const;

/**
 * The background is 124 high in a row of 132, which leaves a gap of 8 to the next.
 */
export class RuneBagItemUI extends layout(ItemRender<ItemRecord>, { width: 588, height: 132 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 588,
    height: 124,
  },
  { type: "Image", skin: "fuwen/img_fuwen_kong.png", x: 14, y: 12, width: 100, height: 100 },
  { type: "Image", var: "iconImg", x: 24, y: 22, width: 80, height: 80 },
  { ...line, var: "attTxt", y: 18, fontSize: 26, bold: true },
  { ...line, var: "attNameTxt_0", y: 54 },
  { ...line, var: "attNameTxt_1", y: 84 },
  { ...goldButton, var: "inalyBtn", label: "镶嵌", x: 412, y: 29, width: 148, height: 64 },
  { ...state, var: "hintTxt", text: "当前镶嵌", color: "#2be45c" },
  { ...state, var: "lockTxt", color: "#ff7462" },
]) {}
