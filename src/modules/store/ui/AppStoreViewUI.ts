/*
 * Builds the full-screen shop view as a base class: a banner with a time line, a framed grid of
 * goods, and a foot with the currency and a check box. It holds no behaviour; a subclass fills the
 * parts through the names given as `var`.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { StoreItem } from "../StoreItem";

/**
 * Spread first in each entry, so keys written after it win: the title raises the size from 24 to
 * 36, the time lowers it to 22.
 */
const text = { type: "Text", height: 36, valign: "middle", fontSize: 24, color: "#fff3d6", bold: true } as const;

/**
 * The numbers depend on each other. Four columns share the list's 636 pixels, 159 for each, so a
 * wider cell needs a wider list. The frame runs from 362 to 1200 and the list from 376 to 1186,
 * which leaves 14 above and below; the foot starts at 1212, clear of the frame.
 */
export class AppStoreViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bj_tongyong_2.png", width: 720, height: 1280, mouseEnabled: true },
  { ...text, text: "商城", langCode: 973002, y: 40, width: 720, align: "center", fontSize: 36 },
  { ...dialogClose, x: 652, y: 46 },
  { type: "Image", var: "bgImg", skin: "draw/img_xunfang_xuanchuantu4.png", x: 24, y: 130, width: 672, height: 220 },
  { type: "Image", var: "timeImg", skin: "common/icon_zongzi_shijian.png", x: 40, y: 304, width: 34, height: 34 },
  { ...text, var: "timeTex", x: 82, y: 303, width: 400, fontSize: 22, stroke: 3, strokeColor: "#10181c" },
  {
    type: "Image",
    skin: "store/img_xunfang_shangchengbg.png",
    x: 14,
    y: 362,
    width: 692,
    height: 838,
    sizeGrid: "30,30,30,30",
  },
  {
    type: "List",
    var: "list",
    x: 42,
    y: 376,
    width: 636,
    height: 810,
    repeatX: 4,
    spaceY: 10,
    cell: StoreItem,
  },
  {
    type: "Box",
    var: "priceBox",
    x: 40,
    y: 1212,
    width: 320,
    height: 50,
    child: [
      {
        type: "Box",
        var: "texBox",
        width: 320,
        height: 50,
        child: [
          { type: "Image", var: "currencyImg", width: 50, height: 50 },
          { ...text, var: "currencyTxt", x: 60, y: 7, width: 250, fontSize: 25 },
        ],
      },
    ],
  },
  {
    type: "Box",
    var: "boxSelect",
    x: 500,
    y: 1218,
    width: 180,
    height: 40,
    child: [
      {
        type: "CheckBox",
        var: "checkSelect",
        skin: "common/checkbox_common.png",
        stateNum: 2,
        width: 36,
        height: 36,
        label: "全部关注",
        langCode: 973007,
        labelSize: 24,
        labelColors: "#b8bfc9",
      },
    ],
  },
]) {}
