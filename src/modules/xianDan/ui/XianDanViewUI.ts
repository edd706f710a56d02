/*
 * Lays out the elixir panel as two pages in one view: pillBox with picture tabs and a long list,
 * tonicBox with button tabs, a short list and the details of one tonic. The entries are plain
 * data, built from shared fragments and from small number lists that repeat an entry per tab or
 * line. Each `var` becomes a member that the panel's code fills. Both boxes start at the origin
 * with the full 720 by 1280, so positions inside them are positions on the panel.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { CustomList } from "../../widgets/CustomList";
import { XianDanIconUI } from "./XianDanIconUI";

/**
 * The numbers end the names of the members and give the place through (i - 1): pill tabs stand at
 * x 115, 295 and 475, tonic tabs at 102, 280 and 458. `as const` keeps names such as pillTab1 as
 * literal types; without it they would widen to string.
 */
const KINDS = [1, 2, 3] as const;
/**
 * Attribute lines of a tonic are 48 apart, at y 790, 838 and 886. A fourth would reach from 934 to
 * 968 and run into tonicNextTxt at 960.
 */
const LINES = [1, 2, 3] as const;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24 } as const;
const label = { ...text, x: 60, width: 300, color: "#b8bfc9" } as const;
const count = { ...text, x: 330, width: 110, color: "#ffffff" } as const;
/**
 * Stands 3 above the text beside it because it is 40 high and the text 34: 397 + 20 and 400 + 17
 * both have their middle at 417.
 */
const plus = { type: "Button", skin: "common/btn_common_jia.png", stateNum: 1, x: 446, width: 40, height: 40 } as const;
const frame = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Left edges of the two action buttons. Both pages use them together with BUTTONS, so the buttons
 * keep their place when the page changes.
 */
const [ONE, ALL] = [140, 380];
const BUTTONS = 1060;

/**
 * Neither box is hidden here, so the code that opens the panel has to choose the page to show.
 */
export class XianDanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "medicine/bg_danyao.jpg" },
  { type: "Text", var: "titleTxt", text: "丹药", bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 112 },
  {
    type: "Box",
    var: "pillBox",
    width: 720,
    height: 1280,
    child: [
      ...KINDS.map((i) => ({ type: XianDanIconUI, var: `pillTab${i}`, x: 115 + (i - 1) * 180, y: 254 }) as const),
      { ...label, var: "pillDayTxt", y: 400 },
      { ...count, var: "pillCountTxt", y: 400 },
      { ...plus, var: "pillAddBtn", y: 397 },
      { type: CustomList, var: "pillList", x: 28, y: 446, width: 664, height: 536 },
      { type: "HTMLDivElement", var: "pillNextTxt", x: 60, y: 1010, width: 540, height: 34, mouseEnabled: false },
      {
        type: "Button",
        var: "pageBtn",
        skin: "common/btn_jiantou_fanye03.png",
        stateNum: 1,
        x: 630,
        y: 998,
        width: 48,
        height: 48,
      },
      { ...jadeButton, var: "btn1", label: "服 用", x: ONE, y: BUTTONS },
      { ...goldButton, var: "btn", label: "一键服用", x: ALL, y: BUTTONS },
    ],
  },
  {
    type: "Box",
    var: "tonicBox",
    width: 720,
    height: 1280,
    child: [
      ...KINDS.map(
        (i) =>
          ({
            type: "Button",
            var: `tonicTab${i}`,
            skin: "common/btn_common_duanqianwang.png",
            stateNum: 1,
            x: 102 + (i - 1) * 178,
            y: 262,
            width: 160,
            height: 62,
            labelSize: 26,
            labelBold: true,
            labelColors: "#ffffff",
          }) as const,
      ),
      ...KINDS.map((i) => ({ ...redDot, var: `tonicDot${i}`, x: 242 + (i - 1) * 178, y: 254 }) as const),
      { ...label, var: "tonicDayTxt", y: 344 },
      { ...count, var: "tonicCountTxt", y: 344 },
      { ...plus, var: "tonicAddBtn", y: 341 },
      { ...frame, x: 28, y: 392, width: 664, height: 148 },
      { type: CustomList, var: "tonicList", x: 44, y: 404, width: 632, height: 126 },
      { ...frame, x: 28, y: 552, width: 664, height: 476 },
      { type: "Image", skin: "medicine/img_danyao_di.png", x: 60, y: 580, width: 170, height: 170 },
      { type: "Image", var: "tonicIcon", x: 90, y: 606, width: 110, height: 110 },
      { ...text, var: "gradeTxt", x: 262, y: 590, width: 90, fontSize: 26, bold: true, color: "#ffd592" },
      { ...text, var: "tonicNameTxt", x: 262, y: 630, width: 400, fontSize: 28, bold: true, color: "#ffffff" },
      { ...text, var: "tonicUsedTxt", x: 262, y: 680, width: 400, color: "#ffffff" },
      ...LINES.map(
        (i) => ({ ...text, var: `attrName${i}`, x: 92, y: 790 + (i - 1) * 48, width: 120, color: "#b8bfc9" }) as const,
      ),
      ...LINES.map(
        (i) =>
          ({ ...text, var: `attrValue${i}`, x: 240, y: 790 + (i - 1) * 48, width: 160, color: "#ffffff" }) as const,
      ),
      ...LINES.map(
        (i) => ({ ...text, var: `attrSum${i}`, x: 470, y: 790 + (i - 1) * 48, width: 180, color: "#2be45c" }) as const,
      ),
      { ...text, text: "每份效果", x: 240, y: 750, width: 160, fontSize: 20, color: "#ffd592" },
      { ...text, text: "累计获得", x: 470, y: 750, width: 160, fontSize: 20, color: "#ffd592" },
      { type: "HTMLDivElement", var: "tonicNextTxt", x: 92, y: 960, width: 560, height: 34, mouseEnabled: false },
      { ...jadeButton, var: "onebtn", label: "服 用", x: ONE, y: BUTTONS },
      { ...goldButton, var: "morebtn", label: "一键服用", x: ALL, y: BUTTONS },
    ],
  },
  // Above the boxes, which reach over the whole panel.
  { ...pageTab, var: "pillBtn", x: 198, y: 182, label: "仙丹" },
  { ...pageTab, var: "tonicBtn", x: 369, y: 182, label: "药膳" },
  { ...redDot, var: "pillRp", x: 334, y: 174 },
  { ...redDot, var: "tonicRp", x: 505, y: 174 },
]) {}
