/*
 * Lays out one 430 by 52 attribute row with its text on the left. The lock image (x 374 to 418)
 * lies within the span of the open button (x 318 to 418), so code should show one of them at a
 * time.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", y: 1, height: 50, valign: "middle", fontSize: 22, bold: true } as const;

export class XiLianSlotUI extends layout(BaseView, { width: 430, height: 52 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 430,
    height: 52,
  },
  { ...text, var: "attrTxt", x: 20, width: 280 },
  {
    type: "Image",
    var: "lockBtn",
    skin: "xiLian/btn_suo_0.png",
    x: 374,
    y: 4,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  { ...jadeButton, var: "openBtn", x: 318, y: 5, width: 100, height: 42, label: "开启", labelSize: 20 },
]) {}
