/*
 * Lays out a 664 by 126 list row for one record of the xianfu_task table. From left to right it
 * has the framed award, the name and points above a progress bar, and the button that claims. A
 * veil and a picture for a claimed award start hidden, to be shown by the code that renders the
 * row.
 */
import type { RowOf } from "../../../../../content/table";
import { layout } from "../../../../engine/layout/layout";
import { goldButton } from "../../../common/ui/dialogParts";
import { redDot } from "../../../common/ui/panelParts";
import { ItemRender } from "../../../core/ItemRender";

/**
 * Sets no size or colour, so a text that spreads it has to bring its own.
 */
const text = { type: "Text", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * For parts that belong to a claimed task; a fresh row starts without them.
 */
const hidden = { visible: false } as const;

/**
 * taskPro is full at 300 wide, 2 inside its 304 wide trough on either side, so progress of 3 out
 * of 5 means a width of 180. receivedImg covers x 494 to 626, within the 484 to 638 of getBtn: the
 * two share one place, and the button needs hiding when the picture is shown.
 */
export class XianfuTaskItemUI extends layout(ItemRender<RowOf<"xianfu_task">>, { width: 664, height: 126 }, [
  { type: "Image", skin: "richang/floor_richang_jiangli0.png", width: 664, height: 126 },
  { type: "Image", var: "itembg", skin: "common/frame_common_daojuk.png", x: 20, y: 16, width: 94, height: 94 },
  { type: "Image", var: "iconImg", x: 27, y: 23, width: 80, height: 80 },
  { ...text, var: "awardTxt", x: 20, y: 86, width: 88, fontSize: 18, align: "right", color: "#ffffff" },
  { ...text, var: "nameTxt", text: "每日签到", x: 132, y: 24, width: 330, fontSize: 26, color: "#fff3d6" },
  { ...text, var: "pointsTxt", x: 132, y: 58, width: 330, fontSize: 20, color: "#ffd592" },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "4,8,4,8", x: 130, y: 92, width: 304, height: 17 },
  {
    type: "Image",
    var: "taskPro",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "4,6,4,6",
    x: 132,
    y: 94,
    width: 300,
    height: 13,
  },
  { ...text, var: "rotioTxt", text: "1/1", x: 132, y: 88, width: 300, fontSize: 18, align: "center", color: "#ffffff" },
  {
    ...goldButton,
    var: "getBtn",
    label: "领取",
    x: 484,
    y: 30,
    width: 154,
    height: 64,
    child: [{ ...redDot, var: "reddot", x: 136, y: -8 }],
  },
  { type: "Image", var: "maskbg", skin: "pankou/img_renwu_zhezhao.png", width: 664, height: 126, ...hidden },
  {
    type: "Image",
    var: "receivedImg",
    skin: "common/img_common_yilingqu.png",
    x: 494,
    y: 25,
    width: 132,
    height: 76,
    ...hidden,
  },
]) {}
