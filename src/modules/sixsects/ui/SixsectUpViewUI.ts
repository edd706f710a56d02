/*
 * Sets out the view where pieces are put together to advance one of them. Three slots and an arrow
 * lead to the item that is made, with the cost beneath. Tabs by sect stand above a list box, and
 * the foot holds a switch for filling the slots automatically and the two buttons.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { helpButton, outlined, plain, rowGround } from "./parts";

/** All pieces, or those of a sect. */
const tabs = [
  [0, "全部"],
  [1, "天罗"],
  [2, "碎阳"],
  [3, "逐日"],
  [4, "帝王"],
  [5, "接引"],
  [6, "囚月"],
] as const;

/**
 * As wide as the space of one item, so a word given the same `x` as its slot stands centred below
 * it.
 */
const slotWord = { ...outlined, y: 294, width: 100, align: "center", fontSize: 20, color: "#ffe08a" } as const;

/**
 * The sect number gives a tab both its name and its place: 0 becomes `btn0` at x 38, 6 becomes
 * `btn6` at 38 + 6 * 92 = 590. The numbers must therefore run on from 0 without a gap. `emptyBox`
 * lies over the area of `listBox`, so the two are alternatives. `slot2Txt` is the one slot word
 * with a `var`, which lets it change. `oneBox` takes taps over its whole 300 by 44 pixels, since
 * its text takes none itself.
 */
export class SixsectUpViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "liuzhuanyangcheng/floor_lzyc_jinjie.jpg" },
  { type: "Text", var: "titleTxt", text: "绝兵进阶", bold: true },
  helpButton,

  // What is put in, and what comes of it.
  { ...rowGround, x: 40, y: 166, width: 640, height: 254 },
  { type: BaseItem, var: "slot0", x: 62, y: 188 },
  { type: "Image", skin: "liuzhuanyangcheng/icon_lzyc_jia.png", x: 172, y: 220, width: 36, height: 36 },
  { type: BaseItem, var: "slot1", x: 218, y: 188 },
  { type: BaseItem, var: "slot2", x: 332, y: 188 },
  { type: "Image", skin: "liuzhuanyangcheng/btn_lzyc_jiantou.png", x: 458, y: 212, width: 52, height: 52 },
  { type: BaseItem, var: "madeItem", x: 546, y: 188 },
  { ...slotWord, text: "主装备", x: 62 },
  { ...slotWord, text: "材料", x: 218 },
  { ...slotWord, var: "slot2Txt", text: "材料", x: 332 },
  { ...slotWord, text: "进阶后", x: 546 },
  { ...plain, var: "decTex", y: 332, width: 720, align: "center", fontSize: 24, color: "#ffffff" },
  { type: BaseItem, var: "costItem", x: 280, y: 368, scaleX: 0.4, scaleY: 0.4 },
  { type: "HTMLDivElement", var: "costTxt", x: 328, y: 374, width: 200, height: 30, mouseEnabled: false },

  ...tabs.map(
    ([sect, label]) =>
      ({
        ...pageTab,
        var: `btn${sect}`,
        label,
        x: 38 + sect * 92,
        y: 434,
        width: 92,
        height: 50,
        labelSize: 24,
      }) as const,
  ),
  { ...rowGround, x: 40, y: 484, width: 640, height: 486 },
  { type: "Box", var: "listBox", x: 54, y: 500, width: 612, height: 456 },
  {
    type: "Box",
    var: "emptyBox",
    y: 630,
    width: 720,
    child: [
      { type: "Image", skin: "common/img_tips_zhuangbeikong.png", x: 290, width: 140, height: 140 },
      { ...plain, text: "暂无魂装", y: 156, width: 720, align: "center", fontSize: 26 },
    ],
  },

  {
    type: "Box",
    var: "oneBox",
    x: 40,
    y: 984,
    width: 300,
    height: 44,
    mouseEnabled: true,
    child: [
      { type: "Image", var: "oneImg", skin: "common/icon_dl_gou01.png", width: 44, height: 44 },
      { ...outlined, text: "自动放入可进阶装备", x: 54, y: 10 },
    ],
  },
  { ...jadeButton, var: "downBtn", label: "一键放入", x: 110, y: 1046 },
  { ...goldButton, var: "goBtn", label: "进阶", x: 410, y: 1046 },
]) {}
