/*
 * Lays out the furnace page: the item being made at the top, a panel for the furnace's state in
 * the middle, and a row of known recipes with two buttons below. The middle panel holds the parts
 * for three states on the same ground: idle with a button to start, running with a countdown, and
 * finished with the yield. None of them is hidden here, so the code that drives the page must
 * switch them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { XianfuSmeltItem } from "../XianfuSmeltItem";
import { ground, plate, strong, text, title } from "./pageParts";

/**
 * The idle picture covers x 60 to 660 and y 496 to 656, right over the countdown and the yield
 * texts, so leaving two states visible makes them run together. The page itself lets the mouse
 * through, because XianfuShengjiViewUI lays it over the box that holds the building and its round
 * buttons.
 */
export class XianfuFurnacePageUI extends layout(BaseView, { width: 720, height: 900, mouseThrough: true }, [
  { type: "Image", var: "zhiyaodjsbg", skin: "pankou/img_pk_guang.png", x: 255, y: 105, width: 200, height: 200 },
  { type: BaseItem, var: "_centerItem", x: 305, y: 155 },
  {
    type: "Image",
    var: "zhiyaowc",
    skin: "common/img_common_yiwancheng.png",
    x: 402,
    y: 104,
    width: 132,
    height: 76,
  },
  { ...redDot, var: "zhiyaotaired", x: 392, y: 146 },
  { ...plate, y: 408 },
  { ...title, var: "_zhiyaotainame", y: 420 },
  { ...ground, y: 476, width: 664, height: 200 },
  {
    type: "Image",
    var: "zhiyaostage_1",
    skin: "pankou/img_pk_daikailu.png",
    x: 60,
    y: 496,
    width: 600,
    height: 160,
    child: [
      { ...strong, text: "炉火已备，择一丹方便可开炉", x: 130, y: 34, width: 420, fontSize: 24, color: "#ffe9b8" },
      { ...goldButton, var: "addzhiyao", label: "开炉炼制", x: 240, y: 76, width: 220, height: 70 },
    ],
  },
  { type: "Image", var: "zhiyaodjs", skin: "pankou/icon_pk_shalou.png", x: 60, y: 502, width: 60, height: 60 },
  { ...strong, var: "timeTxt", x: 134, y: 516, width: 200, fontSize: 34, color: "#ffffff" },
  { ...strong, text: "丹成出炉", var: "yieldTitle", x: 60, y: 520, fontSize: 30, color: "#2be45e" },
  { ...text, var: "yieldTxt", x: 60, y: 576, width: 370, fontSize: 24, color: "#ffffff" },
  { ...strong, var: "countTxt", x: 60, y: 596, width: 320, fontSize: 24, color: "#ffd592" },
  { ...goldButton, var: "getBtn", x: 440, y: 536 },
  { ...text, text: "所识丹方", x: 56, y: 690, fontSize: 22, color: "#ffd592" },
  {
    type: CustomList,
    var: "recipes",
    x: 48,
    y: 722,
    width: 626,
    height: 104,
    itemRender: XianfuSmeltItem,
    scrollDir: 2,
    spaceX: 10,
  },
  { ...jadeButton, var: "zhiyaotaiattrBtn", label: "丹炉属性", x: 132, y: 832, width: 200, height: 62 },
  { ...jadeButton, var: "_zhiyaotaiGo", label: "前往丹房", x: 388, y: 832, width: 200, height: 62 },
]) {}
