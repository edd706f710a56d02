/*
 * Lays out the main rune panel: eleven pits on a round plate, the power display, and an area below
 * for the selected place. That area exists twice, as detailBox for a rune and as emptyBox for a
 * place without one. Both start at y 768 and neither is hidden here, so the code using the layout
 * must show one at a time.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { RunePit } from "../RunePit";
import { runeBar } from "./parts";
import { placeOfSlot } from "./places";

/**
 * Slots count from 1 here, giving runeItem_1 to runeItem_11, whereas the RUNE_INALY_SELECT event
 * counts places from 0.
 */
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
/**
 * One line per attribute, 32 apart at y 52, 84 and 116, each with name, value, arrow and gain. A
 * fourth line would start at 148 and run into costBox at 150.
 */
const ROWS = [0, 1, 2] as const;
/**
 * Takes no mouse input, unlike link below, whose texts are there to be tapped. Entries spread
 * these first and then override what differs.
 */
const plain = { type: "Text", fontSize: 24, color: "#b8bfc9", mouseEnabled: false } as const;
const link = { type: "Text", fontSize: 22, color: "#2be45c", underline: true, mouseEnabled: true } as const;

/**
 * Positions inside a box count from the box's own corner: the buttons at y 200 in detailBox stand
 * at 968 on the panel, just below the background that ends at 960.
 */
export class RuneInlayViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "fuwen/bg_fuwen.jpg" },
  { type: "Text", var: "titleTxt", text: "灵宝", bold: true },
  { type: "Image", skin: "fuwen/img_fuwen_pan.png", x: 76, y: 136, width: 568, height: 568 },
  ...SLOTS.map((slot) => ({ type: RunePit, var: `runeItem_${slot}`, ...placeOfSlot(slot) }) as const),
  {
    type: "Image",
    var: "runeCopyBtn",
    skin: "fuwen/btn_fuwen_ta.png",
    x: 612,
    y: 124,
    width: 92,
    height: 92,
    mouseEnabled: true,
    child: [
      { ...plain, text: "灵宝塔", y: 72, width: 92, align: "center", fontSize: 20, bold: true, color: "#ffffff" },
    ],
  },
  { ...link, var: "exchangeTxt", text: "兑换灵宝", x: 24, y: 132 },
  { type: CompPower, var: "compPower", centerX: 0, y: 706 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 768,
    width: 640,
    height: 192,
  },
  {
    type: "Box",
    var: "detailBox",
    y: 768,
    width: 720,
    child: [
      { ...plain, var: "runeNameTxt", y: 12, width: 720, align: "center", fontSize: 28, bold: true },
      ...ROWS.flatMap(
        (i) =>
          [
            { ...plain, var: `attNameTxt_${i}`, x: 170, y: 52 + i * 32 },
            { ...plain, var: `attValueTxt_${i}`, x: 300, y: 52 + i * 32, color: "#ffffff" },
            {
              type: "Image",
              var: `proUpImg_${i}`,
              skin: "common/icon_zongzi_jiantougreen.png",
              x: 430,
              y: 50 + i * 32,
              width: 28,
              height: 28,
            },
            { ...plain, var: `proUpTxt_${i}`, x: 464, y: 52 + i * 32, color: "#2be45c" },
          ] as const,
      ),
      {
        type: "Box",
        var: "costBox",
        x: 270,
        y: 150,
        child: [
          { type: "Image", var: "conIconImg", width: 36, height: 36 },
          { ...plain, var: "costTxt", x: 44, y: 5, width: 220, fontSize: 22 },
        ],
      },
      { ...jadeButton, var: "replaceBtn", label: "替换", x: 134, y: 200 },
      { ...goldButton, var: "upGradeBtn", label: "升级", x: 386, y: 200 },
    ],
  },
  {
    type: "Box",
    var: "emptyBox",
    y: 768,
    width: 720,
    child: [
      {
        ...plain,
        text: "尚未镶嵌灵宝",
        y: 36,
        width: 720,
        align: "center",
        fontSize: 28,
        color: "#fff3d6",
        bold: true,
      },
      {
        ...plain,
        text: "点击亮起的槽位，放入灵宝；灵宝塔中可得更多",
        y: 90,
        width: 720,
        align: "center",
        fontSize: 22,
      },
      { ...link, var: "exchangeTxt2", text: "兑换灵宝", x: 315, y: 140 },
      { ...jadeButton, var: "noRunebtn3", label: "获取灵宝", x: 134, y: 200 },
      { ...goldButton, var: "runeCopyBtn2", label: "前往灵宝塔", x: 260, y: 200 },
    ],
  },
  { ...runeBar, x: 160, y: 1050 },
]) {}
