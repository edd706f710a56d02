/*
 * Builds the page of the furnace: room for the equipment to smelt, the level with its power and
 * two attributes, the progress to the next level, and the smelt button. It holds only places and
 * styles; the fields named by `var` are filled from outside. slotBox is left empty for cells that
 * are added in code.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";

/**
 * The four styles below tell captions, headings, present values and gains apart by colour, so a
 * gain stands out beside its value.
 */
const label = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
const heading = { type: "Text", fontSize: 28, bold: true, color: "#ffd592" } as const;
const value = { type: "Text", fontSize: 24, color: "#ffffff" } as const;
/**
 * Stands after the value in the same HBox, so a longer value pushes it to the right and the two
 * don't overlap.
 */
const increase = { type: "Text", fontSize: 24, color: "#2be45c" } as const;

/**
 * progressBar lies 5 inside its track (86 against 81, 549 against 559), so 549 is its full width.
 * progressTxt has the x and width of the track and not of the bar, which keeps the text centred
 * however far the bar has come.
 */
export class SmeltPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "回收", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 56,
    y: 172,
    width: 608,
    height: 480,
  },
  { type: "Box", var: "slotBox" },
  {
    type: "HBox",
    y: 682,
    centerX: 0,
    space: 10,
    child: [
      { ...heading, text: "熔炉" },
      { ...heading, var: "levelTxt" },
    ],
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 722 },
  {
    type: "HBox",
    x: 120,
    y: 800,
    space: 12,
    child: [
      { ...label, text: "生命" },
      { ...value, var: "attrTxt1" },
      { ...increase, var: "attrIncreaseTxt1" },
    ],
  },
  {
    type: "HBox",
    x: 400,
    y: 800,
    space: 12,
    child: [
      { ...label, text: "攻击" },
      { ...value, var: "attrTxt2" },
      { ...increase, var: "attrIncreaseTxt2" },
    ],
  },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "10,14,10,14",
    x: 81,
    y: 850,
    width: 559,
    height: 30,
  },
  {
    type: "Image",
    var: "progressBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,12,8,12",
    x: 86,
    y: 855,
    width: 549,
    height: 20,
  },
  {
    type: "Text",
    var: "progressTxt",
    x: 81,
    y: 854,
    width: 559,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
  },
  {
    ...goldButton,
    var: "smeltBtn",
    x: 260,
    y: 912,
    label: "回收",
    guideCompId: 37,
    child: [
      { type: "Image", var: "smeltRpImg", skin: "common/icon_common_hongdian.png", x: 180, y: -8, visible: false },
    ],
  },
  { ...label, var: "autoTxt", y: 1004, centerX: 0, fontSize: 22, color: "#2be45c" },
  { ...label, var: "hintTxt", y: 1044, width: 720, align: "center", fontSize: 20, text: "没有可回收的装备" },
]) {}
