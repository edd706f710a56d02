import { layout } from "../../../engine/layout/layout";
import type { PreviewRow } from "../../config/AcitonPreviewCfg";
import { ItemRender } from "../../core/ItemRender";

const card = { width: 176, height: 184, y: 2 } as const;
const state = { type: "Text", fontSize: 28, stroke: 3, strokeColor: "#000000", visible: false } as const;

export class ActionPreviewItemUI extends layout(ItemRender<PreviewRow>, { width: 176, height: 188 }, [
  { type: "Image", var: "bg", skin: "store/bg.png", sizeGrid: "30,30,30,30", ...card },
  {
    type: "Image",
    var: "weiJiHuoImg",
    skin: "common/frame_common_kt5.png",
    sizeGrid: "30,30,30,30",
    ...card,
    visible: false,
  },
  {
    type: "Box",
    var: "box1",
    x: 39,
    y: 34,
    width: 101,
    height: 108,
    child: [
      { type: "Image", var: "actionBgImg", skin: "common/btn_common_ydrk.png", y: 10, width: 98, height: 98 },
      { type: "Image", var: "actionImg", x: 0, y: 0, width: 98, height: 98 },
      {
        type: "Text",
        var: "actionText",
        langCode: 102001,
        x: -38,
        y: 84,
        width: 176,
        align: "center",
        fontSize: 22,
        color: "#ffffff",
        stroke: 4,
        strokeColor: "#422d1e",
      },
    ],
  },
  { type: "Image", var: "receiveTrueImg", skin: "common/txt_commmon_ylq.png", x: 37, y: 60, visible: false },
  { type: "HTMLDivElement", var: "StatementHTML", x: -29, y: 19, width: 233, height: 26, mouseEnabled: false },
  {
    type: "Text",
    var: "openText",
    langCode: 102002,
    x: -26,
    y: 18,
    width: 228,
    align: "center",
    fontSize: 24,
    color: "#1f304d",
  },
  {
    ...state,
    var: "weiJiHuoText",
    text: "未激活",
    langCode: 102003,
    y: 147,
    width: 176,
    align: "center",
    color: "#ff3e3e",
  },
  { ...state, var: "keLingQuText", text: "可领取", langCode: 102004, x: 46, y: 145, color: "#0ecf09" },
  {
    type: "Image",
    var: "xuanZhonImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    ...card,
    visible: false,
  },
  { type: "Image", var: "RpImg", skin: "common/icon_common_hongdian.png", x: 150, y: 4, visible: false },
]) {}
